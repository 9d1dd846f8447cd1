/*
 * Shows the client the purchases they have paid. The shared list component does the drawing; this
 * page hands it the request that fills the list and the texts and target page that go with it.
 * Loading starts as soon as the page is built.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { ListaCobros, type ClaseDeCobros } from '@app/components/cobros/lista-cobros';
import { pedirCobros } from '@app/components/cobros/pedir-cobros';
import { unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { Acento } from '@app/directives/acento';
import { CompraService } from '@app/services/cliente/transacciones/compra.service';

/** The charges that the client has paid. */
@Component({
  selector: 'page-consulta-compra',
  imports: [ListaCobros],
  template: '<app-lista-cobros [clase]="clase" [lista]="lista" />',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ConsultaCompraPage {
  private readonly compras = inject(CompraService);
  private readonly usuario = socioActual();

  protected readonly lista = pedirCobros({
    carga: unMomento('Cargando compras realizadas.'),
    // Passed as a function, so that the list makes the request when it loads, not while the fields
    // are set up.
    llamada: () => this.compras.listarTodasEfectivas(this.usuario),
  });
  /**
   * The parameter in detalle must stay the one that the receipt page reads, 'consultaProducto', or
   * that page finds no charge.
   */
  protected readonly clase: ClaseDeCobros = {
    titulo: 'Compras realizadas',
    encabezado: 'Compras realizadas',
    portal: 'compra',
    vacia: 'No existen compras',
    nombre: (cobro) => cobro.nombreTitularDest,
    detalle: { pagina: 'verificarcompra', parametro: 'consultaProducto' },
  };

  constructor() {
    void this.lista.cargar();
  }
}
