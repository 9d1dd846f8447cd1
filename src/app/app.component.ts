import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import { IonApp } from '@ionic/angular/ion-app';
import { IonMenu } from '@ionic/angular/ion-menu';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { IonSplitPane } from '@ionic/angular/ion-split-pane';
import { AppConfig } from './commons/config/app-config';
import { Consola } from './commons/consola/consola';
import { precargarConfirmaciones, precargarMensajes } from './commons/dialogos/precargar';
import { Eventos } from './commons/eventos';
import { Navegacion } from './commons/navegacion/navegacion.service';
import { Retroceso } from './commons/navegacion/retroceso';
import { MenuLogin } from './commons/sesion/menu-login';
import { SesionEnCurso } from './commons/sesion/sesion-en-curso';
import { MenuPublico } from './components/menu-lateral/menu-publico';
import { MenuSesion } from './components/menu-lateral/menu-sesion';
import { colorDeAcento, esOscuro } from './directives/acento';
import { MenuModel, type ItemMenu } from './models/menu.model';
import { TemaUsuarioModel } from './models/tema-usuario.model';
import type { Usuario } from './models/usuario';
import { UsuarioModel } from './models/usuario.model';
import { BarraEstado } from './plataforma/barra-estado';
import { Portada } from './plataforma/portada';
import { Red } from './plataforma/red';
import { IdleService } from './services/lumira/idle.service';

/** Milliseconds in which the first page has the phone to itself: long enough to be drawn and tapped. */
const pausaInicial = 300;

/** The shell: starts the app, holds the side menus, and hears what the whole app tells. */
@Component({
  selector: 'app-root',
  imports: [IonApp, IonMenu, IonRouterOutlet, IonSplitPane, MenuPublico, MenuSesion],
  templateUrl: './app.component.html',
  host: { '[style.--my-var]': 'color()', '[class.acento-oscuro]': 'oscuro()' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class AppComponent {
  private readonly config = inject(AppConfig);
  private readonly eventos = inject(Eventos);
  private readonly menuLogin = inject(MenuLogin);
  private readonly sesion = inject(SesionEnCurso);
  private readonly menu = inject(MenuModel);
  private readonly usuario = inject(UsuarioModel);
  private readonly temaUsuario = inject(TemaUsuarioModel);
  private readonly navegacion = inject(Navegacion);
  private readonly barraEstado = inject(BarraEstado);
  private readonly portada = inject(Portada);
  private readonly red = inject(Red);
  private readonly retroceso = inject(Retroceso);
  private readonly paginas = viewChild.required(IonRouterOutlet);

  private readonly acento = signal(this.temaUsuario.getObjTema().navFondoColor);
  protected readonly color = computed(() => colorDeAcento(this.acento()));
  protected readonly oscuro = computed(() => esOscuro(this.acento()));
  protected readonly isLoggin = signal(false);
  protected readonly socio = signal<Usuario | undefined>(undefined);
  /** The signed-in menu's entries, as they were when the role became known. */
  protected readonly paginasDaxMovil = signal<ItemMenu[]>([]);
  /** Menus and messages come once the first page stands. */
  protected readonly menusListos = signal(false);
  /** Many a member never opens it; on a wide screen it is always there. */
  protected readonly menuPublicoPedido = signal(false);
  private readonly menuSesionListo = signal(false);
  private esperaMenu?: ReturnType<typeof setTimeout>;

  /** Not before the first page of the member's role is shown. */
  protected readonly menuSesionAbierto = computed(
    () => this.menuSesionListo() && this.sesion.abierta() && this.navegacion.pagina() !== 'login',
  );

  constructor() {
    const { Consola: conConsola, tiempoInactivoApp } = this.config.configuracion;
    inject(Consola).validar = conConsola;
    inject(IdleService).start(tiempoInactivoApp, true);
    // Whatever session an earlier run has left.
    this.menuLogin.logout();
    this.EscuchandoEventosLogin();
    this.validarConexion();
    afterNextRender(() => void this.initializeApp());
    const primeraPagina = effect(() => {
      if (!this.navegacion.pagina()) return;
      primeraPagina.destroy();
      setTimeout(() => {
        this.menusListos.set(true);
        precargarMensajes();
      }, pausaInicial);
    });
  }

  private async initializeApp(): Promise<void> {
    this.retroceso.backButtonEvent(this.paginas());
    // Side by side: a status bar that fails or never answers must not keep the splash screen up.
    await Promise.all([
      this.barraEstado.pintar(this.config.configuracion.ColorNavBar),
      this.portada.ocultar(),
    ]);
  }

  private validarConexion(): void {
    this.red.escuchar((hayRed) => {
      this.config.setConexion(hayRed ? 'conectado' : 'desconectado');
      this.config.IconsMenu.set(hayRed);
    });
  }

  private EscuchandoEventosLogin(): void {
    this.eventos.escuchar('usuario:login', () => this.alIngresar());
    this.eventos.escuchar('usuario:logout', () => this.mostrarMenuPublico());
    for (const tema of ['tipo_usuario:8', 'tipo_usuario:7', 'tipo_usuario:0001'] as const) {
      this.eventos.escuchar(tema, () => this.paginasDaxMovil.set(this.menu.getObjMenu()));
    }
    // Somebody without products gets no entries.
    this.eventos.escuchar('tipo_usuario:0', () => this.paginasDaxMovil.set([]));
  }

  private alIngresar(): void {
    precargarConfirmaciones();
    const usuario = this.usuario.getObjUsu()?.usuario;
    this.socio.set(usuario);
    // Before the role chooses its colour, which is for its pages: they read it when they are built. The shell
    // and the windows over it keep the one that held until now, after a merchant that one's.
    this.acento.set(this.temaUsuario.getObjTema().navFondoColor);
    this.pintarSegunRol(usuario);
    this.mostrarMenuSesion();
  }

  private pintarSegunRol(usuario: Usuario | undefined): void {
    const { rolCliente, rolComercio, rolCorresponsal } = this.config.roles;
    switch (usuario?.defaultRol) {
      case rolCliente:
        this.config.setColorActivo(usuario?.perfilProducto === 'mas' ? 'tivraMas' : '#FF6600');
        break;
      case rolComercio:
        this.config.setColorActivo('#FBDF58');
        break;
      case rolCorresponsal:
        this.config.setTemaService(this.temaUsuario.getObjTema());
        this.config.setTemaActivo('tivraPunto');
        this.config.setColorActivo('tivraPunto');
    }
  }

  private mostrarMenuPublico(): void {
    clearTimeout(this.esperaMenu);
    this.isLoggin.set(false);
    this.menuSesionListo.set(false);
  }

  /** The signed-out menu goes at once, the signed-in one comes a second later. */
  private mostrarMenuSesion(): void {
    this.mostrarMenuPublico();
    this.isLoggin.set(true);
    this.esperaMenu = setTimeout(() => this.menuSesionListo.set(true), 1000);
  }
}
