import { TestBed } from '@angular/core/testing';
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { PopinfoComponent } from './popinfo.component';

it('answers with the place of the entry that is tapped', async () => {
  const responder = vi.fn();
  TestBed.configureTestingModule({ providers: [{ provide: Dialogo, useValue: { responder } }] });
  const lista = TestBed.createComponent(PopinfoComponent);
  await lista.whenStable();
  const filas = [...(lista.nativeElement as HTMLElement).querySelectorAll('ion-item')];
  // Found by its text, so that the expected 1 proves the zero-based place in `items`.
  filas.find((fila) => fila.textContent.includes('Lista favoritos'))!.click();
  expect(responder).toHaveBeenCalledWith({ item: 1 });
});
