/*
 * Builds the tiles that lead to the credit and debit card pages, keeping those whose switch is on
 * in the app's settings.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { Portal } from '@app/components/mosaico/portal';

const clases = [
  {
    interruptor: 'tarjCredito',
    texto: 'Tarjetas crédito',
    imagen: 'tarjeta-credito.svg',
    pagina: 'tarjetacredito',
  },
  {
    interruptor: 'tarjDebito',
    texto: 'Tarjetas débito',
    imagen: 'tarjeta-debito.svg',
    pagina: 'tarjetadebito',
  },
] as const;

/** The door to the member's cards: a tile for each kind that the cooperative offers. */
@Component({
  selector: 'app-gestionartarjeta',
  imports: [Portal],
  template: ` <app-portal titulo="GESTIONAR TARJETAS" [puertas]="opciones" /> `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class GestionartarjetaPage {
  private readonly menu = inject(AppConfig).MenuGeneral;

  /**
   * Worked out once, when the page is created. With tarjCredito on and tarjDebito off, the credit
   * tile alone is left; with both off the list is empty.
   */
  protected readonly opciones = clases.filter(({ interruptor }) => this.menu[interruptor]);
}
