/*
 * Checks the money field from both ends: the mask alone, then the component that turns its text
 * into digits and amounts.
 */
import { TestBed } from '@angular/core/testing';
import { By } from '@angular/platform-browser';
import { maskitoTransform } from '@maskito/core';
import { CampoMonto } from '../campo-monto/campo-monto';
import { mascaraConDecimales } from './mascara-pesos';
import { NumberInputComponent } from './number-input.component';

// The old point is ignored: "$12.345" gives the digits 12345, whose last two become cents. "$0.0"
// holds only zeros, so nothing is left to show.
it.each([
  ['7', '$0.07'],
  ['$12.345', '$123.45'],
  ['$1,000.0', '$100.00'],
  ['$0.0', ''],
])('with two decimals the field makes of "%s" "%s"', (escrito, mostrado) => {
  expect(maskitoTransform(escrito, mascaraConDecimales(2))).toBe(mostrado);
});

it('tells its first amount and what is typed, but not what the page sets', async () => {
  const entrada = TestBed.createComponent(NumberInputComponent);
  const montos: number[] = [];
  entrada.componentInstance.amountEntered.subscribe((monto) => montos.push(monto));
  entrada.componentRef.setInput('precision', 2);
  entrada.componentRef.setInput('amount', '250');
  await entrada.whenStable();
  entrada.componentRef.setInput('amount', '123456');
  await entrada.whenStable();

  // Setting the inner field's text stands for typing, as it reaches `escribir` through
  // `montoChange`. That adds 1234567, while 123456 never comes out.
  const { monto } = entrada.debugElement.query(By.directive(CampoMonto)).injector.get(CampoMonto);
  expect(monto()).toBe('$1,234.56');
  monto.set('$12,345.67');
  expect(montos).toEqual([250, 1234567]);
});
