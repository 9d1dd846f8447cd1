/*
 * Pins down the rules of a password change without any component: which step follows a stage and
 * the typed digits, and what a member reads after each refusal. Both functions are pure, so the
 * cases are plain tables.
 */
import { avisoDeRechazo, siguientePaso, type Etapa, type Paso } from './etapas';
import { clavesDistintas, claveCorta, claveRepetida, ultimoIntento } from './mensajes';

describe('the next step of a password change', () => {
  const actual: Etapa = { nombre: 'actual' };
  const nueva: Etapa = { nombre: 'nueva', claveActual: '1357' };
  // Takes the new password as a parameter, so that a case can make it equal to the current "1357"
  // or not.
  const confirmacion = (claveNueva: string): Etapa => ({
    nombre: 'confirmacion',
    claveActual: '1357',
    claveNueva,
  });

  // The order of the rules shows in "1357" typed against "2468": it equals the current password,
  // yet the difference is reported first. "01357" and "1357" count as different, since they are
  // compared as text.
  it.each<[caso: string, etapa: Etapa, clave: string, paso: Paso]>([
    ['keeps what is too short', actual, '135', { tipo: 'avisar', mensaje: claveCorta }],
    [
      'keeps a short confirmation, too',
      confirmacion('2468'),
      '246',
      { tipo: 'avisar', mensaje: claveCorta },
    ],
    ['has the current password checked', actual, '1357', { tipo: 'verificar' }],
    [
      'asks for the new password again',
      nueva,
      '2468',
      { tipo: 'pasar', etapa: confirmacion('2468') },
    ],
    [
      'starts over when the two differ',
      confirmacion('2468'),
      '1357',
      { tipo: 'reintentar', mensaje: clavesDistintas },
    ],
    [
      'starts over when the new password is the old one',
      confirmacion('1357'),
      '1357',
      { tipo: 'reintentar', mensaje: claveRepetida },
    ],
    [
      'saves a new password that was typed twice',
      confirmacion('01357'),
      '01357',
      { tipo: 'guardar', claveActual: '1357', claveNueva: '01357' },
    ],
  ])('%s', (_caso, etapa, clave, paso) => {
    expect(siguientePaso(etapa, clave)).toEqual(paso);
  });
});

it('five refusals are the back end’s text three times, a warning, and the end', () => {
  // The fifth call returns no message at all, hence the "?." and the undefined at the end of the
  // list.
  const avisos = [1, 2, 3, 4, 5].map((rechazos) => avisoDeRechazo(rechazos, 'No es')?.Mensaje);
  expect(avisos).toEqual(['No es', 'No es', 'No es', ultimoIntento, undefined]);
});
