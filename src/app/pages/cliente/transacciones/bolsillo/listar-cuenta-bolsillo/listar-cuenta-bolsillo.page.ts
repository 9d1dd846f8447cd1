/*
 * Hands ElegirCuenta the settings for choosing an account: the button's text, the page that
 * follows, the words for a member without accounts and the way out. The choosing itself is left to
 * that component.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { ElegirCuenta, type Eleccion } from '@app/components/elegir-cuenta/elegir-cuenta';

/** Where a member chooses the account whose pockets they want to see. */
@Component({
  selector: 'app-listar-cuenta-bolsillo',
  imports: [ElegirCuenta],
  templateUrl: './listar-cuenta-bolsillo.page.html',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ListarCuentaBolsilloPage {
  protected readonly bolsillos: Eleccion = {
    boton: 'Listar Bolsillos',
    pagina: 'cuentaBolsilloPage',
    sinCuentas: 'No tienes cuentas de ahorro en las que guardar bolsillos.',
    salida: 'home',
    sinLogo: true,
  };
}
