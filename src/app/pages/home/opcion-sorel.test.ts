import type { SorelActivo } from '../../models/usuario.model';
import { opcionSorel } from './opcion-sorel';

describe('the wallet switch on the home page', () => {
  it.each<[SorelActivo | undefined, boolean, ReturnType<typeof opcionSorel>]>([
    ['Y', false, { mosaico: true, pagina: 'lumira', bienvenida: false }],
    ['P', false, { mosaico: true, pagina: 'en-construccion', bienvenida: false }],
    ['A', false, { mosaico: true, pagina: 'lumira', bienvenida: true }],
    ['N', true, { mosaico: false, pagina: 'lumira', bienvenida: false }],
    [undefined, true, { mosaico: true, pagina: 'lumira', bienvenida: false }],
    [undefined, false, { mosaico: false, pagina: 'lumira', bienvenida: false }],
  ])('%s, with the build set to %s', (activo, sorin, opcion) => {
    expect(opcionSorel(activo, sorin)).toEqual(opcion);
  });
});
