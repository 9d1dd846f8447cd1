import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { informationCircleOutline } from 'ionicons/icons';
import { numeroOculto } from '@app/commons/numero-oculto';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { cargando } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { parametro } from '@app/commons/navegacion/registro-recibido';
import { sinDatos } from '@app/commons/respuestas/falla';
import { Consultas } from '@app/commons/respuestas/consultas';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { HeaderComponent } from '@app/components/header/header.component';
import { SinDatos } from '@app/components/sin-datos/sin-datos';
import { Acento } from '@app/directives/acento';
import { ProductoService, type Producto } from '@app/services/cliente/producto.service';
import { avisoDeFallo, listado } from '../consulta';
import { lineas } from '../lineas';
import { productosDeLinea } from './productos-de-linea';

addIcons({ 'information-circle-outline': informationCircleOutline });

/** The member's products of one line. Each leads to its details and to its movements. */
@Component({
  selector: 'app-lista-producto',
  imports: [HeaderComponent, IonButton, IonContent, IonIcon, SinDatos],
  templateUrl: './lista-producto.page.html',
  styleUrl: './lista-producto.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ListaProductoPage {
  private readonly productoService = inject(ProductoService);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly consultas = new Consultas();

  private readonly listaProducto = parametro('listaProducto');
  protected readonly linea = lineas.find(({ palabra }) => palabra === this.listaProducto);
  protected readonly usuario = socioActual();

  protected readonly ocupado = new Ocupado();
  /** Absent until the back end has told. */
  protected readonly productos = signal<Producto[] | undefined>(undefined);

  protected readonly numeroOculto = numeroOculto;
  protected readonly monto = enFormatoUS;

  constructor() {
    void this.producto();
  }

  protected producto(): Promise<void> {
    return this.ocupado.correr(async () => {
      const tipoLinea = this.linea?.tipoLinea ?? '';
      const consulta = await this.consultas.leer(
        cargando,
        this.productoService.listarTipoProductos(this.usuario, tipoLinea),
      );
      const noTiene = !consulta.ok && sinDatos(consulta.falla);
      const aviso = noTiene ? undefined : avisoDeFallo(consulta);
      if (aviso) await this.mensajes.mostrarMensaje(aviso).concluido;
      else this.productos.set(tipoLinea ? productosDeLinea(listado(consulta), tipoLinea) : []);
    });
  }

  protected detalleProducto(producto: Producto): void {
    void this.navegacion.adelante('producto/detalle-producto', {
      detalleProducto: JSON.stringify(producto),
    });
  }

  protected productoSel(producto: Producto): void {
    void this.navegacion.adelante('producto/movimiento-producto', {
      movimientoProducto: JSON.stringify(producto),
      listaProducto: JSON.stringify(this.listaProducto),
    });
  }
}
