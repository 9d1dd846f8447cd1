import { HttpErrorResponse } from '@angular/common/http';
import { of, throwError } from 'rxjs';
import type { Respuesta } from '../respuestas/respuesta';
import { comprobar } from './comprobar';

describe('a password or a code that the back end has checked', () => {
  it.each<[string, unknown, string]>([
    ['a record without a refusal', { resultado: 'OK', mensajeError: '' }, 'confirmada'],
    ['a refusal in words', { resultado: 'OK', mensajeError: 'No es correcta' }, 'rechazada'],
    ['a refusal by code alone', { codigoError: 'IBKWS0109' }, 'rechazada'],
    ['a refusal by result alone', { resultado: 'ERROR' }, 'rechazada'],
    ['no record', null, 'fallida'],
    ['an empty record', {}, 'fallida'],
    ['a list', [], 'fallida'],
    ['a text', 'OK', 'fallida'],
  ])('answered by %s', async (_caso, respuesta, tipo) => {
    expect(await comprobar(of(respuesta as Respuesta))).toMatchObject({ tipo });
  });

  it('tells how the call failed', async () => {
    const falla = new HttpErrorResponse({ status: 503 });
    expect(await comprobar(throwError(() => falla))).toEqual({ tipo: 'fallida', falla });
  });
});
