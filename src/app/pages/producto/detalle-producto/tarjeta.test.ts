/*
 * Tests tarjetaDe from three sides: the whole card of a loan in its order, single rows that come
 * and go with the line, type and value, and products that get no card. The full card is compared
 * as label and value joined by a space, so one list covers order, wording and format.
 */
import type { Producto } from '@app/services/cliente/producto.service';
import { tarjetaDe } from './tarjeta';

/**
 * A loan whose instalment and arrears are 0, so the rows that depend on them stay hidden.
 */
const prestamo: Producto = { tipoLinea: 'PR', nombreLinea: 'CREDITO', valorCuota: 0, valorMora: 0 };
/**
 * The fields in mas are spread last and so win over the two set here.
 */
const deposito = (tipoproducto: string, mas: Producto = {}): Producto => ({
  tipoLinea: 'DV',
  tipoproducto,
  ...mas,
});

/**
 * Gives undefined rather than an empty list when there is no card.
 */
const filas = (producto: Producto) =>
  tarjetaDe(producto)?.filas.map(({ etiqueta, valor }) => `${etiqueta} ${valor}`);

describe('the details of a product', () => {
  it('show of a loan in arrears all that there is to know, in this order', () => {
    // Amounts come both as numbers and as text, and must look alike: '570000' shows as
    // $570,000.00. The instalment 285000.005 must round up to $285,000.01. A valorPendiente of 0
    // keeps its row, because that row has no condition.
    const enMora: Producto = {
      ...prestamo,
      numeroProducto: '50100031284',
      saldo: 3250000,
      fechaInicio: '01/12/2025',
      fechaProxPago: '10/01/2027',
      fechaUltimaTrx: '10/10/2026',
      valorApertura: '6000000',
      tasa: 12.5,
      plazo: '24 meses',
      formaPago: 'Caja',
      periodicidadCouta: 'Mensual',
      cuotasPagadas: 11,
      valorCuota: 285000.005,
      valorPendiente: 0,
      valorMora: '570000',
      diasMora: 46,
    };
    expect(tarjetaDe(enMora)?.titulo).toBe('PRÉSTAMO');
    expect(filas(enMora)).toEqual([
      'Descripción: CREDITO',
      'Número Producto: 50100031284',
      'Saldo: $3,250,000.00',
      'Fecha Inicio: 01/12/2025',
      'Fecha próximo pago: 10/01/2027',
      'Valor Apertura: $6,000,000.00',
      'Tasa efectiva: 12.5%',
      'Plazo: 24 meses',
      'Forma de pago: Caja',
      'Periocidad: Mensual',
      'Cuotas Pagadas: 11',
      'Valor Cuota: $285,000.01',
      'Pendiente por pagar: $0.00',
      'Fecha último pago: 10/10/2026',
      'Valor Mora: $570,000.00',
      'Días Mora: 46',
    ]);
  });

  // Each case holds a name, a product, a label and the value expected. Here undefined means that
  // the row is absent; a row without a condition stays even when its field is missing, as Saldo:
  // does for this loan.
  it.each<[string, Producto, string, string | undefined]>([
    ['no instalment that is 0', prestamo, 'Valor Cuota:', undefined],
    ['no arrears that are 0', prestamo, 'Días Mora:', undefined],
    ['no amount for an absent one', prestamo, 'Saldo:', ''],
    ['no rate of contributions that is 0', deposito('AT', { tasa: 0 }), 'Tasa:', undefined],
    ['the rate of contributions', deposito('AT', { tasa: 2 }), 'Tasa:', '2%'],
    ['a rate row for savings without one', deposito('AV'), 'Tasa:', '%'],
    [
      'no instalment of a term deposit',
      deposito('AM', { valorCuota: 5 }),
      'Valor Cuota:',
      undefined,
    ],
    [
      'the instalment of contractual savings',
      deposito('AP', { valorCuota: 5 }),
      'Valor Cuota:',
      '$5.00',
    ],
    ['the yearly rate of a credit line', { tipoLinea: 'CP', tasa: 24 }, 'Tasa:', '24 E.A'],
    ['no rate of a credit line without one', { tipoLinea: 'CP' }, 'Tasa:', undefined],
    [
      'the last payment of an agreement',
      { tipoLinea: 'CV', fechaUltimaTrx: 'ayer' },
      'Fecha último pago:',
      'ayer',
    ],
  ])('show %s', (_que, producto, etiqueta, valor) => {
    const fila = tarjetaDe(producto)?.filas.find((una) => una.etiqueta === etiqueta);
    expect(fila?.valor).toBe(valor);
  });

  // Covers an unknown line, an unknown type of deposit, a product with no fields, and a type
  // without its line. The last gets no card because tipoproducto counts only when tipoLinea is DV.
  it.each([{ tipoLinea: 'XX' }, deposito('XX'), {}, { tipoproducto: 'AM' }])(
    'leave out a product that the app does not know: %j',
    (producto) => expect(tarjetaDe(producto)).toBeUndefined(),
  );
});
