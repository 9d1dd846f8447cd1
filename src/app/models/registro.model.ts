import { Injectable, signal } from '@angular/core';

/** What a newcomer has entered so far, handed from page to page of the registration. */
export interface Registro {
  usuario?: string;
  [campo: string]: unknown;
}

@Injectable({ providedIn: 'root' })
export class registroModel {
  private readonly objRegistro = signal<Registro | undefined>(undefined);

  readonly getObjRegistro = this.objRegistro.asReadonly();

  setObjRegistro(registro: Registro): void {
    this.objRegistro.set(registro);
  }

  vaciarObjregistro(): void {
    this.objRegistro.set(undefined);
  }
}
