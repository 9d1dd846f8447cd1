/*
 * Lists the companies whose bills can be paid, tells what a bill costs and pays it from a wallet.
 * The lookup and the payment both go through `exigirFactura`, so they agree on the amount and both
 * refuse a bill already paid. Paid bills are kept in a set got from `banco.libro`, which the
 * payment writes to once its checks have passed.
 */
import { z } from 'zod';
import type { Banco } from '../banco';
import { billeteras } from '../datos/billeteras';
import { convenios, valorDeFactura } from '../datos/convenios';
import {
  celularLumira,
  exigirBilletera,
  exigirCodigo,
  exigirSaldo,
  Negativa,
  servicioLumira,
} from './billetera-comun';

/**
 * Holds keys such as `productId/referencia`, so the same reference at two companies counts as two
 * bills.
 */
const facturasPagadas = () => new Set<string>();

interface Recibo {
  productId: string;
  codigoBarras?: string | null;
  referenciaManual: string | null;
}

function exigirFactura(banco: Banco, { productId, codigoBarras, referenciaManual }: Recibo) {
  // A typed reference goes first, and `??` moves on to the bar code only when it is null. There,
  // `415`, thirteen digits, `8020` and `12345` give the reference `12345`; a code without that
  // pattern gives an empty one.
  const referencia = referenciaManual ?? /415\d{13}8020(\d+)/.exec(codigoBarras ?? '')?.[1] ?? '';
  const amount = valorDeFactura(referencia);
  // An amount of zero counts as no bill, just like a missing one.
  if (!amount) throw new Negativa(404, 'No encontramos una factura con esa referencia.');
  const numero = `${productId}/${referencia}`;
  if (banco.libro(facturasPagadas).has(numero))
    throw new Negativa(409, 'Esta factura ya fue pagada.');
  return { amount, numero };
}

/**
 * The accepted values are read from `convenios` when the module loads, so a company added there
 * needs no change here.
 */
const categoria = z.enum(convenios.map((convenio) => convenio.categoria));
const productId = z.enum(convenios.map((convenio) => convenio.convenioId));
const tipoDeRecibo = z.enum(['ref', 'bar']);

/** The bills that are paid from a wallet. */
export const pagosBilletera = [
  servicioLumira('DAXCCC', z.strictObject({ categoria }), (pedido) =>
    convenios.filter((convenio) => convenio.categoria === pedido.categoria),
  ),
  servicioLumira('DAXCCE', z.strictObject({ categoria, ean: z.string() }), (pedido) =>
    convenios.filter(
      (convenio) => convenio.categoria === pedido.categoria && convenio.ean === pedido.ean,
    ),
  ),
  servicioLumira(
    'DAXCFA',
    z.strictObject({
      tipoConsulta: tipoDeRecibo,
      codigoBarras: z.string().nullable(),
      referenciaManual: z.string().nullable(),
      productId,
      SO: z.string(),
      IP: z.string(),
      nombreDispositivo: z.string(),
    }),
    (recibo, banco) => ({
      codigoResultado: 'CFA_200',
      mensaje: 'Factura encontrada.',
      amount: exigirFactura(banco, recibo).amount,
      productId: recibo.productId,
    }),
  ),
  servicioLumira(
    'DAXPFA',
    z.strictObject({
      huellaDispositivo: z.string(),
      idCuenta: z.string(),
      ahorroId: z.string(),
      clienteId: z.string(),
      productId,
      tipoPago: tipoDeRecibo,
      codigoBarras: z.string().optional(),
      referenciaManual: z.string().nullable(),
      valor: z.number(),
      infoDispositivo: z.string(),
      SO: z.string(),
      IP: z.string(),
      canal: z.literal('1'),
      nombreConvenio: z.string(),
      otp: z.string(),
      celular: celularLumira,
      tipoValidacion: z.literal('1'),
      tipoTransaccion: z.literal('2'),
    }),
    (pago, banco) => {
      const billetera = exigirBilletera(banco, pago.idCuenta);
      exigirCodigo(banco, pago.celular, pago.otp);
      const { amount, numero } = exigirFactura(banco, pago);
      // The amount sent by the app is only compared; what is debited comes from the bill.
      if (pago.valor !== amount) throw new Negativa(400, 'El valor no es el de la factura.');
      exigirSaldo(billetera, amount);
      // The refusals must stay above this line: once marked, the bill cannot be tried again, and
      // nothing here takes the mark away.
      banco.libro(facturasPagadas).add(numero);
      const operacion = banco
        .libro(billeteras)
        .asentar(billetera, -amount, `Pago a ${pago.nombreConvenio}`);
      return {
        codigoResultado: 'PFA_200',
        mensaje: `Tu factura quedó pagada. Operación ${operacion}.`,
      };
    },
  ),
];
