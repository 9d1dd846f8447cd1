/*
 * Shows an image whose address carries the text, the size and the colours in its query, so the
 * service at UrlQR does the drawing. A change of text or side gives a new address, and the browser
 * loads the picture again.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';

/** A text as a QR code, which a web service draws. */
@Component({
  selector: 'app-codigo-qr',
  template: `
    <img
      referrerpolicy="no-referrer"
      [src]="direccion()"
      [alt]="nombre()"
      [width]="lado()"
      [height]="lado()"
    />
  `,
  styles: `
    :host {
      display: grid;
      justify-content: center;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CodigoQr {
  private readonly config = inject(AppConfig).configuracion;

  readonly texto = input.required<number | string>();
  /** Stands in its place when the picture does not come. */
  readonly nombre = input.required<string>();
  /** Pixels. */
  readonly lado = input(180);

  /**
   * The text is encoded because a "&" or "#" in it would end the parameter early; "a|b" travels as
   * "a%7Cb". The colour loses its "#" for the same reason.
   */
  protected readonly direccion = computed(() => {
    const { UrlQR, ColorNavBar } = this.config;
    const consulta = [
      `data=${encodeURIComponent(this.texto())}`,
      `size=${this.lado()}x${this.lado()}`,
      'margin=5',
      'qzone=2',
      `color=${ColorNavBar.replace('#', '')}`,
      'bgcolor=FFFFFF',
    ];
    return `${UrlQR}?${consulta.join('&')}`;
  });
}
