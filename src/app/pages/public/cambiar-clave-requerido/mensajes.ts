import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Falla } from '@app/commons/respuestas/falla';

/** Without an answer nobody knows which of the two passwords holds now. */
export const claveSinGuardar = (falla: Falla): Mensaje => ({
  ...fallo(falla),
  ...(falla.status === 0 && {
    Mensaje: 'Al parecer se ha presentado un error.',
    Datos: 'Si tu clave actual ya no funciona, vuelve atrás e ingresa con la nueva.',
  }),
});

export const sinUsuario = rechazado('Para cambiar tu contraseña debes ingresar de nuevo.');
