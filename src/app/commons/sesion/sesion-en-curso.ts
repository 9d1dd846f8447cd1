import { Injectable } from '@angular/core';

/** Tells whether the session of some earlier moment is still the running one. */
@Injectable({ providedIn: 'root' })
export class SesionEnCurso {
  private salidas = 0;

  terminar(): void {
    this.salidas++;
  }

  /** Gives a test that holds until the next sign-out. */
  vigencia(): () => boolean {
    const salidas = this.salidas;
    return () => salidas === this.salidas;
  }
}
