import type { Contacto } from './contactos';

const deMuestra = [
  { nombre: 'Mateo Salazar', numero: '+57 310 555 0102' },
  { nombre: 'Ana María Ríos', numero: '300 111 2233' },
  { nombre: 'Valentina Gómez', numero: '(+57) 310-555-0101' },
];

/** A browser has no contact book. It takes the list under "contactos" in its storage, or a sample. */
export function contactosDelNavegador(): Partial<Contacto>[] {
  const guardados = localStorage.getItem('contactos');
  return guardados ? (JSON.parse(guardados) as Partial<Contacto>[]) : deMuestra;
}
