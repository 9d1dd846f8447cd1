/*
 * Sends money to a member who is first looked up by mobile number. The constructor starts loading
 * the origin accounts, and consultarCelular puts the result of the search in the socio signal,
 * which the confirmation rows read later. The envio object gathers what is particular to this
 * transfer: its texts, the fee query, the rows to confirm and the final order. That order goes
 * through realizarTransaccion, which judges the answer and builds a receipt from the saved
 * transfer and the earlier quote.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { AppConfig } from '@app/commons/config/app-config';
import type { Datos } from '@app/commons/datos';
import { enPesos } from '@app/commons/dinero/mostrar-monto';
import { rechazado, unMomento, validando } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { ultimosCuatro } from '@app/commons/numero-oculto';
import { leer } from '@app/commons/respuestas/lectura';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import { comoValor } from '@app/pipes/mi-currency.pipe';
import { GirosService } from '@app/services/cliente/giros.service';
import type { CuentaOrigen, ProductoDeSocio } from '@app/services/transferencias/cuentas';
import {
  TransferenciaService,
  type Transferencia,
} from '@app/services/transferencias/transferencia.service';
import { nombreComercial } from '@app/components/elegir-cuenta/nombre-cuenta';
import { EnviarPlata, type Envio, type OrdenCotizada } from '../comun/enviar-plata';
import { contarTransferencia, juzgarTransferencia } from '../comun/fin-transferencia';
import { recibo } from '@app/commons/ordenes/mensajes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { cuentasDeOrigen } from '../comun/lista-necesaria';
import { BusquedaSocio, type SocioHallado } from './busqueda-socio';

/** Sends money to another member, who is found by mobile number. */
@Component({
  selector: 'app-transcuentasnoregistradas',
  imports: [
    DatosConfirmar,
    ElegirOpcion,
    Enviar,
    EnviarPlata,
    HeaderComponent,
    IonButton,
    IonContent,
    IonInput,
    Valor,
  ],
  templateUrl: './transcuentasnoregistradas.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TranscuentasnoregistradasPage {
  private readonly config = inject(AppConfig).configuracion;
  private readonly mensajes = inject(MensajeService);
  private readonly giros = inject(GirosService);
  private readonly transferencias = inject(TransferenciaService);
  /**
   * Created in a field initialiser because its own fields call inject().
   */
  private readonly busqueda = new BusquedaSocio();
  private readonly usuario = socioActual();

  protected readonly ocupado = new Ocupado();
  protected readonly numeroCelular = signal('');
  /**
   * Only describes the list and its messages; the request starts when the constructor calls
   * cargar.
   */
  protected readonly resultadoConsultaCuentaOrigen = cuentasDeOrigen({
    carga: unMomento(validando.Mensaje),
    salida: 'transferenciaPage',
    vacia: 'No tienes productos registrados.',
  });
  /** Once found, the member stays the one who receives the money. */
  protected readonly socio = signal<SocioHallado | undefined>(undefined);
  protected readonly selectCuentaDestino = signal<ProductoDeSocio | undefined>(undefined);

  /**
   * Recomputed whenever socio changes. Until a member is found, the three values are empty strings
   * rather than undefined.
   */
  protected readonly datosSocio = computed<Datos>(() => [
    ['Número documento:', this.socio()?.documento ?? ''],
    ['Titular destino:', this.socio()?.nombre ?? ''],
    ['Número Celular destino:', this.socio()?.celular ?? ''],
  ]);
  /**
   * The template reaches only members of the class, so the module-level function is exposed here
   * under the same name.
   */
  protected readonly textoCuenta = textoCuenta;

  /**
   * The type argument makes destino a ProductoDeSocio in the callbacks below, which is why they
   * can read numeroProducto from it.
   */
  protected readonly envio: Envio<ProductoDeSocio> = {
    titulo: 'TRANSFERENCIAS',
    campoOrigen: 'Cuenta origen',
    textoOrigen: textoCuenta,
    campoMonto: 'Monto a enviar',
    decimales: 0,
    // The fee is asked for by amount and member; the origin account is not part of this query.
    cotizar: ({ monto }) =>
      this.giros.consultar_ComisionCliente(
        { tipoTransaccion: 'TR', montoGiro: monto },
        this.usuario,
      ),
    // Reads socio when the rows are requested, not when envio is built, since at that moment no
    // member has been found. Both account numbers appear in full here, unlike in textoCuenta, so
    // that the member can check them before sending.
    datosConfirmar: ({ origen, destino, monto, comision }) => [
      ['Número documento:', this.socio()?.documento ?? ''],
      ['Titular cuenta destino:', this.socio()?.nombre ?? ''],
      ['Número cuenta destino:', destino.numeroProducto],
      ['Número cuenta:', origen.numeroProducto],
      ['Valor a enviar:', comoValor(monto)],
      ['Tarifa:', comoValor(comision.montoComision)],
      ['Otros conceptos:', comoValor(comision.montoIva)],
    ],
    // The arrow function keeps this bound to the page when the method is called through envio.
    ordenar: (orden) => this.realizarTransaccion(orden),
  };

  constructor() {
    // A constructor can't await, so the page is created while the accounts are still loading; void
    // marks the promise as deliberately left alone.
    void this.resultadoConsultaCuentaOrigen.cargar();
  }

  protected consultarCelular(): Promise<void> {
    return this.ocupado.correr(async () => {
      const celular = this.numeroCelular();
      // The member's own number is turned away before any request, and socio stays as it was. For
      // another number, socio takes whatever buscar returns: a failed search sets it to undefined,
      // so a member from an earlier search doesn't remain beside the new number.
      if (celular !== this.usuario.mobile) this.socio.set(await this.busqueda.buscar(celular));
      else {
        this.mensajes.mostrarMensaje(
          rechazado('No se permite realizar búsquedas a tu mismo número de celular.', 'Alerta'),
        );
      }
    });
  }

  private async realizarTransaccion(orden: OrdenCotizada<ProductoDeSocio>): Promise<Mensaje> {
    // The quoted order is passed on whole, so the origin, amount and fee are those the member saw.
    const lectura = await leer(
      this.transferencias.guardarTransferenciaNoRegistro(this.usuario, orden),
    );
    // The verdict on the reading decides which message the member gets. The texts for a transfer
    // that wasn't processed are fixed, but hecha is a function because the receipt needs the
    // transfer that came back in the answer.
    return contarTransferencia(juzgarTransferencia(lectura), {
      salida: 'transferenciaPage',
      noProcesada: {
        Titulo: 'Ah ocurrido un ERROR',
        Mensaje: 'Su transferencia no se pudo procesar correctamente.',
      },
      // Adds the quoted order, since the receipt takes the destination and the fee from it.
      hecha: (transferencia) => this.recibo(transferencia, orden),
    });
  }

  private recibo(
    { montoTransferir, fechaTransferencia, numOpOrigen }: Transferencia,
    { destino, comision }: OrdenCotizada<ProductoDeSocio>,
  ): Partial<Mensaje> {
    // The amount, date and operation number come from the saved transfer, while the fee, other
    // charges and total come from the quote. A missing date or number becomes an empty string,
    // because String(undefined) would print the word undefined. The plain recibo call below is the
    // imported function, not this method, so there is no recursion.
    return {
      Titulo: 'Transacción Exitosa',
      Mensaje: 'La operación se realizó de forma correcta.',
      Lista: recibo(this.config, [
        ['Transacción: ', 'Envío dinero entre cuentas'],
        ['Cuenta destino: ', destino.numeroProducto],
        ['Valor enviado: ', enPesos(montoTransferir)],
        ['Tarifa: ', enPesos(comision.montoComision)],
        ['Otros conceptos: ', enPesos(comision.montoIva)],
        ['Total transacción: ', enPesos(comision.montoTotalGiro)],
        ['Fecha y hora: ', String(fechaTransferencia ?? '')],
        ['Código Transacción: ', String(numOpOrigen ?? '')],
      ]),
    };
  }
}

/**
 * The six asterisks are fixed and don't reflect the length of the number: when ultimosCuatro gives
 * 5678, the text ends in "- ******5678". The constant stands below the class but is ready in time,
 * because the fields that use it are initialised only when a page is created, after the whole
 * module has been evaluated.
 */
const textoCuenta = (cuenta: CuentaOrigen | ProductoDeSocio): string =>
  `${nombreComercial(cuenta)} - ******${ultimosCuatro(cuenta.numeroProducto)}`;
