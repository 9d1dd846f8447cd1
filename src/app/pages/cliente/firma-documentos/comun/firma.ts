import { diaIso, fechaHoraIso, leerMomento } from '@app/commons/fecha';
import { diceOK } from '@app/commons/respuestas/respuesta';
import type {
  Firma,
  RespuestaFirmas,
} from '@app/services/cliente/firmaDocumentos/firma-documentos.service';

/** This server's refusals are not read: any answer but "OK" with its `firmas` stands for none. */
export const leerFirmas = (respuesta: RespuestaFirmas | null): Firma[] =>
  respuesta && diceOK(respuesta) && Array.isArray(respuesta.firmas) ? respuesta.firmas : [];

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
