/*
 * Lets the member choose a form of payment and turns that choice into an OrdenPago. The chosen
 * channel decides who pays: an own account, the signed-in member, or a person whose data are typed
 * in. From the channel, account, payer and products, computed signals derive either a complete
 * order or a hint about what is missing. The component registers nothing itself; it emits the
 * order and leaves the rest to the page.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  output,
  signal,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import type { Observable } from 'rxjs';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import type { Listado } from '@app/commons/respuestas/listado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import type {
  FormaPago,
  OrdenPago,
  ProductoConValor,
} from '@app/services/pagos-consignaciones/confeccion-pago';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import { DatosPagador, type EtiquetasPagador } from './datos-pagador';
import { campoQueFalta, elSocioPaga, pagadorTecleado } from './pagador';
import { PagadorIndicado } from './pagador-indicado';
import { PieTotal } from './pie-total';
import { totalDe } from './reparto';

/** In what the last step of a payment and that of a deposit differ. */
export interface Recaudo {
  /**
   * Besides the labels of the payer's fields, these hold two texts in which a payment and a
   * deposit differ.
   */
  etiquetas: EtiquetasPagador & Record<'forma' | 'ordenar', string>;
  /** Who pays through a channel other than an own account; absent where the app can't take it. */
  quienPaga: (canal: string) => 'el socio' | 'quien se indique' | undefined;
  cuentas: () => Observable<CuentaOrigen[]>;
  /** Where a failure leads. */
  salida: string;
}

/** Asks how the money for some products is handed over, and by whom. */
@Component({
  selector: 'app-form-recaudo',
  imports: [DatosPagador, ElegirOpcion, IonButton, IonContent, PieTotal],
  templateUrl: './form-recaudo.html',
  styles: `
    :host {
      display: contents;
    }
    img {
      justify-self: center;
      height: 64px;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class FormRecaudo {
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  readonly recaudo = input.required<Recaudo>();
  readonly productos = input.required<ProductoConValor[]>();
  /** Absent until the back end has answered. */
  readonly formas = input<Listado<FormaPago>>();
  readonly tipos = input.required<TipoIdentificacion[]>();
  readonly canalElegido = output<string>();
  readonly cancelar = output();
  readonly ordenar = output<OrdenPago>();

  /**
   * The same flag makes PagadorIndicado skip its lookup while an order is under way.
   */
  protected readonly ordenando = inject(Ordenes).activo;
  protected readonly total = computed(() => totalDe(this.productos()));
  private readonly canal = signal<string | undefined>(undefined);
  /**
   * Undefined means that no list has been loaded for the current choice, which differs from an
   * empty list.
   */
  protected readonly cuentas = signal<CuentaOrigen[] | undefined>(undefined);
  protected readonly cuenta = signal<CuentaOrigen | undefined>(undefined);
  /**
   * PagadorIndicado calls inject in its own fields, so it must be created in an injection context
   * such as this initializer, not later in a handler.
   */
  protected readonly indicado = new PagadorIndicado();

  /**
   * Undefined has two causes, which `falta` tells apart by looking at the channel: nothing is
   * chosen yet, or the chosen channel can't be used here.
   */
  protected readonly paga = computed(() => {
    const canal = this.canal();
    if (canal === undefined) return undefined;
    return canal === 'PROD_INTER' ? 'una cuenta' : this.recaudo().quienPaga(canal);
  });
  /** Absent until there is something to pay and the channel has all that it needs. */
  protected readonly orden = computed<OrdenPago | undefined>(() => {
    const [canal, paga] = [this.canal(), this.paga()];
    const cuenta = this.cuenta();
    if (!this.total()) return undefined;
    if (canal === undefined || !paga || (paga === 'una cuenta' && !cuenta)) return undefined;
    // Typed data give no payer while a required field is blank, and then there is no order either.
    // The member's own data are taken from the session without that check.
    const pagador =
      paga === 'quien se indique'
        ? pagadorTecleado(this.indicado.tipo(), this.indicado.tecleado(), canal)
        : elSocioPaga(this.usuario, canal);
    return pagador && { productos: this.productos(), total: this.total(), pagador, cuenta };
  });

  /** Why nothing can be ordered yet, where the screen does not make it plain. */
  protected readonly falta = computed(() => {
    if (this.canal() !== undefined && !this.paga()) return 'Elige otra forma de pago.';
    // Yields the key of the first gap, which also indexes the labels. A label "Correo *" is told
    // as "Falta: Correo", without its mark.
    const campo =
      this.paga() === 'quien se indique' &&
      campoQueFalta(this.indicado.tipo(), this.indicado.tecleado());
    return campo ? `Falta: ${this.recaudo().etiquetas[campo].replace(' *', '')}` : undefined;
  });

  protected readonly nombreForma = ({ nombreFormaPago }: FormaPago) => nombreFormaPago;
  protected readonly nombreCuenta = ({ descripcion = '', numeroProducto }: CuentaOrigen) =>
    `${descripcion} ${numeroProducto}`;

  /**
   * Sets the channel first, because `paga` is derived from it and is read again in the lines
   * below.
   */
  protected selFormaPago(forma?: FormaPago): void {
    this.canal.set(forma?.canalRecaudo);
    // An order carries whatever account is set, so one picked under an earlier channel must not
    // linger.
    this.cuenta.set(undefined);
    // A channel that can't be used here is not announced to the page; the member only sees the
    // hint to choose another.
    if (forma && this.paga()) this.canalElegido.emit(forma.canalRecaudo);
    if (this.paga() === 'una cuenta') void this.listarCuentasOrigen();
  }

  /**
   * Emits only a complete order. If the typed document or its type has changed since the last
   * lookup, this press asks for the lookup instead and emits nothing, so the member can see the
   * names it fills in before pressing again.
   */
  protected enviar(): void {
    const orden = this.orden();
    if (!orden) return;
    if (this.paga() === 'quien se indique' && this.indicado.porRevisar())
      void this.indicado.validarDatos();
    else this.ordenar.emit(orden);
  }

  private async listarCuentasOrigen(): Promise<void> {
    const { cuentas, salida } = this.recaudo();
    // Emptied before the request, so that accounts from an earlier choice are not offered while
    // the new list loads.
    this.cuentas.set(undefined);
    const carga = {
      Titulo: 'Pagos',
      Mensaje: 'Estamos validando la información ingresada. Un momento por favor.',
    };
    this.cuentas.set(await this.consultas.listar(carga, cuentas(), { salida }));
  }
}
