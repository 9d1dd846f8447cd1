import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { sinComprobante } from '@app/commons/ordenes/sin-comprobante';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { esAprobacion, type Respuesta } from '@app/commons/respuestas/respuesta';

/** Tells a newcomer whether they have become a client. Every end leads to the sign-in. */
export function contarRegistro(lectura: Lectura<Respuesta>, nombreEntidad: string): Mensaje {
  if (lectura.ok && esAprobacion(lectura.valor)) {
    return {
      Tipo: 'Confirmacion',
      Titulo: '¡Bienvenido!',
      Mensaje: `El proceso de activación de tu Amparado ${nombreEntidad} se realizó éxitosamente.`,
      Datos: lectura.valor.mensaje ?? undefined,
      MetodoNavegacion: 'root',
      NavegarPagina: 'login',
    };
  }
  return sinComprobante(lectura, {
    pagina: 'login',
    desconocida:
      'No recibimos respuesta y no sabemos si tu registro se completó. Antes de repetirlo, intenta ingresar con tu número de celular y la contraseña que elegiste.',
    rechazada: (texto) => ({
      Tipo: 'Alerta',
      Mensaje: `No fue posible crear tu cupo, mensaje de estado: ${texto}`,
    }),
    fallida: (falla) => ({ Tipo: 'Alerta', Error: falla }),
  });
}
