/*
 * Pins the list of routes without a `canActivate` guard, so that a page opened to everybody by
 * mistake fails the test.
 */
import { rutas } from './app.routes';

it('only the pages for who has not signed in open without a guard', () => {
  const abiertas = rutas.filter(({ canActivate }) => !canActivate).map(({ path }) => path);
  // Sorted by character code, capitals first, so the order of the routes does not matter.
  expect(abiertas.sort()).toEqual([
    'CambioClaveRequerido',
    'acercade',
    'contactanos',
    'ingresoclave',
    'localizacion',
    'preguntasfrecuentes',
    'public-routing',
    'recuperarclave',
    'registrodatoscliente',
    'registrootp',
    'sitiosinteres',
    'tratamientodatos',
  ]);
});
