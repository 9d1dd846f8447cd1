/*
 * Holds the fixed messages of a password change. The functions in etapas choose among some of
 * them, and CambioClave shows the rest itself.
 */
import { danosUnMomento, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';

export const verificandoClave = danosUnMomento('Cargando información.');

export const claveCorta = rechazado('La clave minimo debe tener 4 dígitos.', 'Alerta');

export const clavesDistintas: Mensaje = {
  Tipo: 'Alerta',
  Titulo: 'Al parecer las claves no concuerdan',
  Mensaje: 'Verifica e ingresa tu nueva clave.',
};

export const claveRepetida = rechazado(
  'La nueva clave no puede ser igual a la clave actual.',
  'Alerta',
);

/**
 * Only text, unlike its neighbours, because avisoDeRechazo wraps it as it does the back end's own.
 */
export const ultimoIntento =
  'Contraseña erronea, si la clave se ingresa nuevamente de forma incorrecta se cerrará la sesión';

export const sinIntentos = rechazado('Excedió el número de intentos.');

/**
 * For a lost answer: either password may hold, so it claims neither success nor failure.
 */
export const cambioEnDuda = rechazado(
  'No recibimos respuesta y no sabemos si tu clave cambió. Si la anterior ya no funciona, ingresa con la nueva.',
  'Alerta',
);

export const claveCambiada: Mensaje = {
  Tipo: 'Confirmacion',
  Titulo: 'Clave exitosa',
  Mensaje: 'Ahora, ingresa nuevamente al aplicativo.',
};
