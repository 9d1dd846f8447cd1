import { Injectable } from '@angular/core';
import { enTelefono } from './en-telefono';

/** A person of the phone's contact book, with their first number as it was written there. */
export interface Contacto {
  nombre: string;
  numero: string;
  /** A picture's address. */
  foto?: string;
}

/** The phone's contact book. */
@Injectable({ providedIn: 'root' })
export class Contactos {
  /** Those who have a name and a number, in the phone's order. Fails when the member refuses. */
  async leer(): Promise<Contacto[]> {
    const todos = enTelefono()
      ? await this.delTelefono()
      : (await import('./contactos-navegador')).contactosDelNavegador();
    return todos.filter((contacto): contacto is Contacto => !!contacto.nombre && !!contacto.numero);
  }

  private async delTelefono(): Promise<Partial<Contacto>[]> {
    const { Contacts } = await import('@capacitor-community/contacts');
    const projection = { name: true, phones: true, image: true };
    const { contacts } = await Contacts.getContacts({ projection });
    return contacts.map(({ name, phones, image }) => ({
      nombre: name?.display ?? undefined,
      numero: phones?.[0]?.number ?? undefined,
      foto: image?.base64String ?? undefined,
    }));
  }
}
