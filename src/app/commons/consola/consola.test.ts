/*
 * Checks that the logger keeps quiet until `validar` is set, and that what it then prints is a
 * masked copy, with the logged object left as it was. The tests share one `consola` and one spy on
 * `console.log`, so their order matters: the first switches the logger on for those after it.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { Consola } from './consola';

describe('the logger', () => {
  const consola = new Consola();
  const impreso = vi.spyOn(console, 'log').mockReturnValue();
  const imprimir = (objeto: unknown) => {
    impreso.mockClear();
    consola.Log('texto', objeto);
    // The logged value comes last, after the label and its style; undefined when nothing was
    // printed.
    return impreso.mock.lastCall?.at(-1) as unknown;
  };

  it('is silent until it is switched on', () => {
    imprimir('algo');
    expect(impreso).not.toHaveBeenCalled();
    consola.validar = true;
    expect(imprimir('algo')).toBe('algo');
  });

  it.each([
    ['in a record', { usuario: { token: 's3creto', nombre: 'Ana' } }],
    ['whatever the case of its name', [{ TOKEN: 's3creto' }, { OTP: 's3creto' }]],
    ['in a member that holds JSON text', { objeto: '{"rfLZJygAbh4p4zK":"s3creto","a":1}' }],
    ['that tells one phone from all others', { objetoVO: { celularUuid: 's3creto' } }],
    ['in a failed call', new HttpErrorResponse({ error: { clave: 's3creto' } })],
  ])('prints no secret %s', (_caso, objeto) => {
    const antes = JSON.stringify(objeto);
    expect(JSON.stringify(imprimir(objeto))).not.toContain('s3creto');
    expect(JSON.stringify(objeto)).toBe(antes);
  });

  it('prints a record that holds itself', () => {
    const registro: Record<string, unknown> = { clave: 's3creto' };
    registro['yo'] = registro;
    // Compared by identity, since `JSON.stringify` throws on a cycle.
    const copia = imprimir(registro) as typeof registro;
    expect(copia['yo']).toBe(copia);
    expect(copia['clave']).not.toBe('s3creto');
  });
});
