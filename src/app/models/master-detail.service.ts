import { Injectable } from '@angular/core';

/** One value, handed from one page to the next. */
@Injectable({ providedIn: 'root' })
export class MasterDetailService {
  private destn?: unknown;

  getDestn(): unknown {
    return this.destn;
  }

  setDestn(valor: unknown): void {
    this.destn = valor;
  }
}
