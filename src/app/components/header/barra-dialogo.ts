import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { BotonIcono } from '../boton-icono/boton-icono';

/** The bar of a dialog that covers the screen. It leads nowhere by itself. */
@Component({
  selector: 'app-barra-dialogo',
  imports: [BotonIcono],
  template: `
    <header>
      @if (showBack()) {
        <button appIcono="volver" aria-label="Volver"></button>
      }
      <div class="titulo">{{ titulo() }}</div>
    </header>
  `,
  styleUrl: './encabezado.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class BarraDialogo {
  readonly titulo = input('');
  readonly showBack = input(false);
}
