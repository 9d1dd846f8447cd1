import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { contarActivacion } from './activacion';

describe('the activation of a terminal', () => {
  it.each<[string, Lectura<Respuesta | null>, string, string?]>([
    ['that is active', { ok: true, valor: { mensaje: 'Activo' } }, 'Confirmacion', 'login'],
    ['in other letters', { ok: true, valor: { resultado: 'OK', mensaje: 'ACTIVO' } }, 'Error'],
    ['with an empty answer', { ok: true, valor: null }, 'Error'],
    ['that was refused', { ok: false, falla: { status: 400, error: 'No' } }, 'Error'],
    ['whose answer was lost', { ok: false, falla: { status: 0, error: null } }, 'Alerta', 'login'],
  ])('%s is told as what it is', (_caso, lectura, tipo, pagina = undefined) => {
    const { Tipo, NavegarPagina } = contarActivacion(lectura);
    expect([Tipo, NavegarPagina]).toEqual([tipo, pagina]);
  });
});
