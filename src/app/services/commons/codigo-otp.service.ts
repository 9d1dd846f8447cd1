import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { Respuesta } from '@app/commons/respuestas/respuesta';
import type { Usuario } from '@app/models/usuario';
import { OperacionDirecta } from '../clientes/operacion-directa.service';
import { ids } from '../cuerpo';

export interface MensajeSMS {
  /** Mobile number. */
  destino: string;
  asunto: string;
  mensaje: string;
}

/** Confirmation codes and text messages, sent for a signed-in member. */
@Injectable({ providedIn: 'root' })
export class CodigoOTPService {
  private readonly directa = inject(OperacionDirecta);

  enviarSMS({ destino, asunto, mensaje }: MensajeSMS, usuario: Usuario): Observable<Respuesta> {
    return this.directa.enviar(
      'envios-sms/mensajes-service',
      { destino, asunto, mensaje, usuario },
      // The text of a money order's notice holds its claim code.
      { usuario, reservada: true },
    );
  }

  /** Has a code sent to the member's phone and e-mail. `codMotivo` tells what it is to confirm. */
  generarOTP(usuario: Usuario, codMotivo?: string): Observable<Respuesta> {
    // Public, although it carries the member.
    return this.directa.enviar('publico/enviar-sms-otp-service', {
      usuario,
      ...ids(usuario),
      destino: usuario.mobile,
      longitudOTP: 5,
      mensaje: 'Tu código de confirmación es: ',
      canalServicio: usuario.origenOperacion,
      socioNegocio: '01',
      puntoVenta: '1',
      enviaMail: 'Y',
      enviaSMS: 'Y',
      codMotivo,
    });
  }
}
