/*
 * Lets a member's sign-in account be read and changed, or found by identification. The first two
 * operations work on the signed-in member that the handler is given, the last on whichever member
 * in the bank matches. They answer through cuentaDe, so the account has one shape wherever it is
 * asked for.
 */
import { z } from 'zod';
import { directa } from '../contrato';
import type { Socio } from '../datos/socios';
import { objeto, usuario } from '../esquemas';
import { conUsuarioAlFinal } from './pagos';

/** The accounts behind the members' sign-ins. */
export const cuentasUsuario = [
  directa(
    'aduser/consultar-service',
    conUsuarioAlFinal({ adUserId: z.number() }),
    (_cuerpo, _banco, { socio }) => objeto(cuentaDe(socio)),
  ),
  directa(
    'aduser/actualizar-service',
    z.strictObject({
      objetoVO: z.strictObject({
        adUserId: z.number(),
        firstname: z.string(),
        lastname: z.string(),
        phone: z.string(),
        mobile: z.string(),
        email: z.string(),
      }),
      usuario,
    }),
    ({ objetoVO: { mobile, email } }, _banco, { socio }) => {
      // Only these two are stored. The names and phone are checked for type and then dropped, so
      // the answer shows the stored names.
      Object.assign(socio.usuario, { mobile, email });
      return objeto(cuentaDe(socio));
    },
  ),
  directa(
    'aduser/consultar-nu-service',
    conUsuarioAlFinal({ identificationType: z.string(), identification: z.string() }),
    ({ objetoVO }, banco) => {
      // The body sends the type as text, so the stored one is made text too: 1 matches '1'.
      const socio = banco.socios.find(
        ({ usuario }) =>
          String(usuario.tipoIdentificacion) === objetoVO.identificationType &&
          usuario.identificacion === objetoVO.identification,
      );
      return socio
        ? objeto(cuentaDe(socio))
        : { resultado: 'ERROR', mensajeError: 'El usuario no existe.' };
    },
  ),
];

/**
 * A single stored number serves as both phone and mobile.
 */
const cuentaDe = ({ usuario }: Socio) => ({
  adUserId: usuario.userId,
  firstname: usuario.nombres,
  lastname: usuario.apellidos,
  phone: usuario.mobile,
  mobile: usuario.mobile,
  email: usuario.email,
});
