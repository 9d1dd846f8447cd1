import { Injectable } from '@angular/core';

/** The key string that the back end gives each session. The sign-in fills it, and nothing reads it. */
@Injectable({ providedIn: 'root' })
export class ClaveSeguridadModel {
  private objClave?: string;

  getObjClave(): string | undefined {
    return this.objClave;
  }

  setObjClave(clave: string | undefined): void {
    this.objClave = clave;
  }

  vaciarObjClave(): void {
    this.objClave = undefined;
  }
}
