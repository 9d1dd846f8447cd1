/*
 * Checks who gets a text message after a payment, in which order and with which figures. A fixed
 * clock and a fixture in which only the depositor's mobile number varies make the whole texts
 * comparable.
 */
import { avisosDeCarga, type Carga } from './carga';

const documento = { tipoIdentificacion: 1, identificacion: '52112233' };
/**
 * The member's own number is 3001112233, so passing that one makes depositor and member the same.
 * The padding after the product number must not reach the text, which ends in *7440.
 */
const carga = (celular: string): Carga => ({
  titular: {
    documento,
    pagador: documento,
    nombreTipo: '',
    cliente: { telefonoMovil: '3001112233' },
    deposito: { numeroProducto: '4010077440   ', tipoLinea: 'DV' },
  },
  depositante: { nombreTipo: '', documento: '1', celular },
  monto: '50000.5',
  comision: { montoComision: 2500, montoIva: 475, montoTotalGiro: 52975.5 },
});
/**
 * Differs from the quote on purpose (2000 against 2500, 0 against 475), to show which figures win.
 */
const cobro = { nombrePunto: 'TIENDA Sol', comision: 2000, iva: 0 };
/**
 * Months count from zero, so this is the second of January.
 */
const ahora = new Date(2026, 0, 2, 9, 5, 7);
const abono = 'Abono Consignacion $50.000,5, Hora 09:05:07, tienda sol.';

describe('the text messages of a payment', () => {
  it('are one for who pays into their own deposit', () => {
    expect(avisosDeCarga(carga('3001112233'), cobro, ahora)).toEqual([['3001112233', abono]]);
  });

  it('tell another depositor first, with what was charged', () => {
    expect(avisosDeCarga(carga('3109998877'), cobro, ahora)).toEqual([
      [
        '3109998877',
        'Consignacion a Deposito Electronico *7440 por $50.000,5, Comision $2.000, IVA $0, Hora 09:05:07, tienda sol.',
      ],
      ['3001112233', abono],
    ]);
  });

  it('tell what was quoted when the answer names no charges and no point', () => {
    expect(avisosDeCarga(carga('3109998877'), {}, ahora)[0]?.[1]).toContain(
      'Comision $2.500, IVA $475, Hora 09:05:07.',
    );
  });
});
