import { readFileSync } from 'node:fs';
import { expect, type Locator, type Page } from '@playwright/test';
import type { Simulador } from '../../simulador/simulador';
import type { Entrada } from '../../src/puerta';
import { menuDelCliente } from '../../simulador/datos/menus';
import { rolComercio } from '../../simulador/datos/socios';

/** Demo members by what they are good for in a test. */
export const ana = '3001112233';
export const carlos = '3002223344';
export const lucia = '3003334455';
export const tienda = '3004445566';

/** The app as a person uses it. */
export class App {
  constructor(
    readonly page: Page,
    private readonly simulador: Simulador,
  ) {}

  /** Opens the app with this member signed in, on the home page or another one. */
  async entrar(username: string, opciones: Partial<Entrada> = {}): Promise<void> {
    const socio = this.simulador.banco.socio(username)!;
    const { token } = this.simulador.banco.abrirSesion(socio);
    const rol = socio.usuario.defaultRol;
    const entrada: Entrada = {
      ingreso: {
        resultado: 'OK',
        usuario: {
          ...socio.usuario,
          token,
          origenOperacion: 'APPM',
          cuCustumermasterId: socio.usuario.userId,
        },
      },
      menu: rol === rolComercio ? menuDelComercio() : menuDelCliente,
      rol,
      sorelActivo: 'Y',
      anuncios: false,
      marketplace: false,
      pagina: 'home',
      ...opciones,
    };
    await this.page.goto('/');
    const ingreso = await this.page.waitForSelector('app-login');
    await this.page.waitForFunction(() => window.puerta);
    await this.page.evaluate((entrada) => window.puerta!.entrar(entrada), entrada);
    // The page that is left stays for a moment.
    await ingreso.waitForElementState('hidden');
  }

  /** Opens the sign-in page and signs in as a person does. */
  async ingresar(username: string, clave = '1357'): Promise<void> {
    await this.page.goto('/');
    await this.enviarIngreso(username, clave);
  }

  /** Fills the sign-in form that is open, and sends it. */
  async enviarIngreso(username: string, clave = '1357'): Promise<void> {
    await this.page.getByLabel('Ingresa tu usuario').fill(username);
    await this.page.getByLabel('Ingresa tu contraseña').fill(clave);
    await this.page.getByRole('button', { name: 'Ingresar' }).click();
  }

  /** Presses the phone's back button. */
  async atras(): Promise<void> {
    await this.page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
  }

  /** Presses it while the app waits for an answer, which only takes the loading window away. */
  async atrasDuranteLaEspera(): Promise<void> {
    await expect(this.mensaje('Danos un momento por favor')).toBeVisible();
    await this.atras();
  }

  /** Presses it in vain: this loading window stays until the answer has come. */
  async atrasEnVano(titulo = 'Danos un momento por favor'): Promise<void> {
    await expect(this.mensaje(titulo)).toBeVisible();
    await this.atras();
    await this.page.clock.runFor(1000);
    await expect(this.mensaje(titulo)).toBeVisible();
  }

  /** The newest message window with this title: the loading window before it may still be leaving. */
  mensaje(titulo: string): Locator {
    return this.page
      .locator('app-mensajemodal')
      .filter({ has: this.page.getByRole('heading', { name: titulo, exact: true }) })
      .last();
  }

  /** Chooses an option of a list field. */
  async elegir(campo: string, opcion: string | RegExp): Promise<void> {
    await expect(this.page.locator('ion-modal')).toHaveCount(0);
    // The field's button lies under its own frame, which takes the tap for it.
    const boton = this.page.getByRole('button', { name: campo, disabled: false });
    await this.page.locator('ion-select').filter({ has: boton }).click();
    await this.page.getByRole('radio', { name: opcion }).click();
    await this.page.getByRole('button', { name: 'Aceptar', exact: true }).click();
    // The page may have an "Aceptar" too, and the options still cover it while they leave.
    await expect(this.page.locator('ion-alert')).toHaveCount(0);
  }

  boton(name: string): Locator {
    return this.page.getByRole('button', { name, exact: true });
  }

  /** Two taps before the app could disable the button. */
  async tocarDosVeces(nombre: string): Promise<void> {
    await expect(this.boton(nombre)).toBeEnabled();
    await this.boton(nombre).evaluate((boton: HTMLElement) => {
      boton.click();
      boton.click();
    });
  }

  /** Slides the first row with this text aside, and presses what is under it. */
  async eliminarFila(texto = ''): Promise<void> {
    const fila = this.page.locator('ion-item-sliding:visible', { hasText: texto }).first();
    const boton = fila.getByRole('button', { name: 'Eliminar' });
    await expect(fila).toBeVisible();
    await expect(this.page.locator('ion-modal')).toHaveCount(0);
    // A row that has only just been drawn does not know yet that it can slide.
    await expect(async () => {
      await fila.evaluate((fila: HTMLIonItemSlidingElement) => fila.open('end'));
      await boton.click({ trial: true, timeout: 1000 });
    }).toPass();
    await boton.click();
  }

  /** Tells how much more than now an account of this member has later. */
  diferencia(username: string, cuenta = 0): () => number {
    const { cuentas } = this.simulador.banco.socio(username)!;
    const antes = cuentas[cuenta]!.saldo;
    return () => Math.round((cuentas[cuenta]!.saldo - antes) * 100) / 100;
  }

  /** Types the code that the bank has just sent into the dialog that asks for it. */
  async confirmarConCodigo(): Promise<void> {
    const campo = this.page.getByLabel('Ingresa código de verificación');
    await expect(campo).toBeVisible();
    await expect.poll(() => this.simulador.banco.codigos.at(-1)?.usado).toBe(false);
    await campo.fill(this.simulador.banco.codigos.at(-1)!.codigo);
    await this.page.getByRole('button', { name: 'VERIFICAR CÓDIGO' }).click();
  }

  /** Gives the password on the pad that asks for it. */
  async confirmarConClave(): Promise<void> {
    await expect(this.page.getByRole('group', { name: 'Teclado numérico' })).toBeFocused();
    await this.page.keyboard.type('1357');
    await this.page.keyboard.press('Enter');
  }

  async aceptar(titulo: string): Promise<void> {
    await this.mensaje(titulo).getByRole('button', { name: 'Aceptar' }).click();
    await expect(this.mensaje(titulo)).toHaveCount(0);
  }
}

const menuDelComercio = () =>
  JSON.parse(readFileSync('src/assets/data/menuComercio.json', 'utf8')) as Entrada['menu'];
