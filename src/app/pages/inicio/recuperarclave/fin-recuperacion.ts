import { leerJson } from '@app/commons/json';
import { textoDelCuerpo, type Mensaje } from '@app/commons/mensajemodal/mensaje';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';

/** Tells how a recovery ended. Whatever the back end answers is its word to the member. */
export function contarRecuperacion(lectura: Lectura<string>): Mensaje {
  const veredicto = juzgarOrden(comoRespuesta(lectura), {
    prueba: ({ mensaje }) => ({ Datos: mensaje ?? undefined }),
  });
  return contarFin(veredicto, {
    pagina: 'login',
    salida: 'login',
    hecha: ({ Datos }) => ({ Titulo: 'Atención', Datos }),
    desconocida:
      'No recibimos respuesta y no sabemos si te enviamos el correo. Revísalo antes de intentarlo de nuevo.',
  });
}

/** This operation is read as plain text, so a record comes as its source. */
function comoRespuesta(lectura: Lectura<string>): Lectura<Respuesta> {
  if (lectura.ok)
    return { ok: true, valor: { mensaje: textoDelCuerpo(leerCuerpo(lectura.valor)) } };
  const { status, error } = lectura.falla;
  return { ok: false, falla: { status, error: leerCuerpo(error) } };
}

const leerCuerpo = (cuerpo: unknown): unknown =>
  typeof cuerpo === 'string' ? (leerJson(cuerpo) ?? cuerpo) : cuerpo;
