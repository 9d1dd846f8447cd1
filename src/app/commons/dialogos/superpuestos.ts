/** What the framework lays over a page. */
export interface Superpuesto extends HTMLElement {
  present(): Promise<void>;
  dismiss(datos?: unknown, modo?: string): Promise<boolean>;
  onDidDismiss<T>(): Promise<{ data?: T; role?: string }>;
}

/** In the order in which the back button closes them. */
const clases = ['ion-alert', 'ion-action-sheet', 'ion-popover', 'ion-modal'];

const abiertos = (clase: string): Superpuesto[] => [
  // One that is hidden has not come up yet, or belongs to a page that keeps it ready.
  ...document.querySelectorAll<Superpuesto>(`${clase}:not(.overlay-hidden)`),
];

/** What lies on top, as the back button sees it. */
export function elDeEncima(): Superpuesto | undefined {
  for (const clase of clases) {
    const encima = abiertos(clase).at(-1);
    if (encima) return encima;
  }
  return undefined;
}

/** Absent while it is still moving into place: nobody has read it yet. */
export const yaSubido = (superpuesto?: Superpuesto): Superpuesto | undefined =>
  superpuesto?.shadowRoot?.getAnimations().some(({ playState }) => playState === 'running')
    ? undefined
    : superpuesto;

/**
 * The framework hides the pages from screen readers until its last dialog goes. Of two that go at the
 * same time it takes neither for the last.
 */
export function descubrirPaginas(): void {
  if (elDeEncima()) return;
  document.querySelector('ion-router-outlet')?.removeAttribute('aria-hidden');
  document.body.classList.remove('backdrop-no-scroll');
}

/** Also those that are still coming up: they go as soon as they are there. */
export function cerrarTodos(): void {
  for (const superpuesto of document.querySelectorAll<Superpuesto>(clases.join())) {
    void superpuesto.dismiss();
  }
}
