import { computed, inject, signal } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import {
  leerListado,
  sinListaHacia,
  type ConLista,
  type ReglasDeLista,
  type SinLista,
} from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';

interface Pedido<Elemento> extends ReglasDeLista {
  carga: Omit<Mensaje, 'Tipo'>;
  llamada: () => Observable<ConLista<Elemento>>;
  /** The rows that the page has a use for; all when left out. */
  solo?: (elemento: Elemento) => boolean;
  /** Where the member is led when there is no list. When left out they stay, and can ask again. */
  salida?: string;
  /** The page's own words for that, in place of the usual error and of `salida`. */
  aviso?: (sinLista: SinLista) => Mensaje;
}

/** A list that a page asks the back end for. The page makes one as a field and calls `cargar`. */
export class ListaConsultada<Elemento> {
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly ocupado = new Ocupado();
  private readonly leida = signal<Elemento[] | undefined>(undefined);
  private readonly sinLeer = signal(false);

  /** Absent until the back end has told. */
  readonly conocida = this.leida.asReadonly();
  readonly elementos = computed(() => this.leida() ?? []);
  /** Known to be empty, which a list that is awaited or has failed is not. */
  readonly vacia = computed(() => this.leida()?.length === 0);
  readonly fallida = this.sinLeer.asReadonly();

  constructor(private readonly pedido: Pedido<Elemento>) {}

  cargar(): Promise<void> {
    return this.ocupado.correr(async () => {
      const { carga, llamada, solo = () => true } = this.pedido;
      this.leida.set(undefined);
      this.sinLeer.set(false);
      const listado = leerListado(await this.consultas.leer(carga, llamada()), this.pedido);
      this.sinLeer.set(!listado.ok);
      if (listado.ok) this.leida.set(listado.lista.filter(solo));
      else this.mensajes.mostrarMensaje(this.avisoDe(listado));
    });
  }

  /** For what the page has changed itself, and need not ask again. */
  reemplazar(viejo: Elemento, nuevo: Elemento): void {
    this.leida.update((lista) => lista?.map((uno) => (uno === viejo ? nuevo : uno)));
  }

  private avisoDe(sinLista: SinLista): Mensaje {
    const { aviso, salida } = this.pedido;
    return aviso?.(sinLista) ?? (salida ? sinListaHacia(salida, sinLista) : sinLista.aviso);
  }
}
