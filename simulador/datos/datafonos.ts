/*
 * Registers the current device as the demo shop's card terminal. Its three ids are repeated in the
 * sample charges, so they have to change in both places.
 */
import { equipoDelNavegador } from '@app/plataforma/equipo-navegador';

export interface Datafono {
  ibktrnDatafonoId: number;
  cBpartnerId: number;
  cBpartnerLocationId: number;
  celular: string;
  descripcion: string;
}

/** Phones that serve as card terminals, by their identifier. */
export const datafonosDeDemostracion = (): Record<string, Datafono> => ({
  [equipoDelNavegador.uuid]: {
    ibktrnDatafonoId: 9001,
    cBpartnerId: 5001,
    cBpartnerLocationId: 5101,
    celular: '3004445566',
    descripcion: 'Caja principal',
  },
});
