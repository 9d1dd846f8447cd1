import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'pruebas',
  fullyParallel: true,
  forbidOnly: !!process.env['CI'],
  workers: '75%',
  reporter: [['list']],
  outputDir: 'test-results',
  use: {
    launchOptions: { executablePath: process.env['CHROMIUM'] },
    viewport: { width: 412, height: 915 },
    hasTouch: true,
    isMobile: true,
    locale: 'es-CO',
    timezoneId: 'America/Bogota',
    serviceWorkers: 'block',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
