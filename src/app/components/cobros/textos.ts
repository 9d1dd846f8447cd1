/*
 * Gathers the wording that belongs to charges: the date, the rows of a purchase, and the messages
 * for a missing scanner or mobile number.
 */
import type { Datos } from '@app/commons/datos';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { comoValor } from '@app/pipes/mi-currency.pipe';
import type { Cobro } from '@app/services/transacciones/cobro';

/** As the back end tells it. */
export const fechaDe = ({ fechaTransferencia }: Cobro): string => String(fechaTransferencia ?? '');

/**
 * Pairs of label and value, in the order of the array.
 */
export const filasCompra = (cobro: Cobro): Datos => [
  ['Fecha y hora de la compra:', fechaDe(cobro)],
  ['Valor compra:', comoValor(cobro.montoTransferir)],
];

export const sinLector = rechazado('El lector de código QR no esta disponible en este momento.');

/**
 * A function, unlike sinLector, because the page given to errorHacia depends on the caller.
 */
export const sinCelular = (pagina: string): Mensaje =>
  errorHacia(pagina, {
    Mensaje:
      'No existe un número de telefono móvil registrado en esta cuenta, por favor actualiza tus datos en la sucursal digital.',
  });
