import { fallo, rechazado, unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import type { Falla } from '@app/commons/respuestas/falla';

export const validandoSolicitante = unMomento('Estamos validando la información ingresada.');

/** A failed call, with the page's own words for when the failure has none. */
export const falloCon = (falla: Falla, Mensaje: string): Mensaje => ({ ...fallo(falla), Mensaje });

/** An error that leads back to the applications once it has been read. */
export const errorHaciaSolicitudes = (mensaje: Partial<Mensaje>): Mensaje =>
  errorHacia('solicitudes', mensaje);

/** The same for a failed call, which may choose the text. */
export const falloHaciaSolicitudes =
  (textos: Pick<Mensaje, 'Mensaje' | 'Datos'> = {}) =>
  (falla: Falla): Mensaje =>
    errorHaciaSolicitudes({ Error: falla, ...textos });

export const sinCargar = { Datos: 'No fue posible cargar la información.' };
export const sinDatosRecibidos = rechazado('No se obtienen datos.');
export const sinProductos = rechazado('No se listan productos.');
/** The same, for a form that is left. */
export const nadaQueAbrir = errorHaciaSolicitudes(sinProductos);
export const sinConfiguracion = rechazado('No se pudo validar informacion del producto.');
