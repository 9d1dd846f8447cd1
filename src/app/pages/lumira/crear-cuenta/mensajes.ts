import { resultadoDesconocido } from '@app/commons/ordenes/sin-comprobante';
import type { Falla } from '@app/commons/respuestas/falla';
import {
  errorDeTransporte,
  type MensajeLumira,
} from '@app/components/mensaje-lumira-modal/mensaje-lumira';

/** For a later page of the opening that was not reached through the earlier ones. */
export const aperturaIncompleta = (Redireccionar: string): MensajeLumira => ({
  Tipo: 'Alerta',
  Mensaje: 'Faltan datos para abrir tu cuenta. Inicia el registro de nuevo.',
  Redireccionar,
});

/** Nothing tells whether the deposit was created. Asking again creates no second one. */
export const depositoEnDuda = (Redireccionar: string): MensajeLumira => ({
  Tipo: 'Alerta',
  Mensaje:
    'No pudimos confirmar si tu depósito se creó. Inicia el registro de nuevo: si ya existe, no se creará otro.',
  Redireccionar,
});

export const falloDelDeposito = (falla: Falla, Redireccionar: string): MensajeLumira =>
  resultadoDesconocido(falla)
    ? depositoEnDuda(Redireccionar)
    : { ...errorDeTransporte, Redireccionar };
