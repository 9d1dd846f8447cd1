import { Component } from '@angular/core';
import { Encabezado, piezasEncabezado } from './encabezado';

/** Header of the pages that need no session. */
@Component({
  selector: 'app-headeroffline',
  imports: piezasEncabezado,
  templateUrl: './encabezado.html',
  styleUrl: './encabezado.css',
})
export class HeaderofflineComponent extends Encabezado {
  protected readonly logo = 'assets/img/base_app/NavBar/logoLarimbo.png';
  protected override readonly color = 'colorEntidad';
  protected override readonly conBorde = true;
}
