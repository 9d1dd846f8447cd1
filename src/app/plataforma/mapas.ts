import { inject, Injectable } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import type {
  GuionMapas,
  Lugar,
  MapaWeb,
  MarcadorWeb,
  OpcionesMarcadorWeb,
  VentanaWeb,
} from './guion-mapas';
import type { Coordenadas } from './posicion';

/** Milliseconds that the script may take. */
const espera = 20_000;

/** The maps of an outside server. Its script is fetched for the first map, and not before. */
@Injectable({ providedIn: 'root' })
export class Mapas {
  private readonly config = inject(AppConfig).configuracion;
  private guion?: Promise<GuionMapas>;

  /** Draws a road map. Fails when the script can't be had; the next map asks for it again. */
  async dibujar(area: HTMLElement, center: Coordenadas, zoom: number): Promise<Mapa> {
    this.guion ??= this.cargar().catch((error: unknown) => {
      this.guion = undefined;
      throw error;
    });
    const guion = await this.guion;
    return new Mapa(guion, new guion.Map(area, { center, zoom, type: 'road' }));
  }

  private async cargar(): Promise<GuionMapas> {
    const direccion = new URL(this.config.UrlMapas);
    direccion.searchParams.set('key', this.config.llaveMapas);
    direccion.searchParams.set('libraries', 'places');
    const etiqueta = document.createElement('script');
    etiqueta.src = direccion.href;
    await new Promise((fin) => {
      etiqueta.onload = etiqueta.onerror = fin;
      setTimeout(fin, espera);
      document.head.append(etiqueta);
    });
    etiqueta.remove();
    const { mapasWeb } = window as { mapasWeb?: GuionMapas };
    if (!mapasWeb) throw new Error('The maps script has not loaded.');
    return mapasWeb;
  }
}

/** A picture that marks a place with its lower edge. */
export const alfiler = (url: string): OpcionesMarcadorWeb['icon'] => ({
  url,
  scaledSize: [40, 40],
});

/** An element of a window's content. Its texts are never read as markup. */
export function elemento(etiqueta: string, ...contenido: (Node | string)[]): HTMLElement {
  const nuevo = document.createElement(etiqueta);
  nuevo.append(...contenido);
  return nuevo;
}

/** One map on the screen. */
export class Mapa {
  constructor(
    private readonly guion: GuionMapas,
    private readonly web: MapaWeb,
  ) {}

  get centro(): Coordenadas {
    return this.web.getCenter();
  }

  centrar(centro: Coordenadas): void {
    this.web.setCenter(centro);
  }

  acercar(nivel: number): void {
    this.web.setZoom(nivel);
  }

  trasArrastrar(hacer: () => void): void {
    this.web.addListener('dragend', hacer);
  }

  marcar(opciones: Omit<OpcionesMarcadorWeb, 'map'>): MarcadorWeb {
    return new this.guion.Marker({ ...opciones, map: this.web });
  }

  quitar(marcador: MarcadorWeb): void {
    marcador.setMap(null);
  }

  alTocar(marcador: MarcadorWeb, hacer: () => void): void {
    marcador.addListener('click', hacer);
  }

  /** A window for several markers, which stands on one of them at a time. */
  ventana(): VentanaWeb {
    return new this.guion.InfoWindow();
  }

  /** Has a tap on the marker open a window: one of its own, unless it is to share one. */
  informar(marcador: MarcadorWeb, contenido: Node, ventana = this.ventana()): void {
    this.alTocar(marcador, () => {
      ventana.setContent(contenido);
      ventana.open(this.web, marcador);
    });
  }

  /** The places around the centre that answer to a text; none when the search fails. */
  buscar(query: string, metros: number): Promise<Lugar[]> {
    const pedido = { location: this.centro, radius: String(metros), query };
    return new Promise((hallados) =>
      new this.guion.PlacesService(this.web).textSearch(pedido, (lugares, estado) =>
        hallados(estado === 'OK' ? (lugares ?? []) : []),
      ),
    );
  }
}
