import type { Datos } from '@app/commons/datos';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { fechaDax, leerMomento } from '@app/commons/fecha';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { PagoRegistrado } from '@app/services/pagos-consignaciones/pagos.service';
import { filas } from '../comun/filas';

export function datosDelPago(pago: PagoRegistrado): Datos {
  const fecha = leerMomento(pago.fechaPago ?? '');
  return filas({
    'Nro. Referencia:': pago.nroReferencia,
    'Fecha de Pago:': fecha ? fechaDax(fecha).replaceAll('/', '-') : pago.fechaPago,
    'Tipo:': pago.tipoDesc,
    'Canal de Recaudo:': pago.formaPagoDesc,
    'Monto a Pagar:': enFormatoUS(pago.montoAPagar),
    'Monto Pagado:': enFormatoUS(pago.montoPagado),
    'Saldo pendiente por pagar:': enFormatoUS(pago.saldoPendiente),
    'Estado:': pago.estadoDesc,
  });
}

/** What is told of a search that has listed nothing. */
export const sinPagos = ({ mensajeError, codigoError }: Respuesta): Mensaje =>
  rechazado(
    mensajeError && codigoError
      ? `${mensajeError} Código Error: ${codigoError}`
      : 'No se encontraron datos para listar.',
    'Alerta',
  );

export const sinProductos = rechazado('No se encontraron productos para listar.', 'Alerta');
