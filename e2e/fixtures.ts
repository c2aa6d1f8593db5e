import { join } from 'node:path';
import AxeBuilder from '@axe-core/playwright';
import { test as base, expect, type Page } from '@playwright/test';
import type { ServerSettings } from '../server/server';
import { startTestServer, type TestServer } from '../server/testing';
import first from '../src/locales/en.first.json';
import en from '../src/locales/en.json';
import { withAgreedTerms } from './people';

const TEXT_NAMES = new RegExp(`^(${Object.keys({ ...en, ...first }).join('|')})(\\.[\\w-]+)+$`);

export async function expectAccessible(page: Page) {
  // Translation keys are visible if a text is missing.
  await expect(page.getByText(TEXT_NAMES)).toHaveCount(0);
  const { violations } = await new AxeBuilder({ page }).analyze();
  const serious = violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ id, nodes }) => `${id}: ${nodes.map(node => node.html.slice(0, 200)).join('\n  ')}`);
  expect(serious).toEqual([]);
}

/** Navigates within the application without reloading the page, so that music continues. */
export const stepTo = (page: Page, path: string) =>
  page.evaluate(path => {
    history.replaceState(history.state, '', path);
    dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
  }, path);

interface Fixtures {
  accessible: undefined;
  mended: undefined;
  pageErrors: string[];
}

export async function serve(use: (server: TestServer) => Promise<void>, settings: Partial<ServerSettings> = {}) {
  const server = await startTestServer({ webDir: join(__dirname, '..', 'dist', 'web'), ...settings });
  await use({ ...server, url: server.url.replace('127.0.0.1', 'localhost') });
  await server.close();
}

/**
 * Each worker has its own server, in memory and without artificial delays. `server.call` also reaches its control
 * routes.
 */
export const test = base.extend<Fixtures, { server: TestServer }>({
  context: async ({ context }, use) => use(await withAgreedTerms(context)),
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the names from this pattern
    ({}, use) => serve(use),
    { scope: 'worker' },
  ],
  baseURL: ({ server }, use) => use(server.url),
  pageErrors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('pageerror', error => errors.push(String(error.stack ?? error)));
      await use(errors);
      expect(errors).toEqual([]);
    },
    { auto: true },
  ],
  accessible: [
    async ({ page }, use, info) => {
      await use(undefined);
      if (info.status === info.expectedStatus && page.url() !== 'about:blank') await expectAccessible(page);
    },
    { auto: true },
  ],
  // Fixtures end in reverse order, so this removes faults before the accessibility check.
  mended: [
    async ({ server }, use) => {
      await use(undefined);
      await server.call('/control/faults', { method: 'DELETE' });
      await server.call('/control/speed', { body: { full: true } });
    },
    { auto: true },
  ],
});

export { expect };
