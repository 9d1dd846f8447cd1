import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { MensajeService } from '../mensajemodal/mensaje.service';
import { errorHacia } from '../ordenes/mensajes';
import { leerRegistro, type Forma } from './forma';

interface Falta {
  /** Where such a record is chosen. */
  pagina: string;
  texto: string;
}

/** A parameter of the address by which the page is being opened. */
export const parametro = (nombre: string): string | null =>
  inject(ActivatedRoute).snapshot.queryParamMap.get(nombre);

/** The record that a page was handed. Without a sound one the way leads back to choose it again. */
export function registroRecibido<Registro extends object>(
  nombre: string,
  forma: Forma<Registro>,
  { pagina, texto }: Falta,
): Registro | undefined {
  const registro = leerRegistro(parametro(nombre), forma);
  if (!registro) inject(MensajeService).mostrarMensaje(errorHacia(pagina, { Mensaje: texto }));
  return registro;
}
