import { computed, DestroyRef, Directive, inject, signal, viewChild } from '@angular/core';
import { comprobar } from '@app/commons/confirmacion/comprobar';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { leer, type Lectura } from '@app/commons/respuestas/lectura';
import {
  esRechazo,
  noExiste,
  textoRechazo,
  type Respuesta,
} from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { TecladoClave } from '../teclado-clave/teclado-clave';
import type { Usuario } from '@app/models/usuario';
import { SeguridadService } from '@app/services/security/seguridad.service';
import { avisoDeRechazo, siguientePaso, type Etapa } from './etapas';
import { verificandoClave, claveCambiada, sinIntentos } from './mensajes';

const titulos: Record<Etapa['nombre'], string> = {
  actual: 'Ingresa tu contraseña actual',
  nueva: 'Registra tu nueva contraseña',
  confirmacion: 'Confirma tu nueva contraseña',
};

/** The steps of a change of password, be it demanded by the sign-in or wished by the member. */
@Directive()
export abstract class CambioClave {
  private readonly mensajes = inject(MensajeService);
  private readonly seguridad = inject(SeguridadService);
  private readonly teclado = viewChild(TecladoClave);
  private readonly ocupado = new Ocupado();
  private readonly terminado = signal(false);
  private contadorIntentos = 0;

  protected readonly pagina = inject(DestroyRef);
  protected readonly etapa = signal<Etapa>({ nombre: 'actual' });
  protected readonly titulo = computed(() => titulos[this.etapa().nombre]);
  protected readonly contrasena = signal('');
  protected readonly bloqueado = computed(() => this.ocupado.activo() || this.terminado());

  /** The route to which the last message leads. */
  protected abstract readonly salida: string;

  /** Tells how the change itself has ended. */
  protected abstract contarCambio(lectura: Lectura<Respuesta | null>): void;

  ionViewDidEnter(): void {
    this.teclado()?.enfocar();
  }

  protected contadorConfirmarClave(usuario: Usuario): Promise<void> {
    return this.ocupado.correr(async () => {
      if (this.terminado()) return;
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

  /** Any answer without a refusal tells of a change, an empty one too. */
  protected contarRespuesta(respuesta: Respuesta | null): void {
    if (respuesta && (esRechazo(respuesta) || noExiste(respuesta))) {
      return this.reintentar(rechazado(textoRechazo(respuesta)));
    }
    return this.terminar(claveCambiada);
  }

  protected reintentar(mensaje: Mensaje): void {
    this.reiniciarClave();
    this.mensajes.mostrarMensaje(mensaje);
  }

  /** All that is left is the way out. */
  protected terminar(mensaje: Mensaje): void {
    this.terminado.set(true);
    this.mensajes.mostrarMensaje({
      ...mensaje,
      MetodoNavegacion: 'root',
      NavegarPagina: this.salida,
    });
  }

  private async verificarClaveActual(usuario: Usuario, claveActual: string): Promise<void> {
    const comprobacion = await this.mensajes.mientras(
      verificandoClave,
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
    return this.contarCambio(
      await leer(this.seguridad.actualizarClave(usuario, claveActual, claveNueva)),
    );
  }

  private pasar(etapa: Etapa): void {
    this.etapa.set(etapa);
    this.contrasena.set('');
  }
}
