import { Component } from '@angular/core';
import { Encabezado, piezasEncabezado } from './encabezado';

/** Header of the wallet's pages. */
@Component({
  selector: 'app-header-lumira',
  imports: piezasEncabezado,
  templateUrl: './encabezado.html',
  styleUrl: './encabezado.css',
})
export class HeaderLumiraComponent extends Encabezado {
  protected readonly logo = 'assets/img/base_app/Iconos/lumira/logo-sorel-blanco-bytivra.svg';
  protected override readonly color = 'lumiraAzul';
}
