import type { Parametros } from '@app/commons/config/app-config';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { registroRecibido } from '@app/commons/navegacion/registro-recibido';
import type { TarjetaCredito } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';

export const paginaLista = 'listartarjetacredito';
export const paginaDetalle = 'detalle-tarjeta';

/** The card that a page was handed. Without one the way leads back to the list. */
export const tarjetaRecibida = <Tarjeta extends TarjetaCredito = TarjetaCredito>(
  parametro: 'detalleTarjeta' | 'dataTrjCredito',
): Tarjeta | undefined =>
  registroRecibido<Tarjeta>(
    parametro,
    { tarjetaId: 'valor' },
    {
      pagina: paginaLista,
      texto: 'No encontramos la tarjeta. Elígela de nuevo, por favor.',
    },
  );

export const parametrosDetalle = (tarjeta: TarjetaCredito): Parametros => ({
  detalleTarjeta: JSON.stringify(tarjeta),
});

/** A message that leads back to the card's detail takes the card along: that page is built anew. */
export const conTarjeta = (mensaje: Mensaje, tarjeta: TarjetaCredito): Mensaje =>
  mensaje.NavegarPagina === paginaDetalle
    ? { ...mensaje, Parametros: parametrosDetalle(tarjeta) }
    : mensaje;
