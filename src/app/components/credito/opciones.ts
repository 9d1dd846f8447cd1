import { signal } from '@angular/core';
import type { Observable } from 'rxjs';
import { leer } from '@app/commons/respuestas/lectura';
import {
  leerListado,
  type ConLista,
  type ReglasDeLista,
  type SinLista,
} from '@app/commons/respuestas/listado';

interface Reglas<Opcion> extends ReglasDeLista {
  /** Those that the field offers; all when left out. */
  filtrar?: (opciones: Opcion[]) => Opcion[];
}

/** A list field whose options the back end gives, and what the member has chosen of them. */
export class Opciones<Opcion> {
  private readonly leida = signal<Opcion[] | undefined>(undefined);
  private readonly sinLeer = signal<SinLista | undefined>(undefined);
  private pedidos = 0;

  /** Absent until the back end has told. */
  readonly lista = this.leida.asReadonly();
  /** There after a refusal or a failure. */
  readonly sinLista = this.sinLeer.asReadonly();
  readonly elegida = signal<Opcion | undefined>(undefined);

  constructor(
    /** What an option reads. */
    readonly texto: (opcion: Opcion) => string,
    private readonly listar: () => Observable<ConLista<Opcion>>,
    private readonly reglas: Reglas<Opcion> = {},
  ) {}

  /** Forgets what was offered and chosen, and asks. Gives the reason when there is no list. */
  async cargar(): Promise<SinLista | undefined> {
    this.leida.set(undefined);
    this.elegida.set(undefined);
    this.sinLeer.set(undefined);
    const pedido = ++this.pedidos;
    const listado = leerListado(await leer(this.listar()), this.reglas);
    // What another field holds may have changed, and with it what this one has to offer.
    if (pedido !== this.pedidos) return undefined;
    if (!listado.ok) {
      this.sinLeer.set(listado);
      return listado;
    }
    this.leida.set(this.reglas.filtrar?.(listado.lista) ?? listado.lista);
    return undefined;
  }
}
