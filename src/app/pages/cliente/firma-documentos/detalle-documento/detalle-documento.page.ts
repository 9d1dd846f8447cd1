import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonInput } from '@ionic/angular/ion-input';
import { Consola } from '@app/commons/consola/consola';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Entrega } from '@app/commons/navegacion/entrega';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Valor } from '@app/directives/valor';
import {
  FirmaDocumentosService,
  type Firma,
} from '@app/services/cliente/firmaDocumentos/firma-documentos.service';
import { conClaveALaVista, fechaCreacionDesc, tituloFirma } from '../comun/firma';
import { contarFirma, firmando, juzgarCodigo, juzgarProceso, sinProcesar } from './fin-firma';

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
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly ordenes = inject(Ordenes);
  private readonly sesion = inject(SesionEnCurso);
  private readonly consola = inject(Consola);
  private readonly enPantalla = enPantalla();
  private readonly ocupado = new Ocupado();

  protected readonly documento = inject(Entrega).recibir<Firma>();
  protected readonly conClave = !!this.documento && conClaveALaVista(this.documento);
  protected readonly titulo = tituloFirma;
  protected readonly fecha = fechaCreacionDesc;

  protected readonly codigoOtp = signal('');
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
    if (!this.puedeFirmar()) return;
    void (this.conClave ? this.firmarDocumento(documento) : this.validarOtp(documento));
  }

  private validarOtp({ firmaId, documentoId }: Firma): Promise<void> {
    const otp = this.codigoOtp().trim();
    const firmar = async () => {
      const veredicto = juzgarCodigo(
        await leer(this.firmas.validarOtp({ firmaId, documentoId, otp })),
      );
      if (veredicto.tipo === 'hecha') void this.procesarDocumentoFirmado(documentoId);
      return contarFirma(veredicto);
    };
    return this.ordenes.ordenar(firmando, firmar, { cierre: 'nadie' });
  }

  /** The signature stands, whatever becomes of this. */
  private async procesarDocumentoFirmado(documentoId: Firma['documentoId']): Promise<void> {
    const veredicto = juzgarProceso(await leer(this.firmas.procesarDocumento({ documentoId })));
    if (veredicto.tipo === 'hecha') return;
    this.consola.Error('No se pudo procesar un documento firmado', veredicto);
    this.mensajes.mostrarMensaje(sinProcesar(veredicto), { cierre: 'tras leer' });
  }

  private firmarDocumento({ firmaId, cadenaDocumentoId }: Firma): Promise<void> {
    return this.ocupado.correr(async () => {
      const vigente = this.sesion.vigencia();
      const proceso = leer(
        this.firmas.procesarDocumento({ firmaId, documentoId: cadenaDocumentoId }),
      );
      const espera = new Promise((seguir) => setTimeout(seguir, tiempoDeProceso));
      await this.mensajes.mientras(firmando, espera);
      if (this.enPantalla()) await this.navegacion.adelante('documentos-firmar');

      // Silence reads as success, so a failure is told wherever the member is by then.
      const veredicto = juzgarProceso(await proceso);
      if (!vigente() || veredicto.tipo === 'hecha') return;
      this.mensajes.mostrarMensaje(contarFirma(veredicto), { cierre: 'tras leer' });
    });
  }
}
