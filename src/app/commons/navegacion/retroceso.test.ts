/*
 * Presses the back button twice with nothing open beneath and counts the calls that close the app.
 * Stubs stand in for the phone's button and the current page, and fake timers set the gap between
 * the presses.
 */
import { TestBed } from '@angular/core/testing';
import type { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { BotonAtras } from '@app/plataforma/boton-atras';
import { Navegacion } from './navegacion.service';
import { Retroceso } from './retroceso';

describe('the back button with no page beneath', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  it.each([
    ['closes the app at the second press', 'home', 1999, 1],
    ['does not after two seconds', 'home', 2000, 0],
    ['does nothing on another page', 'login', 100, 0],
  ])('%s', async (_caso, pagina, espera, salidas) => {
    // Does nothing until backButtonEvent registers its listener through escuchar, which puts the
    // real handler here; so that call must come before the first press.
    let pulsar = () => Promise.resolve();
    const salirDeLaApp = vi.fn();
    const escuchar = (alPulsar: typeof pulsar) => (pulsar = alPulsar);
    TestBed.configureTestingModule({
      providers: [
        { provide: BotonAtras, useValue: { escuchar, salirDeLaApp } },
        { provide: Navegacion, useValue: { pagina: () => pagina } },
      ],
    });
    const paginas = { canGoBack: () => false } as IonRouterOutlet;
    TestBed.inject(Retroceso).backButtonEvent(paginas);

    await pulsar();
    expect(salirDeLaApp).not.toHaveBeenCalled();
    // Moves the faked Date.now too.
    vi.advanceTimersByTime(espera);
    await pulsar();
    expect(salirDeLaApp).toHaveBeenCalledTimes(salidas);
  });
});
