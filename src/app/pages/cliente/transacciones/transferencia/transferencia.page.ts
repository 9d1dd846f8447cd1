import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '../../../../commons/config/app-config';
import { Navegacion } from '../../../../commons/navegacion/navegacion.service';
import { HeaderComponent } from '../../../../components/header/header.component';
import { Mosaico } from '../../../../components/mosaico/mosaico';

/** The door to the client's transfers: a tile for each screen. */
@Component({
  selector: 'page-transferencia',
  imports: [HeaderComponent, IonContent, Mosaico],
  template: `
    <app-header titulo="TRANSACCIONES" [imagen]="conLogo" [showBack]="true" ruta="home" />
    <ion-content>
      <div class="mosaicos">
        @for (opcion of opciones; track opcion.pagina) {
          <app-mosaico
            [texto]="opcion.texto"
            [imagen]="opcion.imagen"
            (abrir)="navegacionPagina(opcion.pagina)"
          />
        }
      </div>
    </ion-content>
  `,
})
export class TransferenciaPage {
  private readonly navegacion = inject(Navegacion);
  private readonly config = inject(AppConfig);

  protected readonly conLogo = this.config.configuracion.metodoImagenTitulo;
  protected readonly opciones = this.opcionesActivas();

  protected navegacionPagina(pagina: string): void {
    void this.navegacion.adelante(pagina);
  }

  private opcionesActivas() {
    const { aTerceros, entreCuentas, retiros } = this.config.MenuGeneral;
    return [
      {
        activa: aTerceros,
        texto: 'Cuentas Terceros',
        imagen: 'icono_plata_favoritos.svg',
        pagina: 'transCuentasRegistradasPage',
      },
      {
        activa: entreCuentas,
        texto: 'Cuentas Propias',
        imagen: 'icono_entre_cuentas.svg',
        pagina: 'entrecuentasPage',
      },
      {
        activa: retiros,
        texto: 'Retiros',
        imagen: 'icono_otras_cuentas.svg',
        pagina: 'retirocliente',
      },
      {
        activa: true,
        texto: 'Historial',
        imagen: 'icono_historico.svg',
        pagina: 'historial-transacciones',
      },
    ].filter(({ activa }) => activa);
  }
}
