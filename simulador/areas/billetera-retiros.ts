/*
 * Hands out codes for drawing cash from a wallet, reports on them and cancels them. Each
 * withdrawal is kept in its wallet under the operation number that `asentar` gave for the debit,
 * and the later requests find it by that number. Since each request passes through
 * `exigirBilletera`, `vencerRetiros` has run before a withdrawal's state is read.
 */
import { randomInt } from 'node:crypto';
import { z } from 'zod';
import { fechaHoraDax, fechaHoraIso } from '@app/commons/fecha';
import type { Banco } from '../banco';
import { billeteras, type RetiroDeBilletera } from '../datos/billeteras';
import {
  celularLumira,
  costosDe,
  exigirBilletera,
  exigirCodigo,
  exigirSaldo,
  montoLumira,
  Negativa,
  servicioLumira,
} from './billetera-comun';

const minutosDeValidez = 15;

/**
 * Gives the costs under the names that these answers use; the commission shows only inside the
 * total. For 50000 that total is 2000 + 380 + 200 = 2580.
 */
function costosDeRetiro(monto: number) {
  const { costoTransaccion, costoIVA, costoGMF } = costosDe('CR', monto);
  return { costoTransaccion, costoIva: costoIVA, cobroGMF: costoGMF };
}

/**
 * A cancelled withdrawal counts as missing, so cancelling it twice gives 404 and not 409.
 * Withdrawals in other states are returned, and the caller decides what to do with them.
 */
function exigirRetiro(banco: Banco, idCuenta: string, idOperacion: string): RetiroDeBilletera {
  const retiro = exigirBilletera(banco, idCuenta).retiros.find(
    (uno) => uno.idOperacion === idOperacion && uno.estado !== 'cancelado',
  );
  if (!retiro) throw new Negativa(404, 'El retiro no existe.');
  return retiro;
}

/** Codes for cash. The money leaves the wallet with the code, and returns if that is not used. */
export const retirosBilletera = [
  servicioLumira(
    'DAXRDI',
    z.strictObject({
      ahorroId: z.string(),
      clienteId: z.string(),
      monto: montoLumira,
      idCuenta: z.string(),
      celular: celularLumira,
      canalRetiro: z.literal('1'),
      canal: z.literal('1'),
      referencia1: z.literal('consignacion'),
      infoDispositivo: z.string(),
      ip: z.string(),
      so: z.string(),
      otp: z.string().length(6),
      tipoValidacion: z.literal('1'),
      tipoTransaccion: z.literal('2'),
      tipoTransaccionEntidad: z.literal('RE'),
      nombreDispositivo: z.string(),
      huellaDispositivo: z.string(),
    }),
    (pedido, banco) => {
      const billetera = exigirBilletera(banco, pedido.idCuenta);
      // The code is tried against the number kept in the wallet, not the one in the request.
      exigirCodigo(banco, billetera.celular, pedido.otp);
      const monto = Number(pedido.monto);
      const costos = costosDeRetiro(monto);
      // For 50000 this is 52580. Both figures are stored, since the cash handed out and the money
      // debited differ.
      const total = monto + costos.costoTransaccion;
      exigirSaldo(billetera, total);

      const idOperacion = banco.libro(billeteras).asentar(billetera, -total, 'Retiro en efectivo');
      // The code for the cash, apart from `pedido.otp`, which allows the request. `randomInt`
      // leaves out its upper bound, so it runs from 100000 to 999999 and has six digits.
      const otp = String(randomInt(100_000, 1_000_000));
      // Counted on the clock of `banco`, 900000 milliseconds ahead.
      const vence = new Date(banco.ahora().getTime() + minutosDeValidez * 60_000);
      billetera.retiros.push({ idOperacion, otp, monto, total, vence, estado: 'pendiente' });
      const fechaExpiracion = fechaHoraIso(vence);
      return { codigoResultado: 'RDI_200', otp, ...costos, idOperacion, fechaExpiracion };
    },
  ),
  servicioLumira(
    'DAXCMV',
    z.strictObject({ idCuenta: z.string(), idOperacion: z.string(), numeroCelular: celularLumira }),
    ({ idCuenta, idOperacion }, banco) => {
      // The costs are not stored apart, so the answer works them out again from `monto`; they
      // match what was charged as long as the rates in `costosDe` stay the same.
      const { estado, otp, monto, vence } = exigirRetiro(banco, idCuenta, idOperacion);
      return {
        codigoResultado: 'CER_200',
        estadoRetiro: estado,
        OTP: otp,
        monto,
        ...costosDeRetiro(monto),
        validezOTP: fechaHoraDax(vence).replaceAll('/', '-'),
      };
    },
  ),
  servicioLumira(
    'DAXCTT',
    z.strictObject({
      idCuenta: z.string(),
      idOperacion: z.string(),
      nombreDispositivo: z.string(),
      numeroCelular: celularLumira,
      IP: z.string(),
      SO: z.string(),
    }),
    ({ idCuenta, idOperacion }, banco) => {
      const retiro = exigirRetiro(banco, idCuenta, idOperacion);
      // Must come before `devolver`, or money could be returned for a withdrawal that is no longer
      // pending.
      if (retiro.estado !== 'pendiente')
        throw new Negativa(409, 'El retiro ya no se puede cancelar.');
      banco.libro(billeteras).devolver(exigirBilletera(banco, idCuenta), retiro, 'cancelado');
      return { codigoResultado: 'CRD_200', mensaje: 'Retiro cancelado.' };
    },
  ),
];
