import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { resultadoDesconocido } from '@app/commons/ordenes/sin-comprobante';
import type { Falla } from '@app/commons/respuestas/falla';
import { leer, type Lectura } from '@app/commons/respuestas/lectura';
import {
  FerroxService,
  type CabecerasFerrox,
  type RespuestaFerrox,
} from '@app/services/ferrox/ferrox.service';

/** How a transaction at the authorizer has ended. */
export type Transaccion =
  | { ok: true; respuesta: RespuestaFerrox }
  | {
      ok: false;
      texto?: string;
      /** It may have been carried out all the same. */
      enDuda?: boolean;
    };

export const textoDeFalla = ({ error }: Falla): string | undefined =>
  (error as { mensajeError?: string } | null)?.mensajeError;

export function juzgarTransaccion(lectura: Lectura<RespuestaFerrox | null>): Transaccion {
  if (!lectura.ok) {
    const { falla } = lectura;
    return { ok: false, texto: textoDeFalla(falla), enDuda: resultadoDesconocido(falla) };
  }
  const respuesta = lectura.valor ?? {};
  if (String(respuesta.codigo) === '200') return { ok: true, respuesta };
  return { ok: false, texto: respuesta.mensaje, enDuda: !respuesta.codigo };
}

/** Runs a transaction at the authorizer, after the sign-in that each one needs. */
@Injectable({ providedIn: 'root' })
export class Autorizador {
  private readonly ferrox = inject(FerroxService);

  async transar(
    transaccion: (cabeceras: CabecerasFerrox) => Observable<RespuestaFerrox | null>,
  ): Promise<Transaccion> {
    const ingreso = await leer(this.ferrox.autenticar());
    if (!ingreso.ok) return { ok: false, texto: textoDeFalla(ingreso.falla) };
    if (ingreso.valor?.resultado !== 'OK') return { ok: false, texto: ingreso.valor?.mensajeError };
    return juzgarTransaccion(await leer(transaccion(this.ferrox.definirHeader(ingreso.valor))));
  }
}
