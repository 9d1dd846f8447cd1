/*
 * Turns the reading of a charge into the message a merchant sees. The first record of the listing
 * decides: a paid charge leads to the receipt page and carries the charge along as JSON, a
 * rejected one returns to the sales page as the new root. In the remaining cases the message names
 * no page to go to.
 */
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { fallo } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Lectura } from '@app/commons/respuestas/lectura';
import { leerListado } from '@app/commons/respuestas/listado';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { estadoDe, type Cobro } from '@app/services/transacciones/cobro';

/** Tells the merchant what the buyer has done with a charge. */
export function contarVerificacion(lectura: Lectura<Respuesta<unknown, Cobro> | null>): Mensaje {
  const listado = leerListado(lectura);
  // False when the reading failed and undefined when the list is empty; both end in the branch
  // below.
  const cobro = listado.ok && listado.lista[0];
  if (!cobro) {
    // `Titulo` stands after the spread, so it replaces the title of either notice and keeps the
    // rest.
    return {
      ...(listado.ok ? fallo() : listado.aviso),
      Titulo: 'Lo sentimos, No se pudo verificar el pago. Intenta mas tarde.',
    };
  }
  switch (estadoDe(cobro)) {
    case 'pagado':
      return {
        Tipo: 'Confirmacion',
        Titulo: ' ',
        Mensaje: '¡Compra Exitosa!',
        MetodoNavegacion: 'push',
        NavegarPagina: 'verificarventaPage',
        Parametros: { historicoVenta: JSON.stringify(cobro) },
      };
    case 'rechazado':
      return {
        // Across a counter a tick would be taken for a payment.
        Tipo: 'Alerta',
        Titulo: ' Lo sentimos',
        Mensaje: 'El Cliente ha rechazado la venta.',
        MetodoNavegacion: 'root',
        NavegarPagina: 'ventaPage',
      };
    default:
      return {
        Tipo: 'Error',
        Titulo: ' Lo sentimos',
        Mensaje: 'Compra pendiente por aprobación del cliente.',
      };
  }
}
