/*
 * Checks montoAEnviar as a plain function, and CampoMonto inside a small host that holds its
 * amount in a signal. The helper abrir draws the host and waits for the native input; insertar and
 * pulsar then play the browser's part, changing the text only when the mask has not cancelled the
 * event. Most cases compare the model first and the visible text after a blur, since the two may
 * differ until the field is left.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { CampoMonto, type Decimales } from './campo-monto';
import { montoAEnviar } from './monto-a-enviar';

// The pattern wants a first digit from 1 to 9 and at least one more character, so "5", "05" and
// "0,99" drop out unread. "20,000" passes it and is turned down by leerMonto.
describe('the amount to send', () => {
  it.each([
    ['10.000,50', '10000.50'],
    ['50.000,00', '50000'],
    ['20.000', '20000'],
    ['10', '10'],
    ['5', undefined],
    ['05', undefined],
    ['0,99', undefined],
    ['20,000', undefined],
    ['', undefined],
  ])('of a field that shows "%s" is %s', (monto, enviado) => {
    expect(montoAEnviar(monto)).toBe(enviado);
  });
});

describe('CampoMonto', () => {
  @Component({
    imports: [CampoMonto],
    template: `<app-campo-monto label="Monto" [decimales]="decimales()" [(monto)]="monto" />`,
    changeDetection: ChangeDetectionStrategy.OnPush,
  })
  class Pantalla {
    readonly decimales = signal<Decimales>(2);
    readonly monto = signal('');
  }

  async function abrir(decimales: Decimales, monto = '') {
    const pantalla = TestBed.createComponent(Pantalla);
    pantalla.componentInstance.decimales.set(decimales);
    pantalla.componentInstance.monto.set(monto);
    await pantalla.whenStable();
    // Polls until the native input exists and shows the starting amount. A missing input fails the
    // expectation too, which is why the "!" on the returned element holds.
    const entrada = await vi.waitFor(() => {
      const hallada = (pantalla.nativeElement as HTMLElement).querySelector('input');
      expect(hallada?.value).toBe(monto);
      return hallada!;
    });
    return { entrada, monto: pantalla.componentInstance.monto };
  }

  /** What a browser does with inserted text: it asks first, then tells. */
  function insertar(entrada: HTMLInputElement, data: string, inputType = 'insertFromPaste') {
    // Without cancelable, the mask could not stop the event and dispatchEvent would return true
    // each time.
    const datos = { data, inputType, bubbles: true, cancelable: true };
    // A cancelled event means that the mask has written the text itself; appending it here as well
    // would enter it twice.
    if (!entrada.dispatchEvent(new InputEvent('beforeinput', datos))) return;
    // The text goes to the end wherever the cursor stands, so a case that moves the cursor with
    // "←" can delete there but not type there.
    entrada.value += data;
    entrada.dispatchEvent(new InputEvent('input', datos));
  }

  // One character of a case is one key: "←" moves the cursor without an event, "⌫" deletes the
  // character before it, and anything else is typed.
  function pulsar(entrada: HTMLInputElement, tecla: string) {
    const cursor = entrada.selectionStart!;
    if (tecla === '←') entrada.setSelectionRange(cursor - 1, cursor - 1);
    else if (tecla !== '⌫') insertar(entrada, tecla, 'insertText');
    else {
      const datos = { inputType: 'deleteContentBackward', bubbles: true, cancelable: true };
      if (!entrada.dispatchEvent(new InputEvent('beforeinput', datos))) return;
      entrada.setRangeText('', cursor - 1, cursor);
      entrada.dispatchEvent(new InputEvent('input', datos));
    }
  }

  // Pasted text goes through leerMonto when it has a separator; "1,500.00" comes out empty because
  // leerMonto gives nothing for it. With 0 decimals "1500000.50" stands in the field as
  // "1.500.000,50" while the model already holds "1.500.000".
  it.each<[Decimales, string, string]>([
    [2, '1500000', '1.500.000'],
    [2, '20.000', '20.000'],
    [2, '$ 20.000', '20.000'],
    [2, '1500000.50', '1.500.000,50'],
    [0, '1500000.50', '1.500.000'],
    [2, '1,500.00', ''],
  ])('with %d decimals takes a pasted "%s" as "%s"', async (decimales, pegado, monto) => {
    const campo = await abrir(decimales);
    insertar(campo.entrada, pegado);
    expect(campo.monto()).toBe(monto);
    // Leaving the field writes the model back into it, so cents that only the field still held
    // disappear.
    campo.entrada.dispatchEvent(new FocusEvent('blur'));
    await vi.waitFor(() => expect(campo.entrada.value).toBe(monto));
  });

  // In "285,000" the third digit after the comma turns "285,00" into "285.000", and deleting it
  // brings "285,00" back. In "12500,505" the last 5 is dropped: five digits stand before the
  // comma, and no thousands were typed with it.
  it.each<[Decimales, string, string]>([
    [2, '12500.50', '12.500,50'],
    [2, '12,500.50', '12.500,50'],
    [2, '12.500,50', '12.500,50'],
    [2, '850,25', '850,25'],
    [2, '285,000', '285.000'],
    [2, '1.500.000', '1.500.000'],
    [2, '1,500,000', '1.500.000'],
    [2, '1500000', '1.500.000'],
    // A slip of the finger makes no amount a hundred or a thousand times as large.
    [2, '12500,505', '12.500,50'],
    [2, '12,500.505', '12.500,50'],
    [2, '285,000⌫', '285,00'],
    [2, '12500,50←←⌫', '12.500'],
    [2, '1,43.4,415.00', '1.434.415,00'],
    [2, '.⌫393.00', '393,00'],
    [0, '20.000', '20.000'],
    [0, '20.000,00', '20.000'],
    [0, '20000.00', '20.000'],
  ])('with %d decimals takes "%s", typed key by key, as "%s"', async (decimales, teclas, monto) => {
    const campo = await abrir(decimales);
    for (const tecla of teclas) pulsar(campo.entrada, tecla);
    expect(campo.monto()).toBe(monto);
    campo.entrada.dispatchEvent(new FocusEvent('blur'));
    await vi.waitFor(() => expect(campo.entrada.value).toBe(monto));
  });

  // Here no beforeinput comes, so the mask can only correct the text afterwards, on input.
  // "12,500.50" is first rewritten to "12500,50" and then grouped as "12.500,50"; "285,000" has
  // three digits after its comma, so it counts as thousands.
  it.each([
    ['12500.50', '12.500,50'],
    ['12,500.50', '12.500,50'],
    ['285,000', '285.000'],
  ])('takes "%s" as "%s" from a keyboard that hands it over as a whole', async (texto, monto) => {
    const campo = await abrir(2);
    campo.entrada.value = texto;
    campo.entrada.dispatchEvent(new InputEvent('input', { bubbles: true }));
    expect([campo.entrada.value, campo.monto()]).toEqual([monto, monto]);
  });

  // Even an unfinished "1.500," and a "05", which montoAEnviar would not send, must survive a
  // visit to the field untouched.
  it.each(['05', '1.500,', '20.000'])(
    'leaves "%s" as it is when it is entered and left',
    async (texto) => {
      const campo = await abrir(2, texto);
      campo.entrada.focus();
      campo.entrada.blur();
      expect([campo.entrada.value, campo.monto()]).toEqual([texto, texto]);
    },
  );
});
