import { HttpClient } from '@angular/common/http';
import { inject, Injectable, signal } from '@angular/core';
import type { Observable } from 'rxjs';
import { ClaveSeguridadModel } from '@app/models/clave-seguridad.model';
import { CuentalumiraModel } from '@app/models/cuenta-lumira.model';
import { DatafonoModel } from '@app/models/datafono.model';
import { MenuModel, type ItemMenu } from '@app/models/menu.model';
import type { RespuestaIngreso, Usuario } from '@app/models/usuario';
import { UsuarioLumiraModel } from '@app/models/usuario-lumira.model';
import { UsuarioModel } from '@app/models/usuario.model';
import { Almacen } from '@app/plataforma/almacen';
import { OperacionDirecta } from '@app/services/clientes/operacion-directa.service';
import { PublicosService } from '@app/services/public/publicos.service';
import type { UsuarioConsultado } from '@app/services/security/autenticar.service';
import { AppConfig } from '../config/app-config';
import { Consola } from '../consola/consola';
import { Dialogos } from '../dialogos/dialogos.service';
import { Eventos, type Tema } from '../eventos';

/** Marks the session signed in or out, tells everybody, and fetches the side menus. */
@Injectable({ providedIn: 'root' })
export class MenuLogin {
  private readonly http = inject(HttpClient);
  private readonly directa = inject(OperacionDirecta);
  private readonly publicos = inject(PublicosService);
  private readonly almacen = inject(Almacen);
  private readonly eventos = inject(Eventos);
  private readonly dialogos = inject(Dialogos);
  private readonly consola = inject(Consola);
  private readonly menu = inject(MenuModel);
  private readonly usuario = inject(UsuarioModel);
  private readonly usuarioLumira = inject(UsuarioLumiraModel);
  private readonly claveSeguridad = inject(ClaveSeguridadModel);
  private readonly datafono = inject(DatafonoModel);
  private readonly cuentaLumira = inject(CuentalumiraModel);
  private readonly roles = inject(AppConfig).roles;

  private readonly autenticado = signal(false);
  /** Nothing reads this, nor the two stored values: ask `SesionEnCurso.abierta`. */
  readonly isAuthenticated = this.autenticado.asReadonly();

  /** The user name is not kept. */
  login(_usuario: string, rol: number): void {
    this.almacen.guardar('usuario_logueado', true);
    this.almacen.guardar('tipo_usuario', rol);
    this.eventos.publicar('usuario:login');
    this.eventos.publicar('temaUsuario');
    this.menu.setRolMenu(rol);
    this.autenticado.set(true);
    const tema = this.temaDelRol(rol);
    if (tema) this.eventos.publicar(tema);
  }

  /** The one place where a session ends: here at once, and at the back end when somebody was signed in. */
  logout(): void {
    const ingreso = this.usuario.getObjUsu();
    // First of all: nothing of this member may stay readable or pressable.
    this.dialogos.barrer();
    this.autenticado.set(false);
    this.olvidarIngreso();
    this.vaciarRegistros();
    if (ingreso) this.cerrarSesionServicio(ingreso);
  }

  hasLoggedIn(): boolean {
    return this.almacen.leer('usuario_logueado') === true;
  }

  getTipoUsuario(): unknown {
    return this.almacen.leer('tipo_usuario');
  }

  /** The client's side menu. */
  menuAppService(consultado: UsuarioConsultado, usuario: Usuario): Observable<ItemMenu[]> {
    const { adUserId, adClientId, adOrgId, defaultAdRoleId } = consultado;
    return this.directa.enviar(
      'aduserper/omapp-service',
      { usuario: { userId: adUserId, adClientId, adOrgId, defaultRol: defaultAdRoleId } },
      { usuario },
    );
  }

  /** The merchant's side menu, which comes with the app. */
  menuAppComercio(): Observable<ItemMenu[]> {
    return this.http.get<ItemMenu[]>('assets/data/menuComercio.json');
  }

  /** All that belongs to a member. The wallet's device, withdrawal and balance wait for their return. */
  private vaciarRegistros(): void {
    this.usuario.vaciarObjUsu();
    this.usuarioLumira.setUsuarioLumira(null);
    this.claveSeguridad.vaciarObjClave();
    this.menu.vaciarObjMenu();
    this.datafono.vaciarObjDatafono();
    this.cuentaLumira.vaciarObjCuentaLumira();
  }

  private cerrarSesionServicio(ingreso: RespuestaIngreso): void {
    // Somebody about to open a wallet account has a record, but no session at the back end.
    if (!ingreso.usuario.token) return;

    const alTerminar = () => {
      // The next member may be signing in by now.
      if (!this.usuario.getObjUsu()) this.olvidarIngreso();
    };
    this.publicos.cerrarSesion(ingreso).subscribe({
      next: alTerminar,
      error: (falla: unknown) => {
        this.consola.Log('No se pudo cerrar la sesion en el servidor', falla);
        alTerminar();
      },
    });
  }

  private olvidarIngreso(): void {
    this.almacen.borrar('usuario_logueado');
    this.eventos.publicar('usuario:logout');
    this.almacen.vaciar();
  }

  private temaDelRol(rol: number): Tema | undefined {
    const { rolCliente, rolComercio, rolCorresponsal, rolMixto } = this.roles;
    switch (rol) {
      case 0:
        return 'tipo_usuario:0';
      case rolComercio:
        return 'tipo_usuario:7';
      case rolCliente:
        return 'tipo_usuario:8';
      case rolCorresponsal:
        return 'tipo_usuario:0001';
      case rolMixto:
        return 'tipo_usuario:0002';
      default:
        return undefined;
    }
  }
}
