import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { sesionTerminada, type Falla } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { leerLista } from '@app/commons/respuestas/respuesta';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import type { CuentaOrigen, CuentaPropia } from '@app/services/transferencias/cuentas';
import type { OrdenTransferencia } from '@app/services/transferencias/registro-transferencia';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';
import { nombreYNumero } from '@app/components/elegir-cuenta/nombre-cuenta';
import { contarTransferencia, juzgarTransferencia } from '../comun/fin-transferencia';
import { FormTransferencia } from '../comun/form-transferencia';
import { listaSinLeer } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { socioActual } from '@app/commons/sesion/socio-actual';

/** Moves money between the member's own products. */
@Component({
  selector: 'app-entrecuentas',
  imports: [FormTransferencia, HeaderComponent, IonContent],
  templateUrl: './entrecuentas.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EntrecuentasPage {
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly transferencias = inject(TransferenciaService);
  private readonly ordenes = inject(Ordenes);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  protected readonly titulo = 'CUENTAS PROPIAS';
  protected readonly cuentOrig = signal<CuentaOrigen[]>([]);
  protected readonly cuentDest = signal<CuentaPropia[]>([]);
  protected readonly textoDestino = nombreYNumero;

  constructor() {
    void this.cargarCuentas();
  }

  /** One press: the member confirms, and the money is moved. */
  protected continuarConfirmar(orden: OrdenTransferencia<CuentaPropia>): Promise<void> {
    return this.ordenes.confirmarYOrdenar({
      confirmacion: { titulo: this.titulo },
      sinIntentos: 'login',
      ordenar: async () => {
        const lectura = await leer(this.transferencias.guardarTransferencia(this.usuario, orden));
        return contarTransferencia(
          juzgarTransferencia(lectura, (estado) => estado !== 'E'),
          {
            pagina: 'transferenciaPage',
            noProcesada: { Mensaje: 'Su transferencia no se pudo procesar en el CORE.' },
            fallida: avisoDeFalla,
            hecha: () => transferida,
          },
        );
      },
    });
  }

  protected cancelar(): void {
    void this.navegacion.raiz('home');
  }

  private async cargarCuentas(): Promise<void> {
    const origen = await this.consultas.leer(
      validando,
      this.transferencias.cuentasOrigen(this.usuario),
    );
    if (!origen.ok) return this.avisar(listaSinLeer('transferenciaPage', origen.falla));
    const cuentas = leerLista(origen.valor) ?? [];
    if (!cuentas.length) return this.salirSinCuentas('para hacer la transferencia');
    this.cuentOrig.set(cuentas);

    const destino = await this.consultas.leerEnSilencio(
      this.transferencias.cuentasDestino(this.usuario),
    );
    if (!destino.ok) return this.avisar(listaSinLeer('transferenciaPage', destino.falla));
    const destinos = leerLista(destino.valor) ?? [];
    if (!destinos.length) return this.salirSinCuentas('para enviarle una transferencia');
    this.cuentDest.set(destinos);
  }

  private async salirSinCuentas(paraQue: string): Promise<void> {
    await this.navegacion.atras('transferenciaPage');
    this.avisar({
      Tipo: 'Alerta',
      Titulo: 'Lo sentimos',
      Mensaje: `No tienes productos registrados ${paraQue}`,
    });
  }

  private avisar(mensaje: Mensaje): void {
    this.mensajes.mostrarMensaje(mensaje);
  }
}

const transferida: Mensaje = {
  Tipo: 'Confirmacion',
  Titulo: '¡Transacción Exitosa!',
  Mensaje: 'La transferencia se realizo de forma exitosa.',
  MetodoNavegacion: 'root',
  NavegarPagina: 'transferenciaPage',
};

function avisoDeFalla(falla: Falla): Partial<Mensaje> {
  if (falla.status === 401) {
    return { Mensaje: 'Se agotó el tiempo de ingreso', NavegarPagina: 'login' };
  }
  if (sesionTerminada(falla)) return { Error: falla };
  if (falla.status === 500) {
    return {
      Titulo: 'Problemas con el servidor',
      Mensaje: 'Al parecer esta fuera de servicio, intenta mas tarde.',
    };
  }
  return { Mensaje: 'No se pudo hacer la transacción.' };
}
