/*
 * Words the messages of the security question check. Those that depend on the member's role or on
 * the configured phone line are functions, and the rest are constants.
 */
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';

export const cargandoPreguntas: Mensaje = {
  Tipo: 'Carga',
  ...danosUnMomento('Cargando preguntas de seguridad.'),
};

export const sinPreguntas = (lineaAtencion: string): string =>
  `No encontramos preguntas de seguridad a tu nombre, y sin ellas no puedes ingresar desde este teléfono. Comunícate con nuestra línea ${lineaAtencion} para más información.`;

/**
 * Goes back to the sign-in as a new root, so another try starts from there.
 */
export const respuestasInvalidas: Mensaje = {
  Tipo: 'Error',
  Titulo: 'Lo sentimos',
  Mensaje: 'Respuesta(s) Inválida(s). Por favor verificar e intentar nuevamente.',
  MetodoNavegacion: 'root',
  NavegarPagina: '/login',
};

export const bienvenida = (NavegarPagina: string): Mensaje => ({
  Tipo: 'Confirmacion',
  Titulo: 'Bienvenido ',
  Mensaje: '¡Empieza ahora!',
  MetodoNavegacion: 'root',
  NavegarPagina,
});
