/*
 * Takes the products with their amounts from the navigation, has the member say how and by whom
 * they are paid, and registers the payment. With incomplete products the form is not drawn,
 * nothing is loaded and a message points back to the choice. Otherwise cargarListas reads the
 * payment forms, document types and process types together. The form's events then lead to
 * pagoMensaje, which stores a channel's closing text, and to pagar, which hands the order to
 * registro and its callbacks.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { leerRegistros } from '@app/commons/navegacion/forma';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { parametro } from '@app/commons/navegacion/registro-recibido';
import { errorHacia, falloHacia } from '@app/commons/ordenes/mensajes';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import {
  leerListado,
  sinListaHacia,
  type Listado,
  type SinLista,
} from '@app/commons/respuestas/listado';
import { textoRechazo } from '@app/commons/respuestas/respuesta';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import type { TipoIdentificacion } from '@app/services/cliente/adidentificationtype.service';
import type {
  FormaPago,
  OrdenPago,
  ProductoConValor,
} from '@app/services/pagos-consignaciones/confeccion-pago';
import { PagosService } from '@app/services/pagos-consignaciones/pagos.service';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';
import { llaveDelCanal, textoDelCanal } from '../../comun/fin-confeccion';
import { FormRecaudo, type Recaudo } from '../../comun/form-recaudo';
import { portalPagos } from '../../comun/portal';
import { RegistroPago } from '../../comun/registro-pago';
import { esPagable } from '../../comun/reparto';
import { etiquetas, pagadorAEnviar, procesoDePago, quienPaga } from './pago';

/** The last step of a payment: how the money is handed over, and by whom. */
@Component({
  selector: 'app-informacion-pago',
  imports: [FormRecaudo, HeaderComponent],
  template: `
    <app-header titulo="Datos del Pagador" [showBack]="true" ruta="pagos" />
    @if (completos) {
      <app-form-recaudo
        [recaudo]="recaudo"
        [productos]="productos"
        [formas]="formas()"
        [tipos]="tipos()"
        (canalElegido)="pagoMensaje($event)"
        (cancelar)="cancelar()"
        (ordenar)="pagar($event)"
      />
    }
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class InformacionPagoPage {
  private readonly pagos = inject(PagosService);
  private readonly transferencias = inject(TransferenciaService);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();
  /** By channel, so that one that comes late can't be taken for that of another. */
  private readonly textos = new Map<string, string>();
  /**
   * Starts with the fixed fallback entry and is replaced once the lists are read. The callback
   * radicar looks it up when it is called, so it sends the current one.
   */
  private proceso = procesoDePago();

  private readonly registro = new RegistroPago({
    carga: {
      Titulo: 'Pagos',
      Mensaje: 'Estamos realizando la solicitud, esto puede tardar unos minutos.',
    },
    salida: portalPagos,
    impedimento: (orden) => this.comprobarSaldo(orden),
    radicar: (orden) => this.pagos.wflProceso(this.usuario, orden, this.proceso),
    confeccionar: (orden) => this.pagos.confeccionPago(this.usuario, orden),
    // Gives what pagoMensaje has stored so far and does not wait: a text that is still on its way
    // counts as undefined.
    textoFinal: (canal) => this.textos.get(canal),
  });

  /**
   * A missing result becomes an empty list, which makes completos false.
   */
  protected readonly productos =
    leerRegistros<ProductoConValor>(parametro('productos'), {
      numeroProducto: 'valor',
      nombreLinea: 'valor?',
    }) ?? [];
  /**
   * The length has to be tested too, because every is true for an empty list. One amount that
   * esPagable rejects is enough to withhold the form. It reads productos, so it must be declared
   * after it.
   */
  protected readonly completos =
    this.productos.length > 0 && this.productos.every(({ valor }) => esPagable(valor));
  protected readonly formas = signal<Listado<FormaPago> | undefined>(undefined);
  protected readonly tipos = signal<TipoIdentificacion[]>([]);
  protected readonly recaudo: Recaudo = {
    etiquetas,
    quienPaga,
    cuentas: () => this.transferencias.cuentasOrigen(this.usuario),
    salida: portalPagos,
  };

  constructor() {
    const Mensaje = 'Elige de nuevo los productos que quieres pagar.';
    if (this.completos) void this.cargarListas();
    else this.mensajes.mostrarMensaje(errorHacia('pagos', { Mensaje }));
  }

  protected async pagoMensaje(canal: string): Promise<void> {
    const texto = textoDelCanal(await leer(this.pagos.pago(this.usuario, llaveDelCanal(canal))));
    // An empty text stores nothing, so textoFinal keeps giving undefined, or the text stored
    // earlier for the same channel.
    if (texto) this.textos.set(canal, `${texto}\n`);
  }

  protected pagar(orden: OrdenPago): Promise<void> {
    // The order is copied with an adapted payer, and the form's own object stays unchanged.
    // Through PSE the document "52223344" leaves as a number, while "0912345678" stays text.
    return this.registro.registrar({ ...orden, pagador: pagadorAEnviar(orden.pagador) });
  }

  protected cancelar(): void {
    void this.navegacion.raiz(portalPagos);
  }

  private async cargarListas(): Promise<void> {
    // The three reads run side by side under one waiting message. Each reading carries its own
    // failure, so they can be judged one by one afterwards. Only the payment forms are read with
    // soloConOK.
    const [formas, tipos, procesos] = await this.consultas.esperar(
      {
        Titulo: 'Simular Credito',
        Mensaje: 'Un momento por favor, estamos validando su información.',
      },
      Promise.all([
        leer(this.pagos.formaPagoServices(this.usuario)).then((lectura) =>
          leerListado(lectura, { soloConOK: true }),
        ),
        leer(this.pagos.documentoTipo(this.usuario)).then(leerListado),
        leer(this.pagos.wflTipoProceso(this.usuario)).then(leerListado),
      ]),
    );
    // Their refusal opens no window: the field tells of it.
    if (!formas.ok && formas.falla) return this.salirSin(formas);
    // Document types and process types are required: a refusal also leads out, unlike with the
    // payment forms. The signals are set after the last check, so leaving early sets none of them.
    if (!tipos.ok) return this.salirSin(tipos);
    if (!procesos.ok) return this.salirSin(procesos);
    // This can be a refusal instead of a list, which is why the signal holds a whole Listado.
    this.formas.set(formas);
    this.tipos.set(tipos.lista);
    // Without an entry for payments in the list, the fixed fallback is used again.
    this.proceso = procesoDePago(procesos.lista);
  }

  private salirSin(lista: SinLista): void {
    this.mensajes.mostrarMensaje(sinListaHacia(portalPagos, lista));
  }

  /** Nothing is registered against an own account that can't pay it. */
  private async comprobarSaldo({ cuenta, total }: OrdenPago): Promise<Mensaje | undefined> {
    // Without an own account there is no balance to ask about, and undefined means that there is
    // no objection.
    if (!cuenta) return undefined;
    const lectura = await leer(
      this.pagos.consultarSaldoDisponible(this.usuario, total, cuenta.numeroProducto),
    );
    // A failed read gives a message that leads to the portal; the refusal further down is built
    // without a destination.
    if (!lectura.ok) return falloHacia(portalPagos, lectura.falla);
    // A null answer becomes an empty record, whose resultado is not "OK", so it counts as a
    // refusal.
    const respuesta = lectura.valor ?? {};
    return respuesta.resultado === 'OK' ? undefined : rechazado(textoRechazo(respuesta));
  }
}
