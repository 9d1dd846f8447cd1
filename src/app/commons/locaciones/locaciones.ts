import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { MarcadorWeb } from '@app/plataforma/guion-mapas';
import { alfiler, elemento, type Mapa } from '@app/plataforma/mapas';

export interface Cajero {
  latitude: number;
  longitude: number;
  title: string;
  descripcion: string;
  direccion: string;
}

const zoomDeCerca = 18;
const metrosAlrededor = 500;

/** Draws cash machines and other places on the map of any page. */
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
    for (const { placeId, name, location, icon } of await mapa.buscar(tipo, metrosAlrededor)) {
      const marcador = mapa.marcar({
        position: location,
        icon: { url: icon, scaledSize: [30, 30], anchor: [40, 40] },
        title: name,
        place: { placeId, location },
        animation: 'drop',
      });
      mostrarDeCerca(mapa, marcador, elemento('div', name));
    }
  }
}

function mostrarDeCerca(mapa: Mapa, marcador: MarcadorWeb, contenido: Node): void {
  mapa.alTocar(marcador, () => mapa.acercar(zoomDeCerca));
  mapa.informar(marcador, contenido);
}
