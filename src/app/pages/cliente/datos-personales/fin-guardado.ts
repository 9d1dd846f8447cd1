import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { resultadoDesconocido } from '@app/commons/ordenes/sin-comprobante';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { textoRechazo, type Respuesta } from '@app/commons/respuestas/respuesta';

const Titulo = 'Datos personales';
const alInicio = { Titulo, MetodoNavegacion: 'root', NavegarPagina: '/home' } as const;

export const guardando = { Titulo, Mensaje: 'Estamos guardando tu información.' };

/** Without a clear yes or no the member stays on the form: saving twice does no harm. */
export function contarGuardado(lectura: Lectura<Respuesta | null>): Mensaje {
  if (!lectura.ok && !resultadoDesconocido(lectura.falla))
    return { ...fallo(lectura.falla), Titulo };
  const respuesta = (lectura.ok && lectura.valor) || {};
  switch (respuesta.resultado) {
    case 'OK':
      return { Tipo: 'Confirmacion', Mensaje: respuesta.mensaje ?? undefined, ...alInicio };
    case 'ERROR':
      return { ...rechazado(textoRechazo(respuesta)), ...alInicio };
    default:
      return {
        Tipo: 'Alerta',
        Titulo,
        Mensaje:
          'No sabemos si tus datos quedaron guardados. Toca "GUARDAR" para enviarlos de nuevo.',
      };
  }
}
