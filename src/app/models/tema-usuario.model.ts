/*
 * Hands out a theme whose background is read from the app's configuration at the moment of the
 * call, and keeps a stored theme and a list of entities in signals beside it. Storing a theme
 * leaves the configuration alone, so what gets painted does not change.
 */
import { inject, Injectable, signal } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';

export interface TemaUsuario {
  navFondoColor: string;
  navTextoColor?: string;
}

export interface Entidad {
  name: string;
  cBpartnerId: number | string;
  adCBpartnerVO?: { contenidoFondoColor?: string; navTextoColor?: string };
}

/** The colours that the pages paint themselves with. */
@Injectable({ providedIn: 'root' })
export class TemaUsuarioModel {
  private readonly config = inject(AppConfig);
  /**
   * The initial value comes from `getObjTema`, which reads `config`, so this field must stay below
   * that one.
   */
  private readonly objTemaDos = signal<TemaUsuario>(this.getObjTema());
  private readonly objEntidad = signal<Entidad[]>([]);

  /** Always the active colour, whatever `setObjTema` has stored. */
  getObjTema(): TemaUsuario {
    // `navTextoColor` is left out, so text painted from this theme keeps its inherited colour.
    return { navFondoColor: this.config.getColorActivo() };
  }

  /** Nothing paints with it. */
  readonly getObjTemaDos = this.objTemaDos.asReadonly();

  setObjTema(tema: TemaUsuario): void {
    this.objTemaDos.set(tema);
  }

  readonly getObjEntidad = this.objEntidad.asReadonly();

  setObjEntidad(entidades: Entidad[]): void {
    this.objEntidad.set(entidades);
  }

  vaciarObjTema(): void {
    // Takes the active colour of this moment, which may differ from the one at construction.
    this.objTemaDos.set(this.getObjTema());
    this.objEntidad.set([]);
  }
}
