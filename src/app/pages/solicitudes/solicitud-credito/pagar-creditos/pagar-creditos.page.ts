/*
 * Offers the loans that the new credit can pay off and passes the choice on to the documents step.
 * The constructor starts the request when there is credit data; queCaben keeps the loans that fit,
 * and fichas derives what is displayed. Each tap works out a new selection, which is kept only if
 * restante leaves something to pay out. continuar sends on the reduced payout with the chosen
 * loans.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import type { Datos } from '@app/commons/datos';
import { enFormatoUS } from '@app/commons/dinero/mostrar-monto';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { listaEnSilencio } from '@app/commons/respuestas/listado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { SinDatos } from '@app/components/sin-datos/sin-datos';
import { Acento } from '@app/directives/acento';
import type { DatosCredito } from '@app/services/solicitudes/credito';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import { recibirCredito, relevo } from '@app/components/credito/relevo';
import { comoCancelacion, queCaben, restante, type CreditoVigente } from './cancelacion';

/**
 * Capitalised like the key of the messages, so that it can be passed in shorthand.
 */
const Titulo = 'Pagar Créditos';

/** The member chooses which loans the new credit pays off. Those who have none that fits are led on. */
@Component({
  selector: 'app-pagar-creditos',
  imports: [Ficha, HeaderComponent, IonButton, IonContent, IonFooter, SinDatos],
  templateUrl: './pagar-creditos.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PagarCreditosPage {
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly relevar = relevo();
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();

  protected readonly datos = recibirCredito<DatosCredito>('solicitudes');
  /** Absent until the back end has told. */
  protected readonly creditos = signal<CreditoVigente[] | undefined>(undefined);
  /** In the order of the list. */
  protected readonly elegidos = signal<CreditoVigente[]>([]);
  /**
   * Stays undefined while the list is, which tells "not known yet" from "none". Each entry keeps
   * the loan object itself, as seleccionarCredito compares by identity.
   */
  protected readonly fichas = computed(() =>
    this.creditos()?.map((credito) => ({ credito, datos: filasDe(credito) })),
  );

  constructor() {
    if (this.datos) void this.pagarCreditos(this.datos);
  }

  /**
   * With 1000 to pay out, loans of 600 and 300 leave 100 and are accepted; 600 and 400 leave 0 and
   * are refused.
   */
  protected seleccionarCredito({ desembolso }: DatosCredito, tocado: CreditoVigente): void {
    // Flips the tapped loan and keeps the others. With A and C chosen from A, B, C, a tap on B
    // gives A, B, C, and a tap on A gives C. Filtering the full list is what keeps its order.
    const elegidos = (this.creditos() ?? []).filter(
      (credito) => this.elegidos().includes(credito) !== (credito === tocado),
    );
    // Something has to be left to pay out.
    if (restante(desembolso, elegidos) > 0) return this.elegidos.set(elegidos);
    // The refused tap changes nothing: elegidos keeps its earlier value.
    const Mensaje = 'El monto a pagar es superior al desembolso.';
    this.mensajes.mostrarMensaje({ Tipo: 'Alerta', Titulo, Mensaje });
  }

  /**
   * Sends a copy, so datos keeps the full payout and continuing a second time does not subtract
   * the loans twice. With none chosen the payout stays whole and the list is empty.
   */
  protected continuar(datos: DatosCredito): Promise<void> {
    return this.relevar('documentos-credito', {
      ...datos,
      desembolso: restante(datos.desembolso, this.elegidos()),
      creditosCancelarList: this.elegidos().map(comoCancelacion),
    });
  }

  protected cancelar(): void {
    void this.navegacion.raiz('solicitud-credito');
  }

  private async pagarCreditos(datos: DatosCredito): Promise<void> {
    const lectura = await this.consultas.leer(
      { Titulo, Mensaje: 'Estamos buscando la información. Un momento por favor.' },
      this.servicio.pagarCreditos(this.usuario),
    );
    // Paying off is an offer: the application goes on without it.
    const creditos = queCaben(listaEnSilencio(lectura), datos.desembolso);
    // The list is set only after this hand-over has ended, so that the page does not show an empty
    // list while it is being left.
    if (!creditos.length) await this.relevar('documentos-credito', datos);
    this.creditos.set(creditos);
  }
}

/**
 * Declared below the class, yet ready in time: fichas calls it only once the module has been
 * evaluated.
 */
const filasDe = (credito: CreditoVigente): Datos => [
  ['Tipo :', credito.tipoLineaR ?? ''],
  ['Nombre Linea :', credito.nombreLinea ?? ''],
  ['Número de cuenta :', credito.numeroProducto ?? ''],
  ['Saldo :', enFormatoUS(credito.saldo)],
];
