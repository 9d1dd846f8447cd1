import type { Coordenadas } from './posicion';

/** What the maps script leaves in `window.mapasWeb`. Only `mapas.ts` talks to it. */
export interface GuionMapas {
  Map: new (
    area: HTMLElement,
    opciones: { center: Coordenadas; zoom: number; type: 'road' },
  ) => MapaWeb;
  Marker: new (opciones: OpcionesMarcadorWeb) => MarcadorWeb;
  InfoWindow: new () => VentanaWeb;
  PlacesService: new (mapa: MapaWeb) => {
    textSearch(
      pedido: { location: Coordenadas; radius: string; query: string },
      responder: (lugares: Lugar[] | null, estado: string) => void,
    ): void;
  };
}

export interface MapaWeb {
  getCenter(): Coordenadas;
  setCenter(centro: Coordenadas): void;
  setZoom(nivel: number): void;
  addListener(evento: 'dragend', escuchar: () => void): void;
}

export interface OpcionesMarcadorWeb {
  map: MapaWeb;
  position: Coordenadas;
  /** Sizes in pixels. The anchor is the middle of the lower edge when left out. */
  icon: { url: string; scaledSize: [number, number]; anchor?: [number, number] };
  title?: string;
  zIndex?: number;
  place?: { placeId: string; location: Coordenadas };
  animation?: 'drop';
}

export interface MarcadorWeb {
  setMap(mapa: null): void;
  addListener(evento: 'click', escuchar: () => void): void;
}

export interface VentanaWeb {
  setContent(contenido: Node): void;
  open(mapa: MapaWeb, marcador: MarcadorWeb): void;
  close(): void;
}

/** What a search of places finds. */
export interface Lugar {
  placeId: string;
  name: string;
  location: Coordenadas;
  /** Address of the picture for its kind. */
  icon: string;
}
