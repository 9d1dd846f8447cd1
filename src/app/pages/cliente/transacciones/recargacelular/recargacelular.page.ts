/*
 * Collects account, operator, phone number and amount, has the top-up quoted, and then orders it.
 * The form signals combine into one request that exists only when each part is valid. The pasos
 * object ties that request to the quote, the rows to confirm and the order. The order asks for the
 * fee once more before it sends anything, and its outcome becomes the message that the member
 * gets.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { AppConfig } from '@app/commons/config/app-config';
import { cargando, fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import { sinServicio, type Mensaje } from '@app/commons/mensajemodal/mensaje';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import { leer } from '@app/commons/respuestas/lectura';
import { esRechazo, textoRechazo } from '@app/commons/respuestas/respuesta';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { Valor } from '@app/directives/valor';
import {
  AdidentificationtypeService,
  type Operador,
} from '@app/services/cliente/adidentificationtype.service';
import { GirosService } from '@app/services/cliente/giros.service';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';
import { CotizarYOrdenar, type Cotizada, type Pasos } from '../comun/cotizar-y-ordenar';
import { nombreComercial } from '@app/components/elegir-cuenta/nombre-cuenta';
import { errorHacia, recibo } from '@app/commons/ordenes/mensajes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { EnterOculta } from '@app/directives/enter-oculta';
import { cuentasDeOrigen, ListaNecesaria } from '../comun/lista-necesaria';
import { datosAConfirmar, datosDelRecibo, type Recarga } from './recarga';

/** Tops a mobile phone up. */
@Component({
  selector: 'app-recargacelular',
  imports: [
    CampoMonto,
    CotizarYOrdenar,
    DatosConfirmar,
    ElegirOpcion,
    EnterOculta,
    HeaderComponent,
    IonButton,
    IonContent,
    IonInput,
    Valor,
  ],
  templateUrl: './recargacelular.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RecargacelularPage {
  private readonly config = inject(AppConfig).configuracion;
  private readonly navegacion = inject(Navegacion);
  private readonly giros = inject(GirosService);
  private readonly listas = inject(AdidentificationtypeService);
  private readonly transferencias = inject(TransferenciaService);
  private readonly usuario = socioActual();

  /**
   * Shows the whole account number, while the rows to confirm show only its last four digits.
   */
  protected readonly textoCuenta = (cuenta: CuentaOrigen) =>
    `${nombreComercial(cuenta)} - ${cuenta.numeroProducto}`;
  protected readonly textoOperador = ({ name }: Operador) => name;

  /**
   * The request is wrapped in a function, so nothing is asked for until the list calls it.
   */
  protected readonly tipoOperador = new ListaNecesaria<Operador>(
    () => this.listas.listarTipoOperadores(this.usuario),
    { carga: cargando, salida: 'home', vacia: sinServicio },
  );
  protected readonly cuentOrig = cuentasDeOrigen({
    carga: cargando,
    salida: 'home',
    vacia: 'No tienes productos registrados para hacer la recarga.',
    sinDatos: 'No tienes productos registrados.',
  });
  protected readonly cuentaOrigen = signal<CuentaOrigen | undefined>(undefined);
  protected readonly operador = signal<Operador | undefined>(undefined);
  protected readonly celular = signal('');
  protected readonly celularTocado = signal(false);
  /**
   * The anchors allow nothing around the ten digits: 3000000000 passes, while the same number with
   * a blank, a country prefix or one digit fewer does not.
   */
  protected readonly celularValido = computed(() => /^3\d{9}$/.test(this.celular()));
  protected readonly monto = signal('');
  /** Absent until everything is filled in. */
  protected readonly datos = computed<Recarga | undefined>(() => {
    const cuenta = this.cuentaOrigen();
    const operador = this.operador();
    // What was typed is converted first; an empty result counts as a missing amount below.
    const monto = montoAEnviar(this.monto());
    // One missing or invalid part withholds the whole request, so a half-filled one cannot be
    // quoted.
    if (!cuenta || !operador || !monto || !this.celularValido()) return undefined;
    return { cuenta, operador, celular: this.celular(), monto };
  });
  /**
   * Stays undefined unless an order is judged done; then it holds the request with the quote that
   * was confirmed.
   */
  protected readonly recargaExitosa = signal<Cotizada<Recarga> | undefined>(undefined);

  protected readonly pasos: Pasos<Recarga> = {
    titulo: ' Recarga celular',
    metodo: 'clave',
    salida: 'login',
    botones: {
      continuar: 'Continuar',
      confirmar: 'Confirmar',
      editar: 'Editar',
      cancelar: 'Cancelar',
    },
    // An arrow keeps "this" bound to the page when the step is called from elsewhere.
    cotizar: (recarga) => this.tarifa(recarga),
    datosConfirmar: datosAConfirmar,
    // sigueEnPie is passed on as a function, because the answer can change while the order waits
    // for the fee.
    ordenar: (recarga, sigueEnPie) => this.recargarCelular(recarga, sigueEnPie),
  };

  constructor() {
    void this.cargarListas();
  }

  protected irAlInicio(): void {
    void this.navegacion.adelante('home');
  }

  private async cargarListas(): Promise<void> {
    // One after the other: the accounts are requested only if loading the operators gave a true
    // result, so the two requests do not overlap.
    if (await this.tipoOperador.cargar()) await this.cuentOrig.cargar();
  }

  /**
   * Checks the fee again, sends the order and turns the verdict into a message. Each early return
   * comes before the top-up request, so none of them can leave an order half sent. Undefined means
   * that the order was called off and there is nothing to tell.
   */
  private async recargarCelular(
    recarga: Cotizada<Recarga>,
    sigueEnPie: () => boolean,
  ): Promise<Mensaje | undefined> {
    // This answer only decides whether to go on; the receipt is made from the comision already in
    // recarga.
    const tarifa = await leer(this.tarifa(recarga));
    // Whoever leaves before the order has gone out has called it off.
    if (!sigueEnPie()) return undefined;
    // A failed reading is dealt with first, so that the lines below can use valor.
    if (!tarifa.ok) return fallo(tarifa.falla);
    // Both tests must pass: an "OK" that esRechazo still counts as a refusal stops here, and so
    // does an answer with no value, since undefined is not "OK".
    if (tarifa.valor?.resultado !== 'OK' || esRechazo(tarifa.valor)) {
      return rechazado(textoRechazo(tarifa.valor ?? {}), 'Alerta');
    }

    // The account is left out, as the request does not carry it. The amount goes as text, without
    // passing through a number.
    const { celular, operador, monto } = recarga;
    const lectura = await leer(
      this.transferencias.recargaCelular(this.usuario, {
        celular,
        operador: operador.value,
        monto,
      }),
    );
    // The operation number serves as the proof of success, and the same value is handed to hecha
    // below for the message.
    const fin = juzgarOrden(lectura, { prueba: ({ numeroOperacion }) => numeroOperacion });
    // Set before the message is built, and only for a top-up that went through; the other outcomes
    // leave the signal alone.
    if (fin.tipo === 'hecha') this.recargaExitosa.set(recarga);
    return contarFin(fin, {
      pagina: 'home',
      salida: 'home',
      // Runs with the proof found by juzgarOrden. The receipt takes its date at this moment, not
      // when the order was sent.
      hecha: (numeroOperacion) => ({
        Titulo: '¡Transacción Exitosa!',
        Mensaje: `Código Transacción: ${numeroOperacion}.`,
        Lista: recibo(this.config, datosDelRecibo(recarga)),
      }),
      desconocida:
        'No recibimos respuesta y no sabemos si la recarga se realizó. Antes de repetirla, revisa los movimientos de tus cuentas.',
      // For an order known to have failed, unlike the text above, which admits that the result is
      // unknown and warns against repeating it.
      fallida: (falla) =>
        errorHacia('home', { Mensaje: 'No se pudo generar la recarga.', Error: falla }),
    });
  }

  /**
   * Serves both the quote and the check before ordering, so the two ask in the same way. Only the
   * amount and the member count, not the operator.
   */
  private tarifa({ monto }: Recarga) {
    return this.giros.consultar_ComisionClienteRecargaCelular(monto, this.usuario);
  }
}
