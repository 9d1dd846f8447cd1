/*
 * Keeps one settlement account in a signal shared by the whole app. It is undefined until an
 * account is set and again once it is emptied; readers get a read-only view, so changes go through
 * the methods.
 */
import { Injectable, signal } from '@angular/core';

/** The account into which a merchant's sales are settled. */
export interface CuentaLumira {
  descripcion?: string;
  numCuentadestinoTransaccion: string;
  numCuentadestinoLiquidacion: string;
  created: string;
  cuentaDestinoId: number | string;
  tipoProductoDest: string;
}

@Injectable({ providedIn: 'root' })
export class CuentalumiraModel {
  private readonly objCuentalumira = signal<CuentaLumira | undefined>(undefined);

  readonly getObjCuentaLumira = this.objCuentalumira.asReadonly();

  setObjCuentaLumira(cuenta: CuentaLumira | undefined): void {
    this.objCuentalumira.set(cuenta);
  }

  vaciarObjCuentaLumira(): void {
    this.objCuentalumira.set(undefined);
  }
}
