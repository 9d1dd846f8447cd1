/**
 * The dialog in which a component is shown. The component injects it to answer, which closes this
 * very dialog, whatever lies above or below it.
 */
export abstract class Dialogo<Respuesta = void> {
  abstract responder(respuesta: Respuesta): void;
}

/** How a dialog ended. */
export type Fin<Respuesta> =
  | { modo: 'respondido'; respuesta: Respuesta }
  /** By the member: the back button, or a tap beside it. */
  | { modo: 'descartado' }
  /** By the app. */
  | { modo: 'cerrado' };

export interface DialogoAbierto<Respuesta> {
  /**
   * Waits until the dialog has gone. When the member signs out meanwhile it waits for ever, so that
   * nothing of what was to follow happens.
   */
  readonly fin: Promise<Fin<Respuesta>>;
  /** Settles when it has gone, by any road. For tidying up only. */
  readonly ido: Promise<void>;
  /** Closes this dialog, also while it is still coming up. */
  cerrar(): void;
}

/** Who closes a dialog, besides its own buttons and the app. */
export type Cierre =
  /** The back button, and a tap beside it. */
  | 'libre'
  /** Only the back button. */
  | 'con atras'
  /** Only a press of the back button by somebody who has seen it. Later message windows wait for it. */
  | 'tras leer'
  /** Nobody. Later message windows wait for it. */
  | 'nadie';

export interface OpcionesDialogo {
  /** The component's inputs. */
  propiedades?: Record<string, unknown>;
  /** What a screen reader calls the dialog. */
  nombre?: string;
  clase?: string;
  /** A pop-over instead of a modal window. */
  flotante?: boolean;
  /** 'libre' when left out. */
  cierre?: Cierre;
  /** Grows out of the middle of the screen and shrinks back into it. */
  zoom?: boolean;
}

/** Whether nothing may take a dialog's place before its end. */
export const seImpone = (cierre?: Cierre): boolean => cierre === 'tras leer' || cierre === 'nadie';
