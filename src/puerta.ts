/*
 * Gives scripts in the browser a handle on the running app: four of its services as fields, and a
 * method that signs a member in without the sign-in page. The services come from the injector
 * handed to the constructor. `entrar` spreads the parts of an `Entrada` over the shared models,
 * then opens the session and navigates.
 */
import type { Injector } from '@angular/core';
import type { SorelActivo } from '@app/models/usuario.model';
import { AppConfig } from '@app/commons/config/app-config';
import { ConfirmacionService } from '@app/commons/confirmacion/confirmacion.service';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { Entrega } from '@app/commons/navegacion/entrega';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { SelectModalService } from '@app/commons/select-modal/select-modal.service';
import { MenuLogin } from '@app/commons/sesion/menu-login';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { MenuModel, type ItemMenu } from '@app/models/menu.model';
import type { RespuestaIngreso } from '@app/models/usuario';
import { UsuarioLumiraModel, type ClienteLumira } from '@app/models/usuario-lumira.model';
import { UsuarioModel } from '@app/models/usuario.model';
import { Equipo } from '@app/plataforma/equipo';

declare global {
  interface Window {
    /**
     * Optional because it is set only after `arrancar` has resolved with an app, so a script has
     * to wait for it.
     */
    puerta?: Puerta;
  }
}

/** What the sign-in page would have found out. */
export interface Entrada {
  ingreso: RespuestaIngreso;
  menu: ItemMenu[];
  rol: number;
  sorelActivo: SorelActivo;
  anuncios: boolean;
  marketplace: boolean;
  billetera?: ClienteLumira;
  pagina: string;
  parametros?: Record<string, string>;
}

/** The browser tests' own way into the app. Only the development build has it. */
export class Puerta {
  readonly mensajes: MensajeService;
  readonly confirmacion: ConfirmacionService;
  readonly listas: SelectModalService;
  readonly entrega: Entrega;

  constructor(private readonly injector: Injector) {
    // These four are resolved at once to be read as fields, while `entrar` looks its own up when
    // called.
    this.mensajes = injector.get(MensajeService);
    this.confirmacion = injector.get(ConfirmacionService);
    this.listas = injector.get(SelectModalService);
    this.entrega = injector.get(Entrega);
  }

  /** Signs a member in as the sign-in page does, and opens a page. */
  async entrar(entrada: Entrada): Promise<void> {
    const config = this.injector.get(AppConfig);
    const usuario = this.injector.get(UsuarioModel);
    config.datosCelular = this.injector.get(Equipo).datos;
    // Reads `configuracion`, which must be filled by the time `entrar` is called.
    config.terminal = config.configuracion.dispositivoLocal;
    usuario.setObjUsu(entrada.ingreso);
    usuario.setSorelActivo(entrada.sorelActivo);
    usuario.setmostrarAnuncios(entrada.anuncios);
    usuario.setmostrarMarketplace(entrada.marketplace);
    // A missing `billetera` is passed on as null rather than skipped, so the setter runs on every
    // entry.
    this.injector.get(UsuarioLumiraModel).setUsuarioLumira(entrada.billetera ?? null);
    this.injector.get(MenuModel).setObjMenu(entrada.menu);
    this.injector.get(MenuLogin).login('LOGUEO', entrada.rol);
    this.injector.get(SesionEnCurso).abrir();
    // Comes last so that the page opens with the models filled and the session open. Awaiting it
    // lets the caller wait for the navigation, and a rejection reaches the caller.
    await this.injector.get(Navegacion).raiz(entrada.pagina, entrada.parametros);
  }
}
