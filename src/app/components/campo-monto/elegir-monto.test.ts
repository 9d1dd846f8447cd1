/*
 * Drives ElegirMonto by its buttons and watches two things: the amount in its model, and whether
 * the field for it is in the page. The helper abrir sets the inputs and replaces scrollIntoView
 * before a button is pressed, because a press schedules a scroll.
 */
import { TestBed } from '@angular/core/testing';
import type { Decimales } from './campo-monto';
import { ElegirMonto } from './elegir-monto';

describe('ElegirMonto', () => {
  async function abrir(decimales: Decimales, monto = '') {
    const pantalla = TestBed.createComponent(ElegirMonto);
    pantalla.componentRef.setInput('label', 'Plata a enviar');
    pantalla.componentRef.setInput('decimales', decimales);
    pantalla.componentRef.setInput('monto', monto);
    await pantalla.whenStable();
    const elemento = pantalla.nativeElement as HTMLElement;
    // The tests' document has no layout to scroll.
    elemento.scrollIntoView = () => undefined;
    return {
      monto: pantalla.componentInstance.monto,
      // Looked up anew at each call, as the field enters the page only after a choice.
      conCampo: () => elemento.querySelector('app-campo-monto') !== null,
      async pulsar(texto: string) {
        const botones = [...elemento.querySelectorAll('ion-button')];
        // The whole label has to match, "$" and points included; a label that no button has makes
        // the test fail here.
        botones.find((boton) => boton.textContent === texto)!.click();
        await pantalla.whenStable();
      },
    };
  }

  it.each<[Decimales, string]>([
    [2, '50.000,00'],
    [0, '50.000'],
  ])('with %d decimals puts %s into the field, which was hidden', async (decimales, monto) => {
    const pantalla = await abrir(decimales);
    expect(pantalla.conCampo()).toBe(false);
    await pantalla.pulsar('$50.000');
    expect(pantalla.conCampo()).toBe(true);
    expect(pantalla.monto()).toBe(monto);
  });

  // The first press has opened the field, so emptying the amount must not close it.
  it('empties the field for another amount, and keeps it', async () => {
    const pantalla = await abrir(2);
    await pantalla.pulsar('$200.000');
    await pantalla.pulsar('Otro');
    expect(pantalla.monto()).toBe('');
    expect(pantalla.conCampo()).toBe(true);
  });

  it('shows the amount again to a member who comes back to change it', async () => {
    expect((await abrir(2, '20.000,00')).conCampo()).toBe(true);
  });
});
