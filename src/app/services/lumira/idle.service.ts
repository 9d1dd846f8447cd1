import { DestroyRef, inject, Injectable } from '@angular/core';
import { AppConfig } from '@app/commons/config/app-config';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { MenuLogin } from '@app/commons/sesion/menu-login';

const actividad = [
  'mousemove',
  'mousedown',
  'keydown',
  'wheel',
  'touchstart',
  'touchmove',
  'scroll',
];

/**
 * Ends a session that nobody uses. It goes by the clock and not by counting, because timers stand
 * still while the phone keeps the app in the background.
 */
@Injectable({ providedIn: 'root' })
export class IdleService {
  private readonly config = inject(AppConfig);
  private readonly menuLogin = inject(MenuLogin);
  private readonly navegacion = inject(Navegacion);

  private limite = Infinity;
  private alVencer: () => void = () => undefined;
  private ultimaActividad = 0;
  private temporizador?: ReturnType<typeof setTimeout>;
  private escuchando = false;
  private readonly fin = new AbortController();

  constructor() {
    inject(DestroyRef).onDestroy(() => {
      this.fin.abort();
      clearTimeout(this.temporizador);
    });
  }

  /**
   * Starts to watch, or to watch anew with another limit. The wallet's pages leave `cerrando` out:
   * theirs only opens the sign-in page, which signs out.
   */
  start(segundos: number, cerrando = false): void {
    // One more second, in which activity still saves the session.
    this.limite = (segundos + 1) * 1000;
    this.alVencer = () => {
      if (cerrando) {
        this.cerrarSesion();
        this.reset();
      } else {
        void this.navegacion.raiz('login');
      }
    };
    this.escuchar();
    this.reset();
  }

  /** Counts from now. */
  reset(): void {
    this.ultimaActividad = Date.now();
    this.esperar();
  }

  cerrarSesion(): void {
    this.config.setColorActivo('tivraAgil');
    this.menuLogin.logout();
    void this.navegacion.raiz('login');
  }

  private escuchar(): void {
    if (this.escuchando) return;
    this.escuchando = true;
    const { signal } = this.fin;
    for (const evento of actividad) {
      const opciones = { capture: true, passive: true, signal };
      document.addEventListener(evento, () => this.anotar(), opciones);
    }
    document.addEventListener('visibilitychange', () => this.revisar(), { signal });
  }

  private anotar(): void {
    // The first touch after a long sleep comes too late.
    if (!this.revisar()) this.ultimaActividad = Date.now();
  }

  /** Ends the session if its time is up, and tells whether it did. */
  private revisar(): boolean {
    if (!this.temporizador || Date.now() - this.ultimaActividad < this.limite) return false;
    clearTimeout(this.temporizador);
    this.temporizador = undefined;
    this.alVencer();
    return true;
  }

  private esperar(): void {
    clearTimeout(this.temporizador);
    const falta = this.ultimaActividad + this.limite - Date.now();
    this.temporizador = setTimeout(() => {
      if (!this.revisar()) this.esperar();
    }, falta);
  }
}
