/*
 * Takes over the credit from the step before, shows its summary, lets the member choose the
 * account that is paid, and sends the request. Choosing the form of payment starts two calls side
 * by side, one for the accounts and one for the request number; a revolving quota asks for its
 * number on construction already. The number lands in a private field, which is read when the
 * request is built.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import {
  esCupoRotativo,
  type CuentaAbono,
  type DatosPreaprobado,
  type Id,
} from '@app/services/solicitudes/credito';
import { abonoEn, solicitudPreaprobada } from '@app/services/solicitudes/solicitud-credito';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import { CampoOpciones } from '@app/components/credito/campo-opciones';
import { resumenDe, textoCuenta } from '@app/components/credito/desembolso';
import { EnvioSolicitud, tituloDesembolso } from '@app/components/credito/envio-solicitud';
import { carpetaDe, leerNumero } from '@app/components/credito/numero-solicitud';
import { Opciones } from '@app/components/credito/opciones';
import { recibirCredito } from '@app/components/credito/relevo';
import { terminarSolicitud } from '@app/components/credito/terminar';

/** The last step of a pre-approved credit, which is paid into one of the member's own accounts. */
@Component({
  selector: 'app-desembolso-preaprobado',
  imports: [CampoOpciones, DatosConfirmar, ElegirOpcion, HeaderComponent, IonButton, IonContent],
  templateUrl: './desembolso-preaprobado.component.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DesembolsoPreaprobadoComponent {
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly consultas = new Consultas();
  private readonly terminar = terminarSolicitud();
  private readonly usuario = socioActual();
  /** The request can do without. */
  private id?: Id;

  protected readonly titulo = tituloDesembolso;
  protected readonly envio = new EnvioSolicitud({ salida: 'home', tituloFalla: 'Lo sentimos' });
  protected readonly datos = recibirCredito<DatosPreaprobado>('home');
  /**
   * The order of the fields matters: datos must be set before this line and the next one read it.
   * Without a credit the summary is an empty list.
   */
  protected readonly resumen = this.datos ? resumenDeLaOferta(this.datos) : [];
  protected readonly esCupoRotativo = esCupoRotativo(this.datos);
  protected readonly formas = ['Abono cuenta propia'];
  protected readonly conForma = signal(false);
  /**
   * The lookup is passed as a function, so building the field need not fetch anything;
   * selFormaPago starts it through cargar.
   */
  protected readonly cuenta = new Opciones<CuentaAbono>(textoCuenta, () =>
    this.servicio.getCuentaInternaPreaprobado(this.usuario),
  );

  constructor() {
    if (this.esCupoRotativo) void this.generarIDSolCredito();
  }

  protected async selFormaPago(): Promise<void> {
    // Set before the first await, so the page can react while the accounts are still on their way.
    this.conForma.set(true);
    // Not awaited, so a slow number does not hold up the list of accounts.
    void this.generarIDSolCredito();
    const carga = { Titulo: 'Obteniendo cuentas', Mensaje: 'Un momento por favor.' };
    const sinCuentas = await this.consultas.esperar(carga, this.cuenta.cargar());
    // Only a result that carries falla ends the request; any other, or none at all, leaves the
    // member on the page.
    if (!sinCuentas?.falla) return;
    await this.terminar('home', {
      Titulo: 'Lo sentimos',
      Mensaje: 'Hubo un error al traer las cuentas',
    });
  }

  /**
   * With no account chosen, the && passes undefined on as entrega instead of calling abonoEn. The
   * callback reads this.id when it runs, not when the member presses the button, so a number that
   * arrives in between still counts.
   */
  protected solicitar(datos: DatosPreaprobado): Promise<void> {
    const { usuario } = this;
    const cuenta = this.cuenta.elegida();
    const entrega = cuenta && abonoEn(cuenta, cuenta.numeroProducto);
    return this.envio.solicitar((otp) =>
      solicitudPreaprobada(datos, carpetaDe(this.id), { usuario, entrega, otp }),
    );
  }

  /**
   * When leerNumero yields nothing, the id becomes undefined, even if an earlier call had set it.
   */
  private async generarIDSolCredito(): Promise<void> {
    this.id = leerNumero(
      await leer(this.servicio.generarID(this.usuario)),
    )?.ibktrnSolicitudCreditoId;
  }
}

/**
 * Renames the fields of the offer to those that resumenDe takes: montoCredito becomes
 * porDesembolsar and stays apart from monto. A field initialiser of the class above can use this
 * constant because it runs when the component is created, after the module has been evaluated.
 */
const resumenDeLaOferta = ({
  nombreProducto,
  tasa,
  monto,
  cuotas,
  montoCredito,
}: DatosPreaprobado) =>
  resumenDe({ producto: nombreProducto, tasa, monto, cuotas, porDesembolsar: montoCredito });
