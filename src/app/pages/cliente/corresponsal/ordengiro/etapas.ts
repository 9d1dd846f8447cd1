/*
 * Types the step on screen together with what is known of the order by then, so that code for a
 * step can't be handed less than it needs. `Cotizado`, `Documentado` and `Verificado` each add one
 * piece to the one before; 'confirmacion' has no `ordenante` of its own, since its `giro` holds
 * the sender.
 */
import type { CotizacionGiro, GiroAnterior } from '@app/services/cliente/giros.service';
import type { DocumentoOrdenante, Giro } from './giro';

/**
 * The page looks its heading up here by the step's `nombre`, so a new step needs a key too.
 */
export const titulos = {
  punto: 'Datos Tivra punto',
  monto: 'Envío Giro',
  cobros: 'Cobros adicionales del Giro',
  ordenante: 'Quien envía la plata',
  revision: 'Quien envía la plata',
  historial: 'Historial envío de giros',
  beneficiario: 'Ingresar datos',
  confirmacion: 'Datos del envío',
};

export interface Cotizado {
  cotizacion: CotizacionGiro;
}

export interface Documentado extends Cotizado {
  documento: DocumentoOrdenante;
}

export interface Verificado extends Documentado {
  ordenante: Giro['ordenante'];
}

/** Each step, with what is known of the order by then. */
export type Etapa =
  | { nombre: 'punto' | 'monto' }
  | (Cotizado & { nombre: 'cobros' | 'ordenante' })
  | (Documentado & { nombre: 'revision' })
  | (Verificado & { nombre: 'historial'; anteriores: GiroAnterior[] })
  | (Verificado & { nombre: 'beneficiario' })
  | (Documentado & { nombre: 'confirmacion'; giro: Giro });
