/*
 * Answers what the app asks around a sign-in, from the version check to the merchant's accounts.
 * Code 601 looks the username up and 602 checks the password and opens the session. The requests
 * that follow carry the user and ask about the member, the phone and, for a merchant, its
 * terminal. The bodies of 601 and 602 take their member names from llavesIngreso, which the app
 * shares, so both sides change together.
 */
import { z } from 'zod';
import { llavesIngreso as llaves } from '@app/services/security/llaves-ingreso';
import { central, centralAbierto, directa, publica, Rechazo, sinDatos } from '../contrato';
import { celular, idsAjustes, idsSocio, lista, objeto, usuario } from '../esquemas';

/**
 * An unknown username is an ordinary answer with an error code, whereas a failed sign-in in 602 is
 * thrown as a 401.
 */
const noExiste = { resultado: 'ERROR', codigoError: 'IBKWS0109', mensaje: 'No existe el usuario.' };

/** What a sign-in asks for, in its order. */
export const ingreso = [
  publica(
    'publicocd/lav-service',
    z.strictObject({
      objetoVO: z.strictObject({
        ...idsAjustes,
        isactive: z.literal('Y'),
        origenOperacion: z.literal('APPM'),
        plataforma: z.enum(['Android', 'iOS']),
        version: z.literal('4.0'),
        estado: z.literal('PD'),
      }),
    }),
    () => ({ resultado: 'OK' }),
  ),

  publica(
    'cs-core/op-admcoddesc-service',
    z.strictObject({
      objetoVO: z.strictObject({ ...idsAjustes, code: z.literal(200) }),
      tipoOperacion: z.literal('LISTAR'),
      usuario: z.strictObject({ userId: z.literal('0') }),
    }),
    () => lista([{ value: '300000' }]),
  ),

  centralAbierto(
    601,
    'A',
    z.strictObject({
      [llaves.cliente]: idsAjustes.adClientId,
      [llaves.organizacion]: idsAjustes.adOrgId,
      [llaves.usuario]: z.string(),
    }),
    (datos, banco) => {
      const socio = banco.socio(datos[llaves.usuario]);
      if (!socio) return noExiste;
      // The user's id goes out under two names. The role is the member's rolConsultado when there
      // is one, and defaultRol when that is null or undefined.
      const { adClientId, adOrgId, username, userId, defaultRol } = socio.usuario;
      return objeto({
        adClientId,
        adOrgId,
        username,
        adUserId: userId,
        cuCustumermasterId: userId,
        defaultAdRoleId: socio.rolConsultado ?? defaultRol,
      });
    },
  ),

  centralAbierto(
    602,
    'A',
    z.strictObject({
      [llaves.cliente]: idsSocio.adClientId,
      [llaves.organizacion]: idsSocio.adOrgId,
      [llaves.origen]: z.literal('APPS'),
      [llaves.direccionIp]: z.string().optional(),
      [llaves.host]: z.url(),
      [llaves.usuario]: z.string(),
      [llaves.clave]: z.string(),
    }),
    (datos, banco) => {
      const socio = banco.socio(datos[llaves.usuario]);
      // An unknown user and a wrong password end in the same 401. This stands before the check for
      // a suspension, so that is told just to someone who gave the right password.
      if (!socio || socio.clave !== datos[llaves.clave]) {
        throw new Rechazo(401, 'Credenciales no válidas!');
      }
      // These two values stop the sign-in: the value itself goes back as the result, with no user
      // and no token.
      if (socio.pendiente === 'SR' || socio.pendiente === 'NUOD') {
        return { resultado: socio.pendiente, mensaje: 'Tu usuario está suspendido.' };
      }
      // Any other pending value still opens a session and goes back as the result beside the user
      // and token, so the caller has to look at the result and not just for a token. With nothing
      // pending the result is 'OK'.
      const { token } = banco.abrirSesion(socio);
      return { resultado: socio.pendiente ?? 'OK', usuario: { ...socio.usuario, token } };
    },
  ),

  directa(
    'util/getSystemVariable-service',
    z.strictObject({
      objetoVO: z.strictObject({ ...idsSocio, variable: z.string() }),
      usuario,
    }),
    ({ objetoVO }, banco) => objeto({ variable: banco.variables[objetoVO.variable] }),
  ),

  central(
    609,
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        ...idsSocio,
        adUserId: z.number(),
        isactive: z.literal('Y'),
        snRegistrado: z.literal('Y'),
        ...celular,
      }),
    }),
    ({ objetoVO }, _banco, { socio }) => {
      // The phone must already be among the member's own. One that another member registered
      // counts as no data.
      if (!socio.telefonos.includes(objetoVO.celularUuid)) throw sinDatos();
      return lista([{ celularUuid: objetoVO.celularUuid }]);
    },
  ),

  directa(
    'producto/copiarProductosCoreAlAutorizador',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({ ...idsAjustes, esComercio: z.literal('Y') }),
    }),
    () => ({ resultado: 'OK' }),
  ),

  central(
    106,
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        ...idsSocio,
        datafonoModel: z.string(),
        datafonoPlatform: z.string(),
        datafonoSerial: z.string(),
        datafonoUuid: z.string(),
      }),
    }),
    ({ objetoVO }, banco) => {
      // Found by the phone alone: whoever signs in on it gets its merchant's terminal.
      const datafono = banco.datafonos[objetoVO.datafonoUuid];
      // Code 107 in datafonos.ts writes the entry. Until a phone has one, it is answered as having
      // no data.
      if (!datafono) throw sinDatos();
      return lista([datafono]);
    },
  ),

  central(
    202,
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({ ...idsSocio, cBpartnerId: z.number() }),
    }),
    () =>
      lista([
        {
          descripcion: 'Cuenta de ventas',
          numCuentadestinoTransaccion: '700100200301',
          numCuentadestinoLiquidacion: '700100200302',
          created: '02/01/2026 09:00:00',
          cuentaDestinoId: 7001,
          tipoProductoDest: 'DV',
        },
      ]),
  ),
];
