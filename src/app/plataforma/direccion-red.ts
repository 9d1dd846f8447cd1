import { Injectable } from '@angular/core';
import { enTelefono } from './en-telefono';

export interface Direccion {
  ip: string;
  subnet: string;
}

type Consulta = (
  hallada: (direccion: Direccion) => void,
  fallida: (motivo: string) => void,
) => void;

/** What the phone's bridge puts into the page for cordova-plugin-networkinterface. */
type Interfaces = Record<'getWiFiIPAddress' | 'getCarrierIPAddress', Consulta>;

/** The addresses of the phone's network interfaces. A lookup fails where its interface has none. */
@Injectable({ providedIn: 'root' })
export class DireccionRed {
  wifi(): Promise<Direccion> {
    return enTelefono() ? consultar('getWiFiIPAddress') : Promise.resolve(direccionDelNavegador);
  }

  operador(): Promise<Direccion> {
    return consultar('getCarrierIPAddress');
  }
}

function consultar(consulta: keyof Interfaces): Promise<Direccion> {
  const { networkinterface } = globalThis as { networkinterface?: Interfaces };
  return new Promise((hallada, fallida) => {
    if (networkinterface) networkinterface[consulta](hallada, fallida);
    else fallida(new Error('The plugin that tells the address is missing.'));
  });
}

const direccionDelNavegador: Direccion = { ip: '192.168.1.23', subnet: '255.255.255.0' };
