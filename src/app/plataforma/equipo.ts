import { Injectable } from '@angular/core';
import { enTelefono } from './en-telefono';
import { equipoDelNavegador } from './equipo-navegador';

export interface DatosEquipo {
  platform: string;
  model: string;
  uuid: string;
  serial: string;
  version: string;
  manufacturer: string;
  isVirtual: boolean;
}

/** What phone this is. Read once, before the app starts. */
@Injectable({ providedIn: 'root' })
export class Equipo {
  datos: DatosEquipo = equipoDelNavegador;

  async leer(): Promise<void> {
    if (!enTelefono()) return;
    const { Device } = await import('@capacitor/device');
    const [info, { identifier }] = await Promise.all([Device.getInfo(), Device.getId()]);
    this.datos = {
      platform: info.platform === 'ios' ? 'iOS' : 'Android',
      model: info.model,
      uuid: identifier,
      // No phone tells its serial number to an app any more.
      serial: 'unknown',
      version: info.osVersion,
      manufacturer: info.manufacturer,
      isVirtual: info.isVirtual,
    };
  }
}
