import { inject, Injectable, signal } from '@angular/core';
import type { LineaDax } from './linea-dax';
import type { RespuestaIngreso } from './usuario';
import { UsuarioLumiraModel } from './usuario-lumira.model';

/** The wallet switch: on, off, announced as coming soon, or on with a welcome for newcomers. */
export type SorelActivo = 'Y' | 'N' | 'P' | 'A';

/** Who is signed in, and what this sign-in may see. */
@Injectable({ providedIn: 'root' })
export class UsuarioModel {
  private readonly usuarioLumira = inject(UsuarioLumiraModel);

  private readonly objUsuario = signal<RespuestaIngreso | undefined>(undefined);
  private readonly mostrarAnuncios = signal(true);
  private readonly mostrarMarketplace = signal(true);
  private readonly sorelActivo = signal<SorelActivo | undefined>(undefined);
  private readonly trjCreditoDax = signal<LineaDax | undefined>(undefined);
  /** Where the phone's internet address lies; known in local-terminal mode only. */
  private readonly ciudadLogin = signal<string | undefined>(undefined);
  private readonly regionLogin = signal<string | undefined>(undefined);
  private readonly latitude = signal<number | undefined>(undefined);
  private readonly longitude = signal<number | undefined>(undefined);

  /** Absent while nobody is signed in. */
  readonly getObjUsu = this.objUsuario.asReadonly();

  setObjUsu(ingreso: RespuestaIngreso | undefined): void {
    if (ingreso) this.usuarioLumira.cambiarTitular(ingreso.usuario.username);
    this.objUsuario.set(ingreso);
  }

  vaciarObjUsu(): void {
    this.objUsuario.set(undefined);
    this.trjCreditoDax.set(undefined);
  }

  readonly getMostrarAnuncios = this.mostrarAnuncios.asReadonly();

  setmostrarAnuncios(mostrar: boolean): void {
    this.mostrarAnuncios.set(mostrar);
  }

  readonly getMostrarMarketplace = this.mostrarMarketplace.asReadonly();

  setmostrarMarketplace(mostrar: boolean): void {
    this.mostrarMarketplace.set(mostrar);
  }

  readonly getSorelActivo = this.sorelActivo.asReadonly();

  setSorelActivo(activo: SorelActivo): void {
    this.sorelActivo.set(activo);
  }

  /** The branded credit line that the member chose last. */
  readonly getTrjCreditoDax = this.trjCreditoDax.asReadonly();

  setTrjCreditoDax(linea: LineaDax): void {
    this.trjCreditoDax.set(linea);
  }

  /** Nothing reads the place: the maps ask `Posicion`. */
  readonly getCiudad = this.ciudadLogin.asReadonly();

  setCiudad(ciudad: string): void {
    this.ciudadLogin.set(ciudad);
  }

  readonly getRegion = this.regionLogin.asReadonly();

  setRegion(region: string): void {
    this.regionLogin.set(region);
  }

  readonly getLatitude = this.latitude.asReadonly();

  setLatitude(latitud: number): void {
    this.latitude.set(latitud);
  }

  readonly getLongitude = this.longitude.asReadonly();

  setLongitude(longitud: number): void {
    this.longitude.set(longitud);
  }
}
