/*
 * Draws a grid of picture buttons below a header and emits the number of the one that is tapped.
 * It saves nothing itself: the parent listens to elegida and does that. The buttons are shut while
 * the parent says so or while Ordenes reports activity, so a second tap cannot choose again during
 * a save that Ordenes tracks.
 */
import { ChangeDetectionStrategy, Component, inject, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { Avatar } from './avatar';
import { HeaderComponent } from '../header/header.component';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';

/** A page of the twelve pictures of which a member chooses one. The tap saves it. */
@Component({
  selector: 'app-elegir-avatar',
  imports: [Avatar, HeaderComponent, IonContent],
  template: `
    <app-header [titulo]="titulo()" [showBack]="true" [ruta]="ruta()" />
    <ion-content>
      <h1>{{ encabezado() }}</h1>
      <div class="imagenes">
        @for (numero of imagenes; track numero) {
          <button
            type="button"
            [attr.aria-label]="'Imagen ' + numero"
            [disabled]="disabled() || ordenes.activo()"
            (click)="elegida.emit(numero)"
          >
            <app-avatar [numero]="numero" />
          </button>
        }
      </div>
    </ion-content>
  `,
  styles: `
    /* The page's own column goes through to the bar and the content. */
    :host {
      display: contents;
    }

    h1 {
      margin: 20px 20px 0;
      font-size: 1.5rem;
      font-weight: 700;
      text-align: center;
    }

    .imagenes {
      display: grid;
      grid-template-columns: repeat(3, 1fr);
      gap: 16px;
      max-width: 480px;
      margin: 0 auto;
      padding: 20px;
    }

    button {
      padding: 0;
      border-radius: 50%;
      background: none;
    }

    button:focus-visible {
      outline: 3px solid var(--velora-tinta);
      outline-offset: 2px;
    }

    button:disabled {
      opacity: 0.5;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ElegirAvatar {
  /**
   * Protected, not private, because the template reads its activo().
   */
  protected readonly ordenes = inject(Ordenes);
  /**
   * Places 0 to 11 become "1" to "12", the range that Avatar accepts. They are strings because its
   * input takes one.
   */
  protected readonly imagenes = Array.from({ length: 12 }, (_, lugar) => String(lugar + 1));

  readonly titulo = input('SELECCIONAR IMÁGEN');
  readonly encabezado = input('Elige una imagen para la cuenta');
  /** Where the back arrow leads without an earlier page. */
  readonly ruta = input('gestionarcuenta');
  /**
   * The parent's own reason to shut the buttons, on top of a running order.
   */
  readonly disabled = input(false);
  /**
   * Carries the tapped number as text, "7" for the seventh picture.
   */
  readonly elegida = output<string>();
}
