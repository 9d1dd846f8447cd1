import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { MensajeService } from '../mensajemodal/mensaje.service';
import { leerParametro } from './leer-parametro';
import { errorHacia } from '../ordenes/mensajes';

interface Falta {
  /** Where an account is chosen. */
  pagina: string;
  texto: string;
}

/**
 * The account that a page was handed. Without one, or one that lacks a member by which the back end
 * knows it, the way leads back to choose it again.
 */
export function cuentaRecibida<Cuenta extends object>(
  parametro: string,
  indispensables: (keyof Cuenta)[],
  { pagina, texto }: Falta,
): Cuenta | undefined {
  const parametros = inject(ActivatedRoute).snapshot.queryParamMap;
  const cuenta = leerParametro<Cuenta>(parametros.get(parametro));
  if (cuenta && indispensables.every((miembro) => cuenta[miembro])) return cuenta;
  inject(MensajeService).mostrarMensaje(errorHacia(pagina, { Mensaje: texto }));
  return undefined;
}
