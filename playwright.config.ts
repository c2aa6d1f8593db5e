import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.cjs';

const json = process.env.PLAYWRIGHT_JSON_OUTPUT_NAME;

/**
 * The last two are windows for the address bar, which Chromium prepares for each test though nobody sees them: about a
 * tenth of its work. The others are Playwright's own list (`chromiumSwitches.ts`), which this one replaces.
 */
const DISABLED_FEATURES = [
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'HttpsFirstBalancedModeAutoEnable',
  'LensOverlay',
  'MediaRouter',
  'PaintHolding',
  'SuppressFullscreenFromUnfocusedView',
  'ThirdPartyStoragePartitioning',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'TcpPortRandomizationWin',
  'OptimizationHints',
  'NetworkTimeServiceQuerying',
  'AimEnabled',
  'PreconnectToSearch',
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
];

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.spec.ts',
  outputDir: 'test-results',
  fullyParallel: true,
  workers: Number(process.env.E2E_WORKERS ?? Math.ceil(availableParallelism() * 0.6)),
  // Tests that pass only at the second try are listed at the end of the run.
  retries: Number(process.env.TEST_RETRIES ?? 0),
  // Long enough for a slow machine whose processors are all busy.
  timeout: 240_000,
  expect: { timeout: 60_000 },
  reporter: json ? [['line'], ['json', { outputFile: json }]] : 'list',
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    screenshot: 'only-on-failure',
    actionTimeout: 60_000,
    launchOptions: { executablePath: findChromium(), args: [`--disable-features=${DISABLED_FEATURES}`] },
  },
});
