/*
 * Shows a title beside a close button and turns a click on that button into the `cerrar` event. It
 * neither navigates nor closes anything itself, so the page around it has to listen.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { Acento } from '@app/directives/acento';
import { BotonIcono } from '../boton-icono/boton-icono';

/** The bar of a page that can only be closed. */
@Component({
  selector: 'app-barra-cierre',
  imports: [BotonIcono],
  template: `
    <header>
      <div class="titulo">{{ titulo() }}</div>
      <button appIcono="cerrar" aria-label="Cerrar" (click)="cerrar.emit()"></button>
    </header>
  `,
  styleUrl: './encabezado.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class BarraCierre {
  readonly titulo = input.required<string>();
  readonly cerrar = output();
}
