/*
 * Lists the documents that await a signature, and hands the tapped one to the detail page. The
 * list starts to load when the page is created, through the shared listarFirmas and the service's
 * request for pending signatures. A tap passes the whole record by way of Entrega, where the
 * detail page picks it up without asking the server again.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { Entrega } from '@app/commons/navegacion/entrega';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import {
  FirmaDocumentosService,
  type Firma,
} from '@app/services/cliente/firmaDocumentos/firma-documentos.service';
import { fechaCreacionDesc, tituloFirma } from '../comun/firma';
import { listarFirmas } from '../comun/lista-firmas';

/** The documents that wait for the member's signature. */
@Component({
  selector: 'app-firmar-documento',
  imports: [EstadoLista, Ficha, HeaderComponent, IonContent],
  template: `
    <app-header
      titulo="FIRMA DOCUMENTOS"
      [showBack]="true"
      ruta="documentos-firmar"
      [imagen]="false"
    />
    <ion-content>
      <app-estado-lista [lista]="firmar">No hay documentos pendientes por firmar</app-estado-lista>
      <ul class="filas">
        @for (documento of firmar.elementos(); track $index) {
          <li>
            <button type="button" class="tocable" (click)="firmarDocumento(documento)">
              <app-ficha [titulo]="titulo(documento)">{{ fecha(documento) }}</app-ficha>
            </button>
          </li>
        }
      </ul>
    </ion-content>
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class FirmarDocumentoPage {
  /**
   * Has to stand above firmar, which starts to load within its own initialiser and reads this
   * field.
   */
  private readonly firmas = inject(FirmaDocumentosService);
  private readonly entrega = inject(Entrega);
  private readonly ocupado = new Ocupado();

  protected readonly titulo = tituloFirma;
  /**
   * Shows the day of creation, since these documents have no moment of signing to tell yet.
   */
  protected readonly fecha = fechaCreacionDesc;
  /**
   * Goes straight to the service, unlike the signed list: finding a document here is no sign that
   * it can be processed.
   */
  protected readonly firmar = listarFirmas('Obteniendo firmas pendientes.', (socio) =>
    this.firmas.obtenerFirmasPendientes(socio),
  );

  /** The record may hold the signing key. A second tap would cut the first short, and lose it. */
  protected firmarDocumento(documento: Firma): Promise<void> {
    // The promise of the hand-over is returned to ocupado, so that it can tell when the move has
    // ended.
    return this.ocupado.correr(() => this.entrega.adelante('detalle-documento', documento));
  }
}
