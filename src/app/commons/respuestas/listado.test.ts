import type { Lectura } from './lectura';
import type { Respuesta } from './respuesta';
import { leerListado } from './listado';

const fallida = (status: number, error: unknown): Lectura<null> => ({
  ok: false,
  falla: { status, error },
});

describe('a list that was asked for', () => {
  it.each<[caso: string, lectura: Lectura<Respuesta | null>, lista: unknown[] | undefined]>([
    ['was given', { ok: true, valor: { resultados: [1] } }, [1]],
    ['is empty', fallida(404, 'No existen datos para listar'), []],
    ['is unknown after a failure', fallida(404, 'Otra cosa'), undefined],
    ['is unknown after an empty answer', { ok: true, valor: null }, undefined],
    ['is unknown after a refusal', { ok: true, valor: { resultado: 'FALLO' } }, undefined],
  ])('%s', (_caso, lectura, lista) => {
    const listado = leerListado(lectura);
    expect(listado.ok ? listado.lista : undefined).toEqual(lista);
  });
});
