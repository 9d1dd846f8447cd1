/*
 * Loads the member's products as the page is built, collects a value for each chosen one and
 * passes the choice on to the next page. The elements of productos feed reparto, which then
 * answers for the total and the chosen products. Control runs from selDetalleProducto, which asks
 * for a value, to mensajeSeguro, which has the total confirmed and raises pagoListo, and on to
 * pagar, which navigates with the chosen products. continuar goes back to the payments portal
 * instead.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { conPuntos, enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import type { Producto } from '@app/services/cliente/producto.service';
import type { ProductoConValor } from '@app/services/pagos-consignaciones/confeccion-pago';
import { PagosService } from '@app/services/pagos-consignaciones/pagos.service';
import { FichaProducto } from '../comun/ficha-producto';
import { filas } from '../comun/filas';
import { PieTotal } from '../comun/pie-total';
import { portalPagos } from '../comun/portal';
import { Reparto } from '../comun/reparto';

/** The first step of a payment: how much is paid on which of the member's products. */
@Component({
  selector: 'app-pagos',
  imports: [EstadoLista, FichaProducto, HeaderComponent, IonButton, IonContent, PieTotal],
  templateUrl: './pagos.page.html',
  styleUrl: '../comun/lista.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PagosPage {
  private readonly pagos = inject(PagosService);
  private readonly dialogos = inject(Dialogos);
  private readonly navegacion = inject(Navegacion);
  private readonly ocupado = new Ocupado();
  private readonly usuario = socioActual();

  protected readonly productos = new ListaConsultada<Producto>({
    carga: {
      Titulo: 'Pagos',
      Mensaje: 'Un momento por favor, estamos recopilando la información.',
    },
    llamada: () => this.pagos.listarProductos(this.usuario),
    omiteLaVacia: true,
    salida: 'home',
  });
  /**
   * Must stay below productos: fields are initialised in order, and reading elementos any earlier
   * would throw on undefined.
   */
  protected readonly reparto = new Reparto(this.productos.elementos);
  /**
   * Turns true when the member accepts the total, and nothing in this class lowers it again.
   */
  protected readonly pagoListo = signal(false);
  /**
   * Exposed as fields because a template reaches the members of its component, not the constants
   * of the module.
   */
  protected readonly enLista = enLista;
  protected readonly enResumen = enResumen;

  constructor() {
    void this.productos.cargar();
  }

  protected selDetalleProducto(producto: ProductoConValor): Promise<void> {
    return this.ocupado.correr(() => this.reparto.pedirValor(producto, 'Ingresa el valor a pagar'));
  }

  protected mensajeSeguro(): Promise<void> {
    return this.ocupado.correr(async () => {
      // The trailing non-breaking space keeps the peso sign on the same line as the amount. The
      // same constant goes into the question and into negritas, so both hold identical text.
      const inicio = 'Desea realizar el pago por un valor de $\u00a0';
      const acepta = await this.dialogos.preguntar(`${inicio}${conPuntos(this.reparto.total())}?`, {
        titulo: 'Ir a Pagar',
        negritas: [inicio, '?'],
        cancelarPrimero: true,
      });
      // A refusal changes nothing: the values already entered in reparto stay as they are.
      if (acepta) this.pagoListo.set(true);
    });
  }

  protected pagar(): void {
    // The products travel as JSON text, so whoever receives this parameter has to parse it.
    const productos = JSON.stringify(this.reparto.elegidos());
    void this.navegacion.adelante('informacion-pago', { productos });
  }

  protected continuar(): void {
    void this.navegacion.atras(portalPagos);
  }
}

/**
 * Spreading a missing fechaVencimiento adds no key, so a product without a due date gets three
 * rows and one with it gets four.
 */
const enLista = ({ numeroProducto, fechaVencimiento, valorPendiente, valor }: ProductoConValor) =>
  filas({
    'Número de producto :': numeroProducto,
    ...(fechaVencimiento && { 'Fecha de vencimiento :': fechaVencimiento }),
    'Valor pendiente :': enFormatoUS(valorPendiente),
    'Valor a pagar :': enFormatoUS(valor),
  });

const enResumen = ({ numeroProducto, valorPendiente, valor }: ProductoConValor) =>
  filas({
    'Número de producto :': numeroProducto,
    'Valor Pendiente :': enFormatoUS(valorPendiente),
    'Valor a Pagar :': enFormatoUS(valor),
  });
