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

/** Of a newcomer, whose deposit stands. */
export const usuarioEnDuda: MensajeLumira = {
  Tipo: 'Alerta',
  Mensaje:
    'No pudimos confirmar si tu usuario se creó. Intenta ingresar con él y, si no puedes, inicia el registro de nuevo.',
  Redireccionar: '/login',
};

/** Never looked up by the proved number, which may still name the wallet of a former owner. */
export const depositoSinHallar = (lineaAtencion: string): MensajeLumira => ({
  Tipo: 'Alerta',
  Mensaje: `Ya existe un depósito con estos datos, pero no lo encontramos con el celular que tienes registrado. Llámanos al ${lineaAtencion} para poder usarlo.`,
  Redireccionar: '/home',
});

/** The next sign-in looks the wallet up by the number on file. */
export const celularSinGuardar = (celular: string, lineaAtencion: string): MensajeLumira => ({
  Tipo: 'Alerta',
  Mensaje: `Tu depósito quedó con el celular ${celular}, pero no pudimos confirmar que ese número se guardara en tus datos. Si no encuentras tu billetera cuando vuelvas a ingresar, llámanos al ${lineaAtencion}.`,
});
