/*
 * Checks what a tap on a menu entry does, and which icon a name from a menu leads to. The first
 * table renders ListaMenu with a single entry and replaces navigation and signing out with mocks,
 * so that it can count what the tap set off. The second calls `iconoDeMenu` directly.
 */
import { TestBed } from '@angular/core/testing';
import { Navegacion } from '@app/commons/navegacion/navegacion.service';
import { UsuarioModel, type SorelActivo } from '@app/models/usuario.model';
import { IdleService } from '@app/services/lumira/idle.service';
import { iconoDeMenu } from './iconos';
import { ListaMenu } from './lista-menu';

describe('an entry of the side menu', () => {
  // An undefined `abierta` means that the tap must not navigate. "/home" is such a case because
  // the mocked current page is "home"; the slash is dropped before the two are compared.
  it.each<[link: string, sorel: SorelActivo, abierta: string | undefined, salidas: number]>([
    ['/producto', 'Y', '/producto', 0],
    ['lumira', 'A', 'lumira', 0],
    ['lumira', 'P', 'en-construccion', 0],
    ['/lumira', 'P', 'en-construccion', 0],
    ['/home', 'Y', undefined, 0],
    ['/PuntosTivraPage', 'Y', undefined, 0],
    ['', 'Y', undefined, 0],
    ['/', 'Y', undefined, 0],
    ['CerrarSesionPage', 'Y', undefined, 1],
    ['/CerrarSesionPage', 'Y', undefined, 1],
  ])('%s with the wallet switch at %s opens %s', async (link, sorel, abierta, salidas) => {
    const raiz = vi.fn();
    const cerrarSesion = vi.fn();
    TestBed.configureTestingModule({
      providers: [
        { provide: Navegacion, useValue: { raiz, pagina: () => 'home' } },
        { provide: IdleService, useValue: { cerrarSesion } },
      ],
    });
    // The switch is read at the tap, so it has to be set before the click.
    TestBed.inject(UsuarioModel).setSorelActivo(sorel);
    const lista = TestBed.createComponent(ListaMenu);
    lista.componentRef.setInput('paginas', [{ nombre: 'Entrada', link, imagen: 'home' }]);
    await lista.whenStable();
    (lista.nativeElement as HTMLElement).querySelector('button')!.click();
    expect(raiz.mock.calls).toEqual(abierta ? [[abierta]] : []);
    expect(cerrarSesion).toHaveBeenCalledTimes(salidas);
  });

  // "md-lock" takes both steps: the platform prefix goes first, then the old name "lock" becomes
  // "lock-closed".
  it.each([
    ['md-cart', 'cart'],
    ['md-lock', 'lock-closed'],
    ['lock', 'lock-closed'],
    ['power', 'power'],
    ['nadie-la-conoce', 'ellipse-outline'],
    [null, 'ellipse-outline'],
  ])('shows for the icon name %s the icon %s', (nombre, icono) => {
    expect(iconoDeMenu(nombre)).toBe(icono);
  });
});
