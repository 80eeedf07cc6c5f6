import { defineConfig } from '@playwright/test';
import { backEndsRoot, previewBackendPort, webPort } from './e2e/ports';
import { findChromium } from './scripts/chromium';

const MINUTE = 60_000;

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'e2e/results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Sometimes a tap misses a screen that is still sliding. A journey that passes only on its retry is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  timeout: 2 * MINUTE,
  // Long enough for a busy computer. Only an expectation that fails takes the whole time.
  expect: { timeout: MINUTE / 3 },
  use: {
    baseURL: `http://localhost:${webPort}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'America/New_York',
    testIdAttribute: 'data-testid',
    screenshot: 'only-on-failure',
    // No screenshots in the traces: recording them takes a third of the computer's power.
    trace: { mode: 'retain-on-failure', screenshots: false },
    launchOptions: { executablePath: findChromium() },
  },
  webServer: {
    command: 'npm run preview',
    env: {
      WEB_PORT: String(webPort),
      BACKEND_PORT: String(previewBackendPort),
      BACKEND_ROOT: backEndsRoot,
    },
    url: `http://localhost:${webPort}`,
    reuseExistingServer: !process.env.CI,
    timeout: 10 * MINUTE,
  },
});
