import { expect, type Locator } from '@playwright/test';
import {
  billeteras,
  registroDe,
  valentina,
  type Billetera,
} from '../../simulador/datos/billeteras';
import type { Simulador } from '../../simulador/simulador';
import type { App } from './app';
import { test as base } from './prueba';

/** The wallet as its holder uses it. */
export class EnLaBilletera {
  constructor(
    private readonly app: App,
    private readonly simulador: Simulador,
  ) {}

  /** What the partner knows of a wallet. A test may read it and change it. */
  de(celular = valentina): Billetera {
    return this.simulador.banco.libro(billeteras).deCelular(celular)!;
  }

  /** Opens the wallet's home, without waiting for what it makes of the member. */
  async abrir(celular = valentina): Promise<void> {
    await this.app.entrar(celular, { pagina: 'lumira', billetera: registroDe(this.de(celular)) });
  }

  /** Opens it as Valentina, waits for her balance, and taps these buttons one after the other. */
  async entrar(...botones: string[]): Promise<void> {
    await this.abrir();
    await expect(this.saldo).toContainText('$');
    for (const boton of botones) await this.app.boton(boton).click();
  }

  /** Signs in where the last session has ended, without a reload, and opens the wallet's home. */
  async volver(celular = valentina): Promise<void> {
    this.simulador.banco.variables['SN_ANUNCIOS_ACTIVE'] = 'N';
    await expect(this.app.page).toHaveURL('/login');
    // A window that is still going would take the focus from the fields.
    await expect(this.app.page.locator('ion-modal')).toHaveCount(0);
    await this.app.enviarIngreso(celular);
    await this.app.boton('ZUNA').click();
  }

  get saldo(): Locator {
    return this.app.page.getByRole('status', { name: 'Disponible' });
  }

  /** The wallet's newest window that says this: one before it may still be leaving. */
  ventana(texto: string | RegExp): Locator {
    return this.app.page.locator('app-mensaje-lumira-modal').filter({ hasText: texto }).last();
  }

  /** Presses a button of the window that says this, and waits until it has gone. */
  async responder(texto: string | RegExp, boton = 'CONTINUAR'): Promise<void> {
    await this.ventana(texto).getByRole('button', { name: boton }).click();
    await expect(this.ventana(texto)).toHaveCount(0);
  }

  /** Types the code that the partner has just sent, or another one, into the dialog that asks for it. */
  async darCodigo(otro?: string): Promise<void> {
    await this.responder('Se ha enviado un mensaje al número');
    const codigo = otro ?? this.simulador.banco.codigos.at(-1)!.codigo;
    await this.app.page.getByRole('textbox', { name: 'Digita tu código' }).fill(codigo);
    await this.app.boton('Continuar').click();
  }
}

export const test = base.extend<{ billetera: EnLaBilletera }>({
  billetera: async ({ app, simulador }, use) => use(new EnLaBilletera(app, simulador)),
});

export { expect };
