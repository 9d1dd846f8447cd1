/*
 * Sends money to a wallet whose mobile number is typed or comes with a favourite through the
 * route's parameters. On submission the number is normalised, joined to the form's data and handed
 * to Transferir, which quotes, asks for confirmation and a code, and then calls orden. The page
 * itself only supplies what is particular to this kind of transfer.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonInput } from '@ionic/angular/ion-input';
import { addIcons } from 'ionicons';
import { addCircle } from 'ionicons/icons';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { HeaderLumiraComponent } from '@app/components/header/header-lumira.component';
import { Valor } from '@app/directives/valor';
import { tieneEstado } from '@app/services/lumira/respuesta-lumira';
import { TransferenciasLumiraService } from '@app/services/lumira/transferencias-lumira.service';
import { PaginaLumira } from '../../comun/pagina-lumira';
import { parametrosDeTexto } from '../../comun/parametros';
import { PasosLumira } from '../../comun/pasos-lumira';
import { enFormatoUSSinDecimales } from '../../comun/montos';
import { FormEnvio, type DatosEnvio } from '../comun/form-envio';
import { leerCelular } from '../comun/leer-celular';
import { cotizacionEntreBilleteras, Transferir } from '../comun/transferir';

// Runs as the module loads, before any template is drawn, because ion-icon looks up a registered
// icon by its name.
addIcons({ addCircle });

/** Sends money to another wallet, named by its mobile number. */
@Component({
  selector: 'app-transferencias-lumira',
  imports: [FormEnvio, HeaderLumiraComponent, IonContent, IonIcon, IonInput, Valor],
  templateUrl: './transferencias-lumira.page.html',
  styleUrl: './transferencias-lumira.page.css',
  hostDirectives: [PaginaLumira],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TransferenciasLumiraPage {
  private readonly transferencias = inject(TransferenciasLumiraService);
  private readonly transferir = inject(Transferir);
  private readonly parametro = parametrosDeTexto();
  protected readonly navegacion = inject(Navegacion);

  /** A favourite that is picked opens this page anew. */
  protected readonly otroCelular = signal(this.parametro('celular') ?? '');
  /**
   * Empty without a favourite, so the member has to type a name before the transfer can be saved
   * as one.
   */
  protected readonly nombreReceptor = signal(this.parametro('nombreReceptor') ?? '');

  constructor() {
    // Asked for on creation, before anything has been typed.
    inject(PasosLumira).validarSaldo();
  }

  protected consultarComision(datos: DatosEnvio): Promise<void> {
    const { monto } = datos;
    // Read once at submission, and the same value is confirmed, ordered and shown in the summary.
    // "310-555-0102" is thus confirmed as "3105550102", the very number that gets the money.
    const destino = leerCelular(this.otroCelular());
    const envio = { ...datos, destino, referencia1: 'Transferencia a Sorel' };
    return this.transferir.enviarPlata({
      monto,
      cotizacion: {
        ...cotizacionEntreBilleteras,
        // Spreading makes a copy, so this extra test of the quote's answer applies here and leaves
        // the constant shared with the contacts page as it is.
        aceptada: (respuesta) => tieneEstado(respuesta, '200'),
      },
      // The rows are spelled out with this page's own labels, where the contacts page takes them
      // from filasDeCostos.
      porConfirmar: (costos) => [
        ['Destinatario ', destino],
        ['Monto ', enFormatoUSSinDecimales(monto)],
        ['Costo Transacción: ', enFormatoUSSinDecimales(costos.costoTransaccion)],
        ['Tarifa ', enFormatoUSSinDecimales(costos.costoComision)],
        ['IVA ', enFormatoUSSinDecimales(costos.costoIVA)],
        ['GMF ', enFormatoUSSinDecimales(costos.costoGMF)],
      ],
      ruta: 'transferencias-lumira',
      carga: 'Cargando',
      // The closure holds on to envio, so typing another number meanwhile doesn't redirect the
      // order.
      orden: (otp) => this.transferencias.aBilletera(envio, otp),
      siRechaza: '/transferencias',
      destinatario: [['Destinatario: ', destino]],
    });
  }
}
