import { Injectable } from '@angular/core';
import { enTelefono } from './en-telefono';

/** In decimal degrees. */
export interface Coordenadas {
  lat: number;
  lng: number;
}

/** Where the phone is. The system asks for the member's permission by itself. */
@Injectable({ providedIn: 'root' })
export class Posicion {
  get disponible(): boolean {
    return enTelefono() || !!navigator.geolocation;
  }

  /** Fails when the member refuses, or the phone can't tell. */
  async actual(): Promise<Coordenadas> {
    const { coords } = await (enTelefono() ? delTelefono() : delNavegador());
    return { lat: coords.latitude, lng: coords.longitude };
  }
}

async function delTelefono() {
  const { Geolocation } = await import('@capacitor/geolocation');
  return Geolocation.getCurrentPosition();
}

const delNavegador = () =>
  new Promise<GeolocationPosition>((hallada, fallida) =>
    navigator.geolocation.getCurrentPosition(hallada, fallida),
  );
