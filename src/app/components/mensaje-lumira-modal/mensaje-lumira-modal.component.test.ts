/*
 * Renders the message window in three layouts, each time with the same text and a list of one row,
 * and checks which parts appear. The list is passed even to "Mensaje", so its absence there is due
 * to the layout and not to missing data.
 */
import { TestBed } from '@angular/core/testing';
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { listaLumira } from './mensaje-lumira';
import { MensajeLumiraModalComponent } from './mensaje-lumira-modal.component';

it.each([
  ['Mensaje', true, false],
  ['Detalle', false, true],
  ['Completo', true, true],
])('the layout "%s" has the picture: %s, the list: %s', async (Ventana, imagen, lista) => {
  TestBed.configureTestingModule({ providers: [{ provide: Dialogo, useValue: {} }] });
  const ventana = TestBed.createComponent(MensajeLumiraModalComponent);
  const Lista = listaLumira([['Monto ', '$5']]);
  ventana.componentRef.setInput('mensaje', { Tipo: 'Alerta', Mensaje: 'Hola', Ventana, Lista });
  await ventana.whenStable();
  const tarjeta = ventana.nativeElement as HTMLElement;
  expect(!!tarjeta.querySelector('.imagen')).toBe(imagen);
  expect(!!tarjeta.querySelector('dd')).toBe(lista);
  expect(tarjeta.textContent).toContain('Hola');
});
