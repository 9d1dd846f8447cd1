/*
 * Shows one required document as a row and tells the parent what the member wants done with its
 * file. It stores nothing itself: the file name and the upload state come in as inputs, and taps
 * leave as elegir or eliminar. The attach button clicks a hidden file input, whose change event
 * runs tomar. While an upload runs, the row offers attaching even if a file is stored, so another
 * can be picked but none removed.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { checkmarkCircle, cloudUpload, trash } from 'ionicons/icons';
import type { DocumentoRequerido } from '@app/services/solicitudes/credito';

/** One document that the credit requires, with the button that attaches its file or removes it. */
@Component({
  selector: 'app-documento-credito',
  imports: [IonIcon, IonSpinner],
  template: `
    @let nombre = documento().admDocumentoNombre;
    @if (archivo()) {
      <ion-icon color="secondary" role="img" aria-label="Cargado" [icon]="iconos.checkmarkCircle" />
    }
    <div>
      <strong>{{ nombre }}<small [hidden]="documento().obligatorio !== 'Y'">&nbsp;*</small></strong>
      <span>{{ archivo() }}</span>
    </div>
    @if (subiendo()) {
      <ion-spinner name="crescent" aria-label="Cargando" />
    }
    @if (archivo() && !subiendo()) {
      <button type="button" [attr.aria-label]="'Eliminar ' + nombre" (click)="eliminar.emit()">
        <ion-icon color="danger" aria-hidden="true" [icon]="iconos.trash" />
      </button>
    } @else {
      <button type="button" [attr.aria-label]="'Adjuntar ' + nombre" (click)="campo.click()">
        <ion-icon color="primary" aria-hidden="true" [icon]="iconos.cloudUpload" />
      </button>
    }
    <input #campo type="file" hidden (change)="tomar(campo)" />
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      gap: 12px;
      padding: 12px 8px 12px 16px;
      border: 1px solid var(--velora-linea);
      border-radius: 16px;
    }
    div {
      display: grid;
      flex: 1;
      overflow-wrap: anywhere;
    }
    span {
      color: var(--velora-tenue);
      font-size: 0.9rem;
    }
    button {
      width: 48px;
      height: 48px;
      background: none;
    }
    ion-icon {
      font-size: 28px;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DocumentoCredito {
  readonly documento = input.required<DocumentoRequerido>();
  /** The name of the file that the back end has stored. */
  readonly archivo = input<string>();
  /**
   * Shows the spinner and withholds the remove button.
   */
  readonly subiendo = input(false);
  readonly elegir = output<File>();
  readonly eliminar = output();

  /**
   * The template reaches only members of the class, so the imported icons are exposed here.
   */
  protected readonly iconos = { checkmarkCircle, cloudUpload, trash };

  protected tomar(campo: HTMLInputElement): void {
    // Has to be read before the field is cleared, because clearing it empties files. The File
    // itself remains usable.
    const archivo = campo.files?.[0];
    // Otherwise the same file, picked again after a failure, would be no change.
    campo.value = '';
    // The list can be empty, and then there is nothing to report.
    if (archivo) this.elegir.emit(archivo);
  }
}
