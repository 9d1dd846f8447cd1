import type { Falla } from '../respuestas/falla';

/** What a confirmed operation carries. */
export interface Prueba {
  /** The code; the password leaves it out. */
  otp?: string;
}

/** What a member answers when asked to confirm an operation. */
export type Confirmacion =
  | ({ tipo: 'confirmada' } & Prueba)
  /** The countdown ran out; `otp` is what the field held. */
  | { tipo: 'vencida'; otp?: string }
  | { tipo: 'cancelada' }
  /** The fifth wrong password. */
  | { tipo: 'demasiados intentos' }
  /** The check itself failed. */
  | { tipo: 'fallida'; falla: Falla };

export interface PedidoConfirmacion {
  /** The asking page's title. */
  titulo: string;
  /** Asks with the pad or with a code, whatever the settings say. */
  metodo?: 'clave' | 'codigo';
  /** Reason that travels with the request for a code. */
  codMotivo?: string;
  /** Shows a countdown of `count` seconds. */
  tipoSolicitud?: boolean;
  count?: number | string;
}

export interface PedidoDePrueba extends PedidoConfirmacion {
  /** The page to which the fifth wrong password leads. */
  salida: string;
  /** What the member is told of it; a general sentence when left out. */
  sinIntentos?: string;
}
