/*
 * Turns the reading of a registration into its closing message. Any answer, good or refused, leads
 * to the list of accounts; a missing one leads to the group, where the member can see whether the
 * person was saved.
 */
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { bastaLaRespuesta, juzgarOrden } from '@app/commons/ordenes/veredicto';
import { sesionTerminada } from '@app/commons/respuestas/falla';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { paginaCuentas, paginaGrupo } from '../comun/grupo';

const sinGuardar = 'No fue posible guardar la información. Por favor intentalo de nuevo';

/** An answer leads back to the accounts. Without one the group shows whom the back end has. */
export const contarRegistro = (lectura: Lectura<Respuesta | null>): Mensaje =>
  contarFin(juzgarOrden(lectura, { prueba: bastaLaRespuesta }), {
    pagina: lectura.ok ? paginaCuentas : paginaGrupo,
    hecha: () => ({ Titulo: 'Guadado con éxito', Datos: 'Tu amparado fue guardado con éxito.' }),
    desconocida:
      'No recibimos respuesta y no sabemos si tu amparado se guardó. Antes de repetirlo, búscalo en la lista.',
    // An empty text counts as none, so a refusal without a reason still says something.
    rechazada: (texto) => errorHacia(paginaCuentas, { Datos: texto || sinGuardar }),
    // An ended session passes the failure itself on, and errorHacia then leads to login instead of
    // the group. So status 406 ends at 'login', while 500 shows sinGuardar and ends at the group.
    fallida: (falla) =>
      errorHacia(paginaGrupo, sesionTerminada(falla) ? { Error: falla } : { Datos: sinGuardar }),
  });
