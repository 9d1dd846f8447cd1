/*
 * Turns the answers of the history's operations into rows, lists and messages, without keeping
 * state. Answers pass through leerFilas, which reshapes them for leerListado so that the common
 * rules for failures and refusals apply. Its result then goes to sinPagos when a search has
 * brought no slips.
 */
import type { Datos } from '@app/commons/datos';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { fechaDax, leerMomento } from '@app/commons/fecha';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { leerListado, type Listado } from '@app/commons/respuestas/listado';
import { esRegistro, type Respuesta } from '@app/commons/respuestas/respuesta';
import type { PagoRegistrado } from '@app/services/pagos-consignaciones/pagos.service';
import { filas } from '../comun/filas';

export function datosDelPago(pago: PagoRegistrado): Datos {
  // A date that can't be read is shown as it was received. In a readable one the slashes become
  // dashes, as 01/02/2024 would become 01-02-2024.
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

/** The history's operations keep their list in a member of their own, and may leave it out under "OK". */
export function leerFilas<Contestada extends Respuesta, Fila>(
  lectura: Lectura<Contestada | null>,
  lista: (respuesta: Contestada) => Fila[] | null | undefined,
): Listado<Fila> {
  if (!lectura.ok) return leerListado(lectura);
  // An answer that is not a record is treated as null, so the callback lista is not called on it.
  if (!esRegistro(lectura.valor)) return leerListado({ ok: true, valor: null });
  // The copy replaces just resultadosList; the other members stay as received for leerListado to
  // judge.
  const valor = {
    ...lectura.valor,
    resultadosList: { resultado: lista(lectura.valor) },
  } as Respuesta<unknown, Fila>;
  return leerListado({ ok: true, valor }, { soloConOK: true });
}

/** What is told of a search that was answered without slips. */
export function sinPagos(
  listado: Listado<unknown>,
  { mensajeError, codigoError }: Respuesta,
): Mensaje {
  // Both parts are needed. Message "X" with code "7" gives "X Código Error: 7"; with one of them
  // alone, the result of the listing decides the message.
  if (mensajeError && codigoError)
    return rechazado(`${mensajeError} Código Error: ${codigoError}`, 'Alerta');
  return listado.ok ? rechazado('No se encontraron datos para listar.', 'Alerta') : listado.aviso;
}

export const sinProductos = rechazado('No se encontraron productos para listar.', 'Alerta');
