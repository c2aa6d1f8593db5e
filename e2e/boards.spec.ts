/*
 * Opens the gift leaderboard and an author's insights page in a browser, and checks what they show
 * when requests fail, arrive late or can't be sent. Calls under `/control` make the server fail,
 * slow it down or store records directly, while the browser context switches the network off and
 * on. A fault has to be set before the click or scroll that sends the request.
 */
import { toDayNumber } from '../server/statistics/dailyStatistics';
import { createSampleId } from '../world/ids';
import { expect, expectAccessible, test } from './fixtures';
import { signIn, signInAsGuest } from './people';

const story = `/storylines/${createSampleId('storyline', 'kestrel-bridge')}`;
const first = /^1st place, /;

test('a guest sees the gift leaderboard after a server error and after a lost connection', async ({
  page,
  context,
  server,
}) => {
  await signInAsGuest(page, server);
  await page.goto(story);
  const refusal = { status: 500, body: { message: 'The board is being painted.' } };
  // No `times` is given, and Retry below must succeed, so this fault may hit only the first
  // request.
  await server.call('/control/faults', { body: { path: 'storylines/*/tips/leaderboard', ...refusal } });
  await page.getByRole('button', { name: 'Gift Leaderboard' }).click();
  await expect(page.getByText('The board is being painted.')).toBeVisible();
  await expect(page.getByText('Be the first to send a gift.')).toHaveCount(0);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByLabel(first)).toBeVisible();
  await expectAccessible(page);

  // The next page of the leaderboard can't load offline. It must load automatically when the connection returns.
  const rows = page.getByLabel(/^\d+\. /);
  // Scrolling to the last row asks for the next page, so the connection has to be gone before
  // that.
  await context.setOffline(true);
  await rows.last().scrollIntoViewIfNeeded();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByLabel(first)).toBeAttached();
  await context.setOffline(false);
  await expect(page.getByLabel(/^21\. /)).toBeAttached();
  await page.reload();
  await expect(page.getByLabel(first)).toBeVisible();
});

test('story insights show the period that was chosen last, and load again after a lost connection', async ({
  page,
  context,
  server,
}) => {
  const { token } = await signIn(page, server, 'author');
  const { _id: _userId } = (await server.call('auth/profile', { token })).body.data;
  const put = async (collection: string, row: object) =>
    (await server.call('/control/records', { body: { collection, row: { _userId, ...row } } })).body;
  const { _id } = await put('storylines', { title: 'Mine', visibility: 'public', status: 'approved' });
  // A day 200 days ago lies outside the last 7 days, 30 days and 3 months, so only “All time”
  // includes it: 4000 + 321 is shown as 4,321.
  const days = { [toDayNumber() - 200]: { impressions: { explore: 4000, direct: 321 } } };
  await put('tallies', { _workId: _id, kind: 'storyline', days });
  const figures = 'creator-stats/storyline-insights';
  // `from` must be the period that is chosen now, because the button that opens the list carries
  // its name.
  const choose = async (from: string, to: string) => {
    await page.getByRole('button', { name: from }).click();
    await page.getByText(to, { exact: true }).last().click();
  };
  await page.goto(`/storylines/${_id}/insights`);
  await expect(page.getByText('Impressions', { exact: true }).first()).toBeVisible();

  // The slow response for the last 30 days arrives when the user has already selected "all time", and must be ignored.
  await server.call('/control/faults', { body: { path: figures, delay: 3000 } });
  await choose('Last 7 days', 'Last 30 days');
  await choose('Last 30 days', 'All time');
  await expect(page.getByText('4,321')).toBeVisible();
  // After this wait the delayed response has had its full three seconds, so the second check would
  // notice if it replaced the newer figures.
  await page.waitForTimeout(3000);
  await expect(page.getByText('4,321')).toBeVisible();

  await context.setOffline(true);
  await choose('All time', 'Last 3 months');
  await expect(page.getByText('Insights are not available for this story.')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('Messages / user')).toBeVisible();

  await page.goto(`${story}/insights`);
  await expect(page.getByText('Only the author can see the statistics of a story.')).toBeVisible();
});
