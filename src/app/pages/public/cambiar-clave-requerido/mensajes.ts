import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { Falla } from '@app/commons/respuestas/falla';

export const cargando = {
  Titulo: 'Danos un momento por favor',
  Mensaje: 'Cargando información.',
};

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

export const ultimoIntento =
  'Contraseña erronea, si la clave se ingresa nuevamente de forma incorrecta se cerrará la sesión';

export const sinIntentos = rechazado('Excedió el número de intentos.');

export const claveCambiada: Mensaje = {
  Tipo: 'Confirmacion',
  Titulo: 'Clave exitosa',
  Mensaje: 'Ahora, ingresa nuevamente al aplicativo.',
};

/** Without an answer nobody knows which of the two passwords holds now. */
export const claveSinGuardar = (falla: Falla): Mensaje => ({
  ...fallo(falla),
  ...(falla.status === 0 && {
    Mensaje: 'Al parecer se ha presentado un error.',
    Datos: 'Si tu clave actual ya no funciona, vuelve atrás e ingresa con la nueva.',
  }),
});

export const sinUsuario = rechazado('Para cambiar tu contraseña debes ingresar de nuevo.');
