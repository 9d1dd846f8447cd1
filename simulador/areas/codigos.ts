import { z } from 'zod';
import { central, publica } from '../contrato';
import { idsAjustes, idsSocio, usuario } from '../esquemas';

/** The check of a code with which a signed-in member confirms an operation. */
const codigoDeSocio = z.strictObject({
  tipoOperacion: z.literal('9'),
  sedpeGenerarOTPDTO: z.strictObject({
    userId: z.number(),
    ...idsSocio,
    tipoIdentif: z.number(),
    identificacion: z.string(),
    numeroCelular: z.string(),
    tipoTransaccion: z.literal('TR'),
    canalServicio: z.literal('APPM'),
    codigoOtp: z.string().regex(/^\d{5}$/),
  }),
  usuario,
});

/** Passwords and one-time codes that confirm an operation. */
export const codigos = [
  central(
    6003,
    z.strictObject({
      objetoVO: z.strictObject({ ...idsAjustes, password: z.string(), username: z.string() }),
      usuario,
    }),
    ({ objetoVO }, _banco, { socio }) =>
      objetoVO.password === socio.clave
        ? { resultado: 'OK' }
        : { resultado: 'ERROR', mensajeError: 'La contraseña no es correcta.' },
  ),
  publica(
    'publico/enviar-sms-otp-service',
    z.strictObject({
      usuario,
      ...idsSocio,
      destino: z.string(),
      longitudOTP: z.literal(5),
      mensaje: z.literal('Tu código de confirmación es: '),
      canalServicio: z.literal('APPM'),
      socioNegocio: z.literal('01'),
      puntoVenta: z.literal('1'),
      enviaMail: z.literal('Y'),
      enviaSMS: z.literal('Y'),
      codMotivo: z.enum(['SC', 'AV', 'AP', 'AM']).optional(),
    }),
    ({ usuario }, banco) => {
      banco.enviarCodigo(usuario.username);
      return { resultado: 'OK' };
    },
  ),
  publica('cli-sedpe/op-sedpe-pservice', codigoDeSocio, ({ usuario, sedpeGenerarOTPDTO }, banco) =>
    banco.usarCodigo(usuario.username, sedpeGenerarOTPDTO.codigoOtp)
      ? { resultado: 'OK' }
      : { resultado: 'ERROR', mensajeError: 'El código no es válido.' },
  ),
];
