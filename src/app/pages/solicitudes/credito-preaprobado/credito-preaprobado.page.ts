/*
 * Presents one fixed credit offer by handing constant data to the offer component; the page itself
 * calls no service. The simulator is provided at this component, so each opened page has an
 * instance of its own, which the components beneath it can share and which goes when the page is
 * destroyed.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { HeaderComponent } from '@app/components/header/header.component';
import type { Oferta } from '@app/services/solicitudes/credito';
import { OfertaCredito, type ClaseDeOferta } from '@app/components/credito/oferta-credito';
import { SimuladorCredito } from '@app/components/credito/simulador-credito';

/** An offer that is the same for every member. It asks for no proof of identity. */
@Component({
  selector: 'app-credito-preaprobado',
  imports: [HeaderComponent, OfertaCredito],
  template: `
    <app-header
      titulo="CREDITO PRE-APROBADO"
      [showBack]="true"
      ruta="solicitud-credito"
      [imagen]="false"
    />
    <app-oferta-credito [clase]="clase" [oferta]="oferta" />
  `,
  providers: [SimuladorCredito],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CreditoPreaprobadoPage {
  /**
   * A plain value and not a signal: nothing here changes it after the page is built, so `OnPush`
   * has no update to miss.
   */
  protected readonly oferta: Oferta = {
    nombreProducto: 'ORDINARIO COME',
    prdProductoId: 179,
    tipoCredito: 'P',
    montoAprobado: 1_500_000,
    montoMinimo: 0,
    plazo: 24,
    tasa: 28.58,
    formaPago: 'A',
    admPeriodicidadId: 18,
    descripcionPeriodicidad: 'MENSUAL',
    destinoCreditoId: 300001,
    descripcionDestinoCredito: 'Libre inversión consumo',
  };

  protected readonly clase: ClaseDeOferta = {
    campoMonto: 'Monto Asignado*',
    cuotasLibres: true,
    siguiente: 'desembolso-preaprobado',
    salida: 'solicitudes',
    sinSimulacion: 'solicitudes',
  };
}
