import type { MensajeLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';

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
