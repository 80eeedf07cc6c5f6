import { defineConfig } from '@playwright/test';
import { backEndsRoot, previewBackendPort, webPort } from './e2e/ports';
import { findChromium } from './scripts/chromium';

const MINUTE = 60_000;

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'e2e/results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Now and then a tap misses a screen that still slides. A journey that needed its second try is named as flaky.
  retries: process.env.CI ? 1 : 0,
  timeout: 2 * MINUTE,
  // Long enough for a busy computer. What never comes costs the time, what comes does not.
  expect: { timeout: MINUTE / 3 },
  use: {
    baseURL: `http://localhost:${webPort}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'America/New_York',
    testIdAttribute: 'data-testid',
    screenshot: 'only-on-failure',
    // Without its film, which takes a third of the computer.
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
