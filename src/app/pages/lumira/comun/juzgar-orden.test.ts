/*
 * Checks which message sinPrueba picks for an order that is not proven done. Each row pairs an
 * outcome, a transport failure or an answer code with its data, with a piece of the text expected:
 * doubt, a transport error or the order's own refusal.
 */
import type { Lectura } from '@app/commons/respuestas/lectura';
import { errorLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { sinPrueba } from './juzgar-orden';

/**
 * sinPrueba does not consult hecha; duda ends up inside the sentence, as "No pudimos confirmar
 * nada."
 */
const juicio = { hecha: () => false, rechazada: () => errorLumira('Rechazada'), duda: 'nada' };
const fallida = (status: number) => ({ ok: false, falla: { status, error: '' } }) as const;
const contestada = (codigoRespuesta: string, data?: string) =>
  ({ ok: true, valor: { codigoRespuesta, data } }) as const;

// An unreadable yes must end in doubt, since calling it refused could invite a second order.
it.each<[string, Lectura<RespuestaLumira>, string]>([
  ['no answer', fallida(0), 'No pudimos confirmar'],
  ['a gateway that gave up', fallida(504), 'No pudimos confirmar'],
  ['an answer without a code', contestada(''), 'No pudimos confirmar'],
  ['a yes that cannot be read', contestada('DAXRDI_200', '{'), 'No pudimos confirmar'],
  ['a request turned away', fallida(403), 'Operación no autorizada'],
  ['a no', contestada('DAXTDE_409', 'sin datos'), 'Rechazada'],
  ['a no inside a yes', contestada('DAXRDI_200', '{"codigoResultado":"RDI_401"}'), 'Rechazada'],
])('an order that ends with %s is told as such', (_, lectura, texto) => {
  expect(sinPrueba(lectura, juicio).Mensaje).toContain(texto);
});
