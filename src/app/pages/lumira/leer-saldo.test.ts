import { leerSaldo } from './leer-saldo';

it.each([
  ['DAXCSA_200', '{"saldoDeposito":0}', { saldo: 0 }],
  ['DAXCSA_200', '{', 'desconocido'],
  ['DAXCSA_404', undefined, { saldo: 0 }],
  ['DAXCSA_502', undefined, 'en otro equipo'],
  ['DAXCSA_500', undefined, 'desconocido'],
  ['', undefined, 'desconocido'],
])('the answer "%s" with %s is read as %j', (codigoRespuesta, data, leido) => {
  expect(leerSaldo({ codigoRespuesta, data })).toEqual(leido);
});
