import { inject, Injectable } from '@angular/core';
import { Navegacion } from './navegacion.service';

/**
 * Hands the next page a record that may not stand in its address: the history would keep it, and
 * anybody could open the page with one of their own.
 */
@Injectable({ providedIn: 'root' })
export class Entrega {
  private readonly navegacion = inject(Navegacion);
  private registro?: unknown;

  async adelante(pagina: string, registro: unknown): Promise<void> {
    this.registro = registro;
    await this.navegacion.adelante(pagina);
    this.registro = undefined;
  }

  /** For the page while it is being built. Absent when its address has opened it. */
  recibir<Registro>(): Registro | undefined {
    return this.registro as Registro | undefined;
  }
}
