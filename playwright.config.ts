import { defineConfig } from '@playwright/test';

// The simulated bank runs in this process, and must live on the same day as the page.
process.env['TZ'] = 'America/Bogota';

export default defineConfig({
  testDir: 'pruebas',
  fullyParallel: true,
  forbidOnly: !!process.env['CI'],
  // More of them only slow each other down on a small machine, and waits begin to fail.
  workers: 4,
  // Tracing doubles a test's time, so only a second try is traced. The report names who needed one.
  retries: 1,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  reporter: [['list']],
  outputDir: 'test-results',
  use: {
    launchOptions: {
      executablePath: process.env['CHROMIUM'],
      args: ['--disable-gpu', '--disable-software-rasterizer'],
    },
    viewport: { width: 412, height: 915 },
    hasTouch: true,
    isMobile: true,
    locale: 'es-CO',
    timezoneId: 'America/Bogota',
    serviceWorkers: 'block',
    screenshot: 'only-on-failure',
    trace: 'on-first-retry',
  },
});
