import { ChangeDetectionStrategy, Component } from '@angular/core';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { sesionTerminada } from '@app/commons/respuestas/falla';
import { Acento } from '@app/directives/acento';
import { PagarCobro } from '../comun/pagar-cobro';
import type { ClaseDePago } from '../comun/vista-pago';

/** Pays a charge that was picked from the pending ones. */
@Component({
  selector: 'page-pagocompra',
  imports: [PagarCobro],
  template: '<app-pagar-cobro [clase]="clase" />',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PagocompraPage {
  protected readonly clase: ClaseDePago = {
    cotiza: 'al abrir',
    botones: { editar: 'EDITAR', cancelar: 'CANCELAR' },
    sinCobro: (falla) =>
      falla.status === 0 || sesionTerminada(falla)
        ? fallo(falla)
        : rechazado('Al momento no existe un histórico de compras en su cuenta.'),
    salidaSinCuentas: 'home',
    aPagar: (_leido, recibido) => recibido,
    // The money goes to the business, whoever of its staff has made the charge.
    aTransferir: (cobro) => ({
      ...cobro,
      tipoIdentificacionDest: cobro.tipoIdentComercio,
      identificacionDest: cobro.identComercio,
    }),
  };
}
