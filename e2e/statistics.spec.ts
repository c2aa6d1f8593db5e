/*
 * Acts as readers, creators and a referred user, and compares the figures on screen with activity
 * that the tests perform or seed through server calls. Where filters are tested, one endpoint is
 * delayed, the choices change several times, and the result is checked both before and after the
 * delay has run out, so that a late response which took over would show. The small helpers at the
 * top find elements by role, pick filter values and set up the stories and faults.
 */
import type { Page } from '@playwright/test';
import { toDayNumber } from '../server/statistics/dailyStatistics';
import type { TestServer } from '../server/testing';
import { truncateToCents } from '../src/components/payout/truncateToCents';
import { expect, expectAccessible, test } from './fixtures';
import { playUndisturbed, signIn, signInAs, withAgreedTerms } from './people';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const figure = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
const fault = (server: TestServer, path: string, what: object) =>
  server.call('/control/faults', { body: { path, ...what } });

async function storyOf(server: TestServer, token: string, title: string) {
  const { _id: _userId } = (await server.call('auth/profile', { token })).body.data;
  const row = { _userId, title, visibility: 'unlisted', firstMessages: ['The tide is out.'], plot: 'A clock.' };
  const { _id } = (await server.call('/control/records', { body: { collection: 'storylines', row } })).body;
  return { _userId, _id } as { _userId: string; _id: string };
}

/**
 * `from` must match the label that the button shows now, including its current value. Consecutive
 * calls on one filter therefore chain: the value picked by one call is part of the next call's
 * `from`.
 */
async function choose(page: Page, from: string | RegExp, to: string) {
  await button(page, from).click();
  await page.getByRole('radio', { name: to, exact: true }).click();
}

test('an author’s statistics count three new users who open, like and play a story', async ({
  page,
  server,
  browser,
}) => {
  const { token } = await signIn(page, server, 'author');
  const { _id } = await storyOf(server, token, 'The Tide Clock');
  await page.goto('/creation/stats-centre');
  await expect(figure(page, 'Readers')).toContainText('+0 this month');

  for (const name of ['passerby1', 'passerby2', 'passerby3']) {
    // Pages of one context share storage, so each reader gets a separate context and the author
    // stays signed in on `page`.
    const context = await withAgreedTerms(await browser.newContext({ baseURL: server.url }));
    const theirs = await context.newPage();
    await playUndisturbed(theirs);
    await signInAs(theirs, await server.member(name));
    await theirs.goto(`/storylines/${_id}`);
    await button(theirs, 'Like').last().click();
    // A string name matches as a substring regardless of case, so 'Like' would also find 'Liked'.
    // This wait is what proves that the click took effect.
    await expect(button(theirs, 'Liked').last()).toBeVisible();
    await button(theirs, 'Start Now').click();
    await theirs
      .getByRole('dialog')
      .getByRole('button', { name: /^Start (as|Now)/ })
      .click();
    await theirs.getByRole('textbox', { name: 'Message' }).fill('I wind the clock.');
    await button(theirs, 'Send message').click();
    // The three articles are the story's opening, the typed message and the reply.
    await expect(theirs.getByRole('article')).toHaveCount(3);
    await context.close();
  }
  await page.reload();
  // The text holds the total directly followed by the gain, so '3+3 this month' reads as a total
  // of 3, of which 3 are new.
  for (const name of ['Chats', 'Readers', 'Interactions'])
    await expect(figure(page, name)).toContainText('3+3 this month');
  await expectAccessible(page);
  await page.getByRole('tab', { name: 'Content' }).click();
  // Three readers with one chat of three messages each give 3 chats and 9 messages, and one like
  // each gives 3 likes.
  await expect(
    page.getByRole('link', { name: /^Rank 1, The Tide Clock, Storyline, 3 chats, 9 messages, 3 likes/ }),
  ).toBeVisible();
});

test('statistics show the filters that were chosen last, despite late responses', async ({ page, server }) => {
  const { token } = await signIn(page, server, 'busy');
  const today = toDayNumber();
  for (const [title, likes, chats] of [
    ['Loved', 9, 1],
    ['Played', 1, 7],
  ] as const) {
    const { _id: _workId, _userId } = await storyOf(server, token, title);
    // Each story is counted twice, once under its own id and once under its author's. The author's
    // two records add up to 9 + 1 = 10 likes and 1 + 7 = 8 chats, the totals expected below.
    for (const [of, kind] of [
      [_workId, 'storyline'],
      [_userId, 'author'],
    ]) {
      // Twenty days ago lies outside the default seven days, which must look empty, but inside
      // both thirty days and three months.
      const row = { _userId, _workId: of, kind, days: { [today - 20]: { likes, chats } } };
      await server.call('/control/records', { body: { collection: 'tallies', row } });
    }
  }
  await page.goto('/creation/stats-centre');
  await page.getByRole('tab', { name: 'Content' }).click();
  await expect(page.getByText('No activity in this period')).toBeVisible();

  // The slow response for three months arrives when the user has already selected one month, and must be ignored.
  const trends = 'creator-stats/engagement-trends';
  await fault(server, trends, { delay: 3000 });
  await choose(page, 'Time period: Last 7 days', 'Last 3 months');
  await choose(page, 'Time period: Last 3 months', 'Last 30 days');
  await choose(page, 'Filter by type: All', 'Likes');
  await expect(page.getByText('10.0000', { exact: true })).toBeVisible();
  // Lasts as long as the delay, so the held response has had time to arrive before the second
  // look.
  await page.waitForTimeout(3000);
  await expect(page.getByText('10.0000', { exact: true })).toBeVisible();
  await fault(server, trends, { status: 500, body: { message: 'Nobody counts today.' } });
  await choose(page, 'Filter by type: Likes', 'Chats');
  await expect(page.getByText('Nobody counts today.')).toBeVisible();
  await button(page, 'Retry').click();
  await expect(page.getByText('8.0000', { exact: true })).toBeVisible();

  await button(page, 'Content Statistics').click();
  const first = page.getByRole('link', { name: /^Rank 1, / });
  await expect(first).toHaveAccessibleName(/Played/);
  await fault(server, 'creator-stats/all-content', { delay: 3000 });
  const sort = async (by: string) => {
    await button(page, 'Open filters').click();
    await page.getByRole('radio', { name: by, exact: true }).click();
    await button(page, 'Apply Filters').click();
  };
  // By likes, Loved leads with 9; in ascending order, Played leads with 1. If the delayed answer
  // to the first sort replaced the second, Loved would be at the top.
  await sort('Likes');
  await sort('Ascending');
  await expect(first).toHaveAccessibleName(/Played/);
  await page.waitForTimeout(3000);
  await expect(first).toHaveAccessibleName(/Played/);
  await button(page, 'Open filters').click();
  await page.getByRole('radio', { name: 'Custom Range' }).click();
  await expect(button(page, 'Apply Filters')).toBeDisabled();
});

test('both users get credit when a referred user enters the referral code and buys credit', async ({
  page,
  server,
  browser,
}) => {
  const host = await signIn(page, server, 'host');
  const { referralCode } = (await server.call('users/referral/status', { token: host.token })).body.data;
  const friend = await server.member('newcomer');
  const context = await withAgreedTerms(await browser.newContext({ baseURL: server.url }));
  const theirs = await context.newPage();
  await signInAs(theirs, friend);
  await theirs.goto('/referral');
  const field = theirs.getByRole('textbox', { name: 'Enter the code' });
  await field.fill('NOBODY');
  await button(theirs, 'Use This Code').click();
  await expect(theirs.getByText('This referral code does not exist.')).toBeVisible();
  // Lower case and surrounding spaces must not stop a valid code from being accepted.
  await field.fill(` ${referralCode.toLowerCase()} `);
  await button(theirs, 'Use This Code').click();
  await expect(theirs.getByRole('heading', { name: 'You Were Invited' })).toBeVisible();
  await expect(theirs.getByText(host.username)).toBeVisible();
  await expectAccessible(theirs);
  await context.close();

  const order = { amountUsd: 10, returnUrl: `${server.url}/store`, method: 'card' };
  const { token } = friend;
  const { checkoutUrl } = (await server.call('purchases/revenue-monster/checkout', { token, body: order })).body.data;
  // Pays by posting to the checkout directly; the redirect is not followed, because only the
  // balances matter here.
  await fetch(`${checkoutUrl}/pay`, { method: 'POST', redirect: 'manual' });
  const balances = async (token: string) => (await server.call('auth/profile', { token })).body.data;
  expect((await balances(token)).freeBalance).toBe(11);
  expect((await balances(host.token)).paidBalance).toBe(5.5);

  await page.goto('/referral');
  await expect(page.getByRole('link', { name: 'newcomer, Inactive' })).toBeVisible();
  await button(page, 'My Referrals').click();
  await expect(page.getByRole('link', { name: 'newcomer, USD 0.0000, Inactive' })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Filter').click();
  // The exact match is needed because 'Inactive' also contains 'active'. The only referral is
  // inactive, so this filter must empty the list.
  await page.getByRole('radio', { name: 'Active', exact: true }).click();
  await button(page, 'Apply').click();
  await expect(page.getByText('No referrals found')).toBeVisible();
});

test('the earnings chart shows the period and type that were chosen last, despite a late response', async ({
  page,
  server,
}) => {
  const email = 'marrowby@example.com';
  const credential = { providerId: 'google.com', id_token: JSON.stringify({ sub: email, email }) };
  const path = '/identitytoolkit.googleapis.com/v1/accounts:signInWithIdp';
  const body = { postBody: String(new URLSearchParams(credential)) };
  const { localId: uid, idToken: token, refreshToken } = (await server.call(path, { body })).body;
  await signInAs(page, { uid, token, refreshToken, email, username: 'marrowby', password: '' });
  const chart = 'earnings/user/chart';
  // Asks the server for the total of a given query and returns a locator for that amount with two
  // decimals, so the test needs no fixed sum.
  const earned = async (query: string) => {
    const { statistics } = (await server.call(`${chart}?${query}`, { token })).body.data.data;
    return page.getByText(truncateToCents(statistics.currentPeriodTotal).toFixed(2), { exact: true });
  };
  await page.goto('/creation?section=earnings');
  await expect(await earned('period=7')).toBeVisible();

  // Fetched before the fault is set, because `earned` calls the same path as the chart and would
  // meet the delay itself.
  const wanted = await earned('period=30&type=referral');
  await fault(server, chart, { delay: 3000 });
  await choose(page, 'Time period: Last 7 days', 'Last 3 months');
  await choose(page, 'Time period: Last 3 months', 'Last 30 days');
  await choose(page, 'Filter by type: All earnings', 'Referrals');
  await expect(wanted).toBeVisible();
  await page.waitForTimeout(3000);
  await expect(wanted).toBeVisible();
});
