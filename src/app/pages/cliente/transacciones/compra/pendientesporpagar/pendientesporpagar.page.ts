/*
 * Sets up the shared payment component for a scanned charge: the fee is quoted on continuing, with
 * the account already chosen.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { fallo } from '@app/commons/mensajemodal/mensajes-comunes';
import { Acento } from '@app/directives/acento';
import { PagarCobro } from '../comun/pagar-cobro';
import type { ClaseDePago } from '../comun/vista-pago';

/** Pays the charge whose QR code was just scanned. */
@Component({
  selector: 'page-pendientesporpagar',
  imports: [PagarCobro],
  template: '<app-pagar-cobro [clase]="clase" />',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PendientesporpagarPage {
  protected readonly clase: ClaseDePago = {
    cotiza: 'al continuar',
    botones: { editar: 'Editar', cancelar: 'Cancelar' },
    sinCobro: fallo,
    salidaSinCuentas: 'producto',
    // Pays the record just read; the one handed to the page is ignored.
    aPagar: (leido) => leido,
    // The recipient stays as the charge names it.
    aTransferir: (cobro) => cobro,
  };
}
