import { Injectable } from '@angular/core';
import { enTelefono } from './en-telefono';

/** The phone's key-value store. Its operations apply in the order in which they were asked for. */
@Injectable({ providedIn: 'root' })
export class Almacen {
  private ultima: Promise<unknown> = Promise.resolve();

  guardar(clave: string, valor: unknown): Promise<void> {
    return this.enOrden(async () => (await this.deposito()).set(clave, JSON.stringify(valor)));
  }

  leer(clave: string): Promise<unknown> {
    return this.enOrden(async () => {
      const texto = await (await this.deposito()).get(clave);
      return texto === null ? undefined : (JSON.parse(texto) as unknown);
    });
  }

  borrar(clave: string): Promise<void> {
    return this.enOrden(async () => (await this.deposito()).remove(clave));
  }

  vaciar(): Promise<void> {
    return this.enOrden(async () => (await this.deposito()).clear());
  }

  private enOrden<T>(operacion: () => Promise<T>): Promise<T> {
    const resultado = this.ultima.then(operacion);
    this.ultima = resultado.catch(() => undefined);
    return resultado;
  }

  private async deposito() {
    if (!enTelefono()) return depositoDelNavegador;
    const { Preferences } = await import('@capacitor/preferences');
    return {
      set: (key: string, value: string) => Preferences.set({ key, value }),
      get: async (key: string) => (await Preferences.get({ key })).value,
      remove: (key: string) => Preferences.remove({ key }),
      clear: () => Preferences.clear(),
    };
  }
}

const prefijo = 'velora.';

const depositoDelNavegador = {
  set: (clave: string, texto: string) => localStorage.setItem(prefijo + clave, texto),
  get: (clave: string) => localStorage.getItem(prefijo + clave),
  remove: (clave: string) => localStorage.removeItem(prefijo + clave),
  clear: () => {
    for (const clave of Object.keys(localStorage)) {
      if (clave.startsWith(prefijo)) localStorage.removeItem(clave);
    }
  },
};
