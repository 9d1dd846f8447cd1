import { Component } from '@angular/core';
import { Acento } from '../../directives/acento';
import { Encabezado, piezasEncabezado } from './encabezado';

/** Header of the signed-in pages, in the accent colour. */
@Component({
  selector: 'app-header',
  imports: piezasEncabezado,
  templateUrl: './encabezado.html',
  styleUrl: './encabezado.css',
  hostDirectives: [Acento],
})
export class HeaderComponent extends Encabezado {
  protected readonly logo = 'assets/img/base_app/NavBar/logoLarimbo.svg';
}
