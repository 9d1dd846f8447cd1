/*
 * Runs a deposit in two views, switched by the signal vista. On creation it starts reading the
 * introduction, the member's products and the document types. Amounts are entered per product into
 * reparto; continuar then confirms the total, fetches the payment forms for it and opens the
 * depositor's view. From there registro files the order through the deposit service and asks
 * textoFinal for the closing text, while limpiarCampos leads back to the amounts.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leerAntesDe } from '@app/commons/respuestas/lectura';
import { listaEnSilencio, type Listado } from '@app/commons/respuestas/listado';
import { leerTexto } from '@app/commons/respuestas/textos';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import {
  AdidentificationtypeService,
  type TipoIdentificacion,
} from '@app/services/cliente/adidentificationtype.service';
import type { Producto } from '@app/services/cliente/producto.service';
import { ConsignacionService } from '@app/services/consignacion.service';
import type {
  FormaPago,
  ProductoConValor,
} from '@app/services/pagos-consignaciones/confeccion-pago';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';
import { FichaProducto } from '../comun/ficha-producto';
import { llaveDelCanal, textoDelCanal } from '../comun/fin-confeccion';
import { FormRecaudo, type Recaudo } from '../comun/form-recaudo';
import { PieTotal } from '../comun/pie-total';
import { RegistroPago } from '../comun/registro-pago';
import { Reparto } from '../comun/reparto';
import { cargas, datosDe, etiquetas, puedeConsignar } from './consignacion';

/** Seconds for which the news of a deposit waits for its channel's text. */
const esperaTexto = 10;

/** A deposit into the member's own products: first the amounts, then who hands the money over. */
@Component({
  selector: 'app-consignaciones',
  imports: [
    EstadoLista,
    FichaProducto,
    FormRecaudo,
    HeaderComponent,
    IonButton,
    IonContent,
    PieTotal,
  ],
  templateUrl: './consignaciones.page.html',
  styleUrl: '../comun/lista.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ConsignacionesPage {
  private readonly consignaciones = inject(ConsignacionService);
  private readonly documentos = inject(AdidentificationtypeService);
  private readonly transferencias = inject(TransferenciaService);
  private readonly dialogos = inject(Dialogos);
  private readonly consultas = new Consultas();
  /**
   * One instance serves both informarDetallesProducto and continuar, so the two go through the
   * same guard.
   */
  private readonly ocupado = new Ocupado();
  private readonly usuario = socioActual();

  protected readonly vista = signal<'valores' | 'depositante'>('valores');
  protected readonly intro = signal('');
  protected readonly productos = new ListaConsultada<Producto>({
    carga: cargas.inicio,
    llamada: () => this.consignaciones.listarProductos(this.usuario),
    omiteLaVacia: true,
  });
  /**
   * Built on the signal of the product list, so it has to be declared after productos: field
   * initializers run from top to bottom.
   */
  protected readonly reparto = new Reparto(this.productos.elementos);
  protected readonly datosDe = datosDe;
  protected readonly formas = signal<Listado<FormaPago> | undefined>(undefined);
  protected readonly tipos = signal<TipoIdentificacion[]>([]);
  protected readonly recaudo: Recaudo = {
    etiquetas,
    // The channel is ignored, so the answer is the same for each one. The payments form differs
    // here: its quienPaga decides by channel.
    quienPaga: () => 'quien se indique',
    cuentas: () => this.transferencias.cuentasOrigenLembo(this.usuario),
    salida: 'home',
  };
  protected readonly registro = new RegistroPago({
    carga: cargas.registro,
    salida: 'home',
    radicar: (orden) => this.consignaciones.guardarConsignacion(this.usuario, orden),
    confeccionar: (orden) => this.consignaciones.registrarConfeccionDePago(this.usuario, orden),
    textoFinal: (canal) => this.textoFinal(canal),
  });

  constructor() {
    // None of the three reads waits for another, so the view can't count on the order in which
    // they arrive.
    void this.leerIntro();
    void this.productos.cargar();
    void this.listarTipos();
  }

  protected informarDetallesProducto(producto: ProductoConValor): Promise<void> {
    return this.ocupado.correr(() =>
      this.reparto.pedirValor(producto, 'Ingresa el valor a consignar'),
    );
  }

  protected continuar(): Promise<void> {
    return this.ocupado.correr(async () => {
      // Taken once, before the dialog is awaited, so the question and the request for payment
      // forms speak of the same total.
      const total = this.reparto.total();
      // The second of two taps on "CANCELAR" can land here before the button is disabled.
      if (!total) return;
      const pregunta = `¿ Desea consignar: $\u00a0${total}\u00a0?`;
      if (
        !(await this.dialogos.preguntar(pregunta, {
          titulo: 'Ir a Consignar',
          cancelarPrimero: true,
        }))
      )
        return;
      // Without them nobody could be named as the depositor.
      if (!this.tipos().length) void this.listarTipos();
      // The reload of the document types just before this is not awaited. The depositor's view may
      // therefore open while tipos is still empty, and the signal brings them in when they come.
      const formas = await this.consultas.listar(
        cargas.inicio,
        this.consignaciones.listarFormasPago(this.usuario, total),
        { salida: 'home' },
      );
      // Without a list the view stays on the amounts, and those already entered are left as they
      // are.
      if (!formas) return;
      // The query gives the bare list, but the signal holds a Listado, so the list is wrapped as a
      // successful one.
      this.formas.set({ ok: true, lista: formas });
      this.vista.set('depositante');
    });
  }

  /**
   * The payment forms are left in place. They were asked for with the old total, but continuar
   * fetches them again before it shows the depositor's view.
   */
  protected limpiarCampos(): void {
    this.reparto.vaciar();
    this.vista.set('valores');
  }

  private async leerIntro(): Promise<void> {
    const lectura = await this.consultas.leerEnSilencio(
      this.consignaciones.mostrarTextoIntroductorio(this.usuario),
    );
    this.intro.set(leerTexto(lectura));
  }

  private async listarTipos(): Promise<void> {
    const lectura = await this.consultas.leerEnSilencio(
      this.documentos.listarTipoDocumentos(this.usuario),
    );
    // The filter comes before the signal, so a list that holds nothing but excluded types leaves
    // tipos empty, and continuar then asks for them once more.
    this.tipos.set(listaEnSilencio(lectura).filter(puedeConsignar));
  }

  private async textoFinal(canal: string): Promise<string | undefined> {
    const llamada = this.consignaciones.mostrarMensajeDePago(this.usuario, llaveDelCanal(canal));
    const texto = textoDelCanal(await leerAntesDe(esperaTexto, llamada));
    // An empty or missing text is returned as it is; only a real one gets the trailing space.
    return texto && `${texto} `;
  }
}
