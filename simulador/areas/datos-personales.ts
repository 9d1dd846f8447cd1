/*
 * Serves the personal data form: its intro text, the member's stored record, the lists to choose
 * from and the saving of changes. Each table in listasDeCodigos becomes an operation of its own,
 * whose schema admits just the title ids that the table has, so the lookup in its handler finds a
 * list. Places go down by id, from country to region to city. The last operation changes the email
 * of a wallet, which is kept apart from the member's record.
 */
import { z } from 'zod';
import type { DatosPersonales } from '@app/services/cliente/datosPersonales/datos-personales';
import { directa } from '../contrato';
import { datosDe, guardarDatos, listasDeCodigos, monedas, paises } from '../datos/datos-personales';
import { lista, objeto, usuario } from '../esquemas';
import { celularLumira, exigirBilletera, servicioLumira } from './billetera-comun';
import { conUsuarioAlFinal } from './pagos';

/**
 * A plain object lets other members pass, so the rest of a record goes unchecked here. Its parsed
 * copy, which would lack them, is thrown away: z.custom hands on the input itself.
 */
const conOrigen = z.object({
  origen: z.literal('APPM'),
  adOrgId: z.literal(14),
  canalServicio: z.literal('APPM'),
});
/** It comes back whole and in the order in which it was given, with where it comes from added. */
const registro = z.custom<DatosPersonales>((datos) => conOrigen.safeParse(datos).success);

/** What the cooperative knows of its members, and the lists from which they choose it. */
export const datosPersonales = [
  directa(
    'admtextodet/listarAdmTextoDetPublico-service',
    conUsuarioAlFinal({
      patalla: z.literal('/informacion-general'),
      llave: z.literal('ACTUALIZACION-DATOS-P_INTRO'),
    }),
    ({ objetoVO: { llave } }) =>
      lista([{ llave, contenido: '<p>Revisa tus datos y corrige los que hayan cambiado.</p>' }]),
  ),
  directa(
    'condaper/cdpcore-service',
    conUsuarioAlFinal({ identificationtype: z.number(), identification: z.string() }),
    (_cuerpo, banco, { socio }) => objeto(datosDe(banco, socio)),
  ),
  directa(
    'condaper/adpcore-service',
    z.strictObject({ objetoVO: registro, usuario }),
    ({ objetoVO }, banco, { socio }) => {
      // This comes before both writes, so a missing email or one without an @ leaves everything as
      // it was.
      if (!objetoVO.eMail?.includes('@')) {
        return { resultado: 'ERROR', mensajeError: 'El correo electrónico no es válido.' };
      }
      guardarDatos(banco, socio, objetoVO);
      // The sign-in account holds its own email, which aduser/consultar-service shows. Without
      // this line the two would differ after a save.
      socio.usuario.email = objetoVO.eMail;
      return { resultado: 'OK', mensaje: 'Tus datos quedaron actualizados.' };
    },
  ),

  ...Object.entries(listasDeCodigos).map(([tabla, listas]) =>
    directa(
      `${tabla}/listar-service`,
      conUsuarioAlFinal({ cuCodtitleId: z.literal(Object.keys(listas).map(Number)) }),
      ({ objetoVO }) => lista(listas[objetoVO.cuCodtitleId]!),
    ),
  ),
  directa('ccurrency/listar-service', conUsuarioAlFinal({}), () => lista(monedas)),
  directa('ccountry/listar-service', conUsuarioAlFinal({}), () =>
    lista(paises.map(({ cCountryId, name }) => ({ cCountryId, name, description: name }))),
  ),
  directa(
    'cregion/listar-service',
    conUsuarioAlFinal({ cCountryId: z.number() }),
    ({ objetoVO }) => {
      // An unknown country gives an empty list, not an error.
      const regiones =
        paises.find(({ cCountryId }) => cCountryId === objetoVO.cCountryId)?.regiones ?? [];
      return lista(regiones.map(({ cRegionId, name }) => ({ cRegionId, name, description: name })));
    },
  ),
  directa('ccity/listar-service', conUsuarioAlFinal({ cRegionId: z.number() }), ({ objetoVO }) => {
    // The body names no country, so regions of all countries are searched together. Region ids
    // must therefore be unique across countries, or the first match wins.
    const regiones = paises.flatMap(({ regiones }) => regiones);
    return lista(
      regiones.find(({ cRegionId }) => cRegionId === objetoVO.cRegionId)?.ciudades ?? [],
    );
  }),

  servicioLumira(
    'DAXADA',
    z.strictObject({
      idCuenta: z.string(),
      correoElectronico: z.string().optional(),
      nombres: z.string().optional(),
      apellidos: z.string().optional(),
      id: z.string(),
      huellaDispositivo: z.string(),
      numeroCelular: celularLumira,
      IP: z.string(),
      SO: z.string(),
      nombreDispositivo: z.string(),
      infoDispositivo: z.string(),
    }),
    ({ idCuenta, correoElectronico }, banco) => {
      // Of the whole body, the email alone is stored. The names and the device's details are just
      // checked.
      Object.assign(exigirBilletera(banco, idCuenta).cliente, { correoElectronico });
    },
  ),
];
