import type { Page } from '@playwright/test';
import type { Socio } from '../simulador/datos/socios';
import { ana, carlos, type App } from './soporte/app';
import { expect, test } from './soporte/prueba';

const boton = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

const saldo = (socio?: Socio) => socio?.cuentas[0]?.saldo;

async function llenar(app: App, destino: string, monto: string): Promise<void> {
  await app.elegir('Cuenta origen', /TIVRA AGIL/);
  await app.elegir('Cuenta destino', new RegExp(destino));
  await app.page.getByLabel('Monto').fill(monto);
}

test('shots', async ({ app, page, simulador }) => {
  await page.setViewportSize({ width: 412, height: 915 });
  await app.entrar(ana, { pagina: 'transferenciaPage' });
  await page.screenshot({ path: '/tmp/jefe/t1.png' });
  await boton(page, 'Cuentas Terceros').click();
  await page.getByRole('button', { name: 'Cuenta origen' }).click({ force: true });
  await page.screenshot({ path: '/tmp/jefe/t2.png' });
  await page.getByRole('radio', { name: /AGIL/ }).click();
  await boton(page, 'Aceptar').click();
  await app.elegir('Cuenta destino', /Carlos/);
  await page.getByLabel('Monto').fill('150000,50');
  await page.screenshot({ path: '/tmp/jefe/t3.png' });
  const antes = saldo(simulador.banco.socio(carlos))!;
  await boton(page, 'CONTINUAR').click();
  await boton(page, 'Confirmar').click();
  await app.confirmarConCodigo();
  await expect(app.mensaje('¡Transacción Exitosa!')).toBeVisible();
  await page.screenshot({ path: '/tmp/jefe/t4.png' });
  expect(saldo(simulador.banco.socio(carlos))).toBe(antes + 150_000.5);
  await app.aceptar('¡Transacción Exitosa!');
  await boton(page, 'Cuentas Propias').click();
  await llenar(app, 'MAS', '1000');
  await page.screenshot({ path: '/tmp/jefe/t5.png' });
});
