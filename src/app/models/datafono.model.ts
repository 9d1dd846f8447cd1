import { Injectable, signal } from '@angular/core';

/** A merchant's phone as the back end registered it for one point of sale. */
export interface Datafono {
  ibktrnDatafonoId: number | string;
  cBpartnerId: number | string;
  cBpartnerLocationId: number | string;
  celular: string;
  descripcion?: string;
}

@Injectable({ providedIn: 'root' })
export class DatafonoModel {
  private readonly objDatafono = signal<Datafono | undefined>(undefined);

  readonly getObjDatafono = this.objDatafono.asReadonly();

  setObjDatafono(datafono: Datafono): void {
    this.objDatafono.set(datafono);
  }

  vaciarObjDatafono(): void {
    this.objDatafono.set(undefined);
  }
}
