import type { Falla } from '../respuestas/falla';

/** What a member answers when asked to confirm an operation. */
export type Confirmacion =
  /** `otp` is the code, where one was typed. */
  | { tipo: 'confirmada'; otp?: string }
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
