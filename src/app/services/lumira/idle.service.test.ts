/*
 * Tests `IdleService` with fake timers, so that minutes of idleness pass at once. Sign-out and
 * navigation are replaced by mocks whose calls are counted. Time moves in two ways: advancing the
 * timers also moves the clock, while `dormir` moves the clock alone.
 */
import { TestBed } from '@angular/core/testing';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { MenuLogin } from '@app/commons/sesion/menu-login';
import { IdleService } from './idle.service';

describe('the inactivity watch', () => {
  const logout = vi.fn();
  const raiz = vi.fn(() => Promise.resolve(true));
  let vigia: IdleService;

  const tocar = () => document.dispatchEvent(new Event('touchstart'));
  /** The phone sleeps: the clock goes on, the timers don't. */
  const dormir = (segundos: number) => vi.setSystemTime(Date.now() + segundos * 1000);

  beforeEach(() => {
    // Comes before the service is created and started, so that its clock and timers are the fake
    // ones.
    vi.useFakeTimers();
    logout.mockClear();
    raiz.mockClear();
    TestBed.configureTestingModule({
      providers: [
        { provide: MenuLogin, useValue: { logout } },
        { provide: Navegacion, useValue: { raiz } },
      ],
    });
    vigia = TestBed.inject(IdleService);
  });
  afterEach(() => vi.useRealTimers());

  it('signs out one second after the idle time, and counts again', () => {
    vigia.start(300, true);
    // The limit is 301,000 ms, which leaves 100 ms to go.
    vi.advanceTimersByTime(300_900);
    expect(logout).not.toHaveBeenCalled();
    vi.advanceTimersByTime(100);
    expect(logout).toHaveBeenCalledOnce();
    expect(raiz).toHaveBeenCalledWith('login');
    // Another full limit without a new `start`: signing out has set the count going again.
    vi.advanceTimersByTime(301_000);
    expect(logout).toHaveBeenCalledTimes(2);
  });

  it('starts from zero with a touch in the last second', () => {
    vigia.start(300, true);
    vi.advanceTimersByTime(300_500);
    tocar();
    // 601,000 ms in all, but the touch at 300,500 moved the end to 601,500.
    vi.advanceTimersByTime(300_500);
    expect(logout).not.toHaveBeenCalled();
  });

  it('signs out at the first touch after a long sleep', () => {
    vigia.start(300, true);
    dormir(3600);
    // No timer has fired, so it is the touch itself that finds the time used up.
    tocar();
    expect(logout).toHaveBeenCalledOnce();
  });

  it('signs out when the app comes back to the front', () => {
    vigia.start(300, true);
    dormir(3600);
    document.dispatchEvent(new Event('visibilitychange'));
    expect(logout).toHaveBeenCalledOnce();
  });

  it('leads to the sign-in page once, however often a wallet page has started it', () => {
    for (let veces = 0; veces < 10; veces++) vigia.start(60);
    // Longer than three limits of 61 seconds, so ten leftover timers, or one that rearmed itself,
    // would show as further calls.
    vi.advanceTimersByTime(200_000);
    expect(raiz).toHaveBeenCalledOnce();
    expect(logout).not.toHaveBeenCalled();
  });
});
