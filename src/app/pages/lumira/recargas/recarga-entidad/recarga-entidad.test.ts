/*
 * Pins the judgements on which the money of a top-up depends, using plain functions without a
 * server or a page. It covers which products are offered, how the authorizer's answers are read,
 * and what is told of a credit once the debit is made. The last table runs each answer through
 * juzgarOrden with the wallet's criterion, then checks the message, the page and the right to
 * repeat on that one result.
 */
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import type { Lectura } from '@app/commons/respuestas/lectura';
import type { RespuestaLumira } from '@app/services/lumira/lumira.service';
import { juzgarTransaccion } from '../autorizador';
import { abonoEnBilletera, esRepetible, trasElDebito } from './fin-recarga';
import { productosParaRecargar } from './origenes';

/**
 * Answered means only that a body came: a refusal with codigo '400' is built with this one too.
 */
const contestada = <T>(valor: T): Lectura<T> => ({ ok: true, valor });
/**
 * Status 0 is what Angular's HttpClient reports when no HTTP answer came at all.
 */
const fallida = (status: number, error: unknown = null): Lectura<never> => ({
  ok: false,
  falla: { status, error },
});

it('offers demand deposits and credit lines, and no other product', () => {
  // CDAT is there to be dropped. toMatchObject also compares the length of arrays, so a third
  // product in the result would fail the test.
  const productos = ['AHOR', 'CDAT', 'CUPO'].map((tipoProducto) => ({
    tipoProducto,
    numeroProducto: '1',
    saldoDisponible: 5,
  }));
  expect(productosParaRecargar(productos)).toMatchObject([
    { tipoLinea: 'AHOR', descripcionTipoLinea: 'A LA VISTA', valorDisponible: 5 },
    { tipoLinea: 'CUPO', descripcionTipoLinea: 'CUPO' },
  ]);
});

// A '500' in the body, a null body and a 504 do not prove that nothing happened. They must come
// out as unknown, or a debit that may have gone through would be told as failed.
it.each([
  [contestada({ codigo: '200' }), { tipo: 'hecha' }],
  [contestada({ codigo: '400', mensaje: 'No' }), { tipo: 'rechazada', texto: 'No' }],
  [fallida(401, { mensajeError: 'Fuera' }), { tipo: 'fallida', texto: 'Fuera' }],
  [contestada({ codigo: '500' }), { tipo: 'desconocida' }],
  [contestada(null), { tipo: 'desconocida' }],
  [fallida(504), { tipo: 'desconocida' }],
])('takes the authorizer’s %j as %j', (lectura, fin) => {
  expect(juzgarTransaccion(lectura)).toMatchObject(fin);
});

/**
 * Without interno, JSON.stringify gives undefined, so data is absent and the outer code decides
 * alone.
 */
const abono = (codigoRespuesta: string, mensaje?: string, interno?: object) =>
  contestada({ codigoRespuesta, mensaje, data: JSON.stringify(interno) });
const negativa = { codigoResultado: 'RDE_409', mensaje: 'Tope' };

// A 500 code that brings a reason, as 'OTP errado', is a refusal and may be repeated, but a bare
// one is in doubt. The RDE_409 inside a DAXRDE_200 is a refusal that may not be repeated, because
// esRepetible goes by the outer code. Of the failed requests 403 and 429 may be repeated, 408 and
// 500 not.
it.each<[Lectura<RespuestaLumira>, RegExp, pagina: string, repetible: boolean]>([
  [abono('DAXRDE_200'), /^¡Transacción exitosa!$/, '/lumira', false],
  [abono('DAXTDE_200'), /^¡Transacción exitosa!$/, '/lumira', false],
  [abono('DAXRDE_409', 'Tope'), /^Tope\. El dinero ya salió.*no llegó.* 123 /, '/recargas', true],
  [abono('DAXTDE_500', 'OTP errado'), /^OTP errado\..*no llegó/, '/recargas', true],
  [abono('DAXRDE_200', 'Transacción exitosa', negativa), /^Tope\..*no llegó/, '/recargas', false],
  [abono('DAXRDE_500'), /^No pudimos confirmar.*si no llega/, '/lumira', false],
  [abono('DAXRDE_201'), /^No pudimos confirmar.*si no llega/, '/lumira', false],
  [abono('DAXRDE_200', '', { codigoResultado: 'RDE_201' }), /^No pudimos/, '/lumira', false],
  [abono('DAXRDE_409', 'Tope', { codigoResultado: 'RDE_200' }), /^No pudimos/, '/lumira', false],
  [abono('', 'Código inválido'), /^No pudimos confirmar.*si no llega/, '/lumira', false],
  [fallida(0), /^No pudimos confirmar.*\$5,000, referencia C7/, '/lumira', false],
  [fallida(403), /^Operación no autorizada\. El dinero ya salió.*no llegó/, '/home', true],
  [fallida(429), /^Operación no autorizada\. El dinero ya salió.*no llegó/, '/home', true],
  [fallida(408), /^Operación no autorizada\. El dinero ya salió.*si no llega/, '/home', false],
  [fallida(500, 'Caído'), /^Operación no autorizada\..*si no llega/, '/home', false],
])('tells the credit’s %j after a debit as %s', (lectura, texto, pagina, repetible) => {
  const fin = juzgarOrden(lectura, abonoEnBilletera);
  // These values show up in the patterns above: '5000' as $5,000, C7 as the reference and 123 as
  // the number to call.
  const debito = { monto: '5000', idCotizacion: 'C7', lineaAtencion: '123' };
  const { Mensaje, Redireccionar } = trasElDebito(fin, debito);
  expect(Mensaje).toMatch(texto);
  expect(Redireccionar).toBe(pagina);
  expect(esRepetible(fin)).toBe(repetible);
});
