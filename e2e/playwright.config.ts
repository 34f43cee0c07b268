import { defineConfig } from '@playwright/test';
import { FAKE_MICROPHONE, findChromium, LEAN_BROWSER } from '../scripts/chromium';

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  globalSetup: './buildFirst.ts',
  fullyParallel: true,
  // They mostly wait: eight cores are half idle with four.
  workers: 6,
  // A shared machine can stall: a whole journey has time, each step within it little.
  timeout: 120_000,
  expect: { timeout: 10_000 },
  // A fault fails twice.
  retries: process.env.CI ? 1 : 0,
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    deviceScaleFactor: 1,
    // Refused, they bring a sheet over home at a later start, whenever it has been calm for a moment.
    permissions: ['notifications'],
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findChromium(), args: [FAKE_MICROPHONE, LEAN_BROWSER] },
  },
});
