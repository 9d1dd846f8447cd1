import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { HeaderofflineComponent } from '@app/components/header/headeroffline.component';

/** The header of a page that a visitor can go back from. */
@Component({
  selector: 'app-encabezado-publico',
  imports: [HeaderofflineComponent],
  template:
    '<app-headeroffline [imagen]="conLogo" [titulo]="titulo()" [showBack]="true" [ruta]="ruta()" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EncabezadoPublico {
  protected readonly conLogo = inject(AppConfig).configuracion.metodoImagenTitulo;

  readonly titulo = input.required<string>();
  /** Where the back button leads when there is no earlier page. */
  readonly ruta = input('login');
}
