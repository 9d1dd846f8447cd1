/*
 * Shows the withdrawal codes that the member can still use or, when there are none, prepares the
 * form to ask for one. Channel, account and amount combine into a request that is quoted,
 * confirmed and ordered through pasos. A code that comes back is stored in CodigosEntregados, and
 * the page then reads its list from there again. That store is shared, so the codes are still
 * there when the page is opened anew.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { juzgarOrden } from '@app/commons/ordenes/veredicto';
import { leer } from '@app/commons/respuestas/lectura';
import { textoRechazo } from '@app/commons/respuestas/respuesta';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { GirosService } from '@app/services/cliente/giros.service';
import { CodigootpService } from '@app/services/transacciones/codigootp.service';
import type { CuentaOrigen } from '@app/services/transferencias/cuentas';
import { TransferenciaService } from '@app/services/transferencias/transferencia.service';
import { leerComision } from '@app/commons/ordenes/cotizador';
import { CotizarYOrdenar, type Pasos } from '../comun/cotizar-y-ordenar';
import { nombreYNumero } from '@app/components/elegir-cuenta/nombre-cuenta';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { ListaNecesaria } from '../comun/lista-necesaria';
import { CodigoRetiro } from './codigo-retiro';
import { CodigosEntregados } from './codigos-entregados';
import { datosAConfirmar, datosDelCodigo, type Retiro } from './retiro';

/** Gives the member a code with which cash is handed out, without a card. */
@Component({
  selector: 'app-retirocliente',
  imports: [
    CampoMonto,
    CodigoRetiro,
    CotizarYOrdenar,
    ElegirOpcion,
    HeaderComponent,
    IonButton,
    IonContent,
  ],
  templateUrl: './retirocliente.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RetiroclientePage {
  private readonly config = inject(AppConfig).configuracion;
  private readonly navegacion = inject(Navegacion);
  private readonly giros = inject(GirosService);
  private readonly codigos = inject(CodigootpService);
  private readonly transferencias = inject(TransferenciaService);
  private readonly codigosEntregados = inject(CodigosEntregados);
  private readonly usuario = socioActual();

  protected readonly canales = ['Otros Medios de retiro'];
  protected readonly textoCuenta = nombreYNumero;

  /**
   * Given as a function, so the accounts are not requested when codes are shown and the list is
   * never loaded.
   */
  protected readonly cuentOrigLembo = new ListaNecesaria<CuentaOrigen>(
    () => this.transferencias.cuentasOrigenLembo(this.usuario),
    {
      salida: 'home',
      omiteLaVacia: true,
      vacia: 'No tienes productos registrados para hacer la transferencia.',
    },
  );
  protected readonly canalRetiro = signal<string | undefined>(undefined);
  protected readonly cuentaOrigen = signal<CuentaOrigen | undefined>(undefined);
  protected readonly monto = signal('');
  /** Absent until everything is filled in. */
  protected readonly retiro = computed<Retiro | undefined>(() => {
    const canal = this.canalRetiro();
    const cuenta = this.cuentaOrigen();
    const monto = montoAEnviar(this.monto());
    // The amount leaves the field as text and becomes a number here: "50000" turns into 50000.
    // Without a channel, an account or an amount there is no request to quote.
    return canal && cuenta && monto ? { canal, cuenta, monto: Number(monto) } : undefined;
  });
  /** Empty while the member asks for a code. */
  protected readonly entregados = signal(this.codigosEntregados.vigentes(this.usuario.username));

  protected readonly pasos: Pasos<Retiro> = {
    titulo: 'RETIRO PLATA',
    salida: 'login',
    cierre: 'nadie',
    botones: {
      continuar: 'CONFIRMAR',
      confirmar: 'CONFIRMAR',
      editar: 'EDITAR',
      cancelar: 'CANCELAR',
    },
    // An arrow keeps "this" bound to the page when the step is called from elsewhere.
    cotizar: (retiro) => this.tarifa(retiro),
    datosConfirmar: datosAConfirmar,
    // The order works out the fee anew, so it needs only the plain request and the means to ask
    // whether it still stands.
    ordenar: (retiro, sigueEnPie) => this.generarCodigoOTP(retiro, sigueEnPie),
  };

  constructor() {
    // Field initializers run before this body, so entregados is already filled. With a usable code
    // at hand the accounts are not needed yet, and pedirOtro loads them later.
    if (!this.entregados().length) void this.cuentOrigLembo.cargar();
  }

  protected pedirOtro(): void {
    // Clears only what the page shows. The codes stay in CodigosEntregados, and those still valid
    // return beside the new one after a successful order.
    this.entregados.set([]);
    // The constructor skips this load when it finds codes, so the list may still be empty;
    // accounts already loaded are used again.
    if (!this.cuentOrigLembo.elementos().length) void this.cuentOrigLembo.cargar();
  }

  protected cancelar(): void {
    void this.navegacion.raiz('home');
  }

  /**
   * Checks the fee again, asks for the code and stores it. Success returns undefined, as does an
   * order called off: the new code appears through the entregados signal, not in a message.
   * Refusals, failures and unknown outcomes return a message.
   */
  private async generarCodigoOTP(
    retiro: Retiro,
    sigueEnPie: () => boolean,
  ): Promise<Mensaje | undefined> {
    // The fee in this answer, not the one quoted before, goes into the rows kept with the code.
    const tarifa = await leer(this.tarifa(retiro));
    // The member may still have left just before the loading window came, which calls the order off.
    if (!sigueEnPie()) return undefined;
    // The spread comes first, so that this Datos replaces one that fallo may have set.
    if (!tarifa.ok) return { ...fallo(tarifa.falla), Datos: 'Al parecer algo salio mal.' };
    const comision = leerComision(tarifa.valor);
    // An answer that is not "OK" and one without a readable fee both stop here, before a code is
    // requested. Past this line comision is certain to exist, which datosDelCodigo needs for its
    // total.
    if (tarifa.valor?.resultado !== 'OK' || !comision) {
      return rechazado(textoRechazo(tarifa.valor ?? {}));
    }

    // The channel is not sent; it appears only in the rows.
    const { cuenta, monto } = retiro;
    const lectura = await leer(
      this.codigos.GenerarOTP_Retiro(
        { numeroProducto: cuenta.numeroProducto, montoTrn: monto },
        this.usuario,
      ),
    );
    // The code itself is the proof. If sedpeGenerarOTPDTO is missing, the optional chaining gives
    // undefined instead of throwing, and there is no proof to find.
    const fin = juzgarOrden(lectura, { prueba: (valor) => valor.sedpeGenerarOTPDTO?.codigoOtp });
    switch (fin.tipo) {
      case 'hecha':
        // Must come before the list is read again, or the new code would not be in it. It is filed
        // under the member's username, the same key that vigentes is asked with.
        this.codigosEntregados.guardar(
          this.usuario.username,
          fin.prueba,
          datosDelCodigo({ ...retiro, comision }),
        );
        // vigentes builds a new array, so the signal notices the change. Codes that have expired
        // meanwhile drop out, and the newest comes first.
        this.entregados.set(this.codigosEntregados.vigentes(this.usuario.username));
        return undefined;
      // The reason given in the answer is passed along under Datos, below a general text with the
      // phone line to call.
      case 'rechazada':
        return errorHacia('home', {
          Mensaje: `Tenemos problemas con la generación del código para el retiro de dinero, inténtalo de nuevo más tarde. Si el problema persiste comunícate con nuestra Tivra Línea ${this.config.LineaAtencionTivra}.`,
          Datos: fin.texto,
        });
      // Here the failure itself goes into the message, with no text of its own.
      case 'fallida':
        return errorHacia('home', { Error: fin.falla });
      // A code may exist although no answer came, so the text sends the member to look for it
      // before asking again instead of saying that the order failed.
      case 'desconocida':
        return errorHacia('home', {
          Tipo: 'Alerta',
          Mensaje:
            'No recibimos respuesta y no sabemos si tu código de retiro se generó. Antes de pedir otro, revisa tus mensajes de texto.',
        });
    }
  }

  /**
   * Used for the quote and for the check before ordering, so both ask about the same account and
   * amount.
   */
  private tarifa({ cuenta, monto }: Retiro) {
    return this.giros.consultar_ComisionCliente(
      { tipoTransaccion: 'RT', montoGiro: monto, numeroProducto: cuenta.numeroProducto },
      this.usuario,
    );
  }
}
