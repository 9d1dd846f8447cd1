import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { juzgarOrden, type Criterio, type Veredicto } from '@app/commons/ordenes/veredicto';
import type { Falla } from '@app/commons/respuestas/falla';
import { leer, type Lectura } from '@app/commons/respuestas/lectura';
import {
  FerroxService,
  type CabecerasFerrox,
  type RespuestaFerrox,
} from '@app/services/ferrox/ferrox.service';

/** How a transaction at the authorizer has ended, and what that has said of it. */
export type Transaccion = Veredicto<RespuestaFerrox, RespuestaFerrox> & { texto: string };

const porCodigo: Criterio<RespuestaFerrox, RespuestaFerrox> = {
  prueba: (respuesta) => String(respuesta.codigo) === '200' && respuesta,
  // One that has broken down without a word may have done so after the money was moved.
  rechaza: ({ codigo, mensaje }) =>
    !!codigo && String(codigo) !== '200' && !(/^5\d\d$/.test(String(codigo)) && !mensaje),
};

export const textoDeFalla = ({ error }: Falla): string =>
  (error as { mensajeError?: string } | null)?.mensajeError ?? '';

export function juzgarTransaccion(lectura: Lectura<RespuestaFerrox | null>): Transaccion {
  const texto = lectura.ok ? (lectura.valor?.mensaje ?? '') : textoDeFalla(lectura.falla);
  return { ...juzgarOrden(lectura, porCodigo), texto };
}

/** Runs a transaction at the authorizer, after the sign-in that each one needs. */
@Injectable({ providedIn: 'root' })
export class Autorizador {
  private readonly ferrox = inject(FerroxService);

  async transar(
    transaccion: (cabeceras: CabecerasFerrox) => Observable<RespuestaFerrox | null>,
  ): Promise<Transaccion> {
    const ingreso = await leer(this.ferrox.autenticar());
    // However the sign-in has failed, the transaction has not left.
    if (!ingreso.ok)
      return { tipo: 'fallida', falla: ingreso.falla, texto: textoDeFalla(ingreso.falla) };
    if (ingreso.valor?.resultado !== 'OK') {
      return { tipo: 'rechazada', respuesta: {}, texto: ingreso.valor?.mensajeError ?? '' };
    }
    return juzgarTransaccion(await leer(transaccion(this.ferrox.definirHeader(ingreso.valor))));
  }
}
