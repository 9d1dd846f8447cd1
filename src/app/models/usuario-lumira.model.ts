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

type Saldo = number | string | null;

/** What the wallet pages know of the member, and of the phone. */
@Injectable({ providedIn: 'root' })
export class UsuarioLumiraModel {
  private readonly usuario = signal<ClienteLumira | null>(null);
  private readonly device = signal<DatosEquipo | null>(null);
  private readonly idOperacionRetiro = signal<string | null>(null);
  private readonly saldoLumira = signal<Saldo>(null);
  private titular?: string;
  private readonly guardados = new Map<string | undefined, [id: string | null, saldo: Saldo]>();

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

  setSaldoLumira(saldo: Saldo): void {
    this.saldoLumira.set(saldo);
  }

  /** Each member's withdrawal and balance wait for them, and nobody else sees anything of them. */
  cambiarTitular(username: string): void {
    this.guardados.set(this.titular, [this.idOperacionRetiro(), this.saldoLumira()]);
    this.titular = username;
    const [id, saldo] = this.guardados.get(username) ?? [null, null];
    this.idOperacionRetiro.set(id);
    this.saldoLumira.set(saldo);
  }
}
