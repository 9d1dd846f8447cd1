/*
 * Shows the terminal's paid sales as a read-only list. Construction starts one load, and the list
 * component draws its result from the shared settings in listaDeVentas plus this page's titles. If
 * the load fails, the page returns to the sales portal.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { esperaUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ListaCobros, type ClaseDeCobros } from '@app/components/cobros/lista-cobros';
import { pedirCobros } from '@app/components/cobros/pedir-cobros';
import { Acento } from '@app/directives/acento';
import { DatafonoModel } from '@app/models/datafono.model';
import { VentaService } from '@app/services/transacciones/venta.service';
import { listaDeVentas } from '../comun/lista-ventas';

/** The terminal's sales that were paid. */
@Component({
  selector: 'page-historicoventa',
  imports: [ListaCobros],
  template: '<app-lista-cobros [clase]="clase" [lista]="lista" />',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class HistoricoventaPage {
  private readonly ventas = inject(VentaService);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();
  /**
   * Read once at construction; the page takes a terminal as given.
   */
  private readonly datafono = inject(DatafonoModel).getObjDatafono()!;

  protected readonly lista = pedirCobros({
    carga: esperaUnMomento('Validando datos.'),
    // Deferred in a function, so the request starts with cargar and not when the field is set.
    llamada: () => this.ventas.listarTodasEfectivas(this.usuario, this.datafono),
    Tipo: 'Error',
  });
  protected readonly clase: ClaseDeCobros = {
    ...listaDeVentas,
    titulo: 'HISTÓRICO VENTAS',
    encabezado: 'Listado de ventas',
  };

  constructor() {
    // A constructor can't wait, so the promise is let go on purpose.
    void this.ventasHistorico();
  }

  private async ventasHistorico(): Promise<void> {
    await this.lista.cargar();
    // Meaningful only after cargar has ended, hence the await above it.
    if (this.lista.fallida()) await this.navegacion.atras(this.clase.portal);
  }
}
