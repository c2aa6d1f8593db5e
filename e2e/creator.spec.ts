/*
 * Both tests drive the app in a phone-sized window as a signed-in user. The first plants an author
 * and a story straight into the server, then follows, blocks and unblocks that author in the
 * interface, so each step relies on the state left by the one before. The second opens a
 * leaderboard with an unusable date and checks that the choices survive a reload through the
 * address alone.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './fixtures';
import { playUndisturbed, signIn } from './people';

test.use({ viewport: { width: 390, height: 844 } });

/**
 * The exact match keeps "Follow" from also finding "Following"; it has no effect on a regular
 * expression. The last match is taken because several elements can carry the same name.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

test('a user finds the author of a story, follows them, and blocks them later', async ({ page, server }) => {
  const author = await server.member('orla');
  const { _id: _userId } = (await server.call('auth/profile', { token: author.token })).body.data;
  // The shared _userId makes orla the author, which is what lets the story page link to her.
  const story = { _id: 'c'.repeat(24), _userId, title: 'The Tide Clock', visibility: 'public', status: 'approved' };
  await server.call('/control/records', { body: { collection: 'storylines', row: story } });
  await playUndisturbed(page);
  await signIn(page, server, 'fan');

  await page.goto(`/storylines/${story._id}`);
  await page.getByRole('link', { name: /orla/ }).first().click();
  await expect(page).toHaveURL(new RegExp(`/creator/${_userId}`));
  await expect(page.getByRole('link', { name: /The Tide Clock/ })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Follow').click();
  await expect(button(page, 'Following')).toBeVisible();

  await page.goto('/chats/followings');
  await page.getByText(/orla/).first().click();
  await expect(button(page, 'Following')).toBeVisible();

  await button(page, 'More options').click();
  await page.getByRole('menuitem', { name: /Block/ }).click();
  await button(page, 'Confirm').click();
  await expect(page).toHaveURL(/\/explore/);
  await page.goto('/chats/followings');
  // Blocking must also end the follow, so the list that showed orla before is now empty.
  await expect(page.getByText('You are not following anyone yet')).toBeVisible();

  await page.goto(`/creator/${_userId}`);
  await button(page, 'More options').click();
  await expect(page.getByRole('menuitem', { name: 'Unblock' })).toBeVisible();
  await expect(button(page, 'Follow')).toBeHidden();

  await page.goto('/account/contentPreferences');
  // The name includes the number of blocked users, so this step also requires that orla is the
  // only one.
  await button(page, 'Users 1').click();
  await button(page, /^Unblock/).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Unblock' }).click();
  await expect(page.getByText("You haven't blocked anyone")).toBeVisible();
  await page.goto(`/creator/${_userId}`);
  await expect(button(page, 'Follow')).toBeVisible();
});

test('the settings of a leaderboard are kept in its URL, and its entries link to creators', async ({
  page,
  server,
}) => {
  await signIn(page, server, 'reader');
  await page.goto('/creation/leaderboard?tab=storyline&type=daily&date=nonsense');
  await expect(page.getByText('Last updated')).toBeVisible();
  await expect(page.getByRole('button', { name: /^1st place, .+, by / })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Previous').click();
  await page.getByRole('tab', { name: 'Gifts' }).click();
  // The closing $ rejects "nonsense" and anything else after a plain date. Waiting for this
  // pattern also ensures that the address read next is the settled one.
  await expect(page).toHaveURL(/tab=donation&type=daily&date=\d{4}-\d\d-\d\d$/);
  const address = page.url();
  await page.reload();
  await expect(page.getByText('Last updated')).toBeVisible();
  await expect(page).toHaveURL(address);
  await page.getByRole('tab', { name: 'Creators' }).click();
  await page.getByRole('button', { name: /^1st place/ }).click();
  await expect(page).toHaveURL(/\/creator\//);
});
