import { z } from 'zod';
import { central } from '../contrato';
import { idsSocio } from '../esquemas';

const claveErrada = { resultado: 'ERROR', mensaje: 'La contraseña actual no es correcta.' };

/** The two steps of a change of password. */
export const claves = [
  central(
    6001,
    z.strictObject({ ...idsSocio, username: z.string(), password: z.string() }),
    ({ password }, _banco, { socio }) =>
      password === socio.clave ? { resultado: 'OK' } : claveErrada,
  ),
  central(
    6002,
    z.strictObject({
      ...idsSocio,
      confirmNewPassword: z.string(),
      identificacion: z.string(),
      newPassword: z.string(),
      password: z.string(),
      tipoIdentificacion: z.number(),
      token: z.string(),
      userId: z.number(),
      username: z.string(),
    }),
    ({ password, newPassword }, _banco, { socio }) => {
      if (password !== socio.clave) return claveErrada;
      socio.clave = newPassword;
      if (socio.pendiente === 'CC') socio.pendiente = undefined;
      return { resultado: 'OK' };
    },
  ),
];
