/*
 * Takes one member through sign-in and a transfer on the built app, so that faults that appear
 * only in a build show up.
 */
import { ana } from './soporte/app';
import { expect, idDelTelefono, test } from './soporte/telefono';

// Every other test runs the development build.
test.use({ construida: process.env['APP_OPTIMIZADA'] ?? 'dist/simulador/browser' });

test('a member signs in to the release build and moves money', async ({ app, page, simulador }) => {
  simulador.ajustar({ production: true });
  simulador.banco.variables['SN_ANUNCIOS_ACTIVE'] = 'N';
  simulador.banco.socio(ana)!.telefonos = [idDelTelefono];
  // Both start counting here, so the final check sees the same 20,000 leave one account and reach
  // the other.
  const [agil, mas] = [app.diferencia(ana, 0), app.diferencia(ana, 1)];
  await app.ingresar(ana);
  await app.boton('Transacciones').click();
  await app.boton('Cuentas Propias').click();
  await app.elegir('Cuenta origen', /TIVRA AGIL/);
  await app.elegir('Cuenta destino', /TIVRA MAS/);
  await page.getByLabel('Monto').fill('20000');
  await app.boton('CONTINUAR').click();
  await app.confirmarConCodigo();
  await app.aceptar('¡Transacción Exitosa!');
  expect([agil(), mas()]).toEqual([-20_000, 20_000]);
});
