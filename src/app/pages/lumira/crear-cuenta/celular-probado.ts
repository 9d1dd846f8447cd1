import { inject, Injectable } from '@angular/core';
import { SesionEnCurso } from '@app/commons/sesion/sesion-en-curso';
import type { PruebaDeCelular } from '@app/services/lumira/apertura-lumira.service';

/**
 * Carries the proof of a mobile number to the pages that open the deposit with it. In an address its
 * code and token would stay in the history.
 */
@Injectable({ providedIn: 'root' })
export class CelularProbado {
  private readonly sesion = inject(SesionEnCurso);
  private guardada?: { prueba: PruebaDeCelular; vigente: () => boolean };

  guardar(prueba: PruebaDeCelular): void {
    this.guardada = { prueba, vigente: this.sesion.vigencia() };
  }

  /** None after a sign-out. */
  get prueba(): PruebaDeCelular | undefined {
    return this.guardada?.vigente() ? this.guardada.prueba : undefined;
  }
}
