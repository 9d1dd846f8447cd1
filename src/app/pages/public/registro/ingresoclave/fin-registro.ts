import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { esAprobacion, type Respuesta } from '@app/commons/respuestas/respuesta';

/** Tells a newcomer whether they have become a client. Every end leads to the sign-in. */
export function contarRegistro(lectura: Lectura<Respuesta>, nombreEntidad: string): Mensaje {
  const veredicto = juzgarOrden(lectura, {
    prueba: (respuesta) => esAprobacion(respuesta) && respuesta,
  });
  return contarFin(veredicto, {
    pagina: 'login',
    hecha: ({ mensaje }) => ({
      Titulo: '¡Bienvenido!',
      Mensaje: `El proceso de activación de tu Amparado ${nombreEntidad} se realizó éxitosamente.`,
      Datos: mensaje ?? undefined,
    }),
    desconocida:
      'No recibimos respuesta y no sabemos si tu registro se completó. Antes de repetirlo, intenta ingresar con tu número de celular y la contraseña que elegiste.',
    rechazada: (texto) =>
      errorHacia('login', {
        Tipo: 'Alerta',
        Mensaje: `No fue posible crear tu cupo, mensaje de estado: ${texto}`,
      }),
    fallida: (falla) => errorHacia('login', { Tipo: 'Alerta', Error: falla }),
  });
}
