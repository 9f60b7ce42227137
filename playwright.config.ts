import { randomUUID } from 'node:crypto';
import { defineConfig } from '@playwright/test';
import type { JourneyOptions } from './e2e/journey';
import { findChromium } from './scripts/setup';

/** Signs activations of flexi passes; the app is built with it, and the back ends check it. */
process.env.RTD_SECRET_HMAC ||= randomUUID();

export default defineConfig<JourneyOptions>({
  testDir: 'e2e',
  testMatch: '*.spec.ts',
  outputDir: 'test-results',
  globalSetup: './e2e/buildApp.ts',
  fullyParallel: true,
  workers: 4,
  timeout: 120_000,
  // The app gives a request up after 10 s, for which a busy machine may stand still; the report names such a journey.
  retries: 1,
  expect: { timeout: 15_000 },
  reporter: 'list',
  projects: [
    { name: 'journeys' },
    {
      name: 'other answers',
      testMatch: /(buySingle|claims|railcards)\.spec/,
      use: { otherAnswers: 1 },
    },
  ],
  use: {
    viewport: { width: 414, height: 896 },
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: findChromium(),
      args: ['--disable-background-networking', '--disable-component-update', '--disable-quic'],
    },
  },
});
