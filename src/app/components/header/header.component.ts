/*
 * Fills the shared header template with its own logo and leaves `color` unset, so that the bar
 * takes the accent.
 */
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { Acento } from '@app/directives/acento';
import { BotonIcono } from '../boton-icono/boton-icono';
import { Encabezado } from './encabezado';

/** Header of the signed-in pages, in the accent colour. */
@Component({
  selector: 'app-header',
  imports: [BotonIcono],
  templateUrl: './encabezado.html',
  styleUrl: './encabezado.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class HeaderComponent extends Encabezado {
  /**
   * Replaces the inherited default of false with the configured one, read once at creation; a page
   * that binds `imagen` still overrides it.
   */
  override readonly imagen = input(inject(AppConfig).configuracion.metodoImagenTitulo);

  protected readonly logo = 'assets/img/base_app/NavBar/logoLarimbo.svg';
}
