/*
 * Answers requests about the credit lines kept in the book of `libroDax`, and changes the term of
 * a purchase on one of them. Handlers reach the lines through `lineasDe` or `lineaDe`, which look
 * only among those of the session's member, and then shape them for the answer. Charges have a
 * positive value and payments a negative one, and much of the code depends on that sign. Billed
 * instalments are counted up to the bank's own clock, so moving that clock can change the answers.
 */
import { z } from 'zod';
import { fechaDax } from '@app/commons/fecha';
import type { Banco } from '../banco';
import { directa } from '../contrato';
import { enElMes } from '../datos/cuenta';
import type { Socio } from '../datos/socios';
import { cuotasFacturadas, deSocio, deudaDe, libroDax, type Consumo } from '../datos/tarjetas';
import { documentoInverso, idsSocio, lista, objeto, usuario } from '../esquemas';
import { leerFecha, rangoDeFechas } from '../fechas';

/**
 * Taken from what the book holds, so a change to its lines reaches this type by itself.
 */
type Linea = ReturnType<typeof libroDax>['lineas'][number];

/**
 * Identifies the line in a request. Only `numeroProducto` is used to find it; the other members
 * just have to be well formed.
 */
const producto = {
  ...idsSocio,
  identificacion: z.string(),
  numeroProducto: z.string(),
  tipoIdentificacion: z.number(),
  tipoLineaProducto: z.literal('CP'),
};

/** The credit lines of the cooperative's own card brand. */
export const tarjetasDax = [
  directa(
    'tarjetacredito/listarTrjDax-service',
    z.strictObject({
      objetoVO: z.strictObject({
        ...idsSocio,
        ...documentoInverso,
        tipoLinea: z.literal('CP'),
        proceso: z.literal('TARJETAS_CREDITO'),
        origen: z.literal('APPM'),
      }),
      usuario,
    }),
    (_cuerpo, banco, { socio }) =>
      lista(lineasDe(banco, socio).map((linea) => comoLinea(linea, banco.ahora()))),
  ),
  directa(
    'tarjetacredito/listarMovimientosTrjDax-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        ...producto,
        fechaFinal: rangoDeFechas.fechaFinal,
        fechaInicial: rangoDeFechas.fechaInicial,
      }),
    }),
    ({ objetoVO }, banco, { socio }) => {
      const [desde, hasta] = [leerFecha(objetoVO.fechaInicial), leerFecha(objetoVO.fechaFinal)];
      // An unknown line gives an empty list, not an error. Both ends of the range are included.
      return lista(
        (lineaDe(banco, socio, objetoVO)?.movimientos ?? [])
          .filter(({ fecha }) => fecha >= desde && fecha <= hasta)
          .map((consumo) => comoMovimiento(consumo, banco.ahora()))
          .reverse(),
      );
    },
  ),
  directa(
    'tarjetacredito/cambiarPlazoCuotas-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        ...producto,
        plazo: z.int().positive(),
        numeroOperacion: z.number(),
      }),
    }),
    ({ objetoVO }, banco, { socio }) => {
      const linea = lineaDe(banco, socio, objetoVO);
      // A payment also has a number, so the sign is checked as well: only a charge can change its
      // term.
      const cargo = linea?.movimientos.find(
        ({ numero, valor }) => numero === objetoVO.numeroOperacion && valor > 0,
      );
      if (!linea || !cargo) return { resultado: 'ERROR', mensajeError: 'La compra no existe.' };
      // The new term may reach the line's own but must exceed the instalments already billed. On a
      // line of 36 with 3 billed, 4 to 36 are accepted.
      if (
        objetoVO.plazo > linea.plazo ||
        objetoVO.plazo <= cuotasFacturadas(cargo, banco.ahora())
      ) {
        return { resultado: 'ERROR', mensajeError: 'La compra no admite ese plazo.' };
      }
      // This counts on `lineaDe` handing out the stored movement. Later listings work out the
      // instalment from the new term: 1,200,000 goes from 100,000 over 12 to 50,000 over 24.
      cargo.plazo = objetoVO.plazo;
      // The number in the answer belongs to the change and not to the purchase. Refused requests
      // do not use one up.
      return objeto({ numeroOperacion: ++banco.libro(libroDax).ultimaModificacion });
    },
  ),
  directa(
    'tarjetacredito/listarInformacionPagosTarjeta-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({ ...idsSocio, numeroPago: z.number(), prmPagoId: z.number() }),
    }),
    ({ objetoVO }, banco, { socio }) =>
      lista(
        lineasDe(banco, socio)
          .flatMap(({ movimientos }) => movimientos)
          .filter(
            (pago) => pago.numero === objetoVO.numeroPago && llaveDe(pago) === objetoVO.prmPagoId,
          )
          .map(comoPago),
      ),
  ),
];

const lineasDe = (banco: Banco, socio: Socio) => deSocio(banco.libro(libroDax).lineas, socio);

const lineaDe = (banco: Banco, socio: Socio, pedido: { numeroProducto: string }) =>
  lineasDe(banco, socio).find(({ numeroProducto }) => numeroProducto === pedido.numeroProducto);

/**
 * A movement without a term has no instalment, and the check avoids a division by zero. Rounding
 * means that instalments may not add up to the value: 100,000 over 3 gives 33,333.
 */
const cuotaDe = ({ valor, plazo }: Consumo) => (plazo ? Math.round(valor / plazo) : 0);

/** Only a payment has one. */
const llaveDe = ({ numero, valor }: Consumo) => (valor < 0 ? numero % 1000 : undefined);

function comoLinea(
  { nombreLinea, numeroProducto, valorAprobado, plazo, movimientos }: Linea,
  hoy: Date,
) {
  const deuda = deudaDe(movimientos);
  // A movement stays here while fewer instalments are billed than its term; at 12 of 12 it drops
  // out. Each one left adds a single instalment to `valorMora`.
  const vigentes = movimientos.filter((consumo) => cuotasFacturadas(consumo, hoy) < consumo.plazo);
  return {
    nombreLinea,
    numeroProducto,
    tipoLinea: 'CP',
    valorAprobado,
    valorUtilizado: deuda,
    valorDisponible: valorAprobado - deuda,
    valorMora: vigentes.reduce((suma, consumo) => suma + cuotaDe(consumo), 0),
    saldo: deuda,
    diasMora: 0,
    plazo,
    fechaProxPago: fechaDax(enElMes(1, 15)),
    fechaProxGen: fechaDax(enElMes(1, 0)),
  };
}

/**
 * The value loses its sign and `tipoMovimiento` carries it instead: a payment of -50,000 becomes
 * 50,000 with a plus. A payment's `numeroOperacion` and `prmPagoId` are the pair that the payment
 * query must send back.
 */
const comoMovimiento = (consumo: Consumo, hoy: Date) => ({
  fechaMovimiento: fechaDax(consumo.fecha),
  descripcion: consumo.descripcion,
  valor: Math.abs(consumo.valor),
  tipoMovimiento: consumo.valor < 0 ? '+' : '-',
  plazo: consumo.plazo,
  cuotasFacturadas: cuotasFacturadas(consumo, hoy),
  valorCuota: cuotaDe(consumo),
  numeroOperacion: consumo.numero,
  prmPagoId: llaveDe(consumo),
});

/**
 * Receives payments only, since a charge has no key that could match the request. The parts add up
 * to the total: -200,000 gives 200,000, split into 10,000 of interest, 9,500 of fee and 180,500 of
 * capital.
 */
function comoPago({ fecha, numero, valor }: Consumo) {
  const total = -valor;
  const interesCorriente = Math.round(total * 0.05);
  const cuotaManejo = 9_500;
  return {
    fechaPago: fechaDax(fecha),
    numeroPago: numero,
    capital: total - interesCorriente - cuotaManejo,
    interesCorriente,
    interesMora: 0,
    cuotaManejo,
    montoCobranza: 0,
    montoPagoTotal: total,
  };
}
