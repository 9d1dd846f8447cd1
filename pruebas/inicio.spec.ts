import { expect, test } from './soporte/prueba';

test('the app opens on the sign-in page', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveURL('/login');
  await expect(page.getByText('VELORA')).toBeVisible();
  await page.waitForTimeout(500);
  await page.screenshot({ path: '/tmp/s1.png' });
  await page.getByRole('button', { name: 'Menú' }).click();
  await page.waitForTimeout(500);
  await page.screenshot({ path: '/tmp/s2.png' });
  await page.evaluate(() =>
    window.puerta!.mensajes.mostrarMensaje({
      Tipo: 'Confirmacion',
      Titulo: '¡Transacción Exitosa!',
      Mensaje: 'La transferencia se realizo de forma exitosa.',
      Lista: [
        {
          titulo_lista: 'Resumen de la transacción',
          datos: [
            { titulo_dato: 'Entidad: ', informacion_dato: 'VELORA' },
            { titulo_dato: 'Monto: ', informacion_dato: '$ 10.000' },
          ],
        },
      ],
    }),
  );
  await page.waitForTimeout(500);
  await page.screenshot({ path: '/tmp/s3.png' });
});
