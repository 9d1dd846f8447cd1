import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Dialogos } from '../../../../commons/dialogos/dialogos.service';
import { conPuntos, enFormatoUS } from '../../../../commons/dinero/mostrar-monto';
import { MensajeService } from '../../../../commons/mensajemodal/mensaje.service';
import { Navegacion } from '../../../../commons/navegacion/navegacion.service';
import { Consultas } from '../../../../commons/respuestas/consultas';
import { Ocupado } from '../../../../commons/sesion/ocupado';
import { HeaderComponent } from '../../../../components/header/header.component';
import { SinDatos } from '../../../../components/sin-datos/sin-datos';
import { Acento } from '../../../../directives/acento';
import { UsuarioModel } from '../../../../models/usuario.model';
import type { ProductoConValor } from '../../../../services/pagos-consignaciones/confeccion-pago';
import { PagosService } from '../../../../services/pagos-consignaciones/pagos.service';
import { FichaProducto } from '../comun/ficha-producto';
import { filas } from '../comun/filas';
import { leerProductos } from '../comun/leer-productos';
import { PieTotal } from '../comun/pie-total';
import { portalPagos } from '../comun/portal';
import { Reparto } from '../comun/reparto';

/** The first step of a payment: how much is paid on which of the member's products. */
@Component({
  selector: 'app-pagos',
  imports: [FichaProducto, HeaderComponent, IonButton, IonContent, PieTotal, SinDatos],
  templateUrl: './pagos.page.html',
  styleUrl: '../comun/lista.css',
  hostDirectives: [Acento],
})
export class PagosPage {
  private readonly pagos = inject(PagosService);
  private readonly mensajes = inject(MensajeService);
  private readonly dialogos = inject(Dialogos);
  private readonly navegacion = inject(Navegacion);
  private readonly consultas = new Consultas();
  private readonly ocupado = new Ocupado();
  private readonly usuario = inject(UsuarioModel).getObjUsu()!.usuario;

  protected readonly reparto = new Reparto();
  protected readonly vista = signal<'cargando' | 'sin pagos' | 'lista' | 'resumen'>('cargando');
  protected readonly enLista = enLista;
  protected readonly enResumen = enResumen;

  constructor() {
    void this.listarProductos();
  }

  protected selDetalleProducto(producto: ProductoConValor): Promise<void> {
    return this.ocupado.correr(() => this.reparto.pedirValor(producto, 'Ingresa el valor a pagar'));
  }

  protected mensajeSeguro(): Promise<void> {
    return this.ocupado.correr(async () => {
      const pregunta = `Desea realizar el pago por un valor de $\u00a0${conPuntos(this.reparto.total())}?`;
      if (await this.dialogos.preguntar(pregunta, 'Ir a Pagar')) this.vista.set('resumen');
    });
  }

  protected pagar(): void {
    const productos = JSON.stringify(this.reparto.elegidos());
    void this.navegacion.adelante('informacion-pago', { productos });
  }

  protected continuar(): void {
    void this.navegacion.atras(portalPagos);
  }

  private async listarProductos(): Promise<void> {
    const listado = leerProductos(
      await this.consultas.leer(
        { Titulo: 'Pagos', Mensaje: 'Un momento por favor, estamos recopilando la información.' },
        this.pagos.listarProductos(this.usuario),
      ),
    );
    if (listado.ok) {
      this.reparto.empezar(listado.lista);
      this.vista.set(listado.lista.length ? 'lista' : 'sin pagos');
    } else {
      this.mensajes.mostrarMensaje({
        ...listado.aviso,
        MetodoNavegacion: 'root',
        NavegarPagina: 'home',
      });
    }
  }
}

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
