/*
 * Follows a gift from the giver's page to the histories of both users, and checks that guests
 * cannot get that far. createStoryWithGifts provides a story that accepts gifts and returns its
 * path with the author's ID. In the main test, author and giver are signed in side by side in two
 * browser contexts. The amounts build on each other, so a changed price or starting balance
 * affects most of the later checks.
 */
import { buyTestCredit } from '../server/payouts/testing';
import type { TestServer } from '../server/testing';
import { expect, expectAccessible, test } from './fixtures';
import { signIn, signInAsGuest } from './people';

/**
 * Writes the story directly into the collection under the ID of the token's owner, which makes
 * that user the receiver of its gifts.
 */
async function createStoryWithGifts(server: TestServer, { token }: { token: string }) {
  const { _id: _userId } = (await server.call('auth/profile', { token })).body.data;
  const row = { title: 'The Glass Tide', visibility: 'public', status: 'approved', monetized: true, _userId };
  const { _id } = (await server.call('/control/records', { body: { collection: 'storylines', row } })).body;
  return { story: `/storylines/${_id}`, author: _userId };
}

test('a gift is shown on the story, on the author’s page and in both users’ transaction histories', async ({
  page,
  browser,
  server,
}) => {
  // A second context has its own cookies and storage, so the author's session does not replace the
  // giver's. The test creates it by hand and therefore closes it at the end.
  const theirs = await (await browser.newContext({ baseURL: server.url })).newPage();
  const { story, author } = await createStoryWithGifts(server, await signIn(theirs, server, 'glassmaker'));
  await buyTestCredit(server, await signIn(page, server, 'giver'), 2);
  await page.goto(story);
  await page.getByRole('button', { name: 'Send a Gift, 0' }).click();
  // Matches the button inside the dialog with or without a digit, as in 'Send a Gift (2)', but not
  // 'Send a Gift, 0', which opens the dialog.
  const send = page.getByRole('button', { name: /^Send a Gift( \(\d\))?$/ });
  await expect(send).toBeDisabled();
  await page.getByRole('button', { name: 'Good Quill 100' }).click();
  await page.getByRole('button', { name: 'Good Quill +1' }).click();
  await page.getByRole('button', { name: 'Pocket Moon 1,000' }).click();
  // Two Good Quills and one Pocket Moon cost 2 × 100 + 1,000 = 1,200, more than the giver has, so
  // sending stays disabled.
  await expect(page.getByText('You need 1,200 Diriv for this.')).toBeVisible();
  await expect(send).toBeDisabled();
  await page.getByRole('button', { name: 'Pocket Moon −1' }).click();
  await expect(page.getByText('$1.40')).toBeVisible();
  // A third Good Quill raises the total from 200 to 300, which brings up the notice. It is taken
  // back below, so that 200 are sent.
  await page.getByRole('button', { name: 'Good Quill +1' }).click();
  await expect(page.getByText('Creators earn money only from Diriv that was bought.')).toBeVisible();
  await page.getByRole('button', { name: 'Good Quill −1' }).click();
  await expectAccessible(page);
  await page.getByLabel('Message (optional)').fill('For the tide.');

  await server.call('/control/faults', { body: { path: 'tips/batch', status: 403, body: { message: 'Not today.' } } });
  await send.click();
  await expect(page.getByText('Not today.')).toBeVisible();
  // The server carries out the request, but the page never gets the answer. The page must still
  // find out that the gifts were sent, and must not send them twice.
  await page.route('**/api/tips/batch', async route => {
    await route.fetch();
    await route.abort();
  });
  await send.click();
  await expect(page.getByText('2 gifts sent. Thank you!')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Send a Gift, 2' })).toBeVisible();
  await expect(page.getByText('For the tide.')).toBeVisible();

  await page.goto(`/creator/${author}`);
  await expect(page.getByText('glassmaker').first()).toBeVisible();
  await expect(page.getByRole('img', { name: 'Good Quill x2' })).toBeVisible();
  await page.goto('/history/transaction');
  // A single entry of -200 shows that the lost answer did not cause a second charge. The balance
  // fits: 701 before, 501 after.
  await expect(page.getByText('Gift Sent')).toHaveCount(1);
  await expect(page.getByText('-200')).toBeVisible();
  await expect(page.getByText('501 Diriv')).toBeVisible();

  await theirs.goto('/history/transaction');
  await expect(theirs.getByText('Gift Received')).toHaveCount(1);
  // The author receives the same $1.40 that the dialog promised the giver.
  await expect(theirs.getByText('+$1.40')).toBeVisible();
  await theirs.context().close();
});

test('a guest who wants to send a gift is asked for an account', async ({ page, server }) => {
  // This author needs no browser, only an account whose token can own the story.
  const { story } = await createStoryWithGifts(server, await server.member('waiting'));
  await signInAsGuest(page, server);
  await page.goto(story);
  await page.getByRole('button', { name: 'Send a Gift, 0' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  // A visible dialog does not tell which one it is, so the test also checks that this text is
  // absent.
  await expect(page.getByText('Cup of Tea')).toHaveCount(0);
});
