/*
 * Keeps values as JSON text in localStorage under a shared key prefix, which lets vaciar clear
 * them without touching other entries.
 */
import { Injectable } from '@angular/core';

const prefijo = 'velora.';

/** A small key-value store in the web view. */
@Injectable({ providedIn: 'root' })
export class Almacen {
  guardar(clave: string, valor: unknown): void {
    localStorage.setItem(prefijo + clave, JSON.stringify(valor));
  }

  leer(clave: string): unknown {
    const texto = localStorage.getItem(prefijo + clave);
    return texto === null ? undefined : (JSON.parse(texto) as unknown);
  }

  borrar(clave: string): void {
    localStorage.removeItem(prefijo + clave);
  }

  vaciar(): void {
    // Object.keys makes its list before the first removal, so removing entries can't make the loop
    // skip one.
    for (const clave of Object.keys(localStorage)) {
      if (clave.startsWith(prefijo)) localStorage.removeItem(clave);
    }
  }
}
