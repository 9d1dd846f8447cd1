import type { Falla } from '../respuestas/falla';
import { sinServicio, type Mensaje } from './mensaje';

/** The texts of a loading window, under one of the three usual titles. */
const bajo = (Titulo: string) => (Mensaje: string) => ({ Titulo, Mensaje });
export const danosUnMomento = bajo('Danos un momento por favor');
export const esperaUnMomento = bajo('Espera un momento por favor');
export const unMomento = bajo('Un momento por favor');

export const validando = danosUnMomento('Estamos validando la información ingresada.');
export const cargando = danosUnMomento('Cargando información solicitada.');
export const cargandoInformacion = esperaUnMomento('Cargando información.');

/** The texts for those who have no connection. */
export const sinRed = {
  Mensaje: 'Esta aplicación solo funciona con una conexión a internet.',
  Datos: 'Revisa el dispositivo e intenta de nuevo',
};

export const sinConexion: Mensaje = { Tipo: 'Error', Titulo: 'Lo sentimos', ...sinRed };

/** What the back end says of a refusal; without a text, the window finds one of its own. */
export const rechazado = (texto: string, Tipo: 'Alerta' | 'Error' = 'Error'): Mensaje => ({
  Tipo,
  Titulo: 'Lo sentimos',
  ...(texto ? { Mensaje: texto } : { Error: {} }),
});

export const fallo = (falla?: Falla): Mensaje => ({
  Tipo: 'Error',
  Titulo: 'Lo sentimos',
  Error: falla ?? {},
  // Shown when the answer has no text for a member. A lost connection has one of its own.
  Mensaje: falla?.status ? sinServicio : undefined,
  // The session has ended: the window leads to the sign-in page.
  MetodoNavegacion: falla?.status === 406 ? 'root' : undefined,
});

/** A failure after which the sign-in starts over. */
export const falloFinal = (falla?: Falla, Titulo = 'Lo sentimos'): Mensaje => ({
  ...fallo(falla),
  Titulo,
  MetodoNavegacion: 'root',
  NavegarPagina: '/login',
});

/** The same as `fallo`, for a page that can go on without the answer. */
export const alertaDeFalla = (falla: Falla): Mensaje => ({ ...fallo(falla), Tipo: 'Alerta' });

export const sinPaginaPSE = 'No pudimos abrir la página de PSE.';
