/*
 * Collects the phone, the document and the amount of a top-up and opens the PSE portal with them
 * in its address. The field errors and the data to send are computed from the signals of the form,
 * and recargar does nothing while that data is absent. It then compares the repeated fields, opens
 * the portal, and only if that worked returns to the top-up menu and leaves a notice there.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { AppConfig } from '@app/commons/config/app-config';
import { sinPaginaPSE } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { faltaDeCelular } from '@app/commons/persona';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { CampoMonto } from '@app/components/campo-monto/campo-monto';
import { montoAEnviar } from '@app/components/campo-monto/monto-a-enviar';
import { CampoNumero } from '@app/components/campo-numero/campo-numero';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { errorLumira } from '@app/components/mensaje-lumira-modal/mensaje-lumira';
import { MensajeLumiraService } from '@app/components/mensaje-lumira-modal/mensaje-lumira.service';
import { Enviar } from '@app/directives/enviar';
import { Navegador } from '@app/plataforma/navegador';
import { PaginaLumira } from '../../comun/pagina-lumira';
import { PasosLumira } from '../../comun/pasos-lumira';
import { faltaDeDocumento } from '../../crear-cuenta/informacion-personal/formulario';
import { direccionPse, type DatosPse } from '../portal-pse';

interface TipoDocumento {
  nombre: string;
  /** As the portal calls it. */
  tipoId: string;
}

/** Takes the data of a top-up to the PSE portal, where it is paid. */
@Component({
  selector: 'app-recarga-pse',
  imports: [
    CampoMonto,
    CampoNumero,
    ElegirOpcion,
    Enviar,
    HeaderLumiraComponent,
    IonButton,
    IonContent,
  ],
  templateUrl: './recarga-pse.page.html',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class RecargaPsePage {
  private readonly portal = inject(AppConfig).configuracion.UrlSorelPSE;
  private readonly navegador = inject(Navegador);
  private readonly navegacion = inject(Navegacion);
  private readonly mensajes = inject(MensajeLumiraService);
  private readonly ocupado = new Ocupado();

  /**
   * These tipoId values go into the address as they stand. They are the same three that
   * datosDelSocio converts a member's type to, so the two must change together.
   */
  protected readonly tiposDocumento: TipoDocumento[] = [
    { nombre: 'Cedula de Ciudadania', tipoId: 'CC' },
    { nombre: 'Cedula de Extranjeria', tipoId: 'CE' },
    { nombre: 'NIT', tipoId: 'NIT' },
  ];
  protected readonly nombre = ({ nombre }: TipoDocumento) => nombre;

  protected readonly celular = signal('');
  protected readonly confirmacionCelular = signal('');
  protected readonly tipoDocumento = signal<TipoDocumento | undefined>(undefined);
  protected readonly identificacion = signal('');
  protected readonly confirmarIdentificacion = signal('');
  protected readonly montoRecarga = signal('');

  /**
   * A falsy entry means that its field is in order. The repeated fields are held to the same rules
   * as the first ones, but whether they match is looked at only in recargar.
   */
  protected readonly faltas = computed(() => ({
    celular: faltaDeCelular(this.celular()),
    confirmacionCelular: faltaDeCelular(this.confirmacionCelular()),
    identificacion: faltaDeDocumento(this.identificacion()),
    confirmarIdentificacion: faltaDeDocumento(this.confirmarIdentificacion()),
  }));
  /** Absent until everything is filled in. */
  protected readonly datos = computed<DatosPse | undefined>(() => {
    const tipoId = this.tipoDocumento()?.tipoId;
    // An amount for which montoAEnviar gives nothing counts as not filled in.
    const valor = montoAEnviar(this.montoRecarga());
    // Going through all values of faltas lets a newly added check hold the data back without a
    // change here.
    if (!tipoId || !valor || Object.values(this.faltas()).some(Boolean)) return undefined;
    // The address follows the order of these keys, for instance
    // &celular=3001112233&tipoId=CC&numeroId=52111&valor=5000. Name and mail are not asked for
    // here, so they do not appear in it.
    return { celular: this.celular(), tipoId, numeroId: this.identificacion(), valor };
  });

  constructor() {
    // inject needs an injection context, which the constructor offers and a later event handler
    // does not.
    inject(PasosLumira).validarSaldo();
  }

  /** The portal tells the app nothing, so the top-up is never called made. */
  protected recargar(): Promise<void> {
    return this.ocupado.correr(async () => {
      const datos = this.datos();
      if (!datos) return;
      // Read before the first await, together with datos, so the values compared are the ones that
      // are sent.
      const diferencia = this.diferencia();
      if (diferencia) return void this.mensajes.mostrar(errorLumira(diferencia));
      const abierta = await this.navegador.abrir(direccionPse(this.portal, datos));
      // The page stays open with its fields as they are, so the member can try again without
      // typing everything anew.
      if (!abierta) return void this.mensajes.mostrar(errorLumira(sinPaginaPSE));
      // Awaited so that the notice comes up over the menu and not over a page that is being left.
      await this.navegacion.raiz('recargas');
      const Mensaje = 'Termina el pago en el portal de PSE. Después verás la recarga en tu saldo.';
      this.mensajes.mostrar({ Tipo: 'Info', Mensaje });
    });
  }

  /** A mistyped number would top somebody else's wallet up. */
  private diferencia(): string | undefined {
    // The phone goes first: if both pairs differ, only the phone is told, and the document on the
    // next try.
    if (this.celular() !== this.confirmacionCelular())
      return 'Los números de celular no coinciden.';
    if (this.identificacion() === this.confirmarIdentificacion()) return undefined;
    return 'Los números de identificación no coinciden.';
  }
}
