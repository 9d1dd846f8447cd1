import { Injectable } from '@angular/core';
import type { Datos } from '@app/commons/datos';

export interface CodigoEntregado {
  readonly codigo: string;
  readonly datos: Datos;
  readonly llegada: number;
  /** Absent until the back end has told for how long codes are good. */
  vence?: number;
}

/** Milliseconds for which a code is kept whose end nobody could tell. */
const unDia = 86_400_000;

/**
 * The withdrawal codes that members can still use, newest first. They outlive their page and the session,
 * which may end while the member is on the way to the cash. Only in memory, and each member gets their own.
 */
@Injectable({ providedIn: 'root' })
export class CodigosEntregados {
  private readonly porSocio = new Map<string, CodigoEntregado[]>();

  guardar(username: string, codigo: string, datos: Datos): void {
    const entregado = { codigo, datos, llegada: Date.now() };
    this.porSocio.set(username, [entregado, ...this.vigentes(username)]);
  }

  vigentes(username: string): CodigoEntregado[] {
    const entregados = this.porSocio.get(username) ?? [];
    return entregados.filter(({ llegada, vence = llegada + unDia }) => Date.now() < vence);
  }
}
