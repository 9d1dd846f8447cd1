import { socia } from '../envio.testing';
import type { DatosCredito } from './credito';
import { solicitudDeCredito, type DatosDesembolso } from './solicitud-credito';

const datos = {
  producto: { tipoCredito: 'P' },
  periocidad: {},
  monto: 100,
  desembolso: 60,
} as DatosCredito;

const marcadas = (cambios: Partial<DatosCredito>, entrega?: DatosDesembolso) =>
  Object.entries(
    solicitudDeCredito({ ...datos, ...cambios }, { usuario: socia, entrega }).desembolso,
  )
    .filter(([, valor]) => valor === 'Y')
    .map(([marca]) => marca);

it.each([
  ['ACT', 'abonoCuenta'],
  ['AC3', 'abonoCuentaTerceros'],
  ['CHE', 'cheque'],
  ['EFE', 'efectivo'],
  ['TRN', 'transferenciaTerceros'],
] as const)('the channel %s sets %s and no other flag', (formaDesembolso, marca) =>
  expect(marcadas({}, { formaDesembolso })).toEqual([marca]),
);

it.each([
  [undefined, []],
  [[], []],
  [[{ saldo: 40 }], ['cancelacionCreditos']],
])('the loans to pay off %j set %j', (creditosCancelarList, marcas) =>
  expect(marcadas({ creditosCancelarList })).toEqual(marcas),
);

it('only a revolving quota carries its payment day', () => {
  const conDia = { ...datos, cpoPeriodicidad: { cpoPeriodicidadId: 2, diaPago: 20, diaCorte: 5 } };
  const rotativo = { ...conDia, producto: { ...datos.producto, tipoCredito: 'R' } };
  expect(solicitudDeCredito(conDia, { usuario: socia }).cpoPeriodicidadId).toBeUndefined();
  expect(solicitudDeCredito(rotativo, { usuario: socia }).cpoPeriodicidadId).toBe(2);
});
