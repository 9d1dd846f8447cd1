/*
 * Shows the picture that the image service gives when the component is created. The fixed aspect
 * ratio keeps its height free before it has loaded, so what follows doesn't jump.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { ImagenLoginService } from '@app/services/commons/imagen-login.service';

/** The sign-in page's picture, with which other public pages begin. */
@Component({
  selector: 'app-lamina',
  template: '<img [src]="imagen" alt="" />',
  styles: `
    img {
      display: block;
      width: 100%;
      aspect-ratio: 720 / 400;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class Lamina {
  protected readonly imagen = inject(ImagenLoginService).getImagen();
}
