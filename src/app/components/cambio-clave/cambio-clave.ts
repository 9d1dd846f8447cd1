/*
 * Leads a member through the current password, the new one and its confirmation, then sends the
 * change. Each submission goes to siguientePaso, which decides without side effects; this class
 * carries the decision out with calls, messages and a new stage. Going back to the first stage
 * clears the digits, and terminar() shuts the pad for good. Subclasses supply the way out and what
 * follows a failed change, and call contadorConfirmarClave with the member.
 */
import { computed, DestroyRef, Directive, inject, signal, viewChild } from '@angular/core';
import { comprobar } from '@app/commons/confirmacion/comprobar';
import { fallo, rechazado } from '@app/commons/mensajemodal/mensajes-comunes';
import type { Mensaje } from '@app/commons/mensajemodal/mensaje';
import { MensajeService } from '@app/commons/mensajemodal/mensaje.service';
import { bastaLaRespuesta, juzgarOrden } from '@app/commons/ordenes/veredicto';
import { leer } from '@app/commons/respuestas/lectura';
import { esRechazo, traeCodigoDeError } from '@app/commons/respuestas/respuesta';
import { Ocupado } from '@app/commons/sesion/ocupado';
import { TecladoClave } from '../teclado-clave/teclado-clave';
import type { Usuario } from '@app/models/usuario';
import { SeguridadService } from '@app/services/security/seguridad.service';
import { avisoDeRechazo, siguientePaso, type Etapa } from './etapas';
import { verificandoClave, cambioEnDuda, claveCambiada, sinIntentos } from './mensajes';

/**
 * Keyed by the stage names, so a new stage does not compile until it has a title.
 */
const titulos: Record<Etapa['nombre'], string> = {
  actual: 'Ingresa tu contraseña actual',
  nueva: 'Registra tu nueva contraseña',
  confirmacion: 'Confirma tu nueva contraseña',
};

/**
 * Passed with the messages that end a sent change; "as const" keeps the literal type that the
 * options ask for.
 */
const finDelCambio = { cierre: 'tras leer' } as const;

/** The steps of a change of password, be it demanded by the sign-in or wished by the member. */
@Directive()
export abstract class CambioClave {
  private readonly mensajes = inject(MensajeService);
  private readonly seguridad = inject(SeguridadService);
  /**
   * Not required: the pad may be missing from the view, and then there is nothing to focus.
   */
  private readonly teclado = viewChild(TecladoClave);
  private readonly ocupado = new Ocupado();
  /**
   * Never set back to false: after the end, only a new instance can start another change.
   */
  private readonly terminado = signal(false);
  /**
   * Counts refusals over the whole life of the page; starting over does not reset it, or the limit
   * could be dodged.
   */
  private contadorIntentos = 0;

  protected readonly pagina = inject(DestroyRef);
  protected readonly etapa = signal<Etapa>({ nombre: 'actual' });
  protected readonly titulo = computed(() => titulos[this.etapa().nombre]);
  protected readonly contrasena = signal('');
  protected readonly bloqueado = computed(() => this.ocupado.activo() || this.terminado());

  /** Settles once the member has been told the end of the last change that was sent. */
  protected cambioContado = Promise.resolve();

  /** The route to which the last message leads, if any. */
  protected abstract readonly salida?: string;
  /** What follows a change that has failed, or whose answer was lost. */
  protected abstract readonly trasUnaFalla: 'reintentar' | 'terminar';

  ionViewDidEnter(): void {
    this.teclado()?.enfocar();
  }

  protected contadorConfirmarClave(usuario: Usuario): Promise<void> {
    return this.ocupado.correr(async () => {
      // A submission that arrives after the end must not send anything.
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
          // Kept in a field before it is awaited, so that a subclass can wait for the outcome. It
          // is returned as well, to keep the pad shut until then.
          this.cambioContado = this.continuarConfirmar(usuario, paso);
          return this.cambioContado;
      }
    });
  }

  protected reiniciarClave(): void {
    this.pasar({ nombre: 'actual' });
  }

  /** All that is left is the way out. */
  protected terminar(mensaje: Mensaje, opciones?: typeof finDelCambio): void {
    // Set before the message shows, so the pad stays shut when the run ends.
    this.terminado.set(true);
    // The spread comes first, so the navigation set here wins over any in the message.
    this.mensajes.mostrarMensaje(
      { ...mensaje, MetodoNavegacion: 'root', NavegarPagina: this.salida },
      opciones,
    );
  }

  private reintentar(mensaje: Mensaje, opciones?: typeof finDelCambio): void {
    this.reiniciarClave();
    this.mensajes.mostrarMensaje(mensaje, opciones);
  }

  private async verificarClaveActual(usuario: Usuario, claveActual: string): Promise<void> {
    const comprobacion = await this.mensajes.mientras(
      verificandoClave,
      comprobar(this.seguridad.verificarClaveActual(usuario, claveActual)),
    );
    // After the page has gone, the result of this check matters to nobody. continuarConfirmar has
    // no such test on purpose, since a sent change may have taken effect.
    if (this.pagina.destroyed) return;
    switch (comprobacion.tipo) {
      case 'confirmada':
        // The password that was checked travels in the stage, because pasar() empties the field
        // and the change needs it later.
        return this.pasar({ nombre: 'nueva', claveActual });
      case 'fallida':
        return this.terminar(fallo(comprobacion.falla));
      case 'rechazada': {
        // Raised before the call, so the first refusal passes 1. Refusals 1 to 3 show the back
        // end's text, 4 shows the last warning, and 5 gives undefined, which ends the change.
        const aviso = avisoDeRechazo(++this.contadorIntentos, comprobacion.texto);
        return aviso ? this.reintentar(aviso) : this.terminar(sinIntentos);
      }
    }
  }

  /** Its end is also told to a member who has left the page: they must know which password holds. */
  private async continuarConfirmar(
    usuario: Usuario,
    { claveActual, claveNueva }: { claveActual: string; claveNueva: string },
  ): Promise<void> {
    const veredicto = juzgarOrden(
      await leer(this.seguridad.actualizarClave(usuario, claveActual, claveNueva)),
      {
        prueba: bastaLaRespuesta,
        // An answer that carries an error code counts as a refusal too, so that it is not taken
        // for a change that was made.
        rechaza: (respuesta) => esRechazo(respuesta) || traeCodigoDeError(respuesta),
      },
    );
    switch (veredicto.tipo) {
      case 'hecha':
        return this.terminar(claveCambiada, finDelCambio);
      case 'rechazada':
        return this.reintentar(rechazado(veredicto.texto), finDelCambio);
      case 'fallida':
        // The values of trasUnaFalla are the names of two methods here, called by that name.
        // Renaming reintentar or terminar means changing the type and the subclasses as well.
        return this[this.trasUnaFalla](fallo(veredicto.falla), finDelCambio);
      case 'desconocida':
        return this[this.trasUnaFalla](cambioEnDuda, finDelCambio);
    }
  }

  private pasar(etapa: Etapa): void {
    this.etapa.set(etapa);
    // Each stage starts with an empty field, or the confirmation would already hold the new
    // password. A warning about length does not come through here, so its digits stay.
    this.contrasena.set('');
  }
}
