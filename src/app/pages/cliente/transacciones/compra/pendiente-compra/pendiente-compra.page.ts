import { Component, inject } from '@angular/core';
import { contarOrden } from '../../../../../commons/ordenes/fin-orden';
import { MovimientoDinero } from '../../../../../commons/ordenes/movimiento-dinero';
import { leer } from '../../../../../commons/respuestas/lectura';
import { ListaCobros, type ClaseDeCobros } from '../../../../../components/cobros/lista-cobros';
import { unMomento } from '../../../../../components/cobros/textos';
import { Acento } from '../../../../../directives/acento';
import { UsuarioModel } from '../../../../../models/usuario.model';
import { CompraService } from '../../../../../services/cliente/transacciones/compra.service';
import type { Cobro } from '../../../../../services/transacciones/cobro';

/** The charges that wait for the client to pay or to reject them. */
@Component({
  selector: 'page-pendiente-compra',
  imports: [ListaCobros],
  template: `
    <app-lista-cobros
      [clase]="clase"
      [eliminable]="true"
      [eliminando]="ordenes.activo()"
      (eliminar)="cancelarCobro($event)"
    />
  `,
  hostDirectives: [Acento],
})
export class PendienteCompraPage {
  private readonly compras = inject(CompraService);
  private readonly usuario = inject(UsuarioModel).getObjUsu()!.usuario;

  protected readonly ordenes = inject(MovimientoDinero);
  protected readonly clase: ClaseDeCobros = {
    titulo: 'Compras por pagar',
    encabezado: 'Compras por pagar',
    portal: 'compra',
    carga: unMomento('Cargando datos.'),
    listar: () => this.compras.listarTodasPendientes(this.usuario),
    vacia: 'No hay compras para mostrar',
    siFalla: 'avisar',
    nombre: (cobro) => cobro.nombreTitularDest,
    detalle: { pagina: 'pagocompra', parametro: 'pendienteCompra' },
  };

  protected cancelarCobro(cobro: Cobro): Promise<void> {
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
