/*
 * Loads the member's credit cards as soon as the page is built and opens the detail of the one
 * chosen. A ListaConsultada holds the call, its loading message and the list for the template, and
 * avisoDeTarjeta words its failures. The chosen card travels whole in the navigation parameters,
 * so the detail page need not ask for it again.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { card } from 'ionicons/icons';
import { danosUnMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { EstadoLista } from '@app/components/estado-lista/estado-lista';
import { ListaConsultada } from '@app/components/estado-lista/lista-consultada';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import type { TarjetaCredito } from '@app/services/transacciones/tarjetas/tarjetasCredito/registros';
import { TarjetasCreditoService } from '@app/services/transacciones/tarjetas/tarjetasCredito/tarjetas-credito.service';
import { avisoDeTarjeta } from '../comun/fallo-de-tarjeta';
import { paginaDetalle, parametrosDetalle } from '../comun/tarjeta-recibida';

// Registers the drawing under the name "card", by which an ion-icon can then find it.
addIcons({ card });

/** The member's credit cards. */
@Component({
  selector: 'app-listartarjetascredito',
  imports: [EstadoLista, Ficha, HeaderComponent, IonContent, IonIcon],
  templateUrl: './listartarjetascredito.component.html',
  styles: `
    ion-icon {
      order: -1;
      color: var(--my-var);
      font-size: 32px;
    }
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ListartarjetascreditoComponent {
  private readonly servicio = inject(TarjetasCreditoService);
  private readonly navegacion = inject(Navegacion);
  private readonly usuario = socioActual();

  protected readonly tarjetas = new ListaConsultada<TarjetaCredito>({
    carga: danosUnMomento('Cargando lista de tarjetas'),
    // A function rather than a running call, so each load can ask the service afresh.
    llamada: () => this.servicio.listarTarjetasCredito(this.usuario),
    omiteLaVacia: true,
    ignoraRechazos: true,
    aviso: avisoDeTarjeta,
  });

  constructor() {
    // A constructor can't wait, so the page is built while the list is still loading.
    void this.tarjetas.cargar();
  }

  protected abrir(tarjeta: TarjetaCredito): void {
    // The card goes as JSON under detalleTarjeta, the same parameter that the detail page reads.
    void this.navegacion.adelante(paginaDetalle, parametrosDetalle(tarjeta));
  }
}
