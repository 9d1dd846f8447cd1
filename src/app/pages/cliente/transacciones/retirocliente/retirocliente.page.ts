import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import type { Datos } from '@app/commons/datos';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { enPantalla } from '@app/commons/navegacion/en-pantalla';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { leerLista, textoRechazo } from '@app/commons/respuestas/respuesta';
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
import { errorHacia, listaSinLeer, recibo } from '@app/commons/ordenes/mensajes';
import { leerComprobante, sinComprobante } from '@app/commons/ordenes/sin-comprobante';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { CodigoRetiro } from './codigo-retiro';
import { datosAConfirmar, datosDelCodigo, mensajeConCodigo, type Retiro } from './retiro';

/** Gives the member a code with which cash is handed out, without a card. */
@Component({
  selector: 'app-retirocliente',
  imports: [CampoMonto, CodigoRetiro, CotizarYOrdenar, ElegirOpcion, HeaderComponent, IonContent],
  templateUrl: './retirocliente.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RetiroclientePage {
  private readonly config = inject(AppConfig).configuracion;
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly giros = inject(GirosService);
  private readonly codigos = inject(CodigootpService);
  private readonly transferencias = inject(TransferenciaService);
  private readonly consultas = new Consultas();
  private readonly enPantalla = enPantalla();
  private readonly usuario = socioActual();

  protected readonly canales = ['Otros Medios de retiro'];
  protected readonly textoCuenta = nombreYNumero;

  protected readonly cuentOrigLembo = signal<CuentaOrigen[]>([]);
  protected readonly canalRetiro = signal<string | undefined>(undefined);
  protected readonly cuentaOrigen = signal<CuentaOrigen | undefined>(undefined);
  protected readonly monto = signal('');
  /** Absent until everything is filled in. */
  protected readonly retiro = computed<Retiro | undefined>(() => {
    const canal = this.canalRetiro();
    const cuenta = this.cuentaOrigen();
    const monto = montoAEnviar(this.monto());
    return canal && cuenta && monto ? { canal, cuenta, monto: Number(monto) } : undefined;
  });
  protected readonly entregado = signal<{ codigo: string; datos: Datos } | undefined>(undefined);

  protected readonly pasos: Pasos<Retiro> = {
    titulo: 'RETIRO PLATA',
    sinIntentos: 'login',
    botones: {
      continuar: 'CONFIRMAR',
      confirmar: 'CONFIRMAR',
      editar: 'EDITAR',
      cancelar: 'CANCELAR',
    },
    cotizar: (retiro) => this.tarifa(retiro),
    datosConfirmar: datosAConfirmar,
    ordenar: (retiro) => this.generarCodigoOTP(retiro),
  };

  constructor() {
    void this.cuentasOrigenLarimbo();
  }

  protected cancelar(): void {
    void this.navegacion.raiz('home');
  }

  private async cuentasOrigenLarimbo(): Promise<unknown> {
    const lectura = await this.consultas.leerEnSilencio(
      this.transferencias.cuentasOrigenLembo(this.usuario),
    );
    if (!lectura.ok) return this.mensajes.mostrarMensaje(listaSinLeer('home', lectura.falla));
    const cuentas = leerLista(lectura.valor) ?? [];
    if (cuentas.length) return this.cuentOrigLembo.set(cuentas);
    return this.mensajes.mostrarMensaje(
      errorHacia('home', {
        Mensaje: 'No tienes productos registrados para hacer la transferencia.',
      }),
    );
  }

  private async generarCodigoOTP(retiro: Retiro): Promise<Mensaje | undefined> {
    const tarifa = await leer(this.tarifa(retiro));
    // Whoever leaves before the order has gone out has called it off.
    if (!this.enPantalla()) return undefined;
    if (!tarifa.ok) return { ...fallo(tarifa.falla), Datos: 'Al parecer algo salio mal.' };
    const comision = leerComision(tarifa.valor);
    if (tarifa.valor?.resultado !== 'OK' || !comision) {
      return rechazado(textoRechazo(tarifa.valor ?? {}));
    }

    const { cuenta, monto } = retiro;
    const lectura = await leer(
      this.codigos.GenerarOTP_Retiro(
        { numeroProducto: cuenta.numeroProducto, montoTrn: monto },
        this.usuario,
      ),
    );
    const codigo = leerComprobante(lectura, (valor) => valor.sedpeGenerarOTPDTO?.codigoOtp);
    if (!codigo) {
      return sinComprobante(lectura, {
        pagina: 'home',
        desconocida:
          'No recibimos respuesta y no sabemos si tu código de retiro se generó. Antes de pedir otro, revisa tus mensajes de texto.',
        rechazada: (texto) => ({
          Mensaje: `Tenemos problemas con la generación del código para el retiro de dinero, inténtalo de nuevo más tarde. Si el problema persiste comunícate con nuestra Tivra Línea ${this.config.LineaAtencionTivra}.`,
          Datos: texto,
        }),
        fallida: (falla) => ({ Error: falla }),
      });
    }

    const datos = datosDelCodigo({ ...retiro, comision });
    this.entregado.set({ codigo, datos });
    return this.enPantalla() ? undefined : mensajeConCodigo(codigo, recibo(this.config, datos));
  }

  private tarifa({ cuenta, monto }: Retiro) {
    return this.giros.consultar_ComisionCliente(
      { tipoTransaccion: 'RT', montoGiro: monto, numeroProducto: cuenta.numeroProducto },
      this.usuario,
    );
  }
}
