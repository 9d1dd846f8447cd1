/*
 * Checks that the last of several taps on the entity cards decides which entity the session names,
 * and that the continue button answers the dialog with true. The models are filled before the page
 * is created, because the page reads its list once, when it is built.
 */
import { TestBed } from '@angular/core/testing';
import { Dialogo } from '@app/commons/dialogos/dialogo';
import { TemaUsuarioModel } from '@app/models/tema-usuario.model';
import { UsuarioModel } from '@app/models/usuario.model';
import { socia } from '@app/services/envio.testing';
import { EntidadPage } from './entidad.page';

describe('EntidadPage', () => {
  it('has the session name the entity that was tapped last', async () => {
    const responder = vi.fn();
    // Only Dialogo is replaced. The two models are the real ones, so the test reads back what the
    // page has stored.
    TestBed.configureTestingModule({ providers: [{ provide: Dialogo, useValue: { responder } }] });
    const usuario = TestBed.inject(UsuarioModel);
    usuario.setObjUsu({ usuario: socia });
    TestBed.inject(TemaUsuarioModel).setObjEntidad([
      { name: 'Norte', cBpartnerId: 1 },
      { name: 'Centro', cBpartnerId: 2 },
      { name: 'Sur', cBpartnerId: 3 },
    ]);
    const pagina = TestBed.createComponent(EntidadPage);
    await pagina.whenStable();
    const elemento = pagina.nativeElement as HTMLElement;
    const tarjetas = elemento.querySelectorAll<HTMLElement>('.entidad');
    const continuar = elemento.querySelector<HTMLElement>('.formulario ion-button')!;

    // The second tap must replace cBpartnerId 2 with 3 and leave a single card pressed.
    tarjetas[1]!.click();
    tarjetas[2]!.click();
    await pagina.whenStable();
    expect([...tarjetas].map((tarjeta) => tarjeta.ariaPressed)).toEqual(['false', 'false', 'true']);
    expect(usuario.getObjUsu()?.usuario).toEqual({ ...socia, cBpartnerId: 3 });

    continuar.click();
    expect(responder).toHaveBeenCalledWith(true);
  });
});
