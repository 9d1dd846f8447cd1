import { inject, Injectable, type WritableSignal } from '@angular/core';
import { fallo, falloFinal, validando } from '@app/commons/mensajemodal/mensajes-comunes';
import { AppConfig } from '@app/commons/config/app-config';
import { Consola } from '@app/commons/consola/consola';
import { MensajeService, type MensajeAbierto } from '@app/commons/mensajemodal/mensaje.service';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { leer } from '@app/commons/respuestas/lectura';
import { leerListado, sinListaHacia } from '@app/commons/respuestas/listado';
import { MenuLogin } from '@app/commons/sesion/menu-login';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import { MenuModel } from '@app/models/menu.model';
import { registroModel } from '@app/models/registro.model';
import type { RespuestaIngreso, Usuario } from '@app/models/usuario';
import { UsuarioModel } from '@app/models/usuario.model';
import { PublicosService } from '@app/services/public/publicos.service';
import type { UsuarioConsultado } from '@app/services/security/autenticar.service';
import { AccesoApp } from './acceso-app';
import { Alto } from './alto';
import { Corrida } from './corrida';
import { Credenciales } from './credenciales';
import { EntradaCliente } from './entrada-cliente';
import { EntradaComercio } from './entrada-comercio';
import { registroPendiente, rolRechazado, sinRol } from './mensajes';

export interface FormIngreso {
  usuario: WritableSignal<string>;
  clave: WritableSignal<string>;
}

/** Takes a member from the sign-in page to the first page of their role, or tells why not. */
@Injectable({ providedIn: 'root' })
export class Ingreso {
  private readonly config = inject(AppConfig);
  private readonly consola = inject(Consola);
  private readonly mensajes = inject(MensajeService);
  private readonly navegacion = inject(Navegacion);
  private readonly sesion = inject(SesionEnCurso);
  private readonly menuLogin = inject(MenuLogin);
  private readonly menu = inject(MenuModel);
  private readonly usuario = inject(UsuarioModel);
  private readonly registro = inject(registroModel);
  private readonly publicos = inject(PublicosService);
  private readonly acceso = inject(AccesoApp);
  private readonly credenciales = inject(Credenciales);
  private readonly entradaCliente = inject(EntradaCliente);
  private readonly entradaComercio = inject(EntradaComercio);

  private corrida?: Corrida;

  /** "Ingresar". */
  ingresar(form: FormIngreso): Promise<void> {
    return this.correr(form, async (corrida, carga) => {
      const { acceso, credenciales } = this;
      const hallado = await corrida.esperar(credenciales.consultarUsuario(form.usuario()));
      if (hallado instanceof Alto) return hallado;
      const ingreso = await corrida.esperar(
        credenciales.comprobarClave(hallado, form.clave(), acceso.ipCelular),
        (sobrante) =>
          this.cerrarSobrante(
            sobrante instanceof Alto ? sobrante.opciones.usuario : sobrante.usuario,
          ),
      );
      if (ingreso instanceof Alto) return ingreso;
      const consultado = hallado.objetoVO;
      const sesion = credenciales.guardar(ingreso, consultado);

      const sinMenu = await corrida.esperar(this.menuApp(consultado, sesion.usuario));
      if (sinMenu) return sinMenu;
      return consultado.defaultAdRoleId === this.config.roles.rolCliente
        ? this.entrarCliente(corrida, carga, form, sesion)
        : this.entrarComercio(corrida, consultado, sesion);
    });
  }

  /** "Crea tu cuenta": the same checks of phone and app, then a newcomer without a session. */
  registrar(form: FormIngreso): Promise<void> {
    return this.correr(form, () => {
      this.registro.vaciarObjregistro();
      if (this.config.configuracion.appSorel !== 'Y') return this.llegar('registrootp');
      const remoteAddress = this.acceso.ipCelular;
      this.usuario.setObjUsu({ usuario: { mobile: '', remoteAddress } as Usuario });
      return this.llegar('crear-cuenta', { crearCuenta: true });
    });
  }

  /** The member has left the page. Those who had got halfway in do not stay signed in. */
  abandonar(): void {
    if (!this.corrida?.enCurso) return;
    this.corrida.terminar();
    this.menuLogin.logout();
  }

  private async correr(
    form: FormIngreso,
    pasos: (corrida: Corrida, carga: MensajeAbierto) => Promise<Alto | undefined>,
  ): Promise<void> {
    const corrida = new Corrida(this.sesion.vigencia());
    this.corrida = corrida;
    const carga = this.mensajes.mostrarMensaje({ Tipo: 'Carga', ...validando });
    let alto: Alto | undefined;
    try {
      alto = (await corrida.esperar(this.acceso.preparar())) ?? (await pasos(corrida, carga));
    } catch (error) {
      if (!corrida.enCurso) return;
      // Some answer was no record. Nobody may stay halfway in because of it.
      this.consola.Error('El ingreso se interrumpio', error);
      alto = new Alto(falloFinal());
    }
    corrida.terminar();
    carga.cerrar();
    if (alto) await this.detener(alto, form);
  }

  private async detener({ mensaje = fallo(), opciones }: Alto, form: FormIngreso): Promise<void> {
    const { conSesion, vaciarClave, pagina, parametros, usuario } = opciones;
    const entro = this.usuario.getObjUsu() !== undefined;
    if (vaciarClave || entro) form.clave.set('');
    if (entro && !conSesion) this.menuLogin.logout();
    if (pagina && (await this.navegacion.adelante(pagina, parametros))) return;
    this.cerrarSobrante(usuario);
    if (!conSesion) return void this.mensajes.mostrarMensaje(mensaje);

    // Only the button leads on. Whoever is on another page by then does not stay signed in.
    const abierto = this.mensajes.mostrarMensaje(mensaje, { alDescartar: () => undefined });
    await abierto.concluido;
    if (`/${this.navegacion.pagina()}` !== mensaje.NavegarPagina) this.menuLogin.logout();
  }

  /** The side menu of the member's own role; only two roles have one. */
  private async menuApp(
    consultado: UsuarioConsultado,
    usuario: Usuario,
  ): Promise<Alto | undefined> {
    const { rolCliente, rolComercio } = this.config.roles;
    if (usuario.defaultRol !== rolCliente && usuario.defaultRol !== rolComercio) {
      return new Alto(rolRechazado);
    }
    const lectura = await leer(
      usuario.defaultRol === rolCliente
        ? this.menuLogin.menuAppService(consultado, usuario)
        : this.menuLogin.menuAppComercio(),
    );
    const menu = leerListado(lectura);
    if (!menu.ok) return new Alto(sinListaHacia('login', menu));
    this.menu.setObjMenu(menu.lista);
    return undefined;
  }

  private async entrarCliente(
    corrida: Corrida,
    carga: MensajeAbierto,
    form: FormIngreso,
    ingreso: RespuestaIngreso,
  ): Promise<Alto | undefined> {
    this.entradaCliente.leerInterruptores(ingreso.usuario);
    await corrida.esperar(this.entradaCliente.consultarLumira(ingreso.usuario));
    form.usuario.set('');
    form.clave.set('');
    carga.cerrar();
    const pagina = this.config.configuracion.appSorel === 'Y' ? 'lumira' : 'home';
    return this.entrarConEquipo(corrida, ingreso, this.config.roles.rolCliente, pagina);
  }

  private async entrarComercio(
    corrida: Corrida,
    { defaultAdRoleId }: UsuarioConsultado,
    ingreso: RespuestaIngreso,
  ): Promise<Alto | undefined> {
    const { rolComercio, rolCorresponsal, rolMixto } = this.config.roles;
    const sinCopia = await corrida.esperar(this.entradaComercio.copiarProductosComercio(ingreso));
    if (sinCopia) return sinCopia;
    if (defaultAdRoleId === rolMixto) return new Alto(rolRechazado);
    if (defaultAdRoleId === rolCorresponsal) {
      return this.entrarConEquipo(corrida, ingreso, rolCorresponsal, 'ProductolumiraPage');
    }
    if (defaultAdRoleId !== rolComercio) {
      return new Alto(sinRol(this.config.configuracion.lineaAtencion));
    }
    this.menuLogin.login('LOGUEO', rolComercio);
    const sinTerminal = await corrida.esperar(
      this.entradaComercio.verificarRegistro(ingreso.usuario),
    );
    return sinTerminal ?? this.entrar('ProductolumiraPage');
  }

  /** The last gate: a phone that the back end knows as the member's own. */
  private async entrarConEquipo(
    corrida: Corrida,
    ingreso: RespuestaIngreso,
    rol: number,
    pagina: string,
  ): Promise<Alto | undefined> {
    this.menuLogin.login('LOGUEO', rol);
    if (ingreso.resultado === 'RR') return new Alto(registroPendiente);
    const rechazado = await corrida.esperar(
      this.entradaCliente.validarDispositivo(ingreso.usuario),
    );
    return rechazado ?? this.entrar(pagina);
  }

  /** Nothing is left to prove. */
  private entrar(pagina: string): Promise<Alto | undefined> {
    this.sesion.abrir();
    return this.llegar(pagina);
  }

  private async llegar(
    pagina: string,
    parametros?: Record<string, unknown>,
  ): Promise<Alto | undefined> {
    // From here on leaving the sign-in page is the run's own doing.
    this.corrida?.terminar();
    return (await this.navegacion.raiz(pagina, parametros)) ? undefined : new Alto(falloFinal());
  }

  /** A session that the back end has opened for nobody. */
  private cerrarSobrante(usuario?: Usuario): void {
    if (usuario?.token) void leer(this.publicos.cerrarSesion({ usuario }));
  }
}
