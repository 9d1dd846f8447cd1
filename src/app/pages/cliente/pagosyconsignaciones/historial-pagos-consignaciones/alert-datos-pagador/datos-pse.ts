/*
 * Turns a registered payment into labelled rows for the payer's window. Both functions accept a
 * partial record. The provider's groups are spread in conditionally: spreading false, undefined or
 * an empty string adds no keys, so those labels never reach filas.
 */
import type { Datos } from '@app/commons/datos';
import type { PagoRegistrado } from '@app/services/pagos-consignaciones/pagos.service';
import { filas } from '../../comun/filas';

/**
 * Without a payer each value is undefined, but the labels are still handed to filas.
 */
export const datosDelPagador = ({ pagador }: Partial<PagoRegistrado>): Datos =>
  filas({
    'Tipo de documento:': pagador?.tipoIdentificacion,
    'Número de documento:': pagador?.identificacion,
    'Nombre:': pagador?.primerNombre,
    'Segundo nombre:': pagador?.segundoNombre,
    'Apellido:': pagador?.primerApellido,
    'Segundo apellido:': pagador?.segundoApellido,
    'Correo electrónico:': pagador?.correo,
    'Télefono:': pagador?.telefono,
  });

/**
 * The lookup is exact and case-sensitive. A state that is not listed gives undefined, which ends
 * up as an empty row.
 */
const estados: Record<string, string> = {
  CREATED: 'Transacción creada',
  PENDING: 'Transacción pendiente',
  FAILED: 'Transacción fallida',
  OK: 'Transacción aprobada',
};

/** The bank is told only of a payment that it has approved. */
export const datosDelProveedor = (pago: Partial<PagoRegistrado>): Datos =>
  filas({
    ...(pago.estadoProveedor === 'OK' && {
      'Código banco:': pago.codigoProveedor,
      'Nombre banco:': pago.nombreProveedor,
      'Código transacción:': pago.codigoTransaccion,
      'Fecha transacción aprobada:': pago.fecha,
    }),
    ...(pago.estadoProveedor && { 'Estado:': estados[pago.estadoProveedor] }),
    ...(pago.mensajeProveedor && { 'Mensajes:': pago.mensajeProveedor }),
  });
