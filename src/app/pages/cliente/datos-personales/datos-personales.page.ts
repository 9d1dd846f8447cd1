/*
 * Opens the member's record as a form in steps and saves it as a whole. The constructor starts the
 * reading: first the record, then the lists that depend on it, and only when both are in
 * Formulario does abierto turn true. The step components edit that shared Formulario, and the page
 * moves between steps without checking them. guardarDatos checks the complete record, sends it
 * together with the wallet's update, and tells how the saving went.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { errorHacia, falloHacia } from '@app/commons/ordenes/mensajes';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { sinListaHacia } from '@app/commons/respuestas/listado';
import { textoRechazo } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { BotonIcono } from '@app/components/boton-icono/boton-icono';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import { DatosPersonalesService } from '@app/services/cliente/datosPersonales/datos-personales.service';
import { faltas } from './borrador';
import { CampoPersonal } from './campo-personal';
import { Catalogos } from './catalogos';
import { contarGuardado, guardando } from './fin-guardado';
import { Formulario } from './formulario';
import { hojaConyuge, hojaFinal, hojas } from './hojas';
import { NegociosInternacionales } from './negocios-internacionales';
import { PerfilBilletera } from './perfil-billetera';

/** Where a member looks over what the cooperative knows of them, step by step, and corrects it. */
@Component({
  selector: 'app-datos-personales',
  imports: [
    BotonIcono,
    CampoPersonal,
    HeaderComponent,
    IonButton,
    IonContent,
    IonFooter,
    NegociosInternacionales,
  ],
  providers: [Catalogos, Formulario],
  templateUrl: './datos-personales.page.html',
  styleUrl: './datos-personales.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DatosPersonalesPage {
  private readonly servicio = inject(DatosPersonalesService);
  private readonly catalogos = inject(Catalogos);
  private readonly formulario = inject(Formulario);
  private readonly billetera = inject(PerfilBilletera);
  private readonly mensajes = inject(MensajeService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();
  /**
   * Can be read only once the view exists; pasar does so on a tap, whereas a read in the
   * constructor would throw.
   */
  private readonly contenido = viewChild.required(IonContent);

  protected readonly ocupado = new Ocupado();
  /**
   * Stays false when the record or a list can't be read, so there is no form to save from.
   */
  protected readonly abierto = signal(false);
  protected readonly hojas = hojas;
  protected readonly hojaFinal = hojaFinal;
  /**
   * Compares by identity, so hojas must hold the very object that is exported as hojaConyuge.
   * Choosing another marital status adds or removes the step at once.
   */
  protected readonly pasos = computed(() =>
    hojas.filter((hoja) => hoja !== hojaConyuge || this.formulario.conConyuge()),
  );
  /**
   * An index into pasos, not into hojas: position 2 is the spouse with one, and the residence
   * without. The marital status is chosen at position 1, ahead of the step that comes and goes, so
   * the step on screen keeps its index.
   */
  protected readonly paso = signal(0);

  constructor() {
    // No step shows this text.
    void leer(this.servicio.getTextoIntroductorio(this.usuario));
    void this.getInformacionPersonal();
  }

  protected pasar(pasos: 1 | -1): void {
    const paso = this.paso() + pasos;
    // Stops at both ends: -1 and the length of the list have no step, and then nothing changes.
    if (!this.pasos()[paso]) return;
    this.paso.set(paso);
    void this.contenido().scrollToTop(20);
  }

  protected guardarDatos(): Promise<void> {
    return this.ocupado.correr(async () => {
      // Taken once, so that what is checked, what is saved and the email that the wallet gets all
      // come from the same state.
      const datos = this.formulario.aGuardar();
      const pendientes = faltas(datos);
      // Each shortcoming gets its own alert, and the next waits until the one before is closed.
      for (const Mensaje of pendientes) {
        await this.mensajes.mostrarMensaje({ Tipo: 'Alerta', Mensaje }).concluido;
      }
      if (pendientes.length) return;

      // The wallet hears of it in two calls, of which a sign-out would drop the second.
      const [lectura] = await this.mensajes.mientras(
        guardando,
        Promise.all([
          leer(this.servicio.guardarServices(this.usuario, datos)),
          this.billetera.actualizar(this.usuario, datos.eMail),
        ]),
        { cierre: 'nadie' },
      );
      // Only the reply to the saving is judged; the result of the wallet's update is not reported.
      await this.mensajes.mostrarMensaje(contarGuardado(lectura), { cierre: 'tras leer' })
        .concluido;
    });
  }

  /**
   * A message from abrirFormulario means failure, and undefined means that the form has been
   * filled.
   */
  private async getInformacionPersonal(): Promise<void> {
    const error = await this.consultas.esperar(
      {
        Titulo: 'Datos Personales',
        Mensaje: 'Un momento por favor, estamos cargando la información.',
      },
      this.abrirFormulario(),
    );
    if (error) this.mensajes.mostrarMensaje(error);
    else this.abierto.set(true);
  }

  /** Gives what tells why it can't be opened: an empty form would be saved over the member's record. */
  private async abrirFormulario(): Promise<Mensaje | undefined> {
    const lectura = await leer(this.servicio.getInformacionPersonal(this.usuario));
    if (!lectura.ok) return falloHacia('home', lectura.falla);
    // Gives false for any result but OK, and nothing for an OK without a record; both end in the
    // rejection below.
    const datos = lectura.valor?.resultado === 'OK' && lectura.valor.objetoVO;
    if (!datos) return errorHacia('home', rechazado(textoRechazo(lectura.valor ?? {})));

    // Has to wait for the record, whose stored countries and regions decide which places are read.
    const catalogos = await this.catalogos.para(datos);
    if (!catalogos.ok) return sinListaHacia('home', catalogos);
    this.formulario.abrir(datos, catalogos.listas);
    return undefined;
  }
}
