/*
 * Checks leerAvance from one complete form: as it stands it must give an advance, and with any
 * single field spoiled it must give none.
 */
import { leerAvance, type FormularioAvance } from './avance';

const lleno: FormularioAvance = {
  monto: '1.500.000,50',
  numCuotas: '12',
  mes: 'Diciembre',
  anio: 2030,
  codigoSeguridad: '0042',
  destino: { numeroProducto: '401' },
  observaciones: 'Viaje',
};

// The expiry is written year first, so December 2030 becomes '3012'. The code stays text, which
// keeps the zeros of '0042'.
it('orders what the form shows', () => {
  expect(leerAvance(lleno)).toMatchObject({
    monto: '1500000.50',
    cuotas: 12,
    vencimiento: '3012',
    codigoSeguridad: '0042',
  });
});

it.each<Partial<FormularioAvance>>([
  { monto: '0,50' },
  { numCuotas: '' },
  { numCuotas: '0' },
  { numCuotas: '-3' },
  { numCuotas: '1.5' },
  { mes: undefined },
  { anio: undefined },
  { codigoSeguridad: '042' },
  { destino: undefined },
  { observaciones: '' },
])('orders nothing with %o', (falta) => {
  expect(leerAvance({ ...lleno, ...falta })).toBeUndefined();
});
