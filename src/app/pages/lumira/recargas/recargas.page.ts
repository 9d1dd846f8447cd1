import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { Navegador } from '@app/plataforma/navegador';
import { PaginaLumira } from '../comun/pagina-lumira';
import { PortalLumira } from '../comun/portal-lumira';
import { datosDelSocio, direccionPse } from './portal-pse';

/** The ways in which a wallet is topped up. */
@Component({
  selector: 'app-recargas',
  imports: [PortalLumira],
  template: '<app-portal-lumira titulo="RECARGAS" [puertas]="puertas" (abrir)="$event.abrir()" />',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RecargasPage {
  private readonly navegacion = inject(Navegacion);
  private readonly navegador = inject(Navegador);
  private readonly urlhost = inject(AppConfig).configuracion.UrlSorelPSE;
  private readonly usuario = socioActual();

  protected readonly puertas = [
    {
      texto: 'Mi Entidad',
      imagen: 'icono_mi entidad.svg',
      abrir: () => void this.navegacion.adelante('recarga-entidad'),
    },
    {
      texto: 'Efectivo',
      imagen: 'icono_pagos en efectivo.svg',
      abrir: () => void this.navegacion.adelante('recargas-efectivo'),
    },
    { texto: 'PSE', imagen: 'icono_pagos pse.svg', abrir: () => this.navegarPaginaPse() },
  ];

  private navegarPaginaPse(): void {
    void this.navegador.abrir(direccionPse(this.urlhost, datosDelSocio(this.usuario)));
  }
}
