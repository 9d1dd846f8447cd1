import { computed, inject, signal } from '@angular/core';
import { SesionEnCurso } from './sesion-en-curso';

/**
 * Lets one run of a step go on at a time. A page makes one as a field and disables its buttons by
 * `activo`:
 *
 *     protected readonly ocupado = new Ocupado();
 *     continuar = () => this.ocupado.correr(async () => { … });
 */
export class Ocupado {
  private readonly sesion = inject(SesionEnCurso);
  private readonly corrida = signal<{ salidas: number } | undefined>(undefined);

  /** A sign-out ends whatever was going on. */
  readonly activo = computed(() => this.corrida()?.salidas === this.sesion.salidas());

  /** Set at the tap, before anything else; cleared when the whole step has ended. */
  async correr(paso: () => Promise<unknown>): Promise<void> {
    if (this.activo()) return;
    const corrida = { salidas: this.sesion.salidas() };
    this.corrida.set(corrida);
    try {
      await paso();
    } finally {
      if (this.corrida() === corrida) this.corrida.set(undefined);
    }
  }
}
