/*
 * Sends money to an enrolled account in two presses that share one handler. The orden signal holds
 * the stage: while it is undefined, verificarContinuar has the form's data quoted and stored with
 * their fee; once it is set, the stored order is confirmed and sent. cancelar goes back through
 * the same stages, first dropping the quote and then leaving the page. Both account lists load on
 * opening, the enrolled accounts only after the origin accounts have succeeded.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { ultimosCuatro } from '@app/commons/numero-oculto';
import type { Falla } from '@app/commons/respuestas/falla';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { GirosService } from '@app/services/cliente/giros.service';
import {
  IbktrninscuentasService,
  type CuentaInscrita,
} from '@app/services/transferencias/ibktrninscuentas.service';
import type { OrdenTransferencia } from '@app/services/transferencias/registro-transferencia';
import { Cotizador } from '@app/commons/ordenes/cotizador';
import { EnvioAInscrita } from '../comun/envio-a-inscrita';
import { FormTransferencia } from '../comun/form-transferencia';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { cuentasDeOrigen, ListaNecesaria } from '../comun/lista-necesaria';

/** What was quoted, and is sent exactly so. */
interface Orden extends OrdenTransferencia<CuentaInscrita> {
  /**
   * Zero when the origin is not a 'DV' product; otherwise the montoComision of the quote.
   */
  tarifa: number | string;
}

/** Sends money to one of the accounts that the member has enrolled. */
@Component({
  selector: 'page-transcuentasregistradas',
  imports: [FormTransferencia, HeaderComponent, IonContent],
  templateUrl: './transcuentasregistradas.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TransCuentasRegistradasPage {
  private readonly navegacion = inject(Navegacion);
  private readonly giros = inject(GirosService);
  private readonly inscritas = inject(IbktrninscuentasService);
  private readonly envioAInscrita = new EnvioAInscrita();
  private readonly cotizador = new Cotizador();
  private readonly ordenes = inject(Ordenes);
  private readonly usuario = socioActual();

  protected readonly titulo = 'CUENTAS TERCEROS';
  /**
   * Covers the quote only; the second press runs through the ordenes service instead.
   */
  protected readonly cotizacion = new Ocupado();

  protected readonly cuentOrig = cuentasDeOrigen({
    carga: validando,
    salida: 'home',
    vacia: 'No tienes productos registrados para hacer la transferencia',
    tipoVacia: 'Alerta',
  });
  /**
   * The request sits in an arrow function, so nothing is asked until cargarCuentas calls cargar.
   */
  protected readonly cuentDest = new ListaNecesaria<CuentaInscrita>(
    () => this.inscritas.listarCuentasIns(this.usuario),
    {
      carga: validando,
      salida: 'home',
      omiteLaVacia: true,
      sinDatos:
        'Aún no tienes cuentas registradas para realizar transferencias. Ingresa por la opción Gestión de Cuentas y hazlo ahora.',
    },
  );
  /** Once quoted, the order waits for the second press and its fields are locked. */
  protected readonly orden = signal<Orden | undefined>(undefined);

  constructor() {
    void this.cargarCuentas();
  }

  protected textoDestino({ numCuentaDestAlias = '', numeroCuentaDest }: CuentaInscrita): string {
    // With the alias Ana and a number for which ultimosCuatro gives 4321, this reads "Ana
    // *****4321". An undefined alias becomes an empty string.
    return `${numCuentaDestAlias} *****${ultimosCuatro(numeroCuentaDest)}`;
  }

  protected verificarContinuar(datos: OrdenTransferencia<CuentaInscrita>): Promise<void> {
    // On the second press datos is ignored and the stored order is used, so the amount sent can't
    // drift from the one whose fee was quoted.
    const orden = this.orden();
    return orden
      ? this.realizarTransaccion(orden)
      : this.cotizacion.correr(() => this.cotizar(datos));
  }

  protected cancelar(): void {
    // Clearing orden makes the next press quote again, so a changed amount never keeps an old fee.
    if (this.orden()) this.orden.set(undefined);
    else void this.navegacion.raiz('transferenciaPage');
  }

  private async cargarCuentas(): Promise<void> {
    // The second list waits for a truthy answer from the first. Loading both at once would ask for
    // destinations even when there is no account to send from.
    if (await this.cuentOrig.cargar()) await this.cuentDest.cargar();
  }

  /** The first press: what it costs. Only deposits have a fee. */
  private async cotizar(datos: OrdenTransferencia<CuentaInscrita>): Promise<void> {
    const { origen, monto } = datos;
    // Skips the fee query: an amount of 50000 from such an origin is stored at once with tarifa 0
    // and is ready for the second press. set returns nothing, so the return merely ends the
    // method.
    if (origen.tipoLinea !== 'DV') return this.orden.set({ ...datos, tarifa: 0 });
    const comision = await this.cotizador.cotizar(
      this.giros.consultar_ComisionCliente(
        { tipoTransaccion: 'TR', montoGiro: monto, numeroProducto: origen.numeroProducto },
        this.usuario,
      ),
    );
    // Without a quote orden stays undefined, and the next press tries to quote again.
    if (comision) this.orden.set({ ...datos, tarifa: comision.montoComision });
  }

  /** The second press: the member confirms, and the money is sent. */
  private realizarTransaccion(orden: Orden): Promise<void> {
    // Leaves orden untouched, so if the member declines the confirmation, another press asks again
    // with the same quote.
    return this.ordenes.confirmarYOrdenar({
      confirmacion: { titulo: this.titulo, salida: 'transferenciaPage' },
      // A function rather than a started request, so that the service can hold the transfer back
      // until the member has confirmed.
      ordenar: () =>
        this.envioAInscrita.ordenar(orden, {
          tarifa: orden.tarifa,
          fallida: (falla) => errorHacia('home', { Error: falla, Mensaje: textoDeFalla(falla) }),
          // Keeps the first ten characters, which in an ISO date-time are the year, month and day
          // without the time.
          filaFecha: (fecha) => ['Fecha: ', fecha.slice(0, 10)],
        }),
    });
  }
}

/** Only these statuses may speak of the balance; the others get the usual texts. */
const textoDeFalla = ({ status }: Falla): string | undefined =>
  [402, 409, 422].includes(status)
    ? 'No cuentas con saldo suficiente para realizar la transferencia de dinero. Recuerda qué puedes cargar tu deposito en cualquier punto aliado o por nuestra opción de carga en línea (PSE).'
    : undefined;
