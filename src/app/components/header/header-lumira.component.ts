/*
 * Supplies a logo and a fixed palette colour to the template and behaviour that the headers share
 * through Encabezado. Since it names its own colour, it does without the Acento directive.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { BotonIcono } from '../boton-icono/boton-icono';
import { Encabezado } from './encabezado';

/** Header of the wallet's pages. */
@Component({
  selector: 'app-header-lumira',
  imports: [BotonIcono],
  templateUrl: './encabezado.html',
  styleUrl: './encabezado.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class HeaderLumiraComponent extends Encabezado {
  protected readonly logo = 'assets/img/base_app/Iconos/lumira/logo-sorel-blanco-bytivra.svg';
  protected override readonly color = 'ion-color-lumiraAzul';
}
