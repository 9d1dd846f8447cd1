import { Observable, ReplaySubject, share } from 'rxjs';

/**
 * The stream that every back-end call gives: the request leaves at the first subscription, once for
 * all subscribers, and goes on when the page that asked has gone. Once `vigente` no longer holds the
 * stream stays silent: what was asked for one member never reaches a page of the next.
 */
export function unaRespuesta<T>(
  peticion: Observable<T>,
  vigente: () => boolean = () => true,
): Observable<T> {
  const enviada = peticion.pipe(
    share({
      connector: () => new ReplaySubject<T>(1),
      // `shareReplay` would send again after a failure, and the first request may have moved money.
      resetOnError: false,
      resetOnComplete: false,
      resetOnRefCountZero: false,
    }),
  );
  return new Observable((oyente) =>
    enviada.subscribe({
      next: (respuesta) => vigente() && oyente.next(respuesta),
      error: (falla: unknown) => vigente() && oyente.error(falla),
      complete: () => vigente() && oyente.complete(),
    }),
  );
}
