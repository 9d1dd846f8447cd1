/*
 * Offers the product lines whose switch is on in the general menu, and opens the list page with
 * the word of the tile that was tapped.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Portal } from '@app/components/mosaico/portal';
import { lineas } from './lineas';

/** The door to a client's products: a tile for each line. */
@Component({
  selector: 'app-producto',
  imports: [Portal],
  template: `
    <app-portal titulo="PRODUCTOS" [puertas]="lineas" (abrir)="listaProductos($event.palabra)" />
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ProductoPage {
  private readonly navegacion = inject(Navegacion);
  private readonly menu = inject(AppConfig).MenuGeneral;

  /**
   * Filtered once, when the page is created, and after menu has been set, since the filter reads
   * it. On the right stands the imported list, in the template this field.
   */
  protected readonly lineas = lineas.filter(({ interruptor }) => this.menu[interruptor]);

  protected listaProductos(listaProducto: string): void {
    void this.navegacion.adelante('producto/lista-producto', { listaProducto });
  }
}
