/*
 * Loads the legal terms of a credit, shows them, and lets a member who ticks the box go on once
 * the back end has been asked about their state. `ClaseDeMarco` holds what differs between kinds
 * of credit: which text to load, where to go next and where to leave. The terms load on start, and
 * the button begins the second call. Both run through the same `ocupado`, which keeps the button
 * disabled meanwhile.
 */
import {
  ChangeDetectionStrategy,
  Component,
  inject,
  input,
  signal,
  type OnInit,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import type { Parametros } from '@app/commons/config/app-config';
import { Consola } from '@app/commons/consola/consola';
import { danosUnMomento, fallo, falloFinal } from '@app/commons/mensajemodal/mensajes-comunes';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leerListado, sinListaHacia } from '@app/commons/respuestas/listado';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { HeaderComponent } from '../header/header.component';
import { Acento } from '@app/directives/acento';
import { SolicitudCreditoService } from '@app/services/solicitudes/solicitud-credito.service';
import { Casilla } from '../casilla/casilla';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { terminarSolicitud } from './terminar';

export interface ClaseDeMarco {
  /** Title of the loading window. */
  nombre: string;
  /**
   * The name of the service method that loads the text. It is looked up by this name, so renaming
   * the method means changing it here as well.
   */
  texto: 'marcoLegal' | 'marcoLegalPreaprobado';
  /** Where those are led who go back, or may not apply. */
  salida: string;
  /**
   * Reached on an "OK" and also after a mere warning, but not by a blocked member.
   */
  siguiente: string;
  /**
   * Handed to the next page on either way there.
   */
  parametros?: Parametros;
  /** How the next page opens for a member of whom the back end has nothing to say. */
  abrir: 'adelante' | 'raiz';
}

/** The terms of a credit. Those who accept them go on, unless the back end has them blocked. */
@Component({
  selector: 'app-marco-credito',
  imports: [Casilla, HeaderComponent, IonButton, IonContent, IonFooter],
  template: `
    <app-header titulo="MARCO LEGAL" [showBack]="true" [ruta]="clase().salida" />
    <ion-content>
      <article tabindex="0" [innerHTML]="marco()"></article>
      <ng-content />
    </ion-content>
    <ion-footer>
      <div class="formulario">
        <app-casilla [(marcada)]="aceptado">ACEPTO</app-casilla>
        <ion-button
          expand="block"
          [disabled]="!aceptado() || ocupado.activo()"
          (click)="aceptarMarco()"
        >
          CONFIRMAR
        </ion-button>
      </div>
    </ion-footer>
  `,
  styles: `
    :host {
      display: contents;
    }
    article {
      max-width: 480px;
      margin: 0 auto;
      padding: 8px 20px;
      line-height: 1.5;
      overflow-wrap: anywhere;
      text-align: justify;
    }
  `,
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class MarcoCredito implements OnInit {
  /**
   * These are field initialisers because `inject` works only while the component is being
   * constructed.
   */
  private readonly servicio = inject(SolicitudCreditoService);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly consola = inject(Consola);
  private readonly consultas = new Consultas();
  private readonly terminar = terminarSolicitud();
  private readonly usuario = socioActual();

  /**
   * A required input can't be read before Angular has bound it, so the first read waits for
   * `ngOnInit`.
   */
  readonly clase = input.required<ClaseDeMarco>();

  protected readonly ocupado = new Ocupado();
  /** HTML. */
  protected readonly marco = signal('');
  protected readonly aceptado = signal(false);

  /**
   * Angular does not wait for a promise from this hook, so the load is started and left to run.
   * The article stays empty until it ends.
   */
  ngOnInit(): void {
    void this.ocupado.correr(() => this.marcoLegal());
  }

  /**
   * A failed call is logged and told, and the member stays on the page with the box still ticked,
   * so they can confirm again. An answer with a null body becomes `{}`, which `validarUsuario` can
   * take apart.
   */
  protected aceptarMarco(): Promise<void> {
    return this.ocupado.correr(async () => {
      const lectura = await this.consultas.leer(
        danosUnMomento('Estamos validando su estado.'),
        this.servicio.estadoCliente(this.usuario),
      );
      if (lectura.ok) return this.validarUsuario(lectura.valor ?? {});
      this.consola.Error('Hubo un error al validar el usuario : ', lectura.falla);
      // Returning `concluido` keeps `ocupado` running until the message is done with, and the
      // button disabled until then.
      return this.mensajes.mostrarMensaje(fallo(lectura.falla)).concluido;
    });
  }

  private async marcoLegal(): Promise<void> {
    const { nombre, texto } = this.clase();
    const lectura = await this.consultas.leer(
      { Titulo: nombre, Mensaje: 'Un momento por favor' },
      this.servicio[texto](this.usuario),
    );
    const textos = leerListado(lectura, { omiteLaVacia: true });
    // Only the first entry of the list is shown.
    if (textos.ok) return this.marco.set(textos.lista[0]?.contenido ?? '');
    // There are two ways to have no text: the call failed, and `falla` says how, or an answer came
    // without a usable list, and the message then leads to the sign-in.
    const aviso = textos.falla ? falloFinal(textos.falla) : sinListaHacia('login', textos);
    await this.mensajes.mostrarMensaje(aviso).concluido;
  }

  /**
   * Sorts the answer three ways: "OK" goes on without a word, "BLOQUEADO" ends at `salida`, and
   * anything else goes on with a warning.
   */
  private validarUsuario({ resultado, mensaje }: Respuesta): Promise<unknown> {
    const { salida, siguiente, parametros, abrir } = this.clase();
    // The back end may send null, whereas the messages take an absent text as undefined.
    const Mensaje = mensaje ?? undefined;
    // `abrir` is the name of the `Navegacion` method to call, so its two values must stay names of
    // methods there.
    if (resultado === 'OK') return this.navegacion[abrir](siguiente, parametros);
    if (resultado === 'BLOQUEADO') return this.terminar(salida, { Titulo: 'Bloqueado', Mensaje });
    // The next page's loading window would take the warning away unread.
    this.mensajes.mostrarMensaje(
      { Tipo: 'Alerta', Titulo: 'Alerta', Mensaje },
      { cierre: 'tras leer' },
    );
    // Goes on without waiting for the warning to be read, and with `adelante` whatever `abrir`
    // says.
    return this.navegacion.adelante(siguiente, parametros);
  }
}
