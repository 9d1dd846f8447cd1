import type { Datos } from '@app/commons/datos';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Comision, RespuestaComision } from '@app/commons/ordenes/comision';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { textoRechazo } from '@app/commons/respuestas/respuesta';
import { leerComision } from '@app/commons/ordenes/cotizador';
import { comoValor } from '@app/pipes/mi-currency.pipe';

/** What a purchase or a sale costs, or what tells the member why nobody knows. */
export function leerCotizacion(lectura: Lectura<RespuestaComision | null>): {
  comision?: Comision;
  aviso?: Mensaje;
} {
  if (!lectura.ok) return { aviso: fallo(lectura.falla) };
  const comision = leerComision(lectura.valor);
  return comision ? { comision } : { aviso: rechazado(textoRechazo(lectura.valor ?? {})) };
}

/** Without a quote nothing is shown, least of all a zero. */
export const filasTarifa = (comision?: Comision): Datos =>
  comision
    ? [
        ['Tarifa:', comoValor(comision.montoComision)],
        ['Otros conceptos:', comoValor(comision.montoIva)],
        ['Total transacción:', comoValor(comision.montoTotalGiro)],
      ]
    : [];
