/*
 * Checks that a sign-out clears the device at once, and that the back end's late answer to it does
 * no harm to whoever signs in meanwhile.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { MenuModel } from '@app/models/menu.model';
import { UsuarioModel } from '@app/models/usuario.model';
import { proveedoresDeEnvio, socia } from '@app/services/envio.testing';
import { MenuLogin } from './menu-login';

describe('a sign-out', () => {
  const menu = [{ nombre: 'Inicio', link: 'home', imagen: 'home' }];
  let menuLogin: MenuLogin;

  const salir = (token = socia.token) => {
    TestBed.inject(UsuarioModel).setObjUsu({ usuario: { ...socia, token } });
    menuLogin.logout();
  };
  // The request stays open until this flush, so a test can place steps between the sign-out and
  // its end.
  const terminarEnElServidor = () =>
    TestBed.inject(HttpTestingController)
      .expectOne(({ url }) => url.endsWith('segu/cs'))
      .flush(null);

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
    menuLogin = TestBed.inject(MenuLogin);
  });

  it('that ends late leaves the next member signed in', () => {
    salir();
    // With a user record in place again, the late answer skips `olvidarIngreso`, which would
    // delete 'usuario_logueado'.
    TestBed.inject(UsuarioModel).setObjUsu({ usuario: socia });
    menuLogin.login('LOGUEO', 148);
    terminarEnElServidor();
    expect(menuLogin.hasLoggedIn()).toBe(true);
  });

  it('that ends late leaves the menu of a member who is about to be signed in', () => {
    salir();
    // No user record is set here, so the late answer does run `olvidarIngreso` again. The menu
    // survives because that step leaves the models alone; `logout` empties those beforehand.
    TestBed.inject(MenuModel).setObjMenu(menu);
    terminarEnElServidor();
    expect(TestBed.inject(MenuModel).getObjMenu()).toEqual(menu);
  });

  it('asks nothing of the server for who has no session there', () => {
    menuLogin.login('LOGUEO', 148);
    salir('');
    TestBed.inject(HttpTestingController).expectNone(() => true);
    expect(TestBed.inject(UsuarioModel).getObjUsu()).toBeUndefined();
    expect(menuLogin.hasLoggedIn()).toBe(false);
  });
});
