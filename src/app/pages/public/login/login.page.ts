import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  inject,
  Injector,
  signal,
  untracked,
  type OnDestroy,
} from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { Dialogos } from '@app/commons/dialogos/dialogos.service';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { rechazado, sinConexion } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { MenuLogin } from '@app/commons/sesion/menu-login';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { FooterComponent } from '@app/components/footer/footer.component';
import { HeaderofflineComponent } from '@app/components/header/headeroffline.component';
import { Ojo } from '@app/components/ojo/ojo';
import { Enviar } from '@app/directives/enviar';
import { UsuarioModel } from '@app/models/usuario.model';
import { Equipo } from '@app/plataforma/equipo';
import { Navegador } from '@app/plataforma/navegador';
import { ImagenLoginService } from '@app/services/commons/imagen-login.service';
import type { Ingreso } from './ingreso';
import { TextosPublicos } from './textos-publicos';

/** The app's front door. Every road out of a session ends here, so building the page signs out. */
@Component({
  selector: 'app-login',
  imports: [Enviar, FooterComponent, HeaderofflineComponent, Ojo],
  templateUrl: './login.page.html',
  styleUrl: './login.page.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class LoginPage implements OnDestroy {
  private readonly config = inject(AppConfig);
  private readonly mensajes = inject(MensajeService);
  private readonly dialogos = inject(Dialogos);
  private readonly navegacion = inject(Navegacion);
  private readonly navegador = inject(Navegador);
  private readonly usuario = inject(UsuarioModel);
  private readonly sesion = inject(SesionEnCurso);
  private readonly injector = inject(Injector);
  private readonly textos = inject(TextosPublicos);
  private ingreso?: Ingreso;

  protected readonly ruta = inject(ImagenLoginService).getImagen();
  protected readonly formIngreso = { usuario: signal(''), clave: signal('') };
  protected readonly formValido = computed(
    () => this.formIngreso.usuario() !== '' && this.formIngreso.clave().length >= 4,
  );
  protected readonly passwordHide = signal(true);
  protected readonly ocupado = new Ocupado();

  protected readonly conRegistro = computed(() => {
    const url = this.textos.urlRegistroUsuario();
    return this.ambosAjustes('N') && url !== '' && url !== 'N';
  });
  /** Once it is known that no web page is offered for it, newcomers register in the app. */
  protected readonly conRegistroPropio = computed(
    () =>
      this.config.configuracion.appSorel !== 'Y' &&
      this.textos.urlRegistroUsuario() !== '' &&
      !this.conRegistro(),
  );
  protected readonly conCrearCuenta = this.ambosAjustes('Y');
  protected readonly conBilletera = computed(() =>
    ['Y', 'A'].includes(this.usuario.getSorelActivo() ?? ''),
  );
  private readonly visible = signal(true);

  constructor() {
    inject(MenuLogin).logout();
    this.config.datosCelular = inject(Equipo).datos;
    this.config.terminal = this.config.configuracion.dispositivoLocal;
    afterNextRender(() =>
      trasDibujar(() => {
        this.textos.leerUnaVez();
        void cargarIngreso();
      }),
    );
    this.validarConexion();

    effect(() => {
      // Whoever left the phone on this page may not come back to it.
      this.sesion.salidas();
      this.formIngreso.clave.set('');
    });
  }

  ionViewWillEnter(): void {
    this.visible.set(true);
  }

  ionViewDidEnter(): void {
    trasDibujar(() => void this.textos.obtenerVariableSistema());
  }

  ionViewWillLeave(): void {
    this.visible.set(false);
    this.ingreso?.abandonar();
  }

  ngOnDestroy(): void {
    this.ionViewWillLeave();
  }

  protected ingresoApp(accion: 'Ingreso' | 'Registro'): Promise<void> {
    return this.ocupado.correr(async () => {
      const vigente = this.sesion.vigencia();
      const modulo = await cargarIngreso();
      if (!this.visible() || !vigente()) return;
      if (!modulo) return this.mensajes.mostrarMensaje(sinConexion);
      this.ingreso = this.injector.get(modulo.Ingreso);
      return accion === 'Ingreso'
        ? this.ingreso.ingresar(this.formIngreso)
        : this.ingreso.registrar(this.formIngreso);
    });
  }

  protected presentAlert(): void {
    this.dialogos.abrir(async () => (await import('@app/commons/dialogos/texto-html')).TextoHtml, {
      propiedades: { texto: this.textos.textoTerminosLegales() },
      nombre: 'Términos Legales',
      clase: 'ventana-mensaje',
    });
  }

  protected async redirigirARegistroUsuario(): Promise<void> {
    const abierta = await this.navegador.abrir(this.textos.urlRegistroUsuario());
    if (!abierta) {
      this.mensajes.mostrarMensaje(rechazado('No pudimos abrir la página de registro.'));
    }
  }

  protected olvidoContrasena(): void {
    void this.navegacion.raiz('recuperarclave');
  }

  /** A window about a connection that has changed since would mislead. */
  private validarConexion(): void {
    effect(() => {
      this.config.getConexion();
      untracked(() => {
        if (this.visible() && this.config.getModalActivo()) this.mensajes.cerrarMensaje();
      });
    });
  }

  private ambosAjustes(valor: 'Y' | 'N'): boolean {
    const { esCoreExterno, appSorel } = this.config.configuracion;
    return esCoreExterno === valor && appSorel === valor;
  }
}

/** The fields come first: what the page asks the back end waits until they can be seen. */
const trasDibujar = (hacer: () => void): void => {
  requestAnimationFrame(() => setTimeout(hacer));
};

/** What follows the tap is fetched while the member types. Absent when the network has gone before. */
const cargarIngreso = () => import('./ingreso').catch(() => undefined);
