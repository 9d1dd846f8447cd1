import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { AppConfig } from '@app/commons/config/app-config';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { CodigoOTPService, type MensajeSMS } from '../commons/codigo-otp.service';
import { ids } from '../cuerpo';

export interface RespuestaCodigoRetiro extends Respuesta {
  /** `codigoOtp` is what the member collects the cash with. */
  sedpeGenerarOTPDTO?: { codigoOtp?: string | null } | null;
}

export interface RespuestaVigencia extends Respuesta {
  /** `valor` is in minutes. */
  admSystemVariablesVO?: { valor?: number | string | null } | null;
}

/** Codes with which members withdraw cash, and text messages. */
@Injectable({ providedIn: 'root' })
export class CodigootpService {
  private readonly directa = inject(OperacionDirecta);
  private readonly mensajeria = inject(CodigoOTPService);
  private readonly config = inject(AppConfig).configuracion;

  /** Makes a code for withdrawing an amount from an account. */
  GenerarOTP_Retiro(
    { numeroProducto, montoTrn }: { numeroProducto: string; montoTrn: number },
    usuario: Usuario,
  ): Observable<RespuestaCodigoRetiro> {
    const sedpeGenerarOTPDTO = {
      userId: usuario.userId,
      ...ids(usuario),
      tipoIdentif: usuario.tipoIdentificacion,
      identificacion: usuario.identificacion,
      numeroProducto,
      tipoTransaccion: 'RT',
      canalServicio: this.config.OrigenOperacion,
      montoTrn,
      numeroCelular: usuario.mobile,
    };
    // Public, although it carries the member.
    return this.directa.enviar(
      'cli-sedpe/op-sedpe-pservice',
      { tipoOperacion: 8, sedpeGenerarOTPDTO, usuario },
      // The code can't be had again, and waits for the member's return.
      { trasLaSalida: true },
    );
  }

  /** No screen calls it; they use `CodigoOTPService`. */
  enviarSMS(sms: MensajeSMS, usuario: Usuario): Observable<Respuesta> {
    return this.mensajeria.enviarSMS(sms, usuario);
  }

  /** Sends a code through the second gateway. No screen calls it. */
  enviarOTP_SMS({ destino, asunto, mensaje }: MensajeSMS, usuario: Usuario): Observable<Respuesta> {
    const cuerpo = { destino, mensaje: { asunto, mensaje }, servicio: { metodoEnvio: 'sms' } };
    return this.directa.enviar(
      'vtu/sms-service',
      { cuerpo, usuario },
      { usuario, reservada: true },
    );
  }

  /** How long a withdrawal code can be used. */
  tiempoCodOTP(usuario: Usuario): Observable<RespuestaVigencia> {
    const admSystemVariablesVO = {
      ...ids(usuario),
      isactive: 'Y',
      systemVariable: 'TIEMPO_EXP_OTP',
    };
    const objetoVO = { ...ids(usuario), identification: usuario.identificacion };
    return this.directa.enviar(
      'congen/csv-service',
      { admSystemVariablesVO, objetoVO, usuario },
      { usuario },
    );
  }
}
