/*
 * Loads a home page whose content depends on the role in the menu model. Construction starts the
 * load, which first tests the session, then reads either an agent's limit or a merchant's accounts
 * into a signal. The reading methods hand back a message instead of showing it, so the load has
 * one place that reports. From the page the member goes on to an account's movements or to a menu
 * entry.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { chevronForward } from 'ionicons/icons';
import { AppConfig } from '@app/commons/config/app-config';
import type { Datos } from '@app/commons/datos';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { rechazado, unMomento } from '@app/commons/mensajemodal/mensajes-comunes';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { ultimosCuatro } from '@app/commons/numero-oculto';
import { errorHacia } from '@app/commons/ordenes/mensajes';
import { Consultas } from '@app/commons/respuestas/consultas';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado, sinListaHacia } from '@app/commons/respuestas/listado';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { socioActual } from '@app/commons/sesion/socio-actual';
import { Ficha } from '@app/components/ficha/ficha';
import { HeaderComponent } from '@app/components/header/header.component';
import { Acento } from '@app/directives/acento';
import type { CuentaLumira } from '@app/models/cuenta-lumira.model';
import { DatafonoModel } from '@app/models/datafono.model';
import { MenuModel } from '@app/models/menu.model';
import { GirosService } from '@app/services/cliente/giros.service';
import { ProductoService } from '@app/services/cliente/producto.service';
import { ImagenLoginService } from '@app/services/commons/imagen-login.service';
import { ProductolumiraService } from '@app/services/corresponsal/productolumira.service';
import { menuInterno, type EntradaMenu } from './menu-interno';
import { comoValor } from '@app/pipes/mi-currency.pipe';

/** Milliseconds for which a merchant's loading window stays: the side menu comes as late. */
const pausa = 1000;

/** The home of a merchant, with the accounts that sales are paid into, and of an agent, with the limit. */
@Component({
  selector: 'page-productolumirapage',
  imports: [Ficha, HeaderComponent, IonButton, IonContent, IonIcon],
  templateUrl: './productolumirapage.page.html',
  styleUrl: './productolumirapage.page.css',
  hostDirectives: [Acento],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ProductolumirapagePage {
  private readonly config = inject(AppConfig);
  private readonly productos = inject(ProductoService);
  private readonly giros = inject(GirosService);
  private readonly cuentas = inject(ProductolumiraService);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly consultas = new Consultas();
  /**
   * Read once, when the page is created; it may be absent, which leerCuentas handles.
   */
  private readonly datafono = inject(DatafonoModel).getObjDatafono();
  private readonly rolMenu = inject(MenuModel).getRolMenu();

  protected readonly usuario = socioActual();
  protected readonly imagen = inject(ImagenLoginService).getImagen();
  /**
   * Built once from the default role, whereas leerPunto branches on the role in the menu model.
   */
  protected readonly listMenuInterno = menuInterno(
    this.usuario.defaultRol,
    this.config.roles,
    this.config.configuracion.metodoComercio,
  );
  protected readonly ocupado = new Ocupado();
  /** Each is absent until it is known. */
  protected readonly listaProductosLumira = signal<CuentaLumira[] | undefined>(undefined);
  /**
   * Label and amount rows, filled by leerCupo for an agent; for other roles it stays undefined.
   */
  protected readonly cupoCorresponsal = signal<Datos | undefined>(undefined);
  protected readonly ultimosCuatro = ultimosCuatro;
  protected readonly flecha = chevronForward;

  constructor() {
    void this.cargar();
  }

  protected cargar(): Promise<void> {
    return this.ocupado.correr(async () => {
      // The result is the message to show, or undefined when the data arrived or there is nothing
      // to tell.
      const aviso = await this.consultas.buscar(unMomento('Cargando datos.'), this.leerPunto());
      if (aviso) this.mensajes.mostrarMensaje(aviso);
    });
  }

  protected verMovimientos(cuenta: CuentaLumira): void {
    // The whole account travels as JSON text in the navigation parameters, so the movements page
    // has to parse it.
    const objetoCuenta = JSON.stringify(cuenta);
    void this.navegacion.adelante('movimiento-producto-lumira', { objetoCuenta });
  }

  protected abrir({ componente }: EntradaMenu): void {
    // No page stays open beneath the sign-in page.
    if (componente === 'login') void this.navegacion.raiz(componente);
    else void this.navegacion.adelante(componente);
  }

  /** Gives what the member has to be told, if anything. */
  private async leerPunto(): Promise<Mensaje | undefined> {
    // Asked only to find out whether the session still runs.
    const sesion = await leer(this.productos.listarTipoProductos(this.usuario, 'DV', 'Y'));
    // Status 406 alone stops the load here. Another failure of this probe is passed over, and the
    // role's own request goes on to succeed or report its own error.
    if (!sesion.ok && sesion.falla.status === 406) {
      const Mensaje = 'No se encontró sesión activa, debes volver a ingresar.';
      return errorHacia('login', { Mensaje });
    }
    // Every role but the agent's goes to leerCuentas, which checks for itself that it has a
    // merchant.
    return this.rolMenu === this.config.roles.rolCorresponsal
      ? this.leerCupo()
      : this.leerCuentas();
  }

  /**
   * A failed request gives a message that leads to home, while a refusal by the back end gives a
   * plain notice. In both cases cupoCorresponsal is left as it was.
   */
  private async leerCupo(): Promise<Mensaje | undefined> {
    const lectura = await leer(this.giros.consultar_CupoCorresponsal(this.usuario));
    if (!lectura.ok) return errorHacia('home', { Error: lectura.falla });
    // The answer may have no body, so an empty object stands in and the next line treats it as a
    // missing limit.
    const { mensajeError, sedpeCupoCorrespDTO: cupo } = lectura.valor ?? {};
    // An error text wins even if a limit came with it. Without either, the notice is made from an
    // empty text.
    if (mensajeError || !cupo) return rechazado(mensajeError ?? '', 'Alerta');
    // The rows are put in the order available, total, used, which is not the order of a sum.
    this.cupoCorresponsal.set([
      ['Disponible:', comoValor(cupo.cupoDisponible)],
      ['Total:', comoValor(cupo.cupoTotal)],
      ['Utilizado:', comoValor(cupo.cupoUtilizado)],
    ]);
    return undefined;
  }

  private async leerCuentas(): Promise<Mensaje | undefined> {
    // Without a terminal, or for a role that is neither agent nor merchant, no request is made.
    // The list becomes empty instead of staying undefined, so it counts as known.
    if (!this.datafono || this.rolMenu !== this.config.roles.rolComercio) {
      return void this.listaProductosLumira.set([]);
    }
    const lectura = await leer(
      this.cuentas.listarProductosLumiraConfiguracionLumira(this.usuario, this.datafono),
    );
    const listado = leerListado(lectura);
    // A listing without a list has two causes: a failed request, told with a message that leads to
    // home, or an answer that brings its own notice, which may be passed on as it is.
    if (!listado.ok) return listado.falla ? sinListaHacia('home', listado) : listado.aviso;
    this.listaProductosLumira.set(listado.lista);
    // The accounts are already in the signal at this point; the wait of 1000 ms just keeps this
    // promise, and with it the load, open for a second more.
    await new Promise((seguir) => setTimeout(seguir, pausa));
    return undefined;
  }
}
