import { Directive, inject, input } from '@angular/core';
import { abrirMenu } from '@app/commons/navegacion/menu-abierto';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';

/** What the app's three headers have in common; they differ in colour and logo. */
@Directive()
export abstract class Encabezado {
  private readonly navegacion = inject(Navegacion);

  readonly showBack = input(false);
  /** Shows the logo in place of the title. */
  readonly imagen = input(false);
  readonly titulo = input('');
  /** Where the back button leads when there is no earlier page. */
  readonly ruta = input('');

  protected abstract readonly logo: string;
  /** The class of a colour of the palette; without one the bar takes the accent. */
  protected readonly color?: string;
  protected readonly conBorde: boolean = false;

  protected readonly abrirMenu = abrirMenu;

  protected volver(): void {
    void this.navegacion.atras(this.ruta());
  }
}
