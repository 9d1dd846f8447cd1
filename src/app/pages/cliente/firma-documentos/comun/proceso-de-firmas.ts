import { inject, Injectable } from '@angular/core';
import { tap, type Observable } from 'rxjs';
import { Consola } from '@app/commons/consola/consola';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import type { Veredicto } from '@app/commons/ordenes/veredicto';
import { leer, leerAntesDe } from '@app/commons/respuestas/lectura';
import {
  FirmaDocumentosService,
  type Firma,
  type RespuestaFirmas,
} from '@app/services/cliente/firmaDocumentos/firma-documentos.service';
import { juzgarCodigo, juzgarProceso, sinProcesar } from './fin-firma';
import { leerFirmas } from './firma';

/** Seconds for which the end of a signature waits for the list of the signed documents. */
const esperaFirmadas = 10;

/**
 * Signs documents with a code, and then has them processed. Where the answer to the code was lost, or a
 * sign-out came before it, that waits until the document is found among those that the member has signed.
 */
@Injectable({ providedIn: 'root' })
export class ProcesoDeFirmas {
  private readonly firmas = inject(FirmaDocumentosService);
  private readonly mensajes = inject(MensajeService);
  private readonly consola = inject(Consola);
  /** Signatures for which a code was sent, and whose document was not processed since. */
  private readonly pendientes = new Set<Firma['firmaId']>();

  async firmar(documento: Firma, otp: string, celular?: string): Promise<Veredicto> {
    const { firmaId, documentoId } = documento;
    this.pendientes.add(firmaId);
    const lectura = await leer(this.firmas.validarOtp({ firmaId, documentoId, otp }));
    const veredicto = juzgarCodigo(lectura);
    if (veredicto.tipo === 'hecha') this.procesar([documento]);
    // After a refusal, too: an earlier code may have signed it, whose answer was lost.
    else await leerAntesDe(esperaFirmadas, this.obtenerFirmasExitosas({ celular }));
    return this.pendientes.has(firmaId) ? veredicto : { tipo: 'hecha', prueba: true };
  }

  /** The documents that the member has signed. What is pending among them is processed. */
  obtenerFirmasExitosas(socio: { celular?: string }): Observable<RespuestaFirmas> {
    return this.firmas
      .obtenerFirmasExitosas(socio)
      .pipe(tap((respuesta) => this.procesar(leerFirmas(respuesta))));
  }

  private procesar(firmadas: Firma[]): void {
    for (const { firmaId, documentoId } of firmadas) {
      if (this.pendientes.delete(firmaId)) void this.procesarDocumentoFirmado(documentoId);
    }
  }

  /** The signature stands, whatever becomes of this. */
  private async procesarDocumentoFirmado(documentoId: Firma['documentoId']): Promise<void> {
    const veredicto = juzgarProceso(await leer(this.firmas.procesarDocumento({ documentoId })));
    if (veredicto.tipo === 'hecha') return;
    this.consola.Error('No se pudo procesar un documento firmado', veredicto);
    this.mensajes.mostrarMensaje(sinProcesar(veredicto), { cierre: 'tras leer' });
  }
}
