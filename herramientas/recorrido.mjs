/** The way through the app for the speed comparison: who signs in, and which page opens with one tap. */
export default {
  signInField: 'input[type="password"]',
  approach: async (page) => {
    await page.getByLabel('Ingresa tu usuario').fill('3001112233');
    await page.getByLabel('Ingresa tu contraseña').fill('1357');
    await page.getByRole('button', { name: 'Ingresar' }).click();
    await page.waitForURL('**/home');
    await page.getByRole('button', { name: 'Cancelar' }).first().click();
    await page.waitForSelector('ion-popover', { state: 'detached' });
  },
  menuEntry: 'app-mosaico:has-text("Productos")',
  lazyContent: 'app-producto app-mosaico',
};
