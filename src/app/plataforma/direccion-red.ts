import { Injectable } from '@angular/core';
import { enTelefono } from './en-telefono';

export interface Direccion {
  ip: string;
  subnet: string;
}

/**
 * The addresses of the phone's network interfaces. Today's phones keep them from apps without a
 * plugin of their own, so both lookups fail there, as on a phone without that interface.
 */
@Injectable({ providedIn: 'root' })
export class DireccionRed {
  wifi(): Promise<Direccion> {
    return enTelefono() ? this.sinDireccion() : Promise.resolve(direccionDelNavegador);
  }

  operador(): Promise<Direccion> {
    return this.sinDireccion();
  }

  private sinDireccion(): Promise<never> {
    return Promise.reject(new Error('The phone does not tell the address of this interface.'));
  }
}

const direccionDelNavegador: Direccion = { ip: '192.168.1.23', subnet: '255.255.255.0' };
