/*
 * Reads a bank account from named values, tells whether it can be sent, and lays it out as rows to
 * show.
 */
import type { Datos } from '@app/commons/datos';
import type { CuentaBancaria } from '@app/services/lumira/favorito-lumira';

/** What a favourite lacks is empty: with a value of the one before, the money would go to them. */
export const leerCuenta = (dato: (campo: string) => string | undefined): CuentaBancaria => ({
  nombreReceptor: dato('nombreReceptor') ?? '',
  tipoDocumento: dato('tipoDocumento') ?? '',
  numeroIdentificacion: dato('numeroIdentificacion') ?? '',
  nombreBanco: dato('nombreBanco') ?? '',
  tipoCuenta: dato('tipoCuenta') ?? '',
  numeroCuenta: dato('numeroCuenta') ?? '',
});

/**
 * Counts characters: "1234" is short, "12345" is not, and an empty number is short too.
 */
export const esNumeroCorto = (numeroCuenta: string): boolean => numeroCuenta.length < 5;

/**
 * Goes over all fields, so one added to the account becomes mandatory as well. Blanks alone count
 * as missing.
 */
export const estaCompleta = (cuenta: CuentaBancaria): boolean =>
  Object.values(cuenta).every((valor: string) => valor.trim()) &&
  !esNumeroCorto(cuenta.numeroCuenta);

/**
 * The type of document is sent but has no row here.
 */
export const filasDeCuenta = (cuenta: CuentaBancaria): Datos => [
  ['Nombre: ', cuenta.nombreReceptor],
  ['N° Documento: ', cuenta.numeroIdentificacion],
  ['Banco: ', cuenta.nombreBanco],
  ['Tipo Cuenta: ', cuenta.tipoCuenta],
  ['N° Cuenta: ', cuenta.numeroCuenta],
];
