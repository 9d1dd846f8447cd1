import { ChangeDetectionStrategy, Component } from '@angular/core';
import { Portal } from '@app/components/mosaico/portal';

/** The door to the documents that wait for the member's signature, and to those that have it. */
@Component({
  selector: 'app-documentos-firmar',
  imports: [Portal],
  template: ` <app-portal titulo="FIRMA DOCUMENTOS" [puertas]="opciones" /> `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DocumentosFirmarPage {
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
