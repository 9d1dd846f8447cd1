/*
 * Lists the blocks as cards with card number, reason, date and state, where a missing reason or
 * date shows as blank. One list object feeds both app-estado-lista, which also gets the text about
 * an empty history, and the loop that draws the rows. It is loaded once, when the page is built.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { listaDeBloqueos } from '../bloqueos';

/** Every block of the member's debit cards, the lifted ones too. */
@Component({
  selector: 'app-historialtarjeta',
  imports: [EstadoLista, Ficha, HeaderComponent, IonContent],
  template: `
    <app-header titulo="HISTORIAL TARJETAS" [showBack]="true" ruta="gestionarcuenta" />
    <ion-content>
      <app-estado-lista [lista]="bloqueos"
        >Al momento no tienes historial de cuentas bloqueadas</app-estado-lista
      >
      <ul class="filas">
        @for (bloqueo of bloqueos.elementos(); track $index) {
          <li>
            <app-ficha
              titulo="Tarjeta : {{ bloqueo.numeroTarjeta }}"
              [datos]="[
                ['Motivo :', bloqueo.motivoBloqueoR ?? ''],
                ['Fecha :', bloqueo.created ?? ''],
              ]"
            >
              <em>{{ bloqueo.estadoR }}</em>
            </app-ficha>
          </li>
        }
      </ul>
    </ion-content>
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class HistorialtarjetaPage {
  /**
   * No filter is passed, whereas the unblocking page keeps only the blocks in state "E".
   */
  protected readonly bloqueos = listaDeBloqueos();

  constructor() {
    // Started without waiting; the rows appear once elementos has changed.
    void this.bloqueos.cargar();
  }
}
