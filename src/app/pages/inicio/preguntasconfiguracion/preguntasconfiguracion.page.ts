/*
 * Lets a member pick and answer five security questions and sends them in a single order. On
 * construction the catalogue is read and dealt out to the rows; from then on each row's signals
 * hold what was chosen and typed, and the form is valid once they are all filled. Saving builds
 * the list from those signals, adds it to the record received through navigation, and ends in a
 * message or, for some roles, in none. The side menus do not open by swipe while the page is in
 * view.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonInput } from '@ionic/angular/ion-input';
import { danosUnMomento, falloFinal } from '@app/commons/mensajemodal/mensajes-comunes';
import { AppConfig } from '@app/commons/config/app-config';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { leerRegistro } from '@app/commons/navegacion/forma';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { parametro } from '@app/commons/navegacion/registro-recibido';
import { contarFin } from '@app/commons/ordenes/contar-fin';
import { Ordenes } from '@app/commons/ordenes/ordenes.service';
import { bastaLaRespuesta, juzgarOrden } from '@app/commons/ordenes/veredicto';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado, sinListaHacia } from '@app/commons/respuestas/listado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { BarraCierre } from '@app/components/header/barra-cierre';
import { ElegirOpcion } from '@app/components/elegir-opcion/elegir-opcion';
import { Acento } from '@app/directives/acento';
import { EnterOculta } from '@app/directives/enter-oculta';
import { Valor } from '@app/directives/valor';
import { MenuModel } from '@app/models/menu.model';
import { AutenticarService } from '@app/services/security/autenticar.service';

const registrando = danosUnMomento('Estamos registrando tus respuestas de seguridad.');

const registroEnDuda =
  'No recibimos respuesta y no sabemos si tus preguntas quedaron guardadas. Recuerda tanto las respuestas nuevas como las anteriores.';

/** Questions among which a member chooses one. */
const porFila = 3;

/** Where a member chooses and answers the questions that a new phone will ask. */
@Component({
  selector: 'app-preguntasconfiguracion',
  imports: [BarraCierre, ElegirOpcion, EnterOculta, IonButton, IonContent, IonInput, Valor],
  templateUrl: './preguntasconfiguracion.page.html',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class PreguntasconfiguracionPage {
  private readonly roles = inject(AppConfig).roles;
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly autenticar = inject(AutenticarService);
  private readonly consultas = new Consultas();
  private readonly usuario = socioActual();
  private readonly rol = inject(MenuModel).getRolMenu();
  /**
   * Received from whoever navigated here and sent back along with the answers, so the fields it
   * carries reach the back end again.
   */
  private readonly usuarioVO = leerRegistro(parametro('preguntasConfiguracion'), {});

  /**
   * The position of a row matters twice: it picks the row's share of the catalogue and becomes the
   * id that is sent. Each row has signals of its own, so typing in one leaves the others alone.
   */
  protected readonly filas = ['Primera', 'Segunda', 'Tercera', 'Cuarta', 'Quinta'].map(
    (ordinal) => ({
      titulo: `${ordinal} pregunta`,
      opciones: signal<string[]>([]),
      pregunta: signal<string | undefined>(undefined),
      respuesta: signal(''),
    }),
  );
  /**
   * An unset question and an empty answer both count as missing. `every` stops at the first
   * incomplete row, and filling that row is what makes the signal compute again.
   */
  protected readonly formValido = computed(() =>
    this.filas.every(({ pregunta, respuesta }) => pregunta() && respuesta()),
  );
  protected readonly ordenes = inject(Ordenes);

  constructor() {
    void this.cargarPreguntas();
  }

  ionViewWillEnter(): void {
    // Done in Ionic's view hooks and not in the constructor, because a page kept in the stack is
    // entered again without being built again.
    deslizarMenus(false);
  }

  ionViewWillLeave(): void {
    deslizarMenus(true);
  }

  protected continuarVerificar(): Promise<void> {
    return this.ordenes.ordenar(registrando, async () => {
      // The id is the row's place, not the question's place in the catalogue: whatever is chosen
      // in the third row goes out with id 3.
      const questionVOList = this.filas.map(({ pregunta, respuesta }, i) => ({
        answer: respuesta(),
        id: i + 1,
        question: pregunta() ?? '',
      }));
      // The new list stands after the spread, so it replaces any list of the same name in the
      // received record.
      const guardado = await leer(
        this.autenticar.guardarRegistroPreguntas(this.usuario, {
          ...this.usuarioVO,
          questionVOList,
        }),
      );
      const veredicto = juzgarOrden(guardado, { prueba: bastaLaRespuesta });
      const NavegarPagina = this.paginaInicial();
      // A role without a start page gets no message once the answers are saved, since there is
      // nowhere to lead it. Any other verdict is still told, whatever the role.
      if (veredicto.tipo === 'hecha' && !NavegarPagina) return undefined;
      return contarFin(veredicto, {
        pagina: 'login',
        salida: 'login',
        hecha: () => ({ Titulo: ' ', Mensaje: '¡Registro Exitoso!', NavegarPagina }),
        desconocida: registroEnDuda,
      });
    });
  }

  protected cerrar(): void {
    void this.navegacion.raiz('login');
  }

  private async cargarPreguntas(): Promise<void> {
    const catalogo = leerListado(
      await this.consultas.leerEnSilencio(this.autenticar.cargarRegistroPreguntas(this.usuario)),
    );
    // Without a catalogue the rows stay empty and the message is the last step. `void` drops its
    // result, so the method still resolves to nothing.
    if (!catalogo.ok) return void this.mensajes.mostrarMensaje(sinListaHacia('login', catalogo));
    const preguntas = catalogo.lista;
    // The first row takes entries 0 to 2 and the fifth 12 to 14, so entries past the fifteenth are
    // not offered. `slice` does not fail on a short catalogue: 13 questions leave one for the last
    // row, and 12 leave it none, which the check below catches.
    for (const [i, { opciones }] of this.filas.entries()) {
      opciones.set(preguntas.slice(i * porFila, (i + 1) * porFila).map(({ question }) => question));
    }
    // Without a question in each row, or without the member's record, there is nothing to send.
    if (!this.usuarioVO || this.filas.some(({ opciones }) => opciones().length === 0)) {
      this.mensajes.mostrarMensaje(falloFinal());
    }
  }

  /** Merchants have none: they stay. */
  private paginaInicial(): string | undefined {
    // The result doubles as a signal for continuarVerificar: undefined means that a success is not
    // announced.
    if (this.rol === this.roles.rolCliente) return 'home';
    return this.rol === this.roles.rolCorresponsal ? 'ProductolumiraPage' : undefined;
  }
}

/** Whether a swipe from the screen's edge opens the side menu. */
function deslizarMenus(swipeGesture: boolean): void {
  // Reaches the menus that are in the document at this moment; with none there, nothing happens.
  for (const menu of document.querySelectorAll('ion-menu')) menu.swipeGesture = swipeGesture;
}
