/*
 * Describes a cash payment into a member's deposit and turns it into what people read: rows for
 * the screens and the receipt, and text messages. A `Titular` and a `Depositante` are gathered
 * first and joined with the amount and its quoted fee in a `Carga`, from which the later rows and
 * the messages are made. `cargaHecha` is the rule for telling a payment that went through from a
 * refused one.
 */
import type { Datos } from '@app/commons/datos';
import { conPuntos, type Monto } from '@app/commons/dinero/mostrar-monto';
import { fechaHoraDax, hora } from '@app/commons/fecha';
import { numeroOculto, ultimosCuatro } from '@app/commons/numero-oculto';
import type { Comision } from '@app/commons/ordenes/comision';
import type { Criterio } from '@app/commons/ordenes/veredicto';
import { unirNombres } from '@app/commons/persona';
import { esRechazo } from '@app/commons/respuestas/respuesta';
import { ProductoPipe } from '@app/pipes/producto.pipe';
import type { Documento } from '@app/services/cuerpo';
import type {
  ClienteDelPunto,
  CobroDelPunto,
  Deposito,
  RespuestaConsignacion,
} from '@app/services/transacciones/transaccion.service';
import { comoCedula } from '../comun/punto';
import { comoValor } from '@app/pipes/mi-currency.pipe';

/** The member who gets the cash, and the deposit into which it goes. */
export interface Titular {
  /**
   * Identifies the member in the order; the depositor's document travels separately.
   */
  documento: Documento;
  nombreTipo: string;
  cliente: ClienteDelPunto;
  /**
   * Spread whole into the order, so its fields are sent as the products answer gave them.
   */
  deposito: Deposito;
  /** For whom the fee is quoted. */
  pagador: Documento;
}

/** Who hands the cash over. */
export interface Depositante {
  nombreTipo: string;
  documento: string;
  /**
   * Compared with the member's own number to decide whether one or two text messages go out.
   */
  celular: string;
}

/** A payment as it was quoted, and as it is made. */
export interface Carga {
  titular: Titular;
  depositante: Depositante;
  /** Plain decimal text. */
  monto: string;
  /**
   * The quote shown before confirming; the receipt uses it too, while the text messages prefer
   * what the answer says was charged.
   */
  comision: Comision;
}

/** A payment that was made may come with an error's text or with its code, but not with both. */
export const cargaHecha: Criterio<RespuestaConsignacion, RespuestaConsignacion> = {
  // The operation number is the proof, and the whole answer is handed on so that the receipt can
  // show it.
  prueba: (respuesta) => !!respuesta.numeroOperacion && respuesta,
  // With an operation number, an error text alone or a code alone does not refuse: number 9 with a
  // text but no code still counts as made. Without a number, `esRechazo` decides.
  rechaza: (respuesta) =>
    respuesta.numeroOperacion
      ? !!respuesta.mensajeError && !!respuesta.codigoError
      : esRechazo(respuesta),
};

/** "$10.000" */
const pesosConPuntos = (monto: Monto): string => `$${conPuntos(monto)}`;

export const datosDelTitular = ({ nombreTipo, documento, cliente, deposito }: Titular): Datos => [
  ['Tipo documento:', nombreTipo],
  ['Número documento:', comoCedula(documento.identificacion)],
  ['Nombres:', unirNombres(cliente.primerNombre, cliente.segundoNombre)],
  ['Apellidos:', unirNombres(cliente.primerApellido, cliente.segundoApellido)],
  ['Tivra destino:', new ProductoPipe().transform(deposito.nombreLinea)],
  ['Número Tivra:', numeroOculto(deposito.numeroProducto)],
];

export const datosDeLaCarga = ({ titular, monto, comision }: Carga): Datos => [
  ['Número Tivra: ', titular.cliente.telefonoMovil ?? ''],
  ['Valor a cargar: ', pesosConPuntos(monto)],
  ['Tarifa: ', comoValor(comision.montoComision)],
  ['Otros conceptos: ', comoValor(comision.montoIva)],
];

export const datosDelDepositante = ({ depositante }: Carga): Datos => [
  ['Tipo documento:', depositante.nombreTipo],
  ['Número documento: ', comoCedula(depositante.documento)],
  ['Número celular: ', depositante.celular],
];

/**
 * The total is taken from the quote and not added up here: in the test, 50000.5 + 2500 + 475
 * arrives as 52975.5. The caller supplies the time, so receipt and messages can agree.
 */
export const datosDelRecibo = ({ titular, monto, comision }: Carga, ahora: Date): Datos => [
  ['Transacción: ', 'Carga Tivra'],
  ['Tivra cargado: ', titular.cliente.telefonoMovil ?? ''],
  ['Valor cargado: ', pesosConPuntos(monto)],
  ['Tarifa: ', pesosConPuntos(comision.montoComision)],
  ['Otros conceptos: ', pesosConPuntos(comision.montoIva)],
  ['Total transacción: ', pesosConPuntos(comision.montoTotalGiro)],
  ['Fecha y hora: ', fechaHoraDax(ahora)],
];

/** The text messages that tell of a payment. Those who pay into their own deposit get one. */
export function avisosDeCarga(
  { titular, depositante, monto, comision: cotizada }: Carga,
  { nombrePunto, comision, iva }: CobroDelPunto,
  ahora: Date,
): [destino: string, mensaje: string][] {
  // Shared ending of both texts: 'TIENDA Sol' at 09:05:07 gives ", Hora 09:05:07, tienda sol.",
  // and without a point name the text stops after the hour.
  const final = `, Hora ${hora(ahora)}${nombrePunto ? `, ${nombrePunto.toLowerCase()}` : ''}.`;
  const abono = `Abono Consignacion ${pesosConPuntos(monto)}${final}`;
  const { telefonoMovil } = titular.cliente;
  // The single message is the credit notice, which leaves out the charges. A member without a
  // mobile number does not match here and goes on below.
  if (telefonoMovil === depositante.celular) return [[telefonoMovil, abono]];

  // `??` keeps a charge of zero: an `iva` of 0 is told as $0 even if 475 was quoted. Only an
  // absent value falls back to the quote.
  const pago =
    `Consignacion a Deposito Electronico *${ultimosCuatro(titular.deposito.numeroProducto)} por ${pesosConPuntos(monto)}, ` +
    `Comision ${pesosConPuntos(comision ?? cotizada.montoComision)}, IVA ${pesosConPuntos(iva ?? cotizada.montoIva)}${final}`;
  const avisos: [string, string][] = [[depositante.celular, pago]];
  // The depositor comes first; the member is added only when a mobile number is on record.
  return telefonoMovil ? [...avisos, [telefonoMovil, abono]] : avisos;
}
