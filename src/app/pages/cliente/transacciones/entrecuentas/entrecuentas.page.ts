/*
 * Lets a member move money from one of their products to another. On creation the page reads the
 * source accounts and then the destinations, and each list leads the member away by itself if it
 * can't be used. The form then emits an order, which goes through confirmation, the service call
 * and the judging of its answer. What comes out is a single message that says how it ended and
 * where to go next.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { validando } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { sesionTerminada, type Falla } from '@app/commons/respuestas/falla';
import { leer } from '@app/commons/respuestas/lectura';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import type { CuentaPropia } from '@app/services/transferencias/cuentas';
import type { OrdenTransferencia } from '@app/services/transferencias/registro-transferencia';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';
import { nombreYNumero } from '@app/components/elegir-cuenta/nombre-cuenta';
import { contarTransferencia, juzgarTransferencia } from '../comun/fin-transferencia';
import { FormTransferencia } from '../comun/form-transferencia';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { cuentasDeOrigen, ListaNecesaria } from '../comun/lista-necesaria';

/** Moves money between the member's own products. */
@Component({
  selector: 'app-entrecuentas',
  imports: [FormTransferencia, HeaderComponent, IonContent],
  templateUrl: './entrecuentas.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EntrecuentasPage {
  private readonly navegacion = inject(Navegacion);
  private readonly transferencias = inject(TransferenciaService);
  private readonly ordenes = inject(Ordenes);
  private readonly usuario = socioActual();

  protected readonly titulo = 'CUENTAS PROPIAS';
  /**
   * Both lists inject services as they are built, so they must be made in field initializers or
   * the constructor, where Angular allows inject. Making one later, in an event handler for
   * example, would throw.
   */
  protected readonly cuentOrig = cuentasDeOrigen({
    ...sinCuentas('para hacer la transferencia'),
    carga: validando,
  });
  /**
   * Has no carga, so this second list is read without a loading window; the first one has shown it
   * already.
   */
  protected readonly cuentDest = new ListaNecesaria<CuentaPropia>(
    () => this.transferencias.cuentasDestino(this.usuario),
    sinCuentas('para enviarle una transferencia'),
  );
  protected readonly textoDestino = nombreYNumero;

  constructor() {
    // A constructor can't wait, so the page is drawn with empty lists that fill in when the
    // answers arrive.
    void this.cargarCuentas();
  }

  /** One press: the member confirms, and the money is moved. */
  protected continuarConfirmar(orden: OrdenTransferencia<CuentaPropia>): Promise<void> {
    return this.ordenes.confirmarYOrdenar({
      confirmacion: { titulo: this.titulo, salida: 'login' },
      ordenar: async () => {
        // The reading holds either the answer or the failure as a value, so both go through the
        // same judgement below.
        const lectura = await leer(this.transferencias.guardarTransferencia(this.usuario, orden));
        // Any state but E is taken as done here, unlike the default, which asks for R or P. An
        // answer whose record has no state therefore counts as a finished transfer, while one
        // without a record stays unknown.
        return contarTransferencia(
          juzgarTransferencia(lectura, (estado) => estado !== 'E'),
          {
            salida: 'transferenciaPage',
            noProcesada: { Mensaje: 'Su transferencia no se pudo procesar en el CORE.' },
            fallida: (falla) => errorHacia('transferenciaPage', avisoDeFalla(falla)),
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
    // The order matters: when the first list fails or is empty, the member has been told and is
    // being led away, and reading the second could put another message on top.
    if (await this.cuentOrig.cargar()) await this.cuentDest.cargar();
  }
}

/**
 * Declared below the class that uses it. That works because the fields run when a page is created,
 * after the whole module has been evaluated; a static field would run too early.
 */
const sinCuentas = (paraQue: string) => ({
  salida: 'transferenciaPage',
  vacia: `No tienes productos registrados ${paraQue}`,
  tipoVacia: 'Alerta' as const,
  retrocede: true,
});

const transferida = {
  Titulo: '¡Transacción Exitosa!',
  Mensaje: 'La transferencia se realizo de forma exitosa.',
};

/**
 * Chooses the words for a transfer that failed outright. Too little money is judged a refusal and
 * a lost answer, with status 0, unknown, so neither is worded here. The first matching case wins,
 * and a status such as 404 that ends no session falls through to the general text.
 */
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
