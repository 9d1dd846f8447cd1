/*
 * Offers two tiles, one towards the pending documents and one towards the signed ones. It loads
 * nothing itself: the tiles are fixed data that Puertas receives.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { HeaderComponent } from '@app/components/header/header.component';
import { Puertas } from '@app/components/mosaico/puertas';

/** The door to the documents that wait for the member's signature, and to those that have it. */
@Component({
  selector: 'app-documentos-firmar',
  imports: [HeaderComponent, IonContent, Puertas],
  template: `
    <app-header titulo="FIRMA DOCUMENTOS" [showBack]="true" ruta="home" [imagen]="false" />
    <ion-content><app-puertas [puertas]="opciones" /></ion-content>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DocumentosFirmarPage {
  /**
   * The detail page also names 'firmar-documento' when it is opened without a document, so a
   * renamed route has to change there too.
   */
  protected readonly opciones = [
    {
      texto: 'Documentos para firmar',
      imagen: 'icono_documentos_firmar.svg',
      pagina: 'firmar-documento',
    },
    {
      texto: 'Documentos firmados',
      imagen: 'icono_firma_documentos.svg',
      pagina: 'documentos-firmados',
    },
  ];
}
