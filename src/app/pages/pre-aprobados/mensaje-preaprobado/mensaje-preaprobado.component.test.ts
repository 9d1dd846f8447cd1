/*
 * Renders the pop-over with a mocked dialogue, checks its text, then clicks one button per case
 * and expects exactly one answer with the matching boolean.
 */
import { TestBed } from '@angular/core/testing';
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { MensajePreaprobadoComponent } from './mensaje-preaprobado.component';

it.each([
  ['CANCELAR', false],
  ['CONFIRMAR', true],
])('%s answers %s to the amount that is shown', async (nombre, respuesta) => {
  const responder = vi.fn();
  TestBed.configureTestingModule({ providers: [{ provide: Dialogo, useValue: { responder } }] });
  const mensaje = TestBed.createComponent(MensajePreaprobadoComponent);
  await mensaje.whenStable();
  const raiz = mensaje.nativeElement as HTMLElement;
  // The dot matches no line break, so the name and the amount must share one line of the text.
  expect(raiz.textContent).toMatch(/VELORA le informa.*\$1,500,000\.00/);
  [...raiz.querySelectorAll('ion-button')]
    .find((boton) => boton.textContent.includes(nombre))!
    .click();
  expect(responder).toHaveBeenCalledExactlyOnceWith({ respuesta });
});
