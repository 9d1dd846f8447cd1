import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { ultimosCuatro } from '@app/commons/numero-oculto';
import { leerLista } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { GirosService } from '@app/services/cliente/giros.service';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import {
  IbktrninscuentasService,
  type CuentaInscrita,
} from '@app/services/transferencias/ibktrninscuentas.service';
import type { OrdenTransferencia } from '@app/services/transferencias/registro-transferencia';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';
import { Cotizador } from '@app/commons/ordenes/cotizador';
import { EnvioAInscrita } from '../comun/envio-a-inscrita';
import { FormTransferencia } from '../comun/form-transferencia';
import { errorHacia, listaSinLeer } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { socioActual } from '@app/commons/sesion/socio-actual';

/** What was quoted, and is sent exactly so. */
interface Orden extends OrdenTransferencia<CuentaInscrita> {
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
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly giros = inject(GirosService);
  private readonly inscritas = inject(IbktrninscuentasService);
  private readonly transferencias = inject(TransferenciaService);
  private readonly envioAInscrita = new EnvioAInscrita();
  private readonly consultas = new Consultas();
  private readonly cotizador = new Cotizador();
  private readonly ordenes = inject(Ordenes);
  private readonly usuario = socioActual();

  protected readonly titulo = 'CUENTAS TERCEROS';
  protected readonly cotizacion = new Ocupado();

  protected readonly cuentOrig = signal<CuentaOrigen[]>([]);
  protected readonly cuentDest = signal<CuentaInscrita[]>([]);
  /** Once quoted, the order waits for the second press and its fields are locked. */
  protected readonly orden = signal<Orden | undefined>(undefined);

  constructor() {
    void this.cargarCuentas();
  }

  protected textoDestino({ numCuentaDestAlias = '', numeroCuentaDest }: CuentaInscrita): string {
    return `${numCuentaDestAlias} *****${ultimosCuatro(numeroCuentaDest)}`;
  }

  protected verificarContinuar(datos: OrdenTransferencia<CuentaInscrita>): Promise<void> {
    const orden = this.orden();
    return orden
      ? this.realizarTransaccion(orden)
      : this.cotizacion.correr(() => this.cotizar(datos));
  }

  protected cancelar(): void {
    if (this.orden()) this.orden.set(undefined);
    else void this.navegacion.raiz('transferenciaPage');
  }

  private async cargarCuentas(): Promise<unknown> {
    const origen = await this.consultas.leer(
      validando,
      this.transferencias.cuentasOrigen(this.usuario),
    );
    if (!origen.ok) return this.mensajes.mostrarMensaje(listaSinLeer('home', origen.falla));
    const cuentas = leerLista(origen.valor) ?? [];
    if (!cuentas.length) {
      return this.mensajes.mostrarMensaje(
        errorHacia('home', {
          Tipo: 'Alerta',
          Mensaje: 'No tienes productos registrados para hacer la transferencia',
        }),
      );
    }
    this.cuentOrig.set(cuentas);

    const inscritas = await this.consultas.leer(
      validando,
      this.inscritas.listarCuentasIns(this.usuario),
    );
    if (inscritas.ok) return this.cuentDest.set(leerLista(inscritas.valor) ?? []);
    const sinCuentas =
      'Aún no tienes cuentas registradas para realizar transferencias. Ingresa por la opción Gestión de Cuentas y hazlo ahora.';
    return this.mensajes.mostrarMensaje(listaSinLeer('home', inscritas.falla, sinCuentas));
  }

  /** The first press: what it costs. Only deposits have a fee. */
  private async cotizar(datos: OrdenTransferencia<CuentaInscrita>): Promise<void> {
    const { origen, monto } = datos;
    if (origen.tipoLinea !== 'DV') return this.orden.set({ ...datos, tarifa: 0 });
    const comision = await this.cotizador.cotizar(
      this.giros.consultar_ComisionCliente(
        { tipoTransaccion: 'TR', montoGiro: monto, numeroProducto: origen.numeroProducto },
        this.usuario,
      ),
    );
    if (comision) this.orden.set({ ...datos, tarifa: comision.montoComision });
  }

  /** The second press: the member confirms, and the money is sent. */
  private realizarTransaccion(orden: Orden): Promise<void> {
    return this.ordenes.confirmarYOrdenar({
      confirmacion: { titulo: this.titulo },
      sinIntentos: 'transferenciaPage',
      ordenar: () =>
        this.envioAInscrita.ordenar(orden, {
          tarifa: orden.tarifa,
          fallida: (falla) => ({
            Mensaje:
              'No cuentas con saldo suficiente para realizar la transferencia de dinero. Recuerda qué puedes cargar tu deposito en cualquier punto aliado o por nuestra opción de carga en línea (PSE).',
            Error: falla,
          }),
          filaFecha: (fecha) => ['Fecha: ', fecha.slice(0, 10)],
        }),
    });
  }
}
