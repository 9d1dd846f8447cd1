import type { Datos } from '@app/commons/datos';
import type { CuentaBancaria } from '@app/services/lumira/favorito-lumira';

export const sinCuenta: CuentaBancaria = {
  nombreReceptor: '',
  tipoDocumento: '',
  numeroIdentificacion: '',
  nombreBanco: '',
  tipoCuenta: '',
  numeroCuenta: '',
};

export const camposDeCuenta = Object.keys(sinCuenta) as (keyof CuentaBancaria)[];

export const esNumeroCorto = (numeroCuenta: string): boolean => numeroCuenta.length < 5;

export const estaCompleta = (cuenta: CuentaBancaria): boolean =>
  camposDeCuenta.every((campo) => cuenta[campo].trim()) && !esNumeroCorto(cuenta.numeroCuenta);

export const filasDeCuenta = (cuenta: CuentaBancaria): Datos => [
  ['Nombre: ', cuenta.nombreReceptor],
  ['N° Documento: ', cuenta.numeroIdentificacion],
  ['Banco: ', cuenta.nombreBanco],
  ['Tipo Cuenta: ', cuenta.tipoCuenta],
  ['N° Cuenta: ', cuenta.numeroCuenta],
];
