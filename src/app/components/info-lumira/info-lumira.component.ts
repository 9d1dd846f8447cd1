/*
 * Shows a welcome picture under a close button, as the content of a window that is opened
 * elsewhere. The injected Dialogo is its only tie to that window: the button ends it through
 * there.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { Dialogo } from '@app/commons/dialogos/dialogo';

/** Welcomes a member who has no wallet account yet. */
@Component({
  selector: 'app-info-lumira',
  template: `
    <button type="button" aria-label="Cerrar" (click)="cerraMensaje()">X</button>
    <img
      src="assets/img/base_app/Iconos/lumira/sorel-bienvenida.svg"
      alt="Conoce la billetera digital"
    />
  `,
  styles: `
    :host {
      display: block;
      padding: 4px 4px 24px;
      background: var(--velora-tenue);
    }
    button {
      display: block;
      width: 48px;
      height: 48px;
      margin-left: auto;
      background: none;
      color: #fff;
      font-size: 1.25rem;
      font-weight: 700;
    }
    img {
      display: block;
      max-height: 70vh;
      margin: auto;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class InfoLumiraComponent {
  private readonly dialogo = inject<Dialogo>(Dialogo);

  protected cerraMensaje(): void {
    // Carries no value, because there is just one button and so no choice to report.
    this.dialogo.responder();
  }
}
