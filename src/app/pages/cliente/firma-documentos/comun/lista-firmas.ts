import type { Observable } from 'rxjs';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import type {
  Firma,
  RespuestaFirmas,
} from '@app/services/cliente/firmaDocumentos/firma-documentos.service';
import { falloDeFirmas } from './firma';

/** Starts to read a list of the member's signatures. For a field of a page. */
export function listarFirmas(
  Mensaje: string,
  pedir: (socio: { celular?: string }) => Observable<RespuestaFirmas>,
) {
  const celular = socioActual().mobile;
  const lista = new ListaConsultada<Firma, RespuestaFirmas>({
    carga: danosUnMomento(Mensaje),
    llamada: () => pedir({ celular }),
    contestada: (respuesta) => ({
      ok: true,
      lista:
        respuesta?.resultado === 'OK' && Array.isArray(respuesta.firmas) ? respuesta.firmas : [],
    }),
    fallida: falloDeFirmas,
  });
  void lista.cargar();
  return lista;
}
