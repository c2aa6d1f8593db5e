import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.cjs';

const json = process.env.PLAYWRIGHT_JSON_OUTPUT_NAME;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.spec.ts',
  outputDir: 'test-results',
  fullyParallel: true,
  workers: Number(process.env.E2E_WORKERS ?? Math.ceil(availableParallelism() * 0.6)),
  // What needed a second try is named at the end of the run: it is a fault to find, but none of the change at hand.
  retries: Number(process.env.TEST_RETRIES ?? 0),
  // Long enough for a machine with every core busy: what is waited for is a state, never a time.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: json ? [['line'], ['json', { outputFile: json }]] : 'list',
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    screenshot: 'only-on-failure',
    actionTimeout: 60_000,
    launchOptions: { executablePath: findChromium() },
  },
});
