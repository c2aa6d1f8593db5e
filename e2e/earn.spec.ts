/*
 * These tests cover earning credits: an offer finished in a second window, a survey list that
 * recovers from a server error, and a guest who is asked to link an account. Each passes the same
 * consent step before the part it checks. The first compares the page with the balance on the
 * server, while the second makes the server fail on purpose and then heals it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { signIn, signInAsGuest } from './people';

const agree = async (page: Page) => {
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: /I Understand/ }).click();
};

test('credits earned by an offer in a new window are shown on the page that opened it', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'earner');
  const free = async () => (await server.call('auth/profile', { token })).body.data.freeBalance;
  const before = await free();
  await page.goto('/earn-mana');
  await page.getByRole('button', { name: /^Offers & Games/ }).click();
  await agree(page);
  await page.getByRole('button', { name: /^Dragon Nursery/ }).click();
  await page.getByRole('button', { name: /^Continue to Earn/ }).click();
  // The wait is set up before the click, because a window that opens during the click would
  // otherwise be missed.
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'I understand, start offer' }).click();
  const partner = await opened;
  await partner.getByRole('button', { name: 'Done', exact: true }).first().click();
  await expect(partner.getByText('Done and paid.')).toBeVisible();
  await partner.close();

  await expect(page.getByText('You have earned 40 credits')).toBeVisible();
  await page.getByRole('tab', { name: 'In Progress (1)' }).click();
  await expect(page.getByText('+40 earned')).toBeVisible();
  // The page counts 40 credits where the balance grows by 0.4. The comparison allows a tiny
  // difference because subtracting decimal fractions is not exact.
  expect((await free()) - before).toBeCloseTo(0.4, 6);

  // After a reload the offer can no longer come from the memory of the page, so it must have been
  // stored.
  await page.reload();
  await expect(page.getByRole('tab', { name: 'In Progress (1)' })).toBeVisible();
});

test('shows why surveys failed to load, and lists them after a retry', async ({ page, server }) => {
  await signIn(page, server, 'earner');
  // Twenty failures leave room for repeated requests, so that the error stays until the test
  // removes it.
  await server.call('/control/faults', {
    body: { path: 'cpx/surveys', status: 500, times: 20, body: { message: 'Out to lunch.' } },
  });
  await page.goto('/surveys');
  await agree(page);
  await expect(page.getByText('Out to lunch.')).toBeVisible();
  // The remaining failures must be gone before Retry is pressed, or the retry could fail as well.
  await server.call('/control/faults', { method: 'DELETE' });
  await page.getByRole('button', { name: 'Retry' }).click();
  await page.getByRole('button', { name: 'Filters' }).click();
  await page.getByRole('radio', { name: 'Quickest first' }).click();
  await expect(page.getByRole('button', { name: /min survey|^Survey/ }).first()).toContainText('3 min survey');
});

test('asks a guest who opens the paid surveys to link an account', async ({ page, server }) => {
  await signInAsGuest(page, server);
  await page.goto('/earn-mana');
  await page.getByRole('button', { name: /^Paid Surveys/ }).click();
  await agree(page);
  await expect(page.getByText('Keep your story')).toBeVisible();
  await expect(page).toHaveURL(/earn-mana/);
});
