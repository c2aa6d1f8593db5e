/*
 * Checks the figures a storyline's author is shown and the board of its givers, through the test
 * server. The insights tests put stories of their own into the store with storyOf, with a chosen
 * time of publication, then read them as the author. The board is read from a storyline that is in
 * the world already.
 */
import type { ReceivedGift } from '@/types/common';
import type { StorylineInsights } from '@/types/insights';
import type { GiftLeaderboardEntry } from '@/types/tip';
import { type Member, openTestServer } from '../testing';
import { idOf } from '../world/ids';

const server = openTestServer();
let ada: Member;
beforeAll(async () => {
  ada = await server.member('ada');
});

const DAY = 86_400_000;

/**
 * The row is spread last, so a test can override any of the fields set here. The owner's id comes
 * from the member's profile, as the insights are refused to other members.
 */
async function storyOf({ token }: Member, row: object) {
  const { _id: _userId } = (await server.call('auth/profile', { token })).body.data;
  const published = { title: 'Mine', visibility: 'public', status: 'approved', _userId, ...row };
  return (await server.call('/control/records', { body: { collection: 'storylines', row: published } })).body._id;
}
const insights = async (id: string, period: string, { token }: Member) =>
  server.call(`creator-stats/storyline-insights?_storylineId=${id}&period=${period}`, { token });

it('counts what has happened to a story on complete days, and tells its author alone', async () => {
  // A hundred days back, the story is older than the 7 and 30 days asked for below, so both
  // periods are filled from end to end.
  const id = await storyOf(ada, {
    publishedAt: new Date(Date.now() - 100 * DAY).toISOString(),
    engagement: { impressionCount: 1000, feedViewCount: 250, chatCount: 50, messageCount: 900, uniqueUserCount: 40 },
  });
  const bo = await server.member('bo');
  expect((await insights(id, '7', bo)).status).toBe(403);

  const of = async (period: string) => (await insights(id, period, ada)).body.data as Required<StorylineInsights>;
  const [all, month, week] = [await of('all'), await of('30'), await of('7')];
  expect(all.totals).toMatchObject({ impressions: 1000, feedClicks: 250, ctr: 0.25, chats: 50, messages: 900 });
  expect(week.totals.impressions).toBeLessThan(month.totals.impressions!);
  expect([week.series.length, month.series.length]).toEqual([7, 30]);
  for (const { totals, series, bySource } of [all, month, week]) {
    // The parts must add up to the whole: no impression may be lost or added between the days, and
    // no click between the sources.
    expect(series.reduce((sum, point) => sum + point.impressions!, 0)).toBe(totals.impressions);
    expect(Object.values(bySource).reduce((sum, { clicks = 0 }) => sum + clicks, 0)).toBe(totals.feedClicks);
  }
});

it('says nothing of today, and shows a story of today without figures', async () => {
  // Published just now, the story has no complete day behind it: the views and the like sent below
  // must not show, and with 0 impressions there is no ctr.
  const id = await storyOf(ada, { publishedAt: new Date().toISOString() });
  const groups = [{ source: 'explore', storyline: [id, id], character: [] }];
  await server.call('userActivities/feed-events', { body: { groups } });
  await server.call(`storylines/${id}?src=explore`);
  await server.call('userActivities', { body: { type: 'likes', _storylineId: id }, token: ada.token });
  const { totals, bySource } = (await insights(id, 'all', ada)).body.data;
  expect([totals.impressions, totals.likes, totals.ctr, bySource]).toEqual([0, 0, undefined, {}]);
});

it('ranks by what was given, names nobody who would not be named, and leaves out no gift', async () => {
  const id = idOf('storyline', 'borrowed-winters');
  const board: GiftLeaderboardEntry[] = [];
  for (let page = 1, pages = 1; page <= pages; page++) {
    const { data } = (await server.call(`storylines/${id}/tips/leaderboard?page=${page}&limit=5`)).body;
    board.push(...data.leaderboard);
    pages = data.pagination.totalPages;
  }
  const values = board.map(({ totalValue }) => totalValue!);
  expect(values).toEqual(values.toSorted((a, b) => b - a));
  expect(board.every(({ anonymous, sender }) => anonymous === (sender === undefined))).toBe(true);
  const names = board.flatMap(({ sender }) => sender?.username ?? []);
  expect(new Set(names).size).toBe(names.length);

  const { giftsReceived } = (await server.call(`storylines/${id}`)).body.data;
  const countOf = (gifts: ReceivedGift[]) => gifts.reduce((sum, { count }) => sum + count, 0);
  // Anonymous entries keep their gifts, so the board adds up to all that the storyline received.
  expect(countOf(board.flatMap(({ gifts = [] }) => gifts))).toBe(countOf(giftsReceived));
});
