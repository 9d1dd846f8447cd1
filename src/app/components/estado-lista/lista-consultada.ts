import { computed, inject, signal } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import type { Falla } from '@app/commons/respuestas/falla';
import type { Lectura } from '@app/commons/respuestas/lectura';
import {
  leerListado,
  sinListaHacia,
  type ConLista,
  type Listado,
  type ReglasDeLista,
  type SinLista,
} from '@app/commons/respuestas/listado';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';

interface Pedido<Elemento, Contestacion> extends ReglasDeLista {
  carga: Omit<Mensaje, 'Tipo'>;
  llamada: () => Observable<Contestacion>;
  /** The rows that the page has a use for; all when left out. */
  solo?: (elemento: Elemento) => boolean;
  /** Where the member is led when there is no list. When left out they stay, and can ask again. */
  salida?: string;
  /** The page's own words for that, in place of the usual error and of `salida`. */
  aviso?: (sinLista: SinLista) => Mensaje;
  /** @deprecated */
  contestada?: (respuesta: Contestacion) => Listado<Elemento>;
  /** @deprecated */
  noHay?: (falla: Falla) => boolean;
  /** @deprecated */
  fallida?: (falla: Falla) => Mensaje;
}

/** A list that a page asks the back end for. The page makes one as a field and calls `cargar`. */
export class ListaConsultada<
  Elemento,
  Contestacion extends ConLista<Elemento> = Respuesta<unknown, Elemento> | null,
> {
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

  constructor(private readonly pedido: Pedido<Elemento, Contestacion>) {}

  cargar(): Promise<void> {
    return this.ocupado.correr(async () => {
      const { carga, llamada, solo = () => true } = this.pedido;
      this.leida.set(undefined);
      this.sinLeer.set(false);
      const listado = this.juzgar(await this.consultas.leer(carga, llamada()));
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
    const { aviso, salida, fallida } = this.pedido;
    if (fallida && sinLista.falla) return fallida(sinLista.falla);
    return aviso?.(sinLista) ?? (salida ? sinListaHacia(salida, sinLista) : sinLista.aviso);
  }

  private juzgar(lectura: Lectura<Contestacion>): Listado<Elemento> {
    const { contestada, noHay } = this.pedido;
    if (lectura.ok && contestada) return contestada(lectura.valor);
    if (!lectura.ok && noHay?.(lectura.falla)) return { ok: true, lista: [] };
    return leerListado<Elemento>(lectura, this.pedido);
  }
}
