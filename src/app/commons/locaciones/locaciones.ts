import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import {
  alfiler,
  elemento,
  type EstadoBusqueda,
  type Lugar,
  type Mapa,
  type Marcador,
} from '@app/plataforma/mapas';

export interface Cajero {
  latitude: number;
  longitude: number;
  title: string;
  descripcion: string;
  direccion: string;
}

const zoomDeCerca = 18;
const metrosAlrededor = 500;

/**
 * Draws cash machines and other places on the map of any page. No page calls it; theirs mark on a
 * `Mapa` themselves.
 */
@Injectable({ providedIn: 'root' })
export class LocacionesProvider {
  private readonly http = inject(HttpClient);

  getListaCajeros(): Observable<Cajero[]> {
    return this.http.get<Cajero[]>('assets/data/cajeros.json');
  }

  /** A later one lies above an earlier one. */
  crearMarcas(cajeros: Cajero[], mapa: Mapa): void {
    cajeros.forEach(({ latitude, longitude, title, descripcion, direccion }, zIndex) => {
      const marcador = mapa.marcar({
        position: { lat: latitude, lng: longitude },
        icon: alfiler('assets/icon/oficina.png'),
        title,
        zIndex,
        animation: 'drop',
      });
      const ficha = elemento(
        'div',
        elemento('h1', elemento('b', title)),
        elemento('h3', descripcion),
        elemento('address', direccion),
      );
      ficha.style.textAlign = 'center';
      mostrarDeCerca(mapa, marcador, ficha);
    });
  }

  /** Marks what a search for a text finds around the map's centre. */
  async crearMarcadoresCercanos(tipo: string, mapa: Mapa): Promise<void> {
    const { lugares } = await mapa.buscar(tipo, metrosAlrededor);
    for (const lugar of lugares) {
      mostrarDeCerca(mapa, marcarLugar(mapa, lugar), elemento('div', lugar.name));
    }
  }

  /** Marks what a search has found. A tap on one of these keeps the zoom. */
  callback(results: Lugar[], status: EstadoBusqueda, mapa: Mapa): void {
    if (status !== 'OK') return;
    for (const lugar of results)
      mapa.informar(marcarLugar(mapa, lugar), elemento('div', lugar.name));
  }
}

const marcarLugar = (mapa: Mapa, { name, location, icon }: Lugar): Marcador =>
  mapa.marcar({
    position: location,
    icon: icon ? { url: icon, scaledSize: [30, 30], anchor: [40, 40] } : undefined,
    title: name,
    animation: 'drop',
  });

function mostrarDeCerca(mapa: Mapa, marcador: Marcador, contenido: Element): void {
  mapa.alTocar(marcador, () => mapa.acercar(zoomDeCerca));
  mapa.informar(marcador, contenido);
}
