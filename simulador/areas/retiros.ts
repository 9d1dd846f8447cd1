/*
 * Hands out codes for cash withdrawals and tells the app the system variable that it asks for with
 * them. A code is given only if the account can bear the amount and the fee; it is then kept in
 * the bank's list of withdrawals, with the account and the amount, for whoever redeems it.
 */
import { randomInt } from 'node:crypto';
import { z } from 'zod';
import type { Banco } from '../banco';
import { directa, publica } from '../contrato';
import { idsSocio, usuario } from '../esquemas';
import { tarifa } from './transferencias';

/** Asks for a code with which cash is handed out. */
const pedidoDeRetiro = z.strictObject({
  tipoOperacion: z.literal(8),
  sedpeGenerarOTPDTO: z.strictObject({
    userId: z.number(),
    ...idsSocio,
    tipoIdentif: z.number(),
    identificacion: z.string(),
    numeroProducto: z.string(),
    tipoTransaccion: z.literal('RT'),
    canalServicio: z.literal('APPM'),
    montoTrn: z.number().positive(),
    numeroCelular: z.string(),
  }),
  usuario,
});

/** The money stays in the account until the code is handed over. */
function darCodigoDeRetiro(
  { sedpeGenerarOTPDTO, usuario }: z.output<typeof pedidoDeRetiro>,
  banco: Banco,
) {
  const { numeroProducto, montoTrn } = sedpeGenerarOTPDTO;
  const cuenta = banco
    .socio(usuario.username)
    ?.cuentas.find((una) => una.numeroProducto === numeroProducto);
  // The fee counts too: if it were 2,000, a withdrawal of 100,000 would need a balance of 102,000,
  // and exactly that is enough. A missing account gets the same message as a low balance.
  if (!cuenta || cuenta.saldo < montoTrn + tarifa.total) {
    return { resultado: 'ERROR', mensajeError: 'La cuenta no tiene saldo suficiente.' };
  }
  // The draw runs from 0 to 99,999,999, so short numbers need zeros in front: 4271 becomes
  // '00004271'. It stays a string because a number would lose them.
  const codigoOtp = String(randomInt(100_000_000)).padStart(8, '0');
  // Only the amount asked for is noted, without the fee, and the balance is not touched here.
  banco.retiros.push({ codigoOtp, numeroProducto, monto: montoTrn });
  return { resultado: 'OK', sedpeGenerarOTPDTO: { codigoOtp } };
}

export const retiros = [
  publica('cli-sedpe/op-sedpe-pservice', pedidoDeRetiro, darCodigoDeRetiro),
  directa(
    'congen/csv-service',
    z.strictObject({
      admSystemVariablesVO: z.strictObject({
        ...idsSocio,
        isactive: z.literal('Y'),
        systemVariable: z.literal('TIEMPO_EXP_OTP'),
      }),
      objetoVO: z.strictObject({ ...idsSocio, identification: z.string() }),
      usuario,
    }),
    ({ admSystemVariablesVO }, banco) => ({
      resultado: 'OK',
      admSystemVariablesVO: { valor: banco.variables[admSystemVariablesVO.systemVariable] },
    }),
  ),
];
