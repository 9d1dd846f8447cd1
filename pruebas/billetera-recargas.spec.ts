import { costoDelAutorizador } from '../simulador/afuera/autorizador';
import { valentina } from '../simulador/datos/billeteras';
import type { App } from './soporte/app';
import { expect, test, type EnLaBilletera } from './soporte/billetera';
import { irA } from './soporte/direccion';

async function llenar(app: App, billetera: EnLaBilletera, monto: string): Promise<void> {
  await billetera.entrar('Recarga', 'Mi Entidad');
  await expect(app.page.getByRole('button', { name: 'Entidad', exact: true })).toBeEnabled();
  await app.elegir('Entidad', /velora/i);
  await expect(app.page.getByRole('button', { name: 'Producto' })).toBeEnabled();
  await app.elegir('Producto', /40100731015/);
  await app.page.getByLabel('Monto').fill(monto);
}

/** Orders a top-up of $50,000 with the code that was sent, or another one. */
async function recargar(app: App, billetera: EnLaBilletera, codigo?: string): Promise<void> {
  await llenar(app, billetera, '50000');
  await app.tocarDosVeces('RECARGAR');
  await billetera.darCodigo(codigo);
  await billetera.responder(/Punto: ZUNA.*Monto: \$50,000/, 'CONFIRMAR');
}

test.describe('from a product', () => {
  test('the money leaves the product once, with its cost, and reaches the wallet', async ({
    app,
    billetera,
    simulador,
  }) => {
    const enLaCuenta = app.diferencia(valentina);
    await llenar(app, billetera, '50000');
    await app.boton('RECARGAR').click();
    await billetera.darCodigo();
    await billetera.responder('Costo Transacción: $500', 'CANCELAR');
    expect(enLaCuenta()).toBe(0);

    await app.tocarDosVeces('RECARGAR');
    await billetera.darCodigo();
    await billetera.responder('Monto: $50,000', 'CONFIRMAR');
    await billetera.responder('¡Transacción exitosa!');
    await expect(billetera.saldo).toHaveText('$900,000.00');
    expect(enLaCuenta()).toBe(-50_000 - costoDelAutorizador);
    expect(simulador.en('ENAS').peticiones).toEqual([]);
  });

  test('who leaves while the product is debited still gets the credit', async ({
    app,
    billetera,
    page,
    simulador,
  }) => {
    simulador.ajustar({ appSorel: 'Y' });
    const debito = simulador.en('RETI').retener();
    await recargar(app, billetera);
    await debito.llegada;
    await expect(billetera.ventana('Estamos realizando la recarga')).toBeVisible();
    await app.atras();
    await expect(app.boton('RECARGAR')).toBeDisabled();
    await app.boton('Volver').click();
    await expect(page).toHaveURL('/recargas');
    debito.soltar();
    await expect(billetera.ventana('¡Transacción exitosa!')).toBeVisible();
    expect(billetera.de().saldo).toBe(900_000);
    expect(simulador.en('ENAS').peticiones).toHaveLength(1);
  });

  test('without the authorizer only the partner is asked', async ({
    app,
    billetera,
    simulador,
  }) => {
    simulador.ajustar({ activoFerrox: 'N' });
    await recargar(app, billetera);
    await expect(billetera.ventana('¡Transacción exitosa!')).toBeVisible();
    expect(billetera.de().saldo).toBe(900_000);
    expect(simulador.en('autenticarCognito').peticiones).toEqual([]);
  });

  test('a debit whose answer is lost is not credited, nor told as failed', async ({
    app,
    billetera,
    simulador,
  }) => {
    simulador.en('RETI').perder();
    await recargar(app, billetera);
    await billetera.responder('no pudimos confirmar si el dinero salió de tu producto');
    expect(simulador.en('DAXRDE').peticiones).toEqual([]);
  });

  test('after a mistyped code only the credit is repeated', async ({ app, billetera }) => {
    const enLaCuenta = app.diferencia(valentina);
    await recargar(app, billetera, 'abcdef');
    await billetera.responder('no se descontará otra vez');
    await billetera.darCodigo();
    await billetera.responder('¡Transacción exitosa!');
    await expect(billetera.saldo).toHaveText('$900,000.00');
    expect(enLaCuenta()).toBe(-50_000 - costoDelAutorizador);
  });

  test('who gives no other code is told whom to call about the debit', async ({
    app,
    billetera,
    page,
    simulador,
  }) => {
    await recargar(app, billetera, 'abcdef');
    await billetera.responder('no se descontará otra vez');
    await billetera.responder('Se ha enviado un mensaje');
    await app.atras();
    await billetera.responder(/El código no es válido\. El dinero ya salió.*601 555 0100/);
    await expect(page).toHaveURL('/recargas');
    expect(simulador.en('DAXRDE').peticiones).toHaveLength(1);
  });

  test('a credit whose answer is lost is not repeated', async ({ app, billetera, simulador }) => {
    simulador.en('DAXRDE').perder();
    await recargar(app, billetera);
    await billetera.responder(/No pudimos confirmar si tu recarga.*El dinero ya salió/);
    await expect(billetera.saldo).toHaveText('$900,000.00');
    expect(simulador.en('DAXRDE').peticiones).toHaveLength(1);
  });

  test('no code is sent for nothing, or for more than the product has', async ({
    app,
    billetera,
    page,
    simulador,
  }) => {
    simulador.banco.socio(valentina)!.cuentas[0]!.saldo = 20_000;
    await llenar(app, billetera, '0');
    await expect(app.boton('RECARGAR')).toBeDisabled();
    await page.getByLabel('Monto').fill('20001');
    await app.boton('RECARGAR').click();
    await billetera.responder('El producto no tiene fondos para cubrir esta recarga');
    expect(simulador.banco.codigos).toEqual([]);
    await page.getByLabel('Monto').fill('20000');
    await app.boton('RECARGAR').click();
    await expect(billetera.ventana('Se ha enviado un mensaje')).toBeVisible();
  });
});

test('the PSE portal knows the member, and what is paid there reaches the wallet', async ({
  billetera,
  context,
}) => {
  const abierta = context.waitForEvent('page');
  await billetera.entrar('Recarga', 'PSE');
  const portal = await abierta;
  await expect(portal).toHaveURL(/marca=billeteradigital&celular=3105550101&nombres=Valentina%20/);
  await portal.getByLabel('Valor').fill('30000');
  await portal.getByRole('button', { name: 'Pagar' }).click();
  await expect(portal.getByRole('heading')).toHaveText('Recarga aprobada');
  expect(billetera.de().saldo).toBe(880_000);
});

test('the PSE form hands over only numbers that were typed twice alike', async ({
  app,
  billetera,
  context,
  page,
}) => {
  await billetera.entrar();
  await irA(page, '/recarga-pse');
  const escribir = (campo: string, texto: string) =>
    page.getByLabel(campo, { exact: true }).fill(texto);
  await escribir('Número Celular', valentina);
  await escribir('Confirmar Número Celular', '3105550109');
  await app.elegir('Tipo documento', 'Cedula de Extranjeria');
  await escribir('Número de Identificación', '445566');
  await escribir('Confirmar Número de Identificación', '445566');
  await escribir('Monto a Recargar', '25000');
  await app.boton('RECARGAR').click();
  await billetera.responder('Los números de celular no coinciden.');
  expect(context.pages()).toHaveLength(1);

  await escribir('Confirmar Número Celular', valentina);
  const abierta = context.waitForEvent('page');
  await app.boton('RECARGAR').click();
  await expect(await abierta).toHaveURL(
    /celular=3105550101&tipoId=CE&numeroId=445566&valor=25000$/,
  );
  await billetera.responder('Termina el pago en el portal de PSE');
  await expect(page).toHaveURL('/recargas');
});

test('the instructions for cash are those of the chosen network, or of the picked point', async ({
  app,
  billetera,
  page,
}) => {
  await billetera.entrar('Recarga', 'Efectivo', 'Puntos Tivra');
  await expect(page.getByText('RECARGAS EFECTIVO TIVRA')).toBeVisible();
  await app.boton('Siguiente').click();
  await expect(page).toHaveURL('/lumira');
  await irA(page, '/instrucciones-recargas?punto=Tivra&tipoLocalizacion="baloto"');
  await expect(page.getByText('RECARGAS EFECTIVO BALOTO')).toBeVisible();
  await expect(page.getByText('Acércate a un punto vía Baloto')).toBeVisible();
});
