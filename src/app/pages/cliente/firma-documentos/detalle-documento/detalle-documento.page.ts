/*
 * Shows the document that was handed over and signs it in one of two ways. With a typed code, the
 * order runs through Ordenes to ProcesoDeFirmas, and its verdict becomes the closing message. With
 * a shown key, the page itself asks for the processing, waits a fixed time behind a message and
 * moves on, and speaks again only if the answer is no success. puedeFirmar guards both ways, each
 * by its own busy state.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonInput } from '@ionic/angular/ion-input';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Entrega } from '@app/commons/navegacion/entrega';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Valor } from '@app/directives/valor';
import {
  FirmaDocumentosService,
  type Firma,
} from '@app/services/cliente/firmaDocumentos/firma-documentos.service';
import { contarFirma, firmando, juzgarProceso } from '../comun/fin-firma';
import { conClaveALaVista, fechaCreacionDesc, tituloFirma } from '../comun/firma';
import { ProcesoDeFirmas } from '../comun/proceso-de-firmas';

/** Milliseconds that the server is given to process a document, whenever it answers. */
const tiempoDeProceso = 8000;

/** One document, which the member signs with a code that they type or a key that they are shown. */
@Component({
  selector: 'app-detalle-documento',
  imports: [Ficha, HeaderComponent, IonButton, IonContent, IonFooter, IonInput, Valor],
  templateUrl: './detalle-documento.page.html',
  styleUrl: './detalle-documento.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DetalleDocumentoPage {
  private readonly firmas = inject(FirmaDocumentosService);
  private readonly proceso = inject(ProcesoDeFirmas);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly ordenes = inject(Ordenes);
  private readonly sesion = inject(SesionEnCurso);
  private readonly enPantalla = enPantalla();
  /**
   * Covers only the way with the key; the way with a code is held back by the state of Ordenes.
   */
  private readonly ocupado = new Ocupado();
  private readonly celular = socioActual().mobile;

  /**
   * Has to stand above conClave, which reads it while the fields are initialised. It is empty when
   * the page was opened without a hand-over, and the constructor then shows an error instead.
   */
  protected readonly documento = inject(Entrega).recibir<Firma>();
  protected readonly conClave = !!this.documento && conClaveALaVista(this.documento);
  protected readonly titulo = tituloFirma;
  protected readonly fecha = fechaCreacionDesc;

  protected readonly codigoOtp = signal('');
  /**
   * With a key there is nothing to type, so only ocupado counts. Otherwise a code of blanks,
   * trimmed to '', keeps this false, and so does an order that is still running.
   */
  protected readonly puedeFirmar = computed(() =>
    this.conClave ? !this.ocupado.activo() : !!this.codigoOtp().trim() && !this.ordenes.activo(),
  );

  constructor() {
    if (this.documento) return;
    this.mensajes.mostrarMensaje(
      errorHacia('firmar-documento', { Mensaje: 'Elige el documento que quieres firmar.' }),
    );
  }

  protected firmar(documento: Firma): void {
    // Asked again here, so that a second tap during a running signature does nothing, whatever the
    // template shows.
    if (!this.puedeFirmar()) return;
    void (this.conClave ? this.firmarDocumento(documento) : this.validarOtp(documento));
  }

  private validarOtp(documento: Firma): Promise<void> {
    // Read at the tap, so a later edit of the field does not change the code that is sent.
    const otp = this.codigoOtp().trim();
    const firmar = async () => contarFirma(await this.proceso.firmar(documento, otp, this.celular));
    return this.ordenes.ordenar(firmando, firmar, { cierre: 'nadie' });
  }

  private firmarDocumento({ firmaId, cadenaDocumentoId }: Firma): Promise<void> {
    return this.ocupado.correr(async () => {
      // Taken before any waiting, so that the check at the end is about the session in which the
      // member tapped.
      const vigente = this.sesion.vigencia();
      // Not awaited yet: the request and the fixed wait run side by side.
      const proceso = leer(
        this.firmas.procesarDocumento({ firmaId, documentoId: cadenaDocumentoId }),
      );
      // An answer after one second still leaves the message up for the whole eight. One that takes
      // twelve is awaited below, when the page has already moved on.
      const espera = new Promise((seguir) => setTimeout(seguir, tiempoDeProceso));
      await this.mensajes.mientras(firmando, espera);
      // A member who has left this page in the meantime is not pulled to another one.
      if (this.enPantalla()) await this.navegacion.adelante('documentos-firmar');

      // Silence reads as success, so a failure is told wherever the member is by then.
      const veredicto = juzgarProceso(await proceso);
      // A failure that arrives after that session has ended is dropped.
      if (!vigente() || veredicto.tipo === 'hecha') return;
      this.mensajes.mostrarMensaje(contarFirma(veredicto), { cierre: 'tras leer' });
    });
  }
}
