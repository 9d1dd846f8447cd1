import { inject, Injectable } from '@angular/core';
import { AppConfig } from '../config/app-config';
import { Dialogos } from '../dialogos/dialogos.service';
import { MensajeService } from '../mensajemodal/mensaje.service';
import { fallo } from '../mensajemodal/mensajes-comunes';
import { errorHacia } from '../ordenes/mensajes';
import type { Confirmacion, PedidoConfirmacion, PedidoDePrueba, Prueba } from './confirmacion';

const clave = async () => (await import('../validar-clave/validar-clave.page')).ValidarClavePage;
const codigo = async () => (await import('../validar-otp/validar-otp.page')).ValidarOtpPage;

/** Has the member confirm an operation, with the password or with a code that is sent. */
@Injectable({ providedIn: 'root' })
export class ConfirmacionService {
  private readonly dialogos = inject(Dialogos);
  private readonly mensajes = inject(MensajeService);
  private readonly config = inject(AppConfig).configuracion;

  async confirmar({ titulo, metodo, ...delCodigo }: PedidoConfirmacion): Promise<Confirmacion> {
    const conClave = (metodo ?? this.config.metodoValClave) === 'clave';
    const dialogo = this.dialogos.abrir<Confirmacion>(conClave ? clave : codigo, {
      nombre: titulo,
      clase: 'dialogo-pantalla',
      propiedades: conClave ? {} : delCodigo,
    });
    const fin = await dialogo.fin;
    return fin.modo === 'respondido' ? fin.respuesta : { tipo: 'cancelada' };
  }

  /** The same, but tells why there is no proof, and then gives nothing. */
  async pedirPrueba(pedido: PedidoDePrueba): Promise<Prueba | undefined> {
    const { salida, sinIntentos = 'Excedió el número de intentos.', ...confirmacion } = pedido;
    const respuesta = await this.confirmar(confirmacion);
    if (respuesta.tipo === 'confirmada') return { otp: respuesta.otp };
    if (respuesta.tipo === 'demasiados intentos') {
      await this.mensajes.mostrarMensaje(errorHacia(salida, { Mensaje: sinIntentos })).concluido;
    }
    if (respuesta.tipo === 'fallida') {
      await this.mensajes.mostrarMensaje(fallo(respuesta.falla)).concluido;
    }
    return undefined;
  }
}
