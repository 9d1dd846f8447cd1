import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '../../commons/config/app-config';
import { Navegacion } from '../../commons/navegacion/navegacion.service';
import { HeaderComponent } from '../../components/header/header.component';
import { Mosaico } from '../../components/mosaico/mosaico';
import { lineas } from './lineas';

/** The door to a client's products: a tile for each line. */
@Component({
  selector: 'app-producto',
  imports: [HeaderComponent, IonContent, Mosaico],
  template: `
    <app-header titulo="PRODUCTOS" [imagen]="conLogo" [showBack]="true" ruta="home" />
    <ion-content>
      <div class="mosaicos">
        @for (linea of lineas; track linea.palabra) {
          <app-mosaico
            [texto]="linea.nombre"
            [imagen]="linea.icono"
            (abrir)="listaProductos(linea.palabra)"
          />
        }
      </div>
    </ion-content>
  `,
})
export class ProductoPage {
  private readonly navegacion = inject(Navegacion);
  private readonly config = inject(AppConfig);

  protected readonly conLogo = this.config.configuracion.metodoImagenTitulo;
  protected readonly lineas = this.lineasActivas();

  protected listaProductos(listaProducto: string): void {
    void this.navegacion.adelante('producto/lista-producto', { listaProducto });
  }

  private lineasActivas() {
    const menu = this.config.MenuGeneral;
    return lineas.filter(({ interruptor }) => menu[interruptor]);
  }
}
