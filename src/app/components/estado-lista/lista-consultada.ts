import { computed, inject, signal } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { fallo } from '@app/commons/mensajemodal/mensajes-comunes';
import { Consultas } from '@app/commons/respuestas/consultas';
import { sinDatos, type Falla } from '@app/commons/respuestas/falla';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Listado } from '@app/commons/respuestas/listado';
import { leerLista, type Respuesta } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';

type Contestada<Elemento> = Respuesta<unknown, Elemento> | Elemento[] | null;

interface Pedido<Elemento, Contestacion> {
  carga: Omit<Mensaje, 'Tipo'>;
  llamada: () => Observable<Contestacion>;
  /** Judges an answer. When left out it is the list that the answer holds, or an empty one. */
  contestada?: (respuesta: Contestacion) => Listado<Elemento>;
  /** The failure by which the back end says that there is nothing; the usual one when left out. */
  noHay?: (falla: Falla) => boolean;
  /** Tells of any other failure. When left out, an error that only closes. */
  fallida?: (falla: Falla) => Mensaje;
}

/** A list that a page asks the back end for. The page makes one as a field and calls `cargar`. */
export class ListaConsultada<
  Elemento,
  Contestacion extends Contestada<Elemento> = Respuesta<unknown, Elemento> | null,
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
      const { carga, llamada } = this.pedido;
      this.leida.set(undefined);
      this.sinLeer.set(false);
      const listado = this.juzgar(await this.consultas.leer(carga, llamada()));
      this.sinLeer.set(!listado.ok);
      if (listado.ok) this.leida.set(listado.lista);
      else this.mensajes.mostrarMensaje(listado.aviso);
    });
  }

  /** For what the page has changed itself, and need not ask again. */
  reemplazar(viejo: Elemento, nuevo: Elemento): void {
    this.leida.update((lista) => lista?.map((uno) => (uno === viejo ? nuevo : uno)));
  }

  private juzgar(lectura: Lectura<Contestacion>): Listado<Elemento> {
    const { contestada, noHay = sinDatos, fallida = fallo } = this.pedido;
    if (lectura.ok) {
      const { valor } = lectura;
      return contestada?.(valor) ?? { ok: true, lista: leerLista<Elemento>(valor) ?? [] };
    }
    const { falla } = lectura;
    return noHay(falla) ? { ok: true, lista: [] } : { ok: false, aviso: fallida(falla) };
  }
}
