/*
 * Checks the message and the target page of contarRegistro for a refusal, a failed call and an
 * ended session. toMatchObject compares just the fields named in each case.
 */
import { contarRegistro } from './fin-registro';

/**
 * The const assertion keeps ok as the literal false, which tells a failed reading from a good one
 * in the type.
 */
const fallida = (status: number) => ({ ok: false, falla: { status, error: 'Falló' } }) as const;

it.each([
  [
    'a refusal',
    { ok: true, valor: { mensajeError: 'Ya existe' } } as const,
    { Tipo: 'Error', Datos: 'Ya existe', NavegarPagina: 'listaCuentas' },
  ],
  [
    'a failed call',
    fallida(500),
    {
      Datos: 'No fue posible guardar la información. Por favor intentalo de nuevo',
      NavegarPagina: 'GrupoAmparadosPage',
    },
  ],
  ['an ended session', fallida(406), { Tipo: 'Error', NavegarPagina: 'login' }],
])('tells %s, and leads on from it', (_caso, lectura, mensaje) => {
  expect(contarRegistro(lectura)).toMatchObject(mensaje);
});
