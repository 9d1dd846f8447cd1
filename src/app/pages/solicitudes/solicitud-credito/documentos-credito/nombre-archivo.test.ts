/*
 * Checks that separators, colons and control characters become underscores, and that a name taken
 * in any case or extension gets the next number, from 2.
 */
import { nombreParaGuardar } from './nombre-archivo';

it.each([
  ['cédula.v2.pdf', ['ingresos.pdf'], 'cédula.v2.pdf'],
  ['image.jpg', ['image.jpg', 'image-2.jpg'], 'image-3.jpg'],
  ['Foto.png', ['foto.jpg'], 'Foto-2.png'],
  ['ingresos', ['ingresos'], 'ingresos-2'],
  ['../Sol_Cre_1/cedula.pdf', [], '__Sol_Cre_1_cedula.pdf'],
  ['C:\\otra\\cedula\0.pdf', [], 'C__otra_cedula_.pdf'],
  ['...pdf', [], '_pdf'],
])('%j beside %j is stored as %j', (elegido, ocupados, guardado) =>
  expect(nombreParaGuardar(elegido, ocupados)).toBe(guardado),
);
