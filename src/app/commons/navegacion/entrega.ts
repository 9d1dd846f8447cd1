import { inject, Injectable } from '@angular/core';
import type { Parametros } from '../config/app-config';
import { Navegacion } from './navegacion.service';

/**
 * Hands the next page a record that may not stand in its address: the history would keep it, and
 * anybody could open the page with one of their own.
 */
@Injectable({ providedIn: 'root' })
export class Entrega {
  private readonly navegacion = inject(Navegacion);
  private enCamino?: { registro: unknown };

  async adelante(pagina: string, registro: unknown, parametros?: Parametros): Promise<void> {
    const entrega = { registro };
    this.enCamino = entrega;
    await this.navegacion.adelante(pagina, parametros);
    // A second tap may have overtaken this navigation, and its page is still to be built.
    if (this.enCamino === entrega) this.enCamino = undefined;
  }

  /** For the page while it is being built. Absent when its address has opened it. */
  recibir<Registro>(): Registro | undefined {
    return this.enCamino?.registro as Registro | undefined;
  }
}
