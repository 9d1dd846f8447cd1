/// <reference types="google.maps" />
import { inject, Injectable } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import type { Coordenadas } from './posicion';

declare global {
  interface Window {
    /** The script calls this when it can be used. */
    mapasListos?: () => void;
    /** And this, by a name of its own choice, when its server refuses the key. */
    gm_authFailure?: () => void;
  }
}

export type Marcador = google.maps.Marker;
export type Ventana = google.maps.InfoWindow;

/** Sizes in pixels. The anchor is the middle of the lower edge when left out. */
interface Icono {
  url: string;
  scaledSize: [ancho: number, alto: number];
  anchor?: [x: number, y: number];
}

interface OpcionesMarcador {
  position: Coordenadas;
  /** The script's own pin when left out. */
  icon?: Icono;
  title?: string;
  zIndex?: number;
  animation?: 'drop';
}

/** What a search of places finds. */
export interface Lugar {
  name: string;
  location: Coordenadas;
  /** Address of the picture for its kind. */
  icon?: string;
}

export type EstadoBusqueda = 'OK' | 'ZERO_RESULTS' | 'ERROR';

/** Milliseconds that the script may take. */
const espera = 20_000;

/** The maps of an outside server. Its script is fetched for the first map, and not before. */
@Injectable({ providedIn: 'root' })
export class Mapas {
  private readonly config = inject(AppConfig).configuracion;
  private carga?: Promise<void>;

  /** Settles if the key is refused, which the script learns only once a map has been drawn. */
  readonly llaveRechazada = new Promise<void>((rechazar) => (window.gm_authFailure = rechazar));

  /** Draws a road map. Fails when the script can't be had; the next map asks for it again. */
  async dibujar(area: HTMLElement, center: Coordenadas, zoom: number): Promise<Mapa> {
    this.carga ??= this.cargar().catch((error: unknown) => {
      this.carga = undefined;
      throw error;
    });
    await this.carga;
    return new Mapa(area, center, zoom);
  }

  private cargar(): Promise<void> {
    const { UrlMapas, llaveMapas } = this.config;
    if (!llaveMapas) return Promise.reject(new Error('The maps have no key.'));
    const direccion = new URL(UrlMapas);
    direccion.searchParams.set('key', llaveMapas);
    direccion.searchParams.set('libraries', 'places');
    direccion.searchParams.set('callback', 'mapasListos');
    return new Promise((listo, fallar) => {
      window.mapasListos = () => {
        // A script that comes after its time serves the next map: it must not be loaded twice.
        this.carga = Promise.resolve();
        listo();
      };
      const onerror = () => fallar(new Error('The maps script has not loaded.'));
      setTimeout(onerror, espera);
      document.head.append(
        Object.assign(document.createElement('script'), { src: direccion.href, onerror }),
      );
    });
  }
}

/** A picture that marks a place with its lower edge. */
export const alfiler = (url: string): Icono => ({ url, scaledSize: [40, 40] });

/** An element of a window's content. Its texts are never read as markup. */
export function elemento(etiqueta: string, ...contenido: (Node | string)[]): HTMLElement {
  const nuevo = document.createElement(etiqueta);
  nuevo.append(...contenido);
  return nuevo;
}

/** One map on the screen. */
export class Mapa {
  private readonly web: google.maps.Map;

  constructor(area: HTMLElement, center: Coordenadas, zoom: number) {
    // The script's own buttons would lie under the one that leads back to the phone.
    const botones = {
      disableDefaultUI: true,
      zoomControl: true,
      zoomControlOptions: { position: google.maps.ControlPosition.LEFT_TOP },
    };
    this.web = new google.maps.Map(area, { center, zoom, mapTypeId: 'roadmap', ...botones });
  }

  get centro(): Coordenadas {
    // It was given one when it was made.
    return enGrados(this.web.getCenter()!);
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

  marcar({ icon, animation, ...opciones }: OpcionesMarcador): Marcador {
    // The newer kind of marker needs a map id, which is one more thing to set up.
    return new google.maps.Marker({
      ...opciones,
      map: this.web,
      icon: icon && {
        url: icon.url,
        scaledSize: new google.maps.Size(...icon.scaledSize),
        anchor: icon.anchor && new google.maps.Point(...icon.anchor),
      },
      animation: animation && google.maps.Animation.DROP,
    });
  }

  quitar(marcador: Marcador): void {
    marcador.setMap(null);
  }

  alTocar(marcador: Marcador, hacer: () => void): void {
    marcador.addListener('click', hacer);
  }

  /** A window for several markers, which stands on one of them at a time. */
  ventana(): Ventana {
    return new google.maps.InfoWindow();
  }

  /** Has a tap on the marker open a window: one of its own, unless it is to share one. */
  informar(marcador: Marcador, contenido: Element, ventana = this.ventana()): void {
    this.alTocar(marcador, () => {
      ventana.setContent(contenido);
      ventana.open({ map: this.web, anchor: marcador });
    });
  }

  /** The places around the centre that answer to a text. */
  async buscar(
    textQuery: string,
    metros: number,
  ): Promise<{ lugares: Lugar[]; estado: EstadoBusqueda }> {
    try {
      const { places } = await google.maps.places.Place.searchByText({
        textQuery,
        locationBias: { center: this.centro, radius: metros },
        fields: ['id', 'displayName', 'location', 'svgIconMaskURI'],
      });
      const lugares = places.flatMap(({ displayName, location, svgIconMaskURI }) =>
        location
          ? {
              name: displayName ?? '',
              location: enGrados(location),
              icon: svgIconMaskURI ?? undefined,
            }
          : [],
      );
      return { lugares, estado: lugares.length ? 'OK' : 'ZERO_RESULTS' };
    } catch {
      // The search has no status of its own: whatever goes wrong rejects it.
      return { lugares: [], estado: 'ERROR' };
    }
  }
}

const enGrados = (punto: google.maps.LatLng): Coordenadas => ({
  lat: punto.lat(),
  lng: punto.lng(),
});
