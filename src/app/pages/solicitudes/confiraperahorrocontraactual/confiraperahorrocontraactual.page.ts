/*
 * Receives the application that the form handed over, shows it for a last look, and files it when
 * the member agrees. The hand-over is read once, as the page is built; without it the constructor
 * shows an error that leads back to the applications. The filing itself runs through `Radicacion`,
 * which gets the waiting message, the call and the message for a failure.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Entrega } from '@app/commons/navegacion/entrega';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import {
  SolicitudahorrocontractualService,
  type SolicitudContractual,
} from '@app/services/solicitudes/solicitudahorrocontractual.service';
import { Averiguaciones, enSilencio } from '../comun/averiguaciones';
import { Casilla } from '@app/components/casilla/casilla';
import { errorHaciaSolicitudes } from '../comun/mensajes';
import { Radicacion } from '@app/components/radicacion/radicacion';

/** Shows an application for contractual savings that the member has confirmed, and files it. */
@Component({
  selector: 'app-confiraperahorrocontraactual',
  imports: [Casilla, Ficha, HeaderComponent, IonButton, IonContent],
  templateUrl: './confiraperahorrocontraactual.page.html',
  styleUrl: '../comun/formulario.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ConfiraperahorrocontraactualPage {
  private readonly contractuales = inject(SolicitudahorrocontractualService);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();

  protected readonly radicacion = inject(Radicacion);
  protected readonly data = inject(Entrega).recibir<SolicitudContractual>();
  /**
   * Fields are initialised from top to bottom, so `contractuales` and `usuario` must stay above
   * this one, which uses both.
   */
  protected readonly textoAyuda = new Averiguaciones().texto(
    this.contractuales.getTextoTermYCondiciones(this.usuario),
    { soloConOK: true, fallida: enSilencio },
  );

  constructor() {
    if (this.data) return;
    // `inject` works here because the constructor still runs in the injection context; in a click
    // handler it would throw.
    inject(MensajeService).mostrarMensaje(
      errorHaciaSolicitudes({ Mensaje: 'No hay una solicitud por confirmar.' }),
    );
  }

  /**
   * Takes the application as an argument, so the type rules out an absent one and the caller has
   * to narrow `data` first.
   */
  protected confirmarApertura(solicitud: SolicitudContractual): Promise<void> {
    return this.radicacion.radicar(
      danosUnMomento('Realizando solicitud de ahorro.'),
      this.contractuales.enviarDatosSolicitudAhorroContractual(this.usuario, solicitud),
      {
        antesDelNumero: ' N° Solicitud: ',
        // A filing that fails leads to the home page, whereas a missing hand-over leads to the
        // applications.
        fallida: (falla) => errorHacia('home', { Error: falla }),
      },
    );
  }

  /** The form lies beneath, as it was left. */
  protected cancelar(): void {
    void this.navegacion.atras('soliahorrocontraactual');
  }
}
