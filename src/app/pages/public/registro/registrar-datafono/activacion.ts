import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { resultadoDesconocido } from '@app/commons/ordenes/sin-comprobante';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';

/** Tells how an activation ended. The next sign-in is what finds a phone to be a terminal. */
export function contarActivacion(lectura: Lectura<Respuesta | null>): Mensaje {
  if (lectura.ok && lectura.valor?.mensaje === 'Activo') {
    return {
      Tipo: 'Confirmacion',
      Titulo: '¡Registro Exitoso!',
      Mensaje: 'Ya puedes ingresar y comenzar a disfrutar de todos nuestros beneficios.',
      MetodoNavegacion: 'root',
      NavegarPagina: 'login',
    };
  }
  const Datos = 'El datáfono no quedó activado.';
  if (lectura.ok) {
    const texto = lectura.valor?.mensajeError || 'Revisa el datáfono y su código de seguridad.';
    return { ...rechazado(texto), Datos };
  }
  if (!resultadoDesconocido(lectura.falla)) return { ...fallo(lectura.falla), Datos };
  return errorHacia('login', {
    Tipo: 'Alerta',
    Mensaje:
      'No recibimos respuesta y no sabemos si el equipo quedó registrado. Ingresa de nuevo para comprobarlo.',
  });
}
