import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';

const estaActivo = ({ mensaje }: Respuesta): boolean => mensaje === 'Activo';

/** Tells how an activation ended. The next sign-in is what finds a phone to be a terminal. */
export function contarActivacion(lectura: Lectura<Respuesta | null>): Mensaje {
  const veredicto = juzgarOrden(lectura, {
    prueba: estaActivo,
    rechaza: (respuesta) => !estaActivo(respuesta),
  });
  // Its `mensaje` is the terminal's state, and no text for the merchant.
  const motivo = veredicto.tipo === 'rechazada' && veredicto.respuesta.mensajeError;
  const Datos = 'El datáfono no quedó activado.';
  return contarFin(veredicto, {
    pagina: 'login',
    hecha: () => ({
      Titulo: '¡Registro Exitoso!',
      Mensaje: 'Ya puedes ingresar y comenzar a disfrutar de todos nuestros beneficios.',
    }),
    desconocida:
      'No recibimos respuesta y no sabemos si el equipo quedó registrado. Ingresa de nuevo para comprobarlo.',
    rechazada: () => ({
      ...rechazado(motivo || 'Revisa el datáfono y su código de seguridad.'),
      Datos,
    }),
    fallida: (falla) => ({ ...fallo(falla), Datos }),
  });
}
