/*
 * Turns the reply to a saving into the message that closes it. juzgarOrden sorts the reply by the
 * two tests given here, and each verdict gets its own message. A confirmed or a rejected saving
 * leads to the home page; a failed or unclear one carries no navigation.
 */
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { diceOK, type Respuesta } from '@app/commons/respuestas/respuesta';

const Titulo = 'Datos personales';
const alInicio = { Titulo, MetodoNavegacion: 'root', NavegarPagina: '/home' } as const;

export const guardando = { Titulo, Mensaje: 'Estamos guardando tu información.' };

/** Without a clear yes or no the member stays on the form: saving twice does no harm. */
export function contarGuardado(lectura: Lectura<Respuesta | null>): Mensaje {
  const veredicto = juzgarOrden(lectura, {
    // Hands on the reply itself, not just true, so that the confirmation can show its mensaje.
    prueba: (respuesta) => diceOK(respuesta) && respuesta,
    rechaza: ({ resultado }) => resultado === 'ERROR',
  });
  // Has no default, so a new kind of verdict shows up as a type error until it gets a case.
  switch (veredicto.tipo) {
    case 'hecha':
      return { Tipo: 'Confirmacion', Mensaje: veredicto.prueba.mensaje ?? undefined, ...alInicio };
    case 'rechazada':
      // alInicio is spread last, so its title and navigation win over those of the common message.
      return { ...rechazado(veredicto.texto), ...alInicio };
    case 'fallida':
      return { ...fallo(veredicto.falla), Titulo };
    case 'desconocida':
      return {
        Tipo: 'Alerta',
        Titulo,
        Mensaje:
          'No sabemos si tus datos quedaron guardados. Toca "GUARDAR" para enviarlos de nuevo.',
      };
  }
}
