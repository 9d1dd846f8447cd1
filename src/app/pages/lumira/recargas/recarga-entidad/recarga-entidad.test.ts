import type { Lectura } from '@app/commons/respuestas/lectura';
import { juzgarTransaccion } from '../autorizador';
import { contarAbono, rechazoElCodigo, trasElDebito } from './fin-recarga';
import { productosParaRecargar } from './origenes';

const contestada = <T>(valor: T): Lectura<T> => ({ ok: true, valor });
const fallida = (status: number, error: unknown = null): Lectura<never> => ({
  ok: false,
  falla: { status, error },
});

it('offers demand deposits and credit lines, and no other product', () => {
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

it.each([
  [contestada({ codigo: '200' }), { ok: true }],
  [contestada({ codigo: '400', mensaje: 'No' }), { ok: false, texto: 'No', enDuda: false }],
  [fallida(401, { mensajeError: 'Fuera' }), { ok: false, texto: 'Fuera', enDuda: false }],
  [contestada(null), { ok: false, enDuda: true }],
  [fallida(504), { ok: false, enDuda: true }],
])('takes the authorizer’s %j as %j', (lectura, fin) => {
  expect(juzgarTransaccion(lectura)).toMatchObject(fin);
});

it.each([
  [contestada({ codigoRespuesta: 'DAXRDE_200' }), /^¡Transacción exitosa!$/, '/lumira'],
  [contestada({ codigoRespuesta: 'DAXTDE_200' }), /^¡Transacción exitosa!$/, '/lumira'],
  [
    contestada({ codigoRespuesta: 'DAXRDE_409', mensaje: 'Tope' }),
    /^Tope\. El dinero ya salió.* 123 /,
    '/recargas',
  ],
  [contestada({ codigoRespuesta: '' }), /^No pudimos confirmar.*ya salió/, '/lumira'],
  [fallida(0), /^No pudimos confirmar.*ya salió/, '/lumira'],
  [fallida(403), /^Operación no autorizada\. El dinero ya salió/, '/home'],
])('tells the credit’s %j after a debit as %s', (lectura, texto, pagina) => {
  const { Mensaje, Redireccionar } = trasElDebito(contarAbono(lectura), '123');
  expect(Mensaje).toMatch(texto);
  expect(Redireccionar).toBe(pagina);
});

it.each([
  ['DAXRDE_401', 'El código no es válido.', true],
  ['DAXTDE_500', 'OTP vencido', true],
  ['DAXRDE_500', 'Error interno, código 17', false],
  ['DAXRDE_403', 'La sesión no es válida.', false],
  ['DAXRDE_200', 'Código vencido', false],
  ['', 'Código inválido', false],
])('repeats a credit that was answered %j, "%s": %s', (codigoRespuesta, mensaje, repite) => {
  expect(rechazoElCodigo(contestada({ codigoRespuesta, mensaje }))).toBe(repite);
});
