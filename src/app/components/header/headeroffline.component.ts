/*
 * Gives the shared header template a PNG logo, a fixed palette colour and a border, which the base
 * class leaves off by default. Titles, the menu and going back all come from Encabezado.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { BotonIcono } from '../boton-icono/boton-icono';
import { Encabezado } from './encabezado';

/** Header of the pages that need no session. */
@Component({
  selector: 'app-headeroffline',
  imports: [BotonIcono],
  templateUrl: './encabezado.html',
  styleUrl: './encabezado.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class HeaderofflineComponent extends Encabezado {
  protected readonly logo = 'assets/img/base_app/NavBar/logoLarimbo.png';
  protected override readonly color = 'ion-color-colorEntidad';
  protected override readonly conBorde = true;
}
