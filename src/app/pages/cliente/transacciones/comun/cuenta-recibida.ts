import { inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { MensajeService } from '../../../../commons/mensajemodal/mensaje.service';
import { leerParametro } from '../../../../commons/navegacion/leer-parametro';
import { errorHacia } from './mensajes';

interface Falta {
  /** Where an account is chosen. */
  pagina: string;
  texto: string;
}

/**
 * The account that a page was handed. It must have its number: without one the member is led back to
 * choose it again.
 */
export function cuentaRecibida<Cuenta extends object>(
  parametro: string,
  numero: keyof Cuenta,
  { pagina, texto }: Falta,
): Cuenta | undefined {
  const parametros = inject(ActivatedRoute).snapshot.queryParamMap;
  const cuenta = leerParametro<Cuenta>(parametros.get(parametro));
  if (cuenta && typeof cuenta[numero] === 'string') return cuenta;
  inject(MensajeService).mostrarMensaje(errorHacia(pagina, { Mensaje: texto }));
  return undefined;
}
