import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { rechazado, unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { contarOrden } from '@app/commons/ordenes/fin-orden';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { leer } from '@app/commons/respuestas/lectura';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ListaCobros, type ClaseDeCobros } from '@app/components/cobros/lista-cobros';
import { pedirCobros } from '@app/components/cobros/pedir-cobros';
import { Acento } from '@app/directives/acento';
import { CompraService } from '@app/services/cliente/transacciones/compra.service';
import type { Cobro } from '@app/services/transacciones/cobro';
import { PagoDeCobro } from '../comun/pago-de-cobro';

const yaPagado = rechazado(
  'Ya pagaste este cobro. Ábrelo y confírmalo para avisarle al comercio: no se te cobrará otra vez.',
  'Alerta',
);

/** The charges that wait for the client to pay or to reject them. */
@Component({
  selector: 'page-pendiente-compra',
  imports: [ListaCobros],
  template: `
    <app-lista-cobros
      [clase]="clase"
      [lista]="lista"
      [eliminable]="true"
      [eliminando]="ordenes.activo()"
      (eliminar)="cancelarCobro($event)"
    />
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PendienteCompraPage {
  private readonly compras = inject(CompraService);
  private readonly pagos = inject(PagoDeCobro);
  private readonly mensajes = inject(MensajeService);
  private readonly usuario = socioActual();

  protected readonly ordenes = inject(Ordenes);
  protected readonly lista = pedirCobros(unMomento('Cargando datos.'), () =>
    this.compras.listarTodasPendientes(this.usuario),
  );
  protected readonly clase: ClaseDeCobros = {
    titulo: 'Compras por pagar',
    encabezado: 'Compras por pagar',
    portal: 'compra',
    vacia: 'No hay compras para mostrar',
    nombre: (cobro) => cobro.nombreTitularDest,
    detalle: { pagina: 'pagocompra', parametro: 'pendienteCompra' },
  };

  constructor() {
    void this.lista.cargar();
  }

  protected cancelarCobro(cobro: Cobro): Promise<void> {
    // Rejected now, the buyer would be out of the money and the merchant told that they never paid.
    if (this.pagos.estaSinMarcar(this.usuario, cobro)) {
      return this.mensajes.mostrarMensaje(yaPagado).concluido;
    }
    const carga = { Titulo: 'Eliminando Compra', Mensaje: 'Un momento por favor.' };
    return this.ordenes.ordenar(carga, async () =>
      contarOrden(await leer(this.compras.cancelarCobro(this.usuario, cobro)), {
        pagina: 'compra',
        hecha: { Titulo: 'Cancelación de compra', Mensaje: 'La compra se canceló exitosamente.' },
        desconocida:
          'No recibimos respuesta y no sabemos si la compra se canceló. Míralo en "Compras por pagar".',
      }),
    );
  }
}
