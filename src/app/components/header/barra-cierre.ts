import { Component, input, output } from '@angular/core';
import { Acento } from '../../directives/acento';
import { piezasEncabezado } from './encabezado';

/** The bar of a page that can only be closed. */
@Component({
  selector: 'app-barra-cierre',
  imports: piezasEncabezado,
  template: `
    <ion-header class="ion-no-border">
      <ion-toolbar>
        <ion-title>{{ titulo() }}</ion-title>
        <button slot="end" appIcono="cerrar" aria-label="Cerrar" (click)="cerrar.emit()"></button>
      </ion-toolbar>
    </ion-header>
  `,
  styleUrl: './encabezado.css',
  hostDirectives: [Acento],
})
export class BarraCierre {
  readonly titulo = input.required<string>();
  readonly cerrar = output();
}
