/*
 * Shows the movements of one product within a range of dates. The product comes out of the address
 * once, while the page is being created, and stays the same from then on. Each range handed to
 * movimientosPro starts a query for that product, and its outcome replaces the list in the signal,
 * with a message when the reading is not ok.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { numeroOculto } from '@app/commons/numero-oculto';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import type { RangoConsulta } from '@app/commons/fecha';
import { cargando } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leerListado } from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { HeaderComponent } from '@app/components/header/header.component';
import { PorTandas } from '@app/components/por-tandas/por-tandas';
import { RangoFechas } from '@app/components/rango-fechas/rango-fechas';
import { Acento } from '@app/directives/acento';
import { leerProducto } from '../producto-recibido';
import {
  ProductoService,
  type MovimientoProducto,
  type Producto,
} from '@app/services/cliente/producto.service';

/** What has moved on one product between two dates. */
@Component({
  selector: 'app-movimiento-producto',
  imports: [HeaderComponent, IonContent, PorTandas, RangoFechas],
  templateUrl: './movimiento-producto.page.html',
  styleUrl: './movimiento-producto.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MovimientoProductoPage {
  private readonly productoService = inject(ProductoService);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  /**
   * The method called here uses inject, which works while the page is being constructed, so this
   * has to stay a field initializer.
   */
  protected readonly producto = this.productoRecibido();
  protected readonly movimientos = signal<MovimientoProducto[]>([]);
  protected readonly ocupado = new Ocupado();

  protected readonly numeroOculto = numeroOculto;
  protected readonly monto = enFormatoUS;

  protected movimientosPro(fechas: RangoConsulta): Promise<void> {
    return this.ocupado.correr(async () => {
      // Without a product in the address the run ends here: no query goes out and the list stays
      // as it is.
      if (!this.producto) return;
      const consulta = await this.consultas.leer(
        cargando,
        this.productoService.productoDetalle(this.usuario, this.producto, fechas),
      );
      const listado = leerListado(consulta, { omiteLaVacia: true });
      // A failed reading empties the list, so that the movements of an earlier range don't stand
      // under the new dates.
      this.movimientos.set(listado.ok ? listado.lista : []);
      if (listado.ok) return;
      // The task given to correr lasts until the message is over, not just until the answer has
      // come.
      await this.mensajes.mostrarMensaje({ ...listado.aviso, Tipo: 'Alerta' }).concluido;
    });
  }

  private productoRecibido(): Producto | undefined {
    const parametros = inject(ActivatedRoute).snapshot.queryParamMap;
    // The product itself is in movimientoProducto, but it counts only beside listaProducto: an
    // address with the first and not the second gives undefined.
    if (!parametros.has('listaProducto')) return undefined;
    return leerProducto(parametros.get('movimientoProducto'));
  }
}
