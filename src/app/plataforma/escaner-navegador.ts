/*
 * Shows a dialog form that stands in for the camera scanner in a browser. The input and the texto
 * signal are bound both ways, and the dialog's answer carries the result back to Escaner. Reading
 * answers with the trimmed text, and its button stays disabled while that is empty. Cancelling
 * answers with '', which Escaner hands on as a scan closed without reading.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonInput } from '@ionic/angular/ion-input';
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';

/** Takes a code's text as it is typed or pasted, or as a hand scanner keys it in. */
@Component({
  selector: 'app-escaner-navegador',
  imports: [Enviar, IonButton, IonInput, Valor],
  template: `
    <form class="formulario" (enviar)="dialogo.responder(texto().trim())">
      <h2>Lector de códigos</h2>
      <p>La cámara solo se usa en el teléfono. Escribe o pega aquí el texto del código.</p>
      <ion-input
        label="Texto del código"
        labelPlacement="floating"
        fill="outline"
        autocomplete="off"
        enterkeyhint="go"
        [(valor)]="texto"
      />
      <div class="par">
        <ion-button type="submit" [disabled]="!texto().trim()">Leer</ion-button>
        <ion-button fill="outline" (click)="dialogo.responder('')">Cancelar</ion-button>
      </div>
    </form>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EscanerNavegador {
  /**
   * The answer type has to match the string that Escaner asks for when it opens this dialog.
   */
  protected readonly dialogo = inject<Dialogo<string>>(Dialogo);
  protected readonly texto = signal('');
}
