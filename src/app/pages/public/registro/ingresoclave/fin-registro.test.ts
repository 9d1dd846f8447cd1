import type { Lectura } from '@app/commons/respuestas/lectura';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { contarRegistro } from './fin-registro';

describe('the end of a registration', () => {
  it.each<[caso: string, lectura: Lectura<Respuesta>, texto: string]>([
    ['a welcome', { ok: true, valor: { mensaje: 'Listo' } }, 'tu Amparado VELORA se realizó'],
    ['a refusal', { ok: true, valor: { mensajeError: 'Ya existe' } }, 'de estado: Ya existe'],
    ['a refusal without a text', { ok: true, valor: { resultado: 'ERROR' } }, 'No fue posible'],
    ['an empty answer', { ok: true, valor: {} }, 'no sabemos'],
    ['a lost answer', { ok: false, falla: { status: 0, error: null } }, 'no sabemos'],
    ['a failure', { ok: false, falla: { status: 403, error: '' } }, 'no tenemos servicio'],
  ])('tells %s, and leads to the sign-in', (_caso, lectura, texto) => {
    const { Mensaje, NavegarPagina } = contarRegistro(lectura, 'VELORA');
    expect(Mensaje).toContain(texto);
    expect(NavegarPagina).toBe('login');
  });
});
