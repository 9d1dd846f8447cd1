import { ChangeDetectionStrategy, Component } from '@angular/core';
import { ElegirCuenta, type Eleccion } from '@app/components/elegir-cuenta/elegir-cuenta';
import { paginaGrupo } from '../comun/grupo';

/** Where a member chooses the account whose covered people they want to see. */
@Component({
  selector: 'app-lista-cuentas',
  imports: [ElegirCuenta],
  template: '<app-elegir-cuenta [para]="amparados" />',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ListaCuentasPage {
  protected readonly amparados: Eleccion = {
    boton: 'Listar Amparados',
    pagina: paginaGrupo,
    sinCuentas: 'No tienes cuentas de ahorro en las que inscribir amparados.',
  };
}
