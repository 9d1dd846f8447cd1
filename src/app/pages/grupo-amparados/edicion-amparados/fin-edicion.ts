/*
 * Turns the reading of an update or a removal into the message that closes it. juzgarOrden judges
 * the reading, and contarFin picks the text for that verdict: done, unknown, refused or failed.
 * The unknown end has its own text because the change may have been made without an answer
 * arriving, so the member is sent to look at the list.
 */
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo } from '@app/commons/mensajemodal/mensajes-comunes';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { bastaLaRespuesta, juzgarOrden } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { paginaGrupo } from '../comun/grupo';

/** After a failed call the form stays as it was typed. Every other end leads back to the group. */
export const contarActualizacion = (lectura: Lectura<Respuesta | null>): Mensaje =>
  contarFin(juzgarOrden(lectura, { prueba: bastaLaRespuesta }), {
    pagina: paginaGrupo,
    hecha: () => ({
      Titulo: 'Actualización con éxito',
      Datos: 'Tu amparado fue actualizado con éxito.',
    }),
    desconocida:
      'No recibimos respuesta y no sabemos si tu amparado se actualizó. Míralo en la lista.',
    // Datos is the text that came with the refusal, shown under a title of this page's own.
    rechazada: (Datos) =>
      errorHacia(paginaGrupo, {
        Titulo: 'Lo sentimos no fue posible actualizar el amparado',
        Datos,
      }),
    // Datos comes after the spread, so this text replaces any that fallo brings; its other fields
    // stay.
    fallida: (falla) => ({ ...fallo(falla), Datos: 'No fue posible actualizar la información.' }),
  });

/**
 * Refused and failed removals have no text here, so contarFin's own handling applies to them.
 */
export const contarEliminacion = (lectura: Lectura<Respuesta | null>): Mensaje =>
  contarFin(juzgarOrden(lectura, { prueba: bastaLaRespuesta }), {
    pagina: paginaGrupo,
    hecha: () => ({
      Titulo: 'Eliminación con éxito',
      Datos: 'Tu amparado fue eliminado con éxito.',
    }),
    desconocida:
      'No recibimos respuesta y no sabemos si tu amparado se eliminó. Míralo en la lista.',
  });
