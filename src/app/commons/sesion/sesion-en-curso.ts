import { inject, Injectable, signal, untracked } from '@angular/core';
import { UsuarioModel } from '@app/models/usuario.model';

/**
 * Tells whether the session of some earlier moment is still the running one, and whether its member has
 * been let into the app.
 */
@Injectable({ providedIn: 'root' })
export class SesionEnCurso {
  private readonly usuario = inject(UsuarioModel);
  private readonly cuenta = signal(0);
  private readonly entrada = signal(false);
  private ingresos = 0;

  /** How often somebody, or nobody, has been signed out. */
  readonly salidas = this.cuenta.asReadonly();
  /** Shut from the password on, until the member has nothing left to prove. */
  readonly abierta = this.entrada.asReadonly();

  /** Tells this sign-in from every other, those from before a reload among them. */
  get sello(): string {
    return `${performance.timeOrigin}/${this.ingresos}`;
  }

  abrir(): void {
    this.entrada.set(true);
  }

  /** Somebody has given a password, and has proved nothing else yet. */
  cerrar(): void {
    this.entrada.set(false);
    this.ingresos++;
  }

  terminar(): void {
    this.cerrar();
    this.cuenta.update((salidas) => salidas + 1);
  }

  /** Gives a test that holds until the next sign-out. */
  vigencia(): () => boolean {
    // An effect that makes a call must not run again at the next sign-out.
    const salidas = untracked(this.cuenta);
    return () => salidas === untracked(this.cuenta);
  }

  /** The same for a member's calls. Those that go out while nobody is signed in stay good. */
  vigenciaDelSocio(): () => boolean {
    return untracked(this.usuario.getObjUsu) ? this.vigencia() : () => true;
  }
}
