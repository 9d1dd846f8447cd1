/*
 * Lists the member's products of the line that the parameter listaProducto names. That word picks
 * an entry of lineas, whose tipoLinea goes into the call and also tells which products belong on
 * the page. Choosing a product sends the whole record on as JSON, from which the details page
 * rebuilds it.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { informationCircleOutline } from 'ionicons/icons';
import { numeroOculto } from '@app/commons/numero-oculto';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { cargando } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { parametro } from '@app/commons/navegacion/registro-recibido';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { ProductoService, type Producto } from '@app/services/cliente/producto.service';
import { lineas } from '../lineas';
import { conTilde } from './con-tilde';

// Runs when the module loads, so that ion-icon can find the drawing by its name.
addIcons({ 'information-circle-outline': informationCircleOutline });

/** The member's products of one line. Each leads to its details and to its movements. */
@Component({
  selector: 'app-lista-producto',
  imports: [EstadoLista, HeaderComponent, IonContent, IonIcon],
  templateUrl: './lista-producto.page.html',
  styleUrl: './lista-producto.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ListaProductoPage {
  private readonly productoService = inject(ProductoService);
  private readonly navegacion = inject(Navegacion);

  private readonly listaProducto = parametro('listaProducto');
  /**
   * The match is exact, accent included: depósito finds line DV, while deposito finds none and
   * leaves linea undefined.
   */
  protected readonly linea = lineas.find(({ palabra }) => palabra === this.listaProducto);
  protected readonly usuario = socioActual();

  /**
   * Reads usuario and linea inside functions, at the time of the call.
   */
  protected readonly lista = new ListaConsultada<Producto>({
    carga: cargando,
    llamada: () =>
      this.productoService.listarTipoProductos(this.usuario, this.linea?.tipoLinea ?? ''),
    omiteLaVacia: true,
    // Keeps to products whose tipoLinea is that of the page.
    solo: ({ tipoLinea }) => tipoLinea === this.linea?.tipoLinea,
  });
  /**
   * A loan is copied when its name is corrected, so the list itself keeps the records as they
   * came.
   */
  protected readonly productos = computed(() => this.lista.elementos().map(conTilde));

  /**
   * A template reaches only members of its component, so the imported functions are held in
   * fields.
   */
  protected readonly numeroOculto = numeroOculto;
  protected readonly monto = enFormatoUS;

  constructor() {
    // Not awaited, since a constructor cannot wait; lista is complete by now because fields are
    // initialised first.
    void this.lista.cargar();
  }

  /**
   * The key detalleProducto must stay the same as the one the details page reads.
   */
  protected detalleProducto(producto: Producto): void {
    void this.navegacion.adelante('producto/detalle-producto', {
      detalleProducto: JSON.stringify(producto),
    });
  }

  protected productoSel(producto: Producto): void {
    // The word is sent as JSON too, so it travels inside quotation marks, unlike the plain word
    // this page receives under the same key.
    void this.navegacion.adelante('producto/movimiento-producto', {
      movimientoProducto: JSON.stringify(producto),
      listaProducto: JSON.stringify(this.listaProducto),
    });
  }
}
