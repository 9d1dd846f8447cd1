import { inject, Injectable } from '@angular/core';
import { Dialogos } from '../dialogos/dialogos.service';
import type { Eleccion, ElementoLista, Lista } from './lista';

/** Has the member pick one item of a long list. */
@Injectable({ providedIn: 'root' })
export class SelectModalService {
  private readonly dialogos = inject(Dialogos);

  /** Gives nothing when the member has picked none. */
  async elegir<Elemento extends ElementoLista>(
    Data: Lista<Elemento>,
  ): Promise<Eleccion<Elemento> | undefined> {
    const dialogo = this.dialogos.abrir<Eleccion<Elemento> | undefined>(
      async () => (await import('./select-modal.component')).SelectModalComponent,
      { nombre: Data.Titulo, clase: 'dialogo-pantalla', propiedades: { Data } },
    );
    const fin = await dialogo.fin;
    return fin.modo === 'respondido' ? fin.respuesta : undefined;
  }
}
