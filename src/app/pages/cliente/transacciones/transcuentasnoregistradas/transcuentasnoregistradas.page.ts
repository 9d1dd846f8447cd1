import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { AppConfig } from '@app/commons/config/app-config';
import type { Datos } from '@app/commons/datos';
import { enFormatoUS, enPesos } from '@app/commons/dinero/mostrar-monto';
import { rechazado, unMomento, validando } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { ultimosCuatro } from '@app/commons/numero-oculto';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { leerLista } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Enviar } from '@app/directives/enviar';
import { Valor } from '@app/directives/valor';
import { GirosService } from '@app/services/cliente/giros.service';
import type { CuentaOrigen, ProductoDeSocio } from '@app/services/transferencias/cuentas';
import {
  TransferenciaService,
  type Transferencia,
} from '@app/services/transferencias/transferencia.service';
import { nombreComercial } from '@app/components/elegir-cuenta/nombre-cuenta';
import { EnviarPlata, type Envio, type OrdenCotizada } from '../comun/enviar-plata';
import { contarTransferencia, juzgarTransferencia } from '../comun/fin-transferencia';
import { listaSinLeer, recibo } from '@app/commons/ordenes/mensajes';
import { socioActual } from '@app/commons/sesion/socio-actual';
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
  private readonly consultas = new Consultas();
  private readonly busqueda = new BusquedaSocio();
  private readonly usuario = socioActual();

  protected readonly ocupado = new Ocupado();
  protected readonly numeroCelular = signal('');
  protected readonly resultadoConsultaCuentaOrigen = signal<CuentaOrigen[]>([]);
  /** Once found, the member stays the one who receives the money. */
  protected readonly socio = signal<SocioHallado | undefined>(undefined);
  protected readonly selectCuentaDestino = signal<ProductoDeSocio | undefined>(undefined);

  protected readonly datosSocio = computed<Datos>(() => [
    ['Número documento:', this.socio()?.documento ?? ''],
    ['Titular destino:', this.socio()?.nombre ?? ''],
    ['Número Celular destino:', this.socio()?.celular ?? ''],
  ]);
  protected readonly textoCuenta = textoCuenta;

  protected readonly envio: Envio<ProductoDeSocio> = {
    titulo: 'TRANSFERENCIAS',
    campoOrigen: 'Cuenta origen',
    textoOrigen: textoCuenta,
    campoMonto: 'Monto a enviar',
    decimales: 0,
    cotizar: ({ monto }) =>
      this.giros.consultar_ComisionCliente(
        { tipoTransaccion: 'TR', montoGiro: monto },
        this.usuario,
      ),
    datosConfirmar: ({ origen, destino, monto, comision }) => [
      ['Número documento:', this.socio()?.documento ?? ''],
      ['Titular cuenta destino:', this.socio()?.nombre ?? ''],
      ['Número cuenta destino:', destino.numeroProducto],
      ['Número cuenta:', origen.numeroProducto],
      ['Valor a enviar:', enFormatoUS(monto)],
      ['Tarifa:', enFormatoUS(comision.montoComision)],
      ['Otros conceptos:', enFormatoUS(comision.montoIva)],
    ],
    ordenar: (orden) => this.realizarTransaccion(orden),
  };

  constructor() {
    void this.cuentasOrigen();
  }

  protected consultarCelular(): Promise<void> {
    return this.ocupado.correr(async () => {
      const celular = this.numeroCelular();
      if (celular !== this.usuario.mobile) this.socio.set(await this.busqueda.buscar(celular));
      else {
        this.mensajes.mostrarMensaje(
          rechazado('No se permite realizar búsquedas a tu mismo número de celular.', 'Alerta'),
        );
      }
    });
  }

  private async cuentasOrigen(): Promise<void> {
    const lectura = await this.consultas.leer(
      unMomento(validando.Mensaje),
      this.transferencias.cuentasOrigen(this.usuario),
    );
    if (lectura.ok) this.resultadoConsultaCuentaOrigen.set(leerLista(lectura.valor) ?? []);
    else {
      this.mensajes.mostrarMensaje(
        listaSinLeer('transferenciaPage', lectura.falla, 'No tienes productos registrados.'),
      );
    }
  }

  private async realizarTransaccion(orden: OrdenCotizada<ProductoDeSocio>): Promise<Mensaje> {
    const lectura = await leer(
      this.transferencias.guardarTransferenciaNoRegistro(this.usuario, orden),
    );
    return contarTransferencia(juzgarTransferencia(lectura), {
      pagina: 'transferenciaPage',
      noProcesada: {
        Titulo: 'Ah ocurrido un ERROR',
        Mensaje: 'Su transferencia no se pudo procesar correctamente.',
      },
      fallida: (falla) => ({ Error: falla }),
      hecha: (transferencia) => this.recibo(transferencia, orden),
    });
  }

  private recibo(
    { montoTransferir, fechaTransferencia, numOpOrigen }: Transferencia,
    { destino, comision }: OrdenCotizada<ProductoDeSocio>,
  ): Mensaje {
    return {
      Tipo: 'Confirmacion',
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
      MetodoNavegacion: 'root',
      NavegarPagina: 'transferenciaPage',
    };
  }
}

const textoCuenta = (cuenta: CuentaOrigen | ProductoDeSocio): string =>
  `${nombreComercial(cuenta)} - ******${ultimosCuatro(cuenta.numeroProducto)}`;
