import { Component, DestroyRef, inject, signal, viewChild } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { fallo, rechazado } from '../../../commons/mensajemodal/mensajes-comunes';
import { comprobar } from '../../../commons/confirmacion/comprobar';
import type { Mensaje } from '../../../commons/mensajemodal/mensaje';
import { MensajeService } from '../../../commons/mensajemodal/mensaje.service';
import { leerParametro } from '../../../commons/navegacion/leer-parametro';
import { leer } from '../../../commons/respuestas/lectura';
import { esRechazo, noExiste, textoRechazo } from '../../../commons/respuestas/respuesta';
import { Ocupado } from '../../../commons/sesion/ocupado';
import { TecladoClave } from '../../../components/teclado-clave/teclado-clave';
import { Acento } from '../../../directives/acento';
import type { Usuario } from '../../../models/usuario';
import { PublicosService } from '../../../services/public/publicos.service';
import { SeguridadService } from '../../../services/security/seguridad.service';
import { avisoDeRechazo, siguientePaso, type Etapa } from './etapas';
import { cargando, claveCambiada, claveSinGuardar, sinIntentos, sinUsuario } from './mensajes';

/**
 * Where a member whom the sign-in has stopped changes the password. Nobody is signed in here: the calls
 * go out with the record that the sign-in has handed over.
 */
@Component({
  selector: 'app-cambiar-clave-requerido',
  imports: [IonContent, TecladoClave],
  templateUrl: './cambiar-clave-requerido.component.html',
  // It looks like the pad that confirms an operation.
  styleUrl: '../../../commons/validar-clave/validar-clave.page.css',
  hostDirectives: [Acento],
})
export class CambiarClaveRequeridoComponent {
  private readonly mensajes = inject(MensajeService);
  private readonly seguridad = inject(SeguridadService);
  private readonly publicos = inject(PublicosService);
  private readonly pagina = inject(DestroyRef);
  private readonly teclado = viewChild(TecladoClave);

  protected readonly usuario = leerUsuario(
    inject(ActivatedRoute).snapshot.queryParamMap.get('usuario'),
  );
  protected readonly etapa = signal<Etapa>({ nombre: 'actual' });
  protected readonly contrasena = signal('');
  protected readonly ocupado = new Ocupado();
  private contadorIntentos = 0;

  constructor() {
    const { usuario } = this;
    if (!usuario) void this.terminar(sinUsuario);
    // The record's token opens the member's accounts, and the sign-in page knows nothing of it.
    else this.pagina.onDestroy(() => void leer(this.publicos.cerrarSesion({ usuario })));
  }

  ionViewDidEnter(): void {
    this.teclado()?.enfocar();
  }

  protected contadorConfirmarClave(usuario: Usuario): Promise<void> {
    return this.ocupado.correr(async () => {
      const paso = siguientePaso(this.etapa(), this.contrasena());
      switch (paso.tipo) {
        case 'avisar':
          return this.mensajes.mostrarMensaje(paso.mensaje);
        case 'reintentar':
          return this.reintentar(paso.mensaje);
        case 'verificar':
          return this.verificarClaveActual(usuario, this.contrasena());
        case 'pasar':
          return this.pasar(paso.etapa);
        case 'guardar':
          return this.continuarConfirmar(usuario, paso);
      }
    });
  }

  protected reiniciarClave(): void {
    this.pasar({ nombre: 'actual' });
  }

  private async verificarClaveActual(usuario: Usuario, claveActual: string): Promise<void> {
    const comprobacion = await this.mensajes.mientras(
      cargando,
      comprobar(this.seguridad.verificarClaveActual(usuario, claveActual)),
    );
    if (this.pagina.destroyed) return;
    switch (comprobacion.tipo) {
      case 'confirmada':
        return this.pasar({ nombre: 'nueva', claveActual });
      case 'fallida':
        return this.terminar(fallo(comprobacion.falla));
      case 'rechazada': {
        const aviso = avisoDeRechazo(++this.contadorIntentos, comprobacion.texto);
        return aviso ? this.reintentar(aviso) : this.terminar(sinIntentos);
      }
    }
  }

  private async continuarConfirmar(
    usuario: Usuario,
    { claveActual, claveNueva }: { claveActual: string; claveNueva: string },
  ): Promise<void> {
    const lectura = await leer(this.seguridad.actualizarClave(usuario, claveActual, claveNueva));
    if (this.pagina.destroyed) return;
    if (!lectura.ok) return this.reintentar(claveSinGuardar(lectura.falla));
    // Any answer without a refusal tells of a change, an empty one too.
    const respuesta = lectura.valor ?? {};
    if (esRechazo(respuesta) || noExiste(respuesta)) {
      return this.reintentar(rechazado(textoRechazo(respuesta)));
    }
    return this.terminar(claveCambiada);
  }

  private pasar(etapa: Etapa): void {
    this.etapa.set(etapa);
    this.contrasena.set('');
  }

  private reintentar(mensaje: Mensaje): void {
    this.reiniciarClave();
    this.mensajes.mostrarMensaje(mensaje);
  }

  /** All that is left is the way to the sign-in page. The step never ends, so the keys stay locked. */
  private terminar(mensaje: Mensaje): Promise<never> {
    this.mensajes.mostrarMensaje({
      ...mensaje,
      MetodoNavegacion: 'root',
      NavegarPagina: '/login',
    });
    return new Promise(() => undefined);
  }
}

/** The member's record in the address, if it is there and whole. */
function leerUsuario(texto: string | null): Usuario | undefined {
  const usuario = leerParametro<Partial<Usuario>>(texto);
  return usuario?.username && usuario.token ? (usuario as Usuario) : undefined;
}
