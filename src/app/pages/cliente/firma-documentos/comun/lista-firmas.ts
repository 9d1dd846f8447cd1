import { map, type Observable } from 'rxjs';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { diceOK } from '@app/commons/respuestas/respuesta';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import type {
  Firma,
  RespuestaFirmas,
} from '@app/services/cliente/firmaDocumentos/firma-documentos.service';

/** Starts to read a list of the member's signatures. For a field of a page. */
export function listarFirmas(
  Mensaje: string,
  pedir: (socio: { celular?: string }) => Observable<RespuestaFirmas>,
) {
  const celular = socioActual().mobile;
  const lista = new ListaConsultada<Firma>({
    carga: danosUnMomento(Mensaje),
    // This server's refusals are not read: any answer but "OK" with its `firmas` stands for none.
    llamada: () =>
      pedir({ celular }).pipe(
        map((respuesta) => (respuesta && diceOK(respuesta) && respuesta.firmas) || []),
      ),
    aviso: ({ aviso }) => ({ ...aviso, Titulo: 'Error' }),
  });
  void lista.cargar();
  return lista;
}
