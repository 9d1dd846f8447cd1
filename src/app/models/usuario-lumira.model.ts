import { Injectable, signal } from '@angular/core';
import type { DatosEquipo } from '@app/plataforma/equipo';

/** The wallet's customer as the partner keeps it. */
export interface ClienteLumira {
  cliente: {
    id?: number | string;
    nombres?: string;
    apellidos?: string;
    correoElectronico?: string;
    /** "Bloqueado" shuts the wallet. */
    estado?: string;
  };
  /** The first one is the wallet. */
  ahorros: {
    idCuenta?: number | string;
    ahorroId?: number | string;
    clienteId?: number | string;
    /** "CambioHuella" while it is tied to another phone. */
    estado?: string;
  }[];
}

/** What the wallet pages know of the member, and of the phone. */
@Injectable({ providedIn: 'root' })
export class UsuarioLumiraModel {
  private readonly usuario = signal<ClienteLumira | null>(null);
  private readonly device = signal<DatosEquipo | null>(null);
  private readonly idOperacionRetiro = signal<string | null>(null);
  private readonly saldoLumira = signal<number | string | null>(null);
  private titular?: string;

  readonly getUsuarioLumira = this.usuario.asReadonly();

  setUsuarioLumira(cliente: ClienteLumira | null): void {
    this.usuario.set(cliente);
  }

  /** Nothing reads it: requests take the phone from `Equipo`. */
  readonly getUsuarioDevice = this.device.asReadonly();

  setUsuarioDevice(equipo: DatosEquipo): void {
    this.device.set(equipo);
  }

  /** The cash withdrawal in progress. */
  readonly getIdOperacion = this.idOperacionRetiro.asReadonly();

  setIdOperacion(id: string | null): void {
    this.idOperacionRetiro.set(id);
  }

  readonly getSaldoLumira = this.saldoLumira.asReadonly();

  setSaldoLumira(saldo: number | string | null): void {
    this.saldoLumira.set(saldo);
  }

  /** Withdrawal and balance outlive a sign-out, but not the arrival of another member. */
  cambiarTitular(username: string): void {
    if (username === this.titular) return;
    this.titular = username;
    this.idOperacionRetiro.set(null);
    this.saldoLumira.set(null);
  }
}
