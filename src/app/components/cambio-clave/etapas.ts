import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { claveCorta, claveRepetida, clavesDistintas, ultimoIntento } from './mensajes';

/** A change of password asks for three of them, one after the other. */
export type Etapa =
  | { nombre: 'actual' }
  | { nombre: 'nueva'; claveActual: string }
  | { nombre: 'confirmacion'; claveActual: string; claveNueva: string };

/** What follows when the digits typed at a stage are sent. */
export type Paso =
  /** The digits stay for the member to go on with. */
  | { tipo: 'avisar'; mensaje: Mensaje }
  /** Back to the first stage. */
  | { tipo: 'reintentar'; mensaje: Mensaje }
  /** The back end has to check the current password. */
  | { tipo: 'verificar' }
  | { tipo: 'pasar'; etapa: Etapa }
  | { tipo: 'guardar'; claveActual: string; claveNueva: string };

export function siguientePaso(etapa: Etapa, clave: string): Paso {
  if (clave.length < 4) return { tipo: 'avisar', mensaje: claveCorta };
  if (etapa.nombre === 'actual') return { tipo: 'verificar' };
  const { claveActual } = etapa;
  if (etapa.nombre === 'nueva') {
    return { tipo: 'pasar', etapa: { nombre: 'confirmacion', claveActual, claveNueva: clave } };
  }
  if (clave !== etapa.claveNueva) return { tipo: 'reintentar', mensaje: clavesDistintas };
  if (clave === claveActual) return { tipo: 'reintentar', mensaje: claveRepetida };
  return { tipo: 'guardar', claveActual, claveNueva: clave };
}

/** Refusals of the current password after which there is no other try. */
const intentos = 5;

/** What a member reads after a refusal, with the back end's text; absent when no try is left. */
export function avisoDeRechazo(rechazos: number, texto: string): Mensaje | undefined {
  if (rechazos >= intentos) return undefined;
  return rechazado(rechazos === intentos - 1 ? ultimoIntento : texto);
}
