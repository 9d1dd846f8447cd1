/*
 * Lists a member's debit cards and records the blocks put on them and lifted from them. Whether a
 * card is active is not read from the card: `activas` works it out from the blocks in the book of
 * `libroDebito`. Blocking adds a record and lifting marks that record with D, so the history stays
 * and the next listing of cards follows from it.
 */
import { z } from 'zod';
import { fechaHoraDax } from '@app/commons/fecha';
import type { Banco } from '../banco';
import { directa, Rechazo, sinDatos } from '../contrato';
import type { Socio } from '../datos/socios';
import { deSocio, libroDebito, motivosDeBloqueo, type Bloqueo } from '../datos/tarjetas';
import { documentoInverso, idsSocio, lista, momento, usuario } from '../esquemas';

const consulta = z.strictObject({
  usuario,
  objetoVO: z.strictObject({
    ...idsSocio,
    ...documentoInverso,
  }),
});

/** Debit cards, and the blocks that members put on them. */
export const tarjetasDebito = [
  directa('ibktrntarjeta/listar-service', consulta, (_cuerpo, banco, { socio }) => {
    const tarjetas = activas(banco, socio).map(({ numeroTarjeta }) => ({ numeroTarjeta }));
    // A member whose cards are all blocked gets this failure too, not an empty list.
    if (!tarjetas.length) throw new Rechazo(404, 'No se encontraron tarjetas');
    return lista(tarjetas);
  }),
  directa('ibktrnbloqueo/listar-service', consulta, (_cuerpo, banco, { socio }) => {
    const bloqueos = deSocio(banco.libro(libroDebito).bloqueos, socio);
    if (!bloqueos.length) throw sinDatos();
    // Blocks are added at the end, so this puts the newest first. `map` has made a new array, so
    // reversing it leaves the book in its order.
    return lista(bloqueos.map(comoBloqueo).reverse());
  }),
  directa(
    'adreflist/listar-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({ ...idsSocio, adReferenceId: z.literal(101502) }),
    }),
    () => lista(motivosDeBloqueo),
  ),
  directa(
    'ibktrnbloqueo/guardar-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        ...idsSocio,
        estado: z.enum(['B', 'R']),
        estadoR: z.enum(['Bloqueo Temporal', 'Bloqueo Definitivo']),
        identificacion: z.string(),
        numeroTarjeta: z.string(),
        motivoBloqueo: z.enum(motivosDeBloqueo.map(({ value }) => value)),
        tipoIdentificacion: z.number(),
        origenOperacion: z.literal('APPM'),
      }),
    }),
    ({ objetoVO: { estado, numeroTarjeta, motivoBloqueo } }, banco, { socio }) => {
      // The card must be the member's and have no block in force. This keeps a card from gathering
      // a second block before the first is lifted.
      if (!activas(banco, socio).some((tarjeta) => tarjeta.numeroTarjeta === numeroTarjeta)) {
        throw new Rechazo(400, 'La tarjeta no está activa.');
      }
      // This is the list of all members. The next id is its length plus one, so with 4 records the
      // new one is 5; removing records would make ids repeat.
      const { bloqueos } = banco.libro(libroDebito);
      // The request says B for a temporary block but the record says E, the letter that lifting
      // looks for. R is the same in both.
      bloqueos.push({
        userId: socio.usuario.userId,
        ibktrnBloqueoId: bloqueos.length + 1,
        numeroTarjeta,
        estado: estado === 'B' ? 'E' : 'R',
        motivoBloqueo,
        fecha: banco.ahora(),
      });
      return { resultado: 'OK' };
    },
    'PUT',
  ),
  directa(
    'ibktrnbloqueo/actualizar-service',
    z.strictObject({
      usuario,
      objetoVO: z.strictObject({
        ...idsSocio,
        created: momento,
        createdby: z.literal(61),
        estado: z.literal('D'),
        estadoR: z.literal('Temporal'),
        ibktrnBloqueoId: z.number(),
        identificacion: z.string(),
        isactive: z.literal('Y'),
        isactiveR: z.literal('Sí'),
        motivoBloqueo: z.literal('03'),
        motivoBloqueoR: z.literal('Voluntario'),
        numeroTarjeta: z.string(),
        tipoIdentificacion: z.number(),
        type: z.literal('ibktrnBloqueoVO'),
        updated: momento,
        updatedby: z.literal(61),
        origenOperacion: z.literal('APPM'),
      }),
    }),
    ({ objetoVO }, banco, { socio }) => {
      const bloqueo = deSocio(banco.libro(libroDebito).bloqueos, socio).find(
        ({ ibktrnBloqueoId }) => ibktrnBloqueoId === objetoVO.ibktrnBloqueoId,
      );
      // One check covers three cases: no such block of this member, a definitive one, and one
      // already lifted.
      if (bloqueo?.estado !== 'E')
        throw new Rechazo(400, 'La tarjeta no tiene un bloqueo temporal.');
      // The record stays in the book. `activas` skips state D, so the card is listed again and can
      // be blocked anew.
      bloqueo.estado = 'D';
      return { resultado: 'OK' };
    },
  ),
];

/**
 * A card is left out as long as any block with its number is in a state other than D.
 */
function activas(banco: Banco, socio: Socio) {
  const { tarjetas, bloqueos } = banco.libro(libroDebito);
  const bloqueadas = bloqueos
    .filter(({ estado }) => estado !== 'D')
    .map((uno) => uno.numeroTarjeta);
  return deSocio(tarjetas, socio).filter(
    ({ numeroTarjeta }) => !bloqueadas.includes(numeroTarjeta),
  );
}

/**
 * Keyed by the stored letters, so the B of a request has no place here.
 */
const estados = { E: 'Bloqueo Temporal', R: 'Bloqueo Definitivo', D: 'Desbloqueada' };

/**
 * `isactive` is Y even for a lifted block; the state is what tells them apart. The reason has no
 * description when its code is not in `motivosDeBloqueo`.
 */
const comoBloqueo = ({
  ibktrnBloqueoId,
  numeroTarjeta,
  estado,
  motivoBloqueo,
  fecha,
}: Bloqueo) => ({
  ibktrnBloqueoId,
  numeroTarjeta,
  estado,
  estadoR: estados[estado],
  motivoBloqueoR: motivosDeBloqueo.find(({ value }) => value === motivoBloqueo)?.description,
  created: fechaHoraDax(fecha),
  isactive: 'Y',
  isactiveR: 'Sí',
});
