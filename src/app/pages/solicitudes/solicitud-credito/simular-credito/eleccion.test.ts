/*
 * Checks the limits of a product, the periodicities on offer and the reading of a typed count of
 * instalments. Most cases build on elegir, which fills in just what fueraDeLimites reads.
 */
import type { PeriodicidadCredito } from '@app/services/solicitudes/credito';
import { leerCuotas } from '@app/components/credito/campo-cuotas';
import { fueraDeLimites, periodicidadesUsuales, type Eleccion } from './eleccion';

const mensual = { codigo: 'M', periodos: 1, tipoPeriodo: 'M', nombreSustantivo: 'Meses' };

/**
 * The default term of 180 to 1800 days allows 6 to 60 monthly instalments, at 30 days a month.
 */
const elegir = (
  monto: number,
  cuotas?: number,
  periodo = {},
  [plazoMinimo, plazoMaximo] = [180, 1800],
) =>
  ({
    producto: { montoMinimo: 500_000, montoMaximo: 1_500_000, plazoMinimo, plazoMaximo },
    periodicidad: { ...mensual, ...periodo },
    monto,
    cuotas,
  }) as Eleccion;

const porMonto = ' El monto debe ser mayor a $ 500.000 y menor a $ 1.500.000.';
/**
 * In weeks, 180 / 7 rounds up to 26 and 1800 / 7 down to 257, so 258 is refused.
 */
const semanal = { periodos: 7, tipoPeriodo: 'D', nombreSustantivo: 'Semanas' };

describe('the limits of a product', () => {
  // For quarters of 90 days, 365 / 90 rounds up to 5 and 730 / 90 down to 8.
  it.each([
    ['allow both lower bounds', elegir(500_000, 6), undefined],
    ['allow both upper bounds', elegir(1_500_000, 60), undefined],
    ['refuse a cent too little', elegir(499_999.99, 6), porMonto],
    ['refuse a cent too much', elegir(1_500_000.01, 6), porMonto],
    [
      'refuse an instalment too few',
      elegir(600_000, 5),
      'El plazo debe ser mayor a 6 meses y menor a 60 meses.',
    ],
    [
      'count weeks in days',
      elegir(600_000, 258, semanal),
      'El plazo debe ser mayor a 26 semanas y menor a 257 semanas.',
    ],
    [
      'round inwards',
      elegir(600_000, 4, { periodos: 3, nombreSustantivo: 'Trimestres' }, [365, 730]),
      'El plazo debe ser mayor a 5 trimestres y menor a 8 trimestres.',
    ],
    ['ask no count of a revolving quota', elegir(600_000), undefined],
  ])('%s', (_caso, eleccion, aviso) => expect(fueraDeLimites(eleccion)).toBe(aviso));
});

// The second case has no usual code, so the whole list comes back.
it.each([
  [
    ['T', 'Q', 'M'],
    ['Q', 'M'],
  ],
  [
    ['T', 'A'],
    ['T', 'A'],
  ],
])('of the periodicities %j the member is offered %j', (todas, ofrecidas) => {
  const lista = todas.map((codigo) => ({ codigo }) as PeriodicidadCredito);
  expect(periodicidadesUsuales(lista).map(({ codigo }) => codigo)).toEqual(ofrecidas);
});

// Number() would read '' as 0 and '1e2' as 100, so leerCuotas has to be stricter.
it.each(['', '12.5', '-3', '1e2'])('"%s" is no count of instalments', (tecleado) =>
  expect(leerCuotas(tecleado)).toBeUndefined(),
);
