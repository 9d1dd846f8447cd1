/*
 * Pins the table that turns the wallet switch and the build's setting into the two flags of the
 * home page. In the rows with a letter the setting opposes the expected tile, which proves that
 * the switch wins.
 */
import type { SorelActivo } from '@app/models/usuario.model';
import { opcionSorel } from './opcion-sorel';

describe('the wallet switch on the home page', () => {
  it.each<[SorelActivo | undefined, boolean, ReturnType<typeof opcionSorel>]>([
    ['Y', false, { mosaico: true, bienvenida: false }],
    ['P', false, { mosaico: true, bienvenida: false }],
    ['A', false, { mosaico: true, bienvenida: true }],
    ['N', true, { mosaico: false, bienvenida: false }],
    [undefined, true, { mosaico: true, bienvenida: false }],
    [undefined, false, { mosaico: false, bienvenida: false }],
  ])('%s, with the build set to %s', (activo, sorin, opcion) => {
    expect(opcionSorel(activo, sorin)).toEqual(opcion);
  });
});
