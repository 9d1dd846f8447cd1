/*
 * Shows the member's signed documents, each with its title and the moment of signing. The list
 * starts to load as the page is created, and its request goes through ProcesoDeFirmas instead of
 * straight to the service. That way has an effect of its own: a document whose processing is still
 * pending is processed when it turns up in the answer.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { fechaFirmaDesc, tituloFirma } from '../comun/firma';
import { listarFirmas } from '../comun/lista-firmas';
import { ProcesoDeFirmas } from '../comun/proceso-de-firmas';

/** The documents that the member has signed. */
@Component({
  selector: 'app-documentos-firmados',
  imports: [EstadoLista, Ficha, HeaderComponent, IonContent],
  template: `
    <app-header
      titulo="DOCUMENTOS FIRMADOS"
      [showBack]="true"
      ruta="documentos-firmar"
      [imagen]="false"
    />
    <ion-content>
      <app-estado-lista [lista]="firmados">No hay documentos firmados</app-estado-lista>
      <ul class="filas">
        @for (documento of firmados.elementos(); track $index) {
          <li>
            <app-ficha [titulo]="titulo(documento)">
              Fecha Firma Documento: {{ fecha(documento) }}
            </app-ficha>
          </li>
        }
      </ul>
    </ion-content>
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DocumentosFirmadosPage {
  /**
   * Has to stand above firmados, which starts to load within its own initialiser and reads this
   * field.
   */
  private readonly proceso = inject(ProcesoDeFirmas);

  protected readonly titulo = tituloFirma;
  protected readonly fecha = fechaFirmaDesc;
  /**
   * If the answer to the code for signature 7 was lost, a list that holds 7 sets off the
   * processing of its document, and takes 7 off the pending ones.
   */
  protected readonly firmados = listarFirmas('Obteniendo Documentos Firmados.', (socio) =>
    this.proceso.obtenerFirmasExitosas(socio),
  );
}
