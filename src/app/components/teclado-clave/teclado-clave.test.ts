/*
 * Checks in the rendered keypad that the size of the dots remembers a cleared password.
 */
import { TestBed } from '@angular/core/testing';
import { TecladoClave } from './teclado-clave';

it('shows smaller dots after a password that was cleared', async () => {
  const teclado = TestBed.createComponent(TecladoClave);
  const puntos = (teclado.nativeElement as HTMLElement).querySelector<HTMLElement>('.puntos')!;
  for (const [clave, tamanio] of [
    ['1234', '25px'],
    ['', '20px'],
    ['1', '20px'],
  ] as const) {
    // One component takes all three values in order; a fresh one would show "1" at 25px.
    teclado.componentRef.setInput('clave', clave);
    await teclado.whenStable();
    expect(puntos.style.fontSize).toBe(tamanio);
  }
});
