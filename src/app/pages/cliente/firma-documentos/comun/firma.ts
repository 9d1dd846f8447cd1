import { diaIso, fechaHoraIso, leerMomento } from '@app/commons/fecha';
import type { Firma } from '@app/services/cliente/firmaDocumentos/firma-documentos.service';

export const tituloFirma = ({ entidad, nombreDocumento, cadenaDocumentoId }: Firma): string =>
  `${entidad} - ${nombreDocumento} # ${cadenaDocumentoId}`;

export const fechaCreacionDesc = (firma: Firma): string => mostrar(firma.fechaCreacion, diaIso);

export const fechaFirmaDesc = (firma: Firma): string =>
  mostrar(firma.fechaActualizacion, fechaHoraIso);

/** What can't be read is shown as it came. */
function mostrar(momento: Firma['fechaCreacion'], escribir: (fecha: Date) => string): string {
  const fecha = leerMomento(momento ?? '');
  return fecha ? escribir(fecha) : String(momento ?? '');
}

/** Whether the app shows the key, so that the member types none. */
export const conClaveALaVista = ({ tipoFirmaId }: Firma): boolean => String(tipoFirmaId) === '3';
