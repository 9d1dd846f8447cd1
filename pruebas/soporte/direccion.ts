import type { Page } from '@playwright/test';

/** Opens an address of the running app, whose session a reload would end. */
export const irA = (page: Page, direccion: string): Promise<void> =>
  page.evaluate((direccion) => {
    history.pushState(null, '', direccion);
    dispatchEvent(new PopStateEvent('popstate'));
  }, direccion);
