/*
 * Shows the receipt of one sale, read from the record that the previous page hands over in
 * navigation. State, code and rows are worked out once, when the page is created, and the template
 * only displays them. A pending sale shows a note in place of the rows.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import type { Datos } from '@app/commons/datos';
import { registroRecibido } from '@app/commons/navegacion/registro-recibido';
import { ComprobanteCobro, type ClaseDeComprobante } from '@app/components/cobros/comprobante';
import { fechaDe } from '@app/components/cobros/textos';
import { Acento } from '@app/directives/acento';
import { estadoDe, type Cobro } from '@app/services/transacciones/cobro';
import { comoValor } from '@app/pipes/mi-currency.pipe';

/** The merchant's receipt of a sale, as the page before it has last read that. */
@Component({
  selector: 'page-verificarventa',
  imports: [ComprobanteCobro],
  template: `
    <app-comprobante-cobro [clase]="clase" [codigo]="codigoTransaccion" [datos]="datos">
      @if (estado === 'pendiente') {
        <p>Pago pendiente</p>
      }
    </app-comprobante-cobro>
  `,
  styles: `
    p {
      text-align: center;
    }
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class VerificarventaPage {
  /**
   * The key matches the `historicoVenta` parameter set by `contarVerificacion`. The later fields
   * may be absent, so what reads them below allows for that.
   */
  private readonly cobro = registroRecibido<Cobro>(
    'historicoVenta',
    { estado: 'texto', montoTransferir: 'valor?', numOpDestino: 'valor?', celular: 'valor?' },
    {
      pagina: 'ventaPage',
      texto: 'No encontramos la venta. Elígela de nuevo en la lista.',
    },
  );

  protected readonly clase: ClaseDeComprobante = {
    titulo: 'Detalle de venta',
    encabezado: 'Comprobante de la venta',
    portal: 'ventaPage',
    nombreCodigo: 'Código de la Transacción:',
    lado: 200,
  };
  /**
   * Field initializers run from top to bottom: `cobro` has to stay above this line, and this line
   * above the two that use it.
   */
  protected readonly estado = this.cobro && estadoDe(this.cobro);
  protected readonly codigoTransaccion =
    this.estado === 'pagado' ? this.cobro?.numOpDestino : undefined;
  /**
   * Stays empty without a sale as well as for a pending one; a rejected sale does get rows, with
   * its state left blank.
   */
  protected readonly datos = this.cobro && this.estado !== 'pendiente' ? filas(this.cobro) : [];
}

const filas = (cobro: Cobro): Datos => [
  ['Comprador:', cobro.celular ?? ''],
  ['Fecha y hora de la venta:', fechaDe(cobro)],
  ['Total Venta:', comoValor(cobro.montoTransferir)],
  ['Estado de Venta:', estadoDe(cobro) === 'pagado' ? 'Exitosa' : ''],
];
