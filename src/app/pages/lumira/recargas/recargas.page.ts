/*
 * Shows three ways to top up and runs the one that is tapped. The portal component draws the doors
 * and emits the chosen one, on which the template calls its own abrir. Two doors lead to pages of
 * the app, while PSE opens an address made from the configured host and the member's data.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { sinPaginaPSE } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { errorLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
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
  private readonly mensajes = inject(MensajeLumiraService);
  /**
   * Read once, when the page is created, so a later change of the configuration doesn't reach an
   * open page.
   */
  private readonly urlhost = inject(AppConfig).configuracion.UrlSorelPSE;
  private readonly usuario = socioActual();

  /**
   * The template calls abrir on the door and not on the page, so these must stay arrow functions:
   * a plain method would find the door in "this", without navegacion.
   */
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
    { texto: 'PSE', imagen: 'icono_pagos pse.svg', abrir: () => void this.navegarPaginaPse() },
  ];

  private async navegarPaginaPse(): Promise<void> {
    const portal = direccionPse(this.urlhost, datosDelSocio(this.usuario));
    // A falsy result of abrir means that the message is shown; otherwise this page says nothing
    // more.
    if (!(await this.navegador.abrir(portal))) this.mensajes.mostrar(errorLumira(sinPaginaPSE));
  }
}
