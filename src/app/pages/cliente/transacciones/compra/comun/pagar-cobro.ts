/*
 * Loads a merchant's charge with the client's accounts, then pays it in two presses. ngOnInit
 * starts cargar, which lets reunir gather the charge, the accounts and perhaps the commission into
 * compra. continuar fixes the chosen account in porConfirmar, and confirmar passes charge, account
 * and amount to PagoDeCobro, which moves the money and marks the charge. The clase input decides
 * when the commission is quoted and how the charge is shaped for each step.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  signal,
  type OnInit,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { rechazado, unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { registroRecibido } from '@app/commons/navegacion/registro-recibido';
import { Cotizador, leerCotizacion } from '@app/commons/ordenes/cotizador';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado, sinListaHacia } from '@app/commons/respuestas/listado';
import { textoRechazo } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { GirosService } from '@app/services/cliente/giros.service';
import { CompraService } from '@app/services/cliente/transacciones/compra.service';
import type { Cobro } from '@app/services/transacciones/cobro';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { PagoDeCobro, pagoEnDuda, yaCerrado } from './pago-de-cobro';
import { filasPago, textoCuenta, type ClaseDePago, type Compra } from './vista-pago';

const titulo = 'Compras por pagar';
/**
 * Used both when no charge came with the navigation and when the back end finds none and gives no
 * text of its own.
 */
const cobroPerdido = 'No encontramos ese cobro. Pídele al comercio el código QR de la venta.';

/** A page that pays a merchant's charge from one of the client's accounts, in two presses. */
@Component({
  selector: 'app-pagar-cobro',
  imports: [ElegirOpcion, Ficha, HeaderComponent, IonButton, IonContent],
  templateUrl: './pagar-cobro.html',
  styles: `
    :host {
      display: contents;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PagarCobro implements OnInit {
  private readonly compras = inject(CompraService);
  private readonly transferencias = inject(TransferenciaService);
  private readonly giros = inject(GirosService);
  private readonly pago = inject(PagoDeCobro);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly cotizador = new Cotizador();
  private readonly usuario = socioActual();

  /**
   * Not yet set while the fields and constructor run, which is why loading waits for ngOnInit; the
   * computed signals read it only when asked.
   */
  readonly clase = input.required<ClaseDePago>();

  protected readonly navegacion = inject(Navegacion);
  protected readonly ordenes = inject(Ordenes);
  protected readonly config = inject(AppConfig).configuracion;
  protected readonly ocupado = new Ocupado();
  protected readonly titulo = titulo;
  protected readonly textoCuenta = textoCuenta;
  /**
   * The identifier is required because PagoDeCobro joins it to the username as the key of its
   * notes on a payment.
   */
  protected readonly recibido = registroRecibido<Cobro>(
    'pendienteCompra',
    { ibktrnTransfLumiraId: 'valor' },
    {
      pagina: 'CompraQR',
      texto: cobroPerdido,
    },
  );
  protected readonly compra = signal<Compra | undefined>(undefined);
  /**
   * The account picked so far; it becomes the one to pay from only when continuar copies it into
   * porConfirmar.
   */
  protected readonly selectCuentaOrigen = signal<CuentaOrigen | undefined>(undefined);
  /** The account that the first press has fixed. */
  protected readonly porConfirmar = signal<CuentaOrigen | undefined>(undefined);
  protected readonly btnContinuar = signal('Continuar');
  /**
   * True while a class that quotes 'al abrir' has no commission, including before the charge has
   * loaded. A class that quotes 'al continuar' never makes it true.
   */
  protected readonly faltaTarifa = computed(
    () => this.clase().cotiza === 'al abrir' && !this.compra()?.comision,
  );
  protected readonly filas = computed(() =>
    filasPago(this.clase(), this.compra(), this.porConfirmar()),
  );

  ngOnInit(): void {
    if (!this.recibido) return;
    // PagoDeCobro is provided in root, so its note of an earlier try outlives this page. The
    // warning does not stop the load below.
    if (this.pago.notaDe(this.usuario, this.recibido) === 'en duda') {
      this.mensajes.mostrarMensaje(rechazado(pagoEnDuda, 'Alerta'), { cierre: 'tras leer' });
    }
    void this.cargar(this.recibido);
  }

  protected cargar(recibido: Cobro): Promise<void> {
    return this.ocupado.correr(async () => {
      const carga = unMomento('Cargando compras pendientes.');
      // A search that gives nothing becomes an empty object: compra is then cleared and no further
      // message is shown.
      const { compra, aviso } = (await this.consultas.buscar(carga, this.reunir(recibido))) ?? {};
      this.compra.set(compra);
      if (aviso) this.mensajes.mostrarMensaje(aviso);
    });
  }

  protected continuar(compra: Compra): Promise<void> {
    return this.ocupado.correr(async () => {
      const cuenta = this.selectCuentaOrigen();
      if (!cuenta) return;
      // This quote depends on the account, so it cannot be asked for until one has been picked.
      if (this.clase().cotiza === 'al continuar') {
        const comision = await this.cotizador.cotizar(
          this.tarifa(compra.cobro, cuenta),
          unMomento('Cargando comisión.'),
        );
        // Without a commission the first press has no effect: the button still says Continuar and
        // no account is fixed.
        if (!comision) return;
        // A new object is needed for the signal to notify; changing compra in place would leave
        // filas as it was.
        this.compra.set({ ...compra, comision });
      }
      this.btnContinuar.set('Confirmar');
      // Kept apart from the selection, so picking another account later does not by itself change
      // the one fixed here.
      this.porConfirmar.set(cuenta);
    });
  }

  protected confirmar({ cobro }: Compra, cuenta: CuentaOrigen): Promise<void> {
    const { aPagar, aTransferir } = this.clase();
    const monto = cobro.montoTransferir;
    // recibido is present because a Compra comes only from a load, and ngOnInit starts none
    // without it. monto is the amount shown to the member: if the charge reads 50000 here and
    // 60000 when PagoDeCobro reads it again, the transfer is not ordered.
    const pago = { cobro: aPagar(cobro, this.recibido!), cuenta, monto, aTransferir };
    return this.ordenes.confirmarYOrdenar({
      confirmacion: { titulo, salida: 'transferenciaPage' },
      carga: unMomento('Estamos realizando el pago.'),
      ordenar: () => this.pago.pagar(this.usuario, pago),
      // Once the money has moved, the charge must still be marked as paid.
      cierre: 'nadie',
    });
  }

  /**
   * Works in order and stops at the first obstacle, returning its aviso without a compra, so a
   * charge that cannot be paid costs no further queries.
   */
  private async reunir(recibido: Cobro): Promise<{ compra?: Compra; aviso?: Mensaje }> {
    const { sinCobro, salidaSinCuentas, cotiza } = this.clase();
    const leido = await leer(this.compras.consultarCompra(this.usuario, recibido));
    // Each class words this failure itself, through sinCobro.
    if (!leido.ok) return { aviso: sinCobro(leido.falla) };
    const cobro = leido.valor?.objetoVO;
    // The back end's own text wins; cobroPerdido steps in when that text is empty.
    if (!cobro) return { aviso: rechazado(textoRechazo(leido.valor ?? {}) || cobroPerdido) };
    // Naming the account would write a closed charge back as pending. Marking one names none.
    const cerrado = this.pago.notaDe(this.usuario, cobro) !== 'sin marcar' && yaCerrado(cobro);
    // A closed charge noted 'sin marcar' goes on, so that confirming again can finish the marking
    // without a second transfer. One noted 'en duda' stops here if it is closed.
    if (cerrado) return { aviso: cerrado };

    const propias = leerListado(await leer(this.transferencias.cuentasOrigen(this.usuario)));
    // Without a list of accounts there is nothing to pay from; salidaSinCuentas says where the
    // member goes next.
    if (!propias.ok) return { aviso: sinListaHacia(salidaSinCuentas, propias) };
    const cuentas = propias.lista;
    // Returned without comision, which continuar adds once the account is known.
    if (cotiza === 'al continuar') return { compra: { cobro, cuentas } };

    // No account is chosen yet, so this quote goes out with numeroProducto undefined.
    const cotizada = await leer(this.tarifa(cobro));
    const { comision, aviso } = leerCotizacion(cotizada);
    // A failed reading drops the compra and leaves only the aviso. One that arrived without a
    // comision keeps the compra, and faltaTarifa stays true.
    return { compra: cotizada.ok ? { cobro, cuentas, comision } : undefined, aviso };
  }

  /**
   * The empty default covers an undefined amount only; a null would pass through unchanged.
   */
  private tarifa({ montoTransferir = '' }: Cobro, cuenta?: CuentaOrigen) {
    return this.giros.consultar_ComisionCorresponsalGenerarCompra(
      { montoGiro: montoTransferir, numeroProducto: cuenta?.numeroProducto },
      this.usuario,
    );
  }
}
