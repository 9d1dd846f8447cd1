/*
 * Gives app-portal a title and a fixed set of doors, each with its label, picture and page.
 * Nothing is loaded here.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { Portal } from '@app/components/mosaico/portal';

/** The door to what a member can do with a debit card. */
@Component({
  selector: 'app-tarjetadebito',
  imports: [Portal],
  template: ` <app-portal titulo="TARJETAS DÉBITO" [puertas]="opciones" /> `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TarjetadebitoComponent {
  /**
   * A field, not a literal in the template; the portal receives the same array at every check.
   */
  protected readonly opciones = [
    { texto: 'Bloquear tarjetas', imagen: 'icono_bloquear_tarjeta.svg', pagina: 'bloqueoTarjeta' },
    {
      texto: 'Desbloquear tarjetas',
      imagen: 'icono_desbloquear_tarjeta.svg',
      pagina: 'desbloquearTarjeta',
    },
    {
      texto: 'Historial de tarjetas',
      imagen: 'icono_historico_tarjeta.svg',
      pagina: 'historialTarjeta',
    },
  ];
}
