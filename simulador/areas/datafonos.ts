/*
 * Walks a phone through becoming a terminal. Code 101 turns the merchant's code into its id, 102
 * the point's code into a location, 105 lists the terminals there, and 107 ties one of them to the
 * phone. Each answer supplies ids that the next body must carry. The steps share nothing but the
 * constants below, and 107 alone writes to the bank.
 */
import { z } from 'zod';
import { central, Rechazo, sinDatos } from '../contrato';
import { idsSocio, lista, usuario } from '../esquemas';

/** The demo merchant's one point of sale, with the codes that a person types. */
const puntoDeDemostracion = { comercio: '1001', punto: '01', codigoSeguridad: '2468' };

const comercio = { cBpartnerId: 5001 };
/**
 * It spreads the merchant's id, so a location and its terminals carry the same cBpartnerId.
 */
const punto = { ...comercio, cBpartnerLocationId: 5101 };
const terminales = [
  { ibktrnDatafonoId: 9001, ...punto, descripcion: 'Caja principal' },
  { ibktrnDatafonoId: 9002, ...punto, descripcion: 'Domicilios' },
];
/**
 * As literals, these make a body that names another merchant or location fail its schema before a
 * handler sees it.
 */
const idsPunto = {
  cBpartnerId: z.literal(punto.cBpartnerId),
  cBpartnerLocationId: z.literal(punto.cBpartnerLocationId),
};

/** How a phone becomes one of a merchant's terminals. */
export const datafonos = [
  central(
    101,
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({ code: z.string(), ...idsSocio, isactive: z.literal('Y') }),
    }),
    ({ objetoVO }) => {
      // A wrong code is answered as having no data, not as a refusal.
      if (objetoVO.code !== puntoDeDemostracion.comercio) throw sinDatos();
      return lista([{ ...comercio, description: 'Tienda La Esquina' }]);
    },
  ),
  central(
    102,
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        cBpartnerId: idsPunto.cBpartnerId,
        code: z.string(),
        ...idsSocio,
      }),
    }),
    ({ objetoVO }) => {
      if (objetoVO.code !== puntoDeDemostracion.punto) throw sinDatos();
      return lista([{ ...punto, name: 'Sede Laureles' }]);
    },
  ),
  central(
    105,
    z.strictObject({ usuario, objetoVO: z.strictObject({ ...idsSocio, ...idsPunto }) }),
    () => lista(terminales),
  ),
  central(
    107,
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        ...idsSocio,
        ...idsPunto,
        celular: z.string(),
        codigoSeguridad: z.string(),
        datafonoModel: z.string(),
        datafonoPlatform: z.string(),
        datafonoSerial: z.string(),
        datafonoUuid: z.string(),
        estado: z.literal('Activado'),
        ibktrnDatafonoId: z.number(),
        isactive: z.literal('Y'),
        origenOperacion: z.literal('LMRA'),
      }),
    }),
    ({ objetoVO: { ibktrnDatafonoId, codigoSeguridad, datafonoUuid, celular } }, banco) => {
      const terminal = terminales.find((uno) => uno.ibktrnDatafonoId === ibktrnDatafonoId);
      // An unknown terminal and a wrong code get the same refusal: 9003 fails even with '2468'.
      if (!terminal || codigoSeguridad !== puntoDeDemostracion.codigoSeguridad) {
        throw new Rechazo(400, 'El código de seguridad no es válido.');
      }
      // Keyed by the phone, so activating it again replaces its earlier terminal. Code 106 in
      // ingreso.ts reads this entry at sign-in.
      banco.datafonos[datafonoUuid] = { ...terminal, celular };
      return { resultado: 'OK', mensaje: 'Activo' };
    },
  ),
];
