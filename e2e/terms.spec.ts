/*
 * Checks that the terms block the app until they are accepted, for newcomers and for users whose
 * accepted version is out of date. The first test uses a fresh context in which nothing has been
 * agreed to; the second sets an older version on the server and reloads to bring the question
 * back.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures';
import { playUndisturbed, signIn } from './people';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('new users must agree to the terms, and only once', async ({ browser, server }) => {
  const context = await browser.newContext({ baseURL: server.url, viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const pages = '**/docs/pages/*/markdown';
  // Keeps the text of the terms from loading, so that the gate has to offer Retry. The block is
  // lifted before Retry is clicked.
  await page.route(pages, route => route.abort());
  await page.goto('/');
  const gate = page.getByRole('dialog', { name: 'Terms of Service' });
  const retry = gate.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  await page.unroute(pages);
  await retry.click();
  await expect(gate.getByRole('heading', { name: 'Who can play' })).toBeVisible();
  await expectAccessible(page);

  await button(page, 'I Agree').click();
  await expect(page.getByText('Please tick the box to confirm that you agree.')).toBeVisible();
  await button(page, 'OK').click();
  // Escape must not close the gate; the steps below still find it open.
  await page.keyboard.press('Escape');
  const elsewhere = await context.newPage();
  await elsewhere.goto('/explore');
  const gateElsewhere = elsewhere.getByRole('dialog', { name: 'Terms of Service' });
  await expect(gateElsewhere).toBeVisible();
  await gate.getByRole('checkbox').click();
  await button(page, 'I Agree').click();
  await expect(gate).toBeHidden();
  // Both tabs belong to one context, and agreeing in one must also release the other without a
  // reload.
  await expect(gateElsewhere).toBeHidden();

  await page.reload();
  await expect(button(page, 'Notifications')).toBeVisible();
  await expect(gate).toBeHidden();
  await context.close();
});

test('a user who agreed to older terms must agree to the new ones, or is signed out', async ({ page, server }) => {
  await playUndisturbed(page);
  const { token, username } = await signIn(page, server, 'ada');
  const agreeTo = (version: string) => server.call('auth/acceptTerms', { token, body: { version } });
  await agreeTo('2025-01-01');
  await page.goto('/profile');
  await expect(page.getByText('We have updated our terms. Please read and accept them to continue.')).toBeVisible();
  await page.getByRole('checkbox').click();
  await button(page, 'I Agree').click();
  await expect(page.getByRole('checkbox')).toBeHidden();
  const version = async () => (await server.call('auth/profile', { token })).body.data.termsAcceptance.version;
  await expect.poll(version).toBe('2026-07-14');

  // Puts the account back to the older version, so that the reload asks again and declining can be
  // tried.
  await agreeTo('2025-01-01');
  await page.reload();
  await button(page, 'Decline').click();
  await expect(page.getByText('You need to accept the terms to use your account.')).toBeVisible();
  await expect(button(page, 'Decline')).toBeHidden();
  await expect(page.getByText(`@${username}`)).toHaveCount(0);
});
