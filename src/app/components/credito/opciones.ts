import { signal } from '@angular/core';
import type { Observable } from 'rxjs';
import { sinDatos, type Falla } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { leerLista, type Respuesta } from '@app/commons/respuestas/respuesta';

/** A list field whose options the back end gives, and what the member has chosen of them. */
export class Opciones<Opcion> {
  private readonly leida = signal<Opcion[] | undefined>(undefined);
  private readonly sinLeer = signal(false);
  private pedidos = 0;

  /** Absent until the back end has told. */
  readonly lista = this.leida.asReadonly();
  readonly fallida = this.sinLeer.asReadonly();
  readonly elegida = signal<Opcion | undefined>(undefined);

  constructor(
    /** What an option reads. */
    readonly texto: (opcion: Opcion) => string,
    private readonly listar: () => Observable<Respuesta<unknown, Opcion> | Opcion[]>,
    private readonly filtrar = (opciones: Opcion[]) => opciones,
  ) {}

  /** Forgets what was offered and chosen, and asks. Gives the failure, if there was one. */
  async cargar(): Promise<Falla | undefined> {
    this.leida.set(undefined);
    this.elegida.set(undefined);
    this.sinLeer.set(false);
    const pedido = ++this.pedidos;
    const lectura = await leer(this.listar());
    // What another field holds may have changed, and with it what this one has to offer.
    if (pedido !== this.pedidos) return undefined;
    if (!lectura.ok && !sinDatos(lectura.falla)) {
      this.sinLeer.set(true);
      return lectura.falla;
    }
    this.leida.set(this.filtrar((lectura.ok && leerLista(lectura.valor)) || []));
    return undefined;
  }
}
