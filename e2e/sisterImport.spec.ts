/*
 * Checks the import of stories and followed creators from the sister edition, and the dialogs that
 * greet users who come from there. The first two tests disturb the connection, one by losing a
 * response and one by a failing service, and then expect the import to end in the right state. The
 * last test rewrites the profile on its way to the page, so that the app sees a user it should
 * greet. Results are checked on the page and, for the imported story, also in the server's data.
 */
import type { Page } from '@playwright/test';
import type { TestServer } from '../server/testing';
import { fault } from './chats';
import { expect, expectAccessible, test } from './fixtures';
import { signIn } from './people';

/**
 * The exact option applies to strings. A regular expression decides by itself how much of the name
 * it matches.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/**
 * While held, imports stay in progress, which gives the test time to reload in the middle of one.
 */
const hold = (server: TestServer, held: boolean) => server.call('/control/speed', { body: { full: true, held } });

test.use({ viewport: { width: 390, height: 844 } });

test('imports a story from the sister edition only once, despite a lost response and a reload', async ({
  page,
  server,
}) => {
  const { token } = await signIn(page, server, 'ines');
  await page.goto('/profile');
  await button(page, 'Import from VELMORA NUVO').click();
  await expect(page.getByText(/^Your VELMORA NUVO account: @ines/)).toBeVisible();

  await hold(server, true);
  // The server receives the request, but its response is lost.
  await page.route('**/sister-import/items', async route => {
    // The progress is read from the same address, so other methods must pass or the page could not
    // follow the import.
    if (route.request().method() !== 'POST') return route.fallback();
    await route.fetch();
    await route.abort();
  });
  await button(page, 'Import The Bakery That Opens at Midnight').click();
  await button(page, 'Import').click();
  await expect(page.getByText('Importing', { exact: true })).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
  // The second import below sends another POST, and this one must get its response.
  await page.unroute('**/sister-import/items');

  await page.reload();
  await expect(page.getByText('1 in progress')).toBeVisible();
  await expectAccessible(page);
  await hold(server, false);
  await expect(page.getByText('Imported', { exact: true })).toBeVisible();
  await expect(page.getByText('1 in progress')).toBeHidden();

  await page.getByRole('tab', { name: /^Chats/ }).click();
  // Importing the same story again must lead to the existing copy: the page reports success, yet
  // there is still one chat and one entry on the creator page.
  await button(page, 'Import The Bakery That Opens at Midnight').click();
  await expect(page.getByText('Imported', { exact: true })).toBeVisible();
  const chats = (await server.call('chats', { token })).body.data.data;
  expect(chats).toHaveLength(1);

  const { _id } = (await server.call('auth/profile', { token })).body.data;
  await page.goto(`/creator/${_id}`);
  await expect(page.getByText('The Bakery That Opens at Midnight')).toHaveCount(1);
});

test('reports when the sister edition doesn’t answer, and follows all creators once it does', async ({
  page,
  server,
}) => {
  await signIn(page, server, 'otto');
  await fault(server, 'sister-import', { status: 503 });
  await page.goto('/account/importFromNuvo');
  await expect(page.getByText(/^VELMORA NUVO does not answer right now/)).toBeVisible();
  await button(page, 'Retry').click();
  await page.getByRole('tab', { name: /^Following/ }).click();
  await button(page, 'Follow All').click();
  // The button on the page and the one that confirms have the same name, so the search is limited
  // to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Follow All' }).click();
  await expect(page.getByText('You follow everyone who is here.')).toBeVisible();
  await expect(page.getByText('Imported', { exact: true })).toHaveCount(4);
});

test('shows users from the sister edition one dialog at a time', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'rosa');
  await server.call('auth/acceptTerms', { token, body: { version: '2025-01-01' } });
  // Plays the server's memory of dismissed dialogs. It lives in the test and not in the page, so
  // it survives the reload at the end.
  const seen: Record<string, string> = {};
  await page.route('**/api/auth/profile', async route => {
    // Requests without a body give null here, hence the empty object.
    const asked = route.request().postDataJSON() ?? {};
    if (asked.claimNoticeSeen) seen.claimNoticeSeenAt = 'now';
    if (asked.sisterWelcomeSeen) seen.sisterWelcomeSeenAt = 'now';
    const response = await route.fetch();
    const { data } = await response.json();
    // The stored welcome mark is removed and the marks in seen are added last. Before a dismissal
    // the profile has no welcome mark; after it, the mark is "now".
    const { sisterWelcomeSeenAt: _, ...user } = data;
    await route.fulfill({ response, json: { data: { ...user, claimedFrom: 'partner', ...seen } } });
  });
  await page.goto('/profile');
  const claim = button(page, 'Got it');
  const welcome = button(page, 'See What I Can Bring');
  await page.getByRole('checkbox').click();
  // Neither dialog may appear while the terms are still waiting for consent.
  await expect(claim.or(welcome)).toHaveCount(0);
  await button(page, 'I Agree').click();
  await expect(claim).toBeVisible();
  await expect(welcome).toHaveCount(0);
  await expectAccessible(page);
  await claim.click();
  await expect(welcome).toBeVisible();
  await expectAccessible(page);
  await welcome.click();
  await expect(page.getByRole('tab', { name: /^Storylines/ })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: /^Storylines/ })).toBeVisible();
  await expect(welcome).toHaveCount(0);
});
