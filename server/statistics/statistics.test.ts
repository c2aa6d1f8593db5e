/*
 * Tests the statistics from both ends: most tests act as readers through the API and then ask for
 * the author's figures, while others write tallies directly to control the days. One server and
 * the author ada are shared by the tests, so their data adds up, and tests that need exact totals
 * create an author of their own or look at a single story. Calculations that depend on the date
 * get a fixed date or day numbers.
 */
import type { ReceivedGift } from '@/types/common';
import type { StorylineInsights } from '@/types/insights';
import type { ContentStats, CreatorProfileStats, EngagementTrends } from '@/types/statistics';
import type { GiftLeaderboardEntry } from '@/types/tip';
import { createSampleId } from '../../world/ids';
import { openStore } from '../collections';
import { openTestServer, type TestUser } from '../testing';
import { createUserNameFields } from '../users/names';
import {
  addDayCounts,
  addToDailyStatistics,
  createStatisticsSubjectOfAuthor,
  listDailyTotals,
  sumCountsOfPeriod,
  toDayNumber,
} from './dailyStatistics';
import { getProfileStats } from './profile';

const server = openTestServer();
let ada: TestUser;
beforeAll(async () => {
  ada = await server.member('ada');
});

/**
 * Returns only the data of an answer. Tests that check a status use `server.call` instead.
 */
const asker = (token: string) => async (path: string, body?: object, method?: 'DELETE') =>
  (await server.call(path, { token, body, method })).body?.data;

/**
 * Stores the story directly as a record, without the steps an author would take. `row` comes last,
 * so it can replace any default.
 */
async function storyOf({ token }: Pick<TestUser, 'token'>, row: object) {
  const { _id: _userId } = await asker(token)('auth/profile');
  const story = { title: 'Mine', visibility: 'unlisted', firstMessages: ['It begins.'], _userId, ...row };
  return (await server.call('/control/records', { body: { collection: 'storylines', row: story } })).body._id as string;
}

/**
 * A full visit by one reader: a chat with an opening, a message and a reply, and then a like. It
 * returns the path of the chat's history, with which the chat can be deleted.
 */
async function play(token: string, _storylineId: string): Promise<string> {
  const request = asker(token);
  const { _id, _chatHistoryId } = await request('chats', { _storylineId });
  await request(`chats/${_id}/start`, { personaName: 'Pip' });
  const [, reply] = await request(`chats/${_id}/messages`, { type: 'normal', content: 'I look around.' });
  const telling = `chats/${_id}/messages/${reply._id}/stream/start`;
  // Reading the stream to its end makes sure that the reply is finished before the next request.
  await (await server.send(telling, { token, body: { mode: 'normal' } })).text();
  await request('userActivities', { type: 'likes', _storylineId });
  return `chats/${_id}/histories/${_chatHistoryId}`;
}

it('counts repeated chats of a reader once in public statistics, and includes likes by guests', async () => {
  const id = await storyOf(ada, {});
  const begin = async (token: string) => {
    const { _id } = await asker(token)('chats', { _storylineId: id });
    await asker(token)(`chats/${_id}/start`, { personaName: 'Pip' });
  };
  const { token } = await server.member('again');
  // Three chats by the same reader still give one chat and one user.
  for (let times = 0; times < 3; times++) await begin(token);
  const figures = async () => (await asker(token)(`storylines/${id}`)).engagement;
  expect(await figures()).toMatchObject({ chatCount: 1, uniqueUserCount: 1 });
  // Every like needs a new guest, since a second like by the same one wouldn't add to the count.
  for (let guests = 0; guests < 20; guests++)
    await asker(await server.guest())('userActivities', { type: 'likes', _storylineId: id });
  expect(await figures()).toMatchObject({ likeCount: 20 });
  await asker(token)('userActivities', { type: 'likes', _storylineId: id });
  expect(await figures()).toMatchObject({ likeCount: 21 });
});

it('updates an author’s statistics immediately, and keeps them when readers delete their chats', async () => {
  const author = await server.member('author');
  const request = asker(author.token);
  const id = await storyOf(author, {});
  // The author's own chat must not count, so the total below is 3 and not 4.
  await asker(author.token)('chats', { _storylineId: id }).then(({ _id }) =>
    request(`chats/${_id}/start`, { personaName: 'Me' }),
  );
  const readers = await Promise.all(['r1', 'r2', 'r3'].map(name => server.member(name)));
  const chats = await Promise.all(readers.map(({ token }) => play(token, id)));
  // The deleted chat still counts in everything below, including its three messages.
  expect(await asker(readers[0]!.token)(chats[0]!, undefined, 'DELETE')).toEqual({ chatDeleted: true });
  // This reader has already liked the story in `play`, so the second like takes the first back and
  // leaves two of three.
  await asker(readers[1]!.token)('userActivities', { type: 'likes', _storylineId: id });

  const { impact, contentCounts, aiGeneration }: CreatorProfileStats = await request('creator-stats/profile');
  expect(impact).toMatchObject({
    chats: { total: 3, difference: 3, trend: 0 },
    // Each of the three readers has the opening, their own message and the reply.
    messages: { total: 9 },
    users: { total: 3 },
    interactions: { total: 2 },
  });
  expect(contentCounts).toMatchObject({ storylines: { total: 1, difference: 1 }, characters: { total: 0 } });
  expect(aiGeneration).toMatchObject({ llmUsage: { total: 3 } });

  const { trends = [], breakdown }: EngagementTrends = await request(
    'creator-stats/engagement-trends?period=7&groupBy=day',
  );
  // Days without any counts have an entry as well.
  expect(trends).toHaveLength(7);
  // The value adds 3 chats, 9 messages and 2 likes. Users are listed in the breakdown but aren't
  // part of the sum.
  expect(trends.at(-1)).toMatchObject({ value: 3 + 9 + 2, breakdown: { users: 3, likes: 2 } });
  expect(breakdown).toMatchObject({ 'start-chat': 3, messages: 9, users: 3, likes: 2, comments: 0 });

  const row = { _id: id, title: 'Mine', engagement: { chatCount: 3, likeCount: 2 }, totalMessages: 9, uniqueUsers: 3 };
  const top = 'creator-stats/top-content?limit=5&type=all&sortBy=chatCount';
  expect(await request(top)).toMatchObject({ storylines: [row], characters: [], voices: [] });
  // Nobody has commented, and works with a value of zero don't appear among the top content.
  expect((await request(top.replace('chatCount', 'commentCount'))).storylines).toEqual([]);
  expect((await request(`storylines/${id}`)).engagement).toMatchObject({
    chatCount: 3,
    messageCount: 9,
    uniqueUserCount: 3,
    likeCount: 2,
  });
});

// February has 4 chats on its first day and 16 on the 28th. On 3 March, the finished days have 5 +
// 1 = 6 chats against 4 on the same days of February, which is 50 percent more. On 31 March, they
// have 11 against all 20 of February, which is 45 percent less.
it.each([
  [1, 'on the first there is nothing to compare yet', { currentMonth: 5, trend: 0 }],
  [3, 'today has only begun', { currentMonth: 11, trend: 50 }],
  [31, 'a shorter month counts as a whole', { currentMonth: 17, trend: -45 }],
])('compares the finished days of March with February on day %d: %s', async (today, _why, expected) => {
  const store = openStore(null);
  const user = store.users.add({ uid: 'u', ...createUserNameFields('Ada'), isAnonymous: false });
  // Months count from 0 here, so 1 is February and 2 is March.
  const dayIn = (month: number, date: number) => toDayNumber(new Date(2026, month, date).getTime());
  const play = (chats: number, day: number) =>
    addToDailyStatistics(store, createStatisticsSubjectOfAuthor(user._id), { chats }, day);
  play(4, dayIn(1, 1));
  play(16, dayIn(1, 28));
  const march: [date: number, chats: number][] = [
    [1, 5],
    [2, 1],
    [3, 5],
    [31, 6],
  ];
  // Only days that have come by the tested date get their chats.
  for (const [date, chats] of march) if (date <= today) play(chats, dayIn(2, date));
  const { impact } = await getProfileStats(store, user, new Date(2026, 2, today, 12));
  expect(impact!.chats).toMatchObject(expected);
});

// The numbers work out if a key is the days since a reader's previous visit, and 0 marks a first
// visit. Day 100 has two new readers. Day 103 has one new reader and the two from day 100. Day 104
// has all three from the day before. The whole time therefore has 2 + 1 = 3 people, and so does a
// period from day 101, where the visits of day 103 are the first ones inside it.
it('counts returning users once for each period, and once for each day', () => {
  const days = new Map([
    [100, { readers: { 0: 2 } }],
    [103, addDayCounts({ readers: { 3: 1 } }, { readers: { 0: 1, 3: 1 } })],
    [104, { readers: { 1: 3 } }],
  ]);
  const people = (from?: number, to?: number) => sumCountsOfPeriod(days, from, to).readers;
  expect([people(), people(101), people(103, 103), people(104), people(101, 102)]).toEqual([3, 3, 3, 3, 0]);
  // By day, the same person counts again on each day with a visit, and day 102 without visits
  // gives 0.
  expect(listDailyTotals(days, 102, 104).map(({ readers }) => readers)).toEqual([0, 3, 3]);
});

it('shows authors how often and how long voices were played in their stories', async () => {
  const { token } = await server.member('speaker');
  const _storylineId = await storyOf(ada, {});
  const request = asker(token);
  const { _id } = await request('chats', { _storylineId });
  await request(`chats/${_id}/start`, { personaName: 'Pip' });
  const [opening] = (await request(`chats/${_id}/messages`)).data;
  const reply = `chats/${_id}/messages/${opening._id}/choices/${opening.choices[0]._id}`;
  // The body is read to its end so that the whole narration has been played before the figures are
  // requested.
  await (await server.send(`${reply}/stream/tts`, { token, body: {} })).text();
  const { storylines } = await asker(ada.token)('creator-stats/top-content?type=voice&sortBy=voiceUsage');
  // The list has just this story, although ada has others: those without voice use are left out.
  expect(storylines).toMatchObject([{ _id: _storylineId, voiceUsageCount: 1 }]);
  expect(storylines[0].voiceDurationMs).toBeGreaterThan(300);
  const { aiGeneration }: CreatorProfileStats = await asker(ada.token)('creator-stats/profile');
  // This total covers all of ada's stories, so it holds only while no other test before it plays
  // voices in one of them.
  expect(aiGeneration!.ttsUsage!.total).toBe(1);
});

describe('all works of a user', () => {
  const list = async (token: string, query: string): Promise<string[]> =>
    (await asker(token)(`creator-stats/all-content?type=storyline&sortBy=likeCount${query}`)).items.map(
      ({ title }: ContentStats) => title,
    );

  it('are sorted by their statistics for the chosen period, and split into pages', async () => {
    const { token } = await server.member('busy');
    const { _id: _userId } = await asker(token)('auth/profile');
    const today = toDayNumber();
    // Each story has likes on a single day, so the chosen period alone decides which one comes
    // first.
    for (const [title, ago, likes] of [
      ['old', 40, 9],
      ['new', 2, 3],
      ['none', 1, 0],
    ] as const) {
      const _workId = await storyOf({ token }, { title });
      const row = { _userId, _workId, kind: 'storyline', days: { [today - ago]: { likes } } };
      await server.call('/control/records', { body: { collection: 'tallies', row } });
    }
    // Midnight at the start of a local day. Counting back by calendar days stays right when clocks
    // change, unlike subtracting 24 hours for each day.
    const local = (ago: number) => {
      const date = new Date();
      return new Date(date.getFullYear(), date.getMonth(), date.getDate() - ago);
    };
    // Both ends are given in days ago. The end is the last millisecond of its day, one before the
    // next midnight, so `span(40, 40)` covers one whole day.
    const span = (from: number, to: number) =>
      `&dateFrom=${local(from).toISOString()}&dateTo=${new Date(local(to - 1).getTime() - 1).toISOString()}`;
    expect(await list(token, '')).toEqual(['old', 'new', 'none']);
    expect(await list(token, '&sortOrder=asc')).toEqual(['none', 'new', 'old']);
    // Works without likes in the period stay in the list with zero, so only the first place is
    // compared.
    expect((await list(token, '&period=7'))[0]).toBe('new');
    expect((await list(token, span(40, 40)))[0]).toBe('old');
    // This span starts one day after the likes of the old story and ends on the day of the new
    // one's.
    expect((await list(token, span(39, 2)))[0]).toBe('new');
    expect([await list(token, '&limit=2'), await list(token, '&limit=2&offset=2')]).toEqual([['old', 'new'], ['none']]);
    const wrong = await server.call('creator-stats/all-content?type=all&sortBy=users&dateFrom=soon', { token });
    expect(wrong.status).toBe(400);
  });
});

it('shows the statistics of a story only to its author, and without the current day', async () => {
  const insights = async (id: string, period: string, { token }: TestUser) =>
    server.call(`creator-stats/storyline-insights?_storylineId=${id}&period=${period}`, { token });
  const id = await storyOf(ada, { visibility: 'public', status: 'approved' });
  const { _id: _userId } = await asker(ada.token)('auth/profile');
  const today = toDayNumber();
  const day = {
    impressions: { explore: 30, direct: 10 },
    clicks: { explore: 10 },
    chats: 5,
    readers: { 0: 4 },
    messages: 20,
  };
  // Both days have the same counts, but only the later one lies within the last seven days.
  const row = { _userId, _workId: id, kind: 'storyline', days: { [today - 100]: day, [today - 5]: day } };
  await server.call('/control/records', { body: { collection: 'tallies', row } });
  // This impression and the view after it happen today, so they must not change any number below.
  await server.call('userActivities/feed-events', {
    body: { groups: [{ source: 'explore', storyline: [id], character: [] }] },
  });
  await server.call(`storylines/${id}?src=explore`);

  expect((await insights(id, '7', await server.member('bo'))).status).toBe(403);
  const of = async (period: string) => (await insights(id, period, ada)).body.data as Required<StorylineInsights>;
  const [all, week] = [await of('all'), await of('7')];
  // Two days with 30 + 10 impressions make 80, and 20 clicks of 80 give 0.25. 40 messages by 4 + 4
  // readers give 5 for each.
  expect(all.totals).toMatchObject({ impressions: 80, feedClicks: 20, ctr: 0.25, chats: 10, messagesPerChatter: 5 });
  expect(week.totals).toMatchObject({ impressions: 40, chats: 5 });
  expect(week.series).toHaveLength(7);
  // The 100 days are drawn in sections of several days, and the sum shows that none is lost or
  // counted twice.
  expect(all.series.reduce((sum, { impressions = 0 }) => sum + impressions, 0)).toBe(80);
  // A source with impressions but no clicks has a rate of 0, not an undefined one.
  expect(week.bySource).toEqual({
    explore: { impressions: 30, clicks: 10, ctr: 1 / 3 },
    direct: { impressions: 10, clicks: 0, ctr: 0 },
  });
});

it('ranks users by the total value of their gifts, and hides the names of anonymous ones', async () => {
  const id = createSampleId('storyline', 'borrowed-winters');
  const board: GiftLeaderboardEntry[] = [];
  // `pages` starts at 1 so that the first request is made, and each answer then tells how many
  // pages there are.
  for (let page = 1, pages = 1; page <= pages; page++) {
    const { data } = (await server.call(`storylines/${id}/tips/leaderboard?page=${page}&limit=5`)).body;
    board.push(...data.leaderboard);
    pages = data.pagination.totalPages;
  }
  const values = board.map(({ totalValue }) => totalValue!);
  // Compared with a sorted copy, this checks the order across the borders of pages too.
  expect(values).toEqual(values.toSorted((a, b) => b - a));
  // A sender must be missing exactly when the entry is anonymous.
  expect(board.every(({ anonymous, sender }) => anonymous === (sender === undefined))).toBe(true);
  const names = board.flatMap(({ sender }) => sender?.username ?? []);
  // Nobody with a visible name may appear twice, because all gifts of a user belong in one entry.
  expect(new Set(names).size).toBe(names.length);

  const { giftsReceived } = (await server.call(`storylines/${id}`)).body.data;
  const countOf = (gifts: ReceivedGift[]) => gifts.reduce((sum, { count }) => sum + count, 0);
  // Gifts from anonymous users count here too, so the entries of all pages together must match
  // what the story shows as received.
  expect(countOf(board.flatMap(({ gifts = [] }) => gifts))).toBe(countOf(giftsReceived));
});
