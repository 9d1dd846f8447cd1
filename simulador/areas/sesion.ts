import { z } from 'zod';
import { directa } from '../contrato';
import { usuario } from '../esquemas';
import { menuDelCliente, menuDelCorresponsal } from '../datos/menus';
import { rolCorresponsal } from '../datos/socios';

/** The sign-in completes the record; whom it has stopped before has only a part of it. */
const ingresado = usuario.partial({
  keyUser: true,
  origenOperacion: true,
  cuCustumermasterId: true,
});

/** A member's menu, and the end of the session. */
export const sesion = [
  directa(
    'aduserper/omapp-service',
    z.strictObject({
      usuario: z.strictObject({
        userId: z.number(),
        adClientId: z.number(),
        adOrgId: z.number(),
        defaultRol: z.number(),
      }),
    }),
    ({ usuario: { defaultRol } }) =>
      defaultRol === rolCorresponsal ? menuDelCorresponsal : menuDelCliente,
  ),
  directa('segu/cs', ingresado, (_cuerpo, banco, { token }) => {
    banco.sesiones.delete(token);
    return { resultado: 'OK' };
  }),
];
