import { armarMensaje, type Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo } from '@app/commons/mensajemodal/mensajes-comunes';
import { diceSesionTerminada } from '@app/commons/mensajemodal/salida';
import type { Falla } from '@app/commons/respuestas/falla';
import type { SinLista } from '@app/commons/respuestas/listado';

/** The card operations explain a failure in plain words, whatever its status. */
export function falloDeTarjeta(falla: Falla, usual = fallo(falla)): Mensaje {
  const mensaje = sonPalabras(falla.error) ? { ...usual, Mensaje: falla.error } : usual;
  return diceSesionTerminada(armarMensaje(mensaje).Mensaje)
    ? { ...mensaje, MetodoNavegacion: 'root', NavegarPagina: 'login' }
    : mensaje;
}

export const avisoDeTarjeta = ({ aviso, falla }: SinLista): Mensaje =>
  falla ? falloDeTarjeta(falla, aviso) : aviso;

/** A gateway answers with a page of markup. */
const sonPalabras = (cuerpo: unknown): cuerpo is string =>
  typeof cuerpo === 'string' && /^\s*[^\s<]/.test(cuerpo);
