/*
 * Answers identity questions from one set of known persons. The handlers look a document number up
 * with personaCon, then shape what they find for the service that asked: names for a matching
 * issue date, a title-holder record, or a block flag from a sanctions check. They change nothing
 * in the bank, so they can be called in whatever order. An unknown number does not throw; it gives
 * an error result, a blank name or an unblocked person, depending on the operation.
 */
import { z } from 'zod';
import { fechaDax, leerDia } from '@app/commons/fecha';
import { central, centralAbierto, publica, type Operacion } from '../contrato';
import { tiposIdentificacion } from '../datos/listas';
import { nombreDe, personaCon } from '../datos/personas';
import { idsAjustes, lista, usuario } from '../esquemas';

/** Who somebody is, as the civil registry and the sanctions lists tell it. */
export const personas: Operacion[] = [
  publica('publico/lti-service', z.strictObject({ objetoVO: z.strictObject(idsAjustes) }), () =>
    lista(tiposIdentificacion),
  ),
  centralAbierto(
    502,
    'A',
    z.strictObject({
      objetoVO: z.strictObject({ adClientId: z.literal(0), adOrgId: z.literal(20) }),
    }),
    () => lista(tiposIdentificacion),
  ),

  publica(
    'auttercero/buscar-tipoDocumentoFecha',
    z.strictObject({
      ...idsAjustes,
      tipoIdentificacion: z.number().nullable(),
      numeroDocumento: z.string(),
      fechaExpedicion: z.iso.date(),
    }),
    ({ tipoIdentificacion, numeroDocumento, fechaExpedicion }) => {
      // Only type 1 is looked up; another type, or null, leaves the person undefined and ends in
      // the error below.
      const persona = tipoIdentificacion === 1 ? personaCon(numeroDocumento) : undefined;
      // This one comparison covers two cases: with no person the left side is undefined, which
      // never equals the date string. Past this line the person is known to exist.
      if (persona?.expedicion !== fechaExpedicion) return { resultado: 'ERROR' };
      return {
        primerNombre: persona.nombre1,
        segundoNombre: persona.nombre2,
        primerApellido: persona.apellido1,
        segundoApellido: persona.apellido2,
        genero: persona.genero,
        ciudadExpedicion: '05001',
      };
    },
  ),

  central(
    4021,
    z.strictObject({
      objetoVO: z.strictObject({
        ...idsAjustes,
        numeroIdentificacion: z.string(),
        tipoIdentificacion: z.literal('1'),
      }),
      usuario,
    }),
    ({ objetoVO }) => {
      const persona = personaCon(objetoVO.numeroIdentificacion);
      // An unknown number still gets a list of one entry, told apart by its blank name.
      if (!persona) return lista([{ nombreTitular: '' }]);
      const { nombre1, nombre2, apellido1, apellido2 } = persona;
      return lista([
        {
          nombreTitular: nombreDe(persona),
          nombre1,
          nombre2,
          apellido1,
          apellido2,
          fechaExpedicion: fechaDax(leerDia(persona.expedicion)),
          estado: persona.cancelada ? 'CANCELADA' : 'VIGENTE',
        },
      ]);
    },
  ),

  {
    ...publica(
      'amlrisk/consultar-listas-pservice/',
      z.strictObject({
        token: z.string().min(1),
        people: z.array(z.strictObject({ name: z.string(), doc_id: z.string() })).length(1),
      }),
      ({ people }) => ({
        results: people.map(({ doc_id }) => ({ block: !!personaCon(doc_id)?.listada })),
      }),
    ),
    acceso: 'sin cabeceras',
  },
];
