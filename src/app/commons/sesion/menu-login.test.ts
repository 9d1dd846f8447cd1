import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { MenuModel } from '../../models/menu.model';
import { UsuarioModel } from '../../models/usuario.model';
import { proveedoresDeEnvio, socia } from '../../services/envio.testing';
import { MenuLogin } from './menu-login';

it('a sign-out that ends late leaves the next member their menu', () => {
  TestBed.configureTestingModule({ providers: proveedoresDeEnvio });
  const usuario = TestBed.inject(UsuarioModel);
  const menu = TestBed.inject(MenuModel);
  const entradas = [{ nombre: 'Inicio', link: 'home', imagen: 'home' }];

  usuario.setObjUsu({ usuario: socia });
  TestBed.inject(MenuLogin).logout();
  usuario.setObjUsu({ usuario: { ...socia, username: '3009876543' } });
  menu.setObjMenu(entradas);
  TestBed.inject(HttpTestingController)
    .expectOne((peticion) => peticion.url.endsWith('segu/cs'))
    .flush(null);
  expect(menu.getObjMenu()).toEqual(entradas);
});
