/*
 * Builds a list that starts to load at once: it asks for the current member's signatures through
 * the request that the page passes in, and reduces the answer to an array.
 */
import { map, type Observable } from 'rxjs';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import type {
  Firma,
  RespuestaFirmas,
} from '@app/services/cliente/firmaDocumentos/firma-documentos.service';
import { leerFirmas } from './firma';

/** Starts to read a list of the member's signatures. For a field of a page. */
export function listarFirmas(
  Mensaje: string,
  pedir: (socio: { celular?: string }) => Observable<RespuestaFirmas>,
) {
  // Read once, so a later reload asks with the same phone.
  const celular = socioActual().mobile;
  const lista = new ListaConsultada<Firma>({
    carga: danosUnMomento(Mensaje),
    llamada: () => pedir({ celular }).pipe(map(leerFirmas)),
    aviso: ({ aviso }) => ({ ...aviso, Titulo: 'Error' }),
  });
  // Not awaited: the page gets the list straight away, and it fills when the answer comes.
  void lista.cargar();
  return lista;
}
