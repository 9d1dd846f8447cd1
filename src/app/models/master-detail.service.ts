import { Injectable } from '@angular/core';

/**
 * One value, handed from one page to the next. No page uses it: use `Entrega`, which forgets what it
 * has handed on.
 */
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
