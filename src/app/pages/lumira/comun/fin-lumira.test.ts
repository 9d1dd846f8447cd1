/*
 * Checks how wallet orders are judged and what is then said of them. One table judges the same
 * answers by the outer code and by the inner one, to show where the two criteria part. The other
 * takes orders that nothing proves through sinPrueba and looks for the expected words.
 */
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { errorLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { cancelacion } from '../continuar-retiro/retiro';
import { ordenEnDuda, porCodigoExterno, sinPrueba } from './fin-lumira';

const fallida = (status: number) => ({ ok: false, falla: { status, error: '' } }) as const;
/**
 * The inner code travels as JSON text within `data`. JSON.stringify leaves out an undefined field,
 * so without a second argument `data` is '{}' and the code is absent, not empty.
 */
const contestada = (codigoRespuesta: string, codigoResultado?: string) =>
  ({ ok: true, valor: { codigoRespuesta, data: JSON.stringify({ codigoResultado }) } }) as const;

// The second row shows the split: 'DAXCTT_201' around 'CRD_200' is a refusal from outside and a
// success from inside.
it.each([
  ['DAXCTT_200', 'CRD_200', 'hecha', 'hecha'],
  ['DAXCTT_201', 'CRD_200', 'rechazada', 'hecha'],
  ['DAXCTT_200', 'CRD_201', 'hecha', 'rechazada'],
  ['DAXCTT_200', 'CRD_409', 'rechazada', 'rechazada'],
  ['DAXCTT_200', undefined, 'hecha', 'desconocida'],
  ['DAXCTT_201', undefined, 'rechazada', 'rechazada'],
  ['DAXCTT_500', undefined, 'desconocida', 'desconocida'],
  ['', undefined, 'desconocida', 'desconocida'],
])(
  '"%s" around %s is "%s" by the outer code, and "%s" by the inner',
  (fuera, dentro, porFuera, porDentro) => {
    expect(juzgarOrden(contestada(fuera, dentro), porCodigoExterno).tipo).toBe(porFuera);
    expect(juzgarOrden(contestada(fuera, dentro), cancelacion).tipo).toBe(porDentro);
  },
);

// The 403 finds no `fallida` among the words given below, so its text comes from the default error
// of transport.
it.each<[string, Lectura<RespuestaLumira>, string]>([
  ['no answer', fallida(0), 'No pudimos confirmar'],
  ['a gateway that gave up', fallida(504), 'No pudimos confirmar'],
  ['an answer without a code', contestada(''), 'No pudimos confirmar'],
  ['a request turned away', fallida(403), 'Operación no autorizada'],
  ['a no', contestada('DAXTDE_409'), 'Rechazada'],
])('an order that ends with %s is told as such', (_, lectura, texto) => {
  const fin = juzgarOrden(lectura, porCodigoExterno);
  const palabras = { rechazada: () => errorLumira('Rechazada'), desconocida: ordenEnDuda('nada') };
  // A verdict of 'hecha' would turn the left side into false, on which toContain fails. The same
  // test narrows the type to what sinPrueba accepts.
  expect(fin.tipo !== 'hecha' && sinPrueba(fin, palabras).Mensaje).toContain(texto);
});
