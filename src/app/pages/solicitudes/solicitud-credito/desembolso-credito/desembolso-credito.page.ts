/*
 * Receives the credit from the page before, sums it up, asks for the payout details and sends the
 * request. Everything hangs on `datos`, read once as the page is built: without it the summary is
 * empty and there is no form to load lists for. A revolving quota can be sent without payout
 * details. The sending is left to `EnvioSolicitud`, which calls back for the request once it has
 * the `otp`.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { DatosConfirmar } from '@app/components/datos-confirmar/datos-confirmar';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { EnterOculta } from '@app/directives/enter-oculta';
import { Enviar } from '@app/directives/enviar';
import { Mascara } from '@app/directives/mascara';
import { Valor } from '@app/directives/valor';
import { esCupoRotativo, type DatosCredito } from '@app/services/solicitudes/credito';
import { solicitudDeCredito } from '@app/services/solicitudes/solicitud-credito';
import { CampoOpciones } from '@app/components/credito/campo-opciones';
import { resumenDe } from '@app/components/credito/desembolso';
import { EnvioSolicitud, tituloDesembolso } from '@app/components/credito/envio-solicitud';
import { tituloSolicitud } from '@app/components/credito/fin-solicitud';
import { recibirCredito } from '@app/components/credito/relevo';
import { FormDesembolso } from './form-desembolso';

/** The last step of an application: the member says how the money is paid out, and applies. */
@Component({
  selector: 'app-desembolso-credito',
  imports: [
    CampoOpciones,
    DatosConfirmar,
    EnterOculta,
    Enviar,
    HeaderComponent,
    IonButton,
    IonContent,
    IonInput,
    Mascara,
    Valor,
  ],
  templateUrl: './desembolso-credito.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DesembolsoCreditoPage {
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  protected readonly titulo = tituloDesembolso;
  /**
   * The star lets the field be emptied again: '' and '007' pass, '1a' and '1.5' do not.
   */
  protected readonly soloDigitos = { mask: /^\d*$/ };
  protected readonly envio = new EnvioSolicitud({
    salida: 'solicitudes',
    tituloFalla: tituloSolicitud,
  });
  protected readonly datos = recibirCredito<DatosCredito>('solicitudes', 'datosPage');
  /**
   * `resumenDelCredito` is a constant declared below the class. That works because it is read only
   * when an instance is built, after the whole module has run.
   */
  protected readonly resumen = this.datos ? resumenDelCredito(this.datos) : [];
  /** It pays nothing out, and shows no form. */
  protected readonly esCupoRotativo = esCupoRotativo(this.datos?.producto);
  protected readonly form = this.datos && new FormDesembolso(this.datos.desembolso);

  constructor() {
    // A constructor cannot wait, so the page is built while the lists are still loading.
    if (this.form) void this.formasDesembolso(this.form);
  }

  protected async solicitar(datos: DatosCredito): Promise<void> {
    const { usuario } = this;
    const entrega = this.form?.entrega();
    // Missing payout details stop the request here, except for a revolving quota, which may go out
    // with `entrega` undefined.
    if (!entrega && !this.esCupoRotativo) return;
    await this.envio.solicitar((otp) => solicitudDeCredito(datos, { usuario, entrega, otp }));
  }

  private async formasDesembolso(form: FormDesembolso): Promise<void> {
    const carga = { Titulo: 'Simular Crédito', Mensaje: 'Un momento por favor.' };
    // Whatever this starts is not waited for; the loading message spans only the channels
    // requested on the next line.
    form.cargarListas();
    const sinCanales = await this.consultas.esperar(carga, form.canal.cargar());
    if (sinCanales?.falla) this.mensajes.mostrarMensaje(sinCanales.aviso);
  }
}

/**
 * Maps the credit to the names the summary takes, so `plazo` goes in as `cuotas` and `desembolso`
 * as `porDesembolsar`. `tasaTotal` and `plazo` are optional and pass through as undefined when
 * absent.
 */
const resumenDelCredito = ({ producto, tasaTotal, monto, plazo, desembolso }: DatosCredito) =>
  resumenDe({
    producto: producto.nombreProducto,
    tasa: tasaTotal,
    monto,
    cuotas: plazo,
    porDesembolsar: desembolso,
  });
