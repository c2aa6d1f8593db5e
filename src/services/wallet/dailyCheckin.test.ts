/*
 * Tests the check-in store against a fake server that holds requests until the test answers them,
 * so a test can decide when and in which order responses arrive. `setUp` signs in a user, answers
 * the first status request and collects the shown messages in `told`. The tests then claim or
 * press a day, and compare the requests, the state and the messages.
 */
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { createFakeChatServer, flushPromises } from '@/services/chat/fakeChatServer';
import type { CheckInStatus } from '@/types/wallet';
import { createDailyCheckInStore } from './dailyCheckin';

// The tested module creates the app's own store at import, which needs an `api`. The tests pass
// the fake client instead, so an empty object is enough.
jest.mock('@/helpers/net/api', () => ({ api: {} }));

const LOST = { code: 'ERR_NETWORK', message: 'Network Error' };
const PATH = 'dailyCheckin';
const open: CheckInStatus = { hasCheckedInToday: false, currentStreak: 4 };
const claimed: CheckInStatus = { hasCheckedInToday: true, currentStreak: 5, todayCheckIn: { streak: 5 } };

async function setUp(status: Partial<CheckInStatus> = {}, isSure = true) {
  store.dispatch(setCurrentUser({ _id: 'me', uid: 'u', username: 'ada' }));
  const server = createFakeChatServer();
  const told: string[] = [];
  const say = ((message: string, severity = 'success') => told.push(`${severity}: ${message}`)) as never;
  const days = createDailyCheckInStore({ api: server.client, ask: async () => isSure, say });
  // The first flush lets the pending request reach the server, the second lets the store process
  // the answer.
  const load = async (answer: CheckInStatus) => {
    await flushPromises();
    server.waiting('GET', PATH).answer(answer);
    await flushPromises();
  };
  // Not awaited, because it resolves only after the next line has answered the request.
  void days.load();
  await load({ ...open, ...status });
  return { server, days, told, load };
}

test.each([
  ['succeeded', { answer: true }, claimed, 'success: '],
  ['succeeded, but its response was lost', { refuse: LOST }, claimed, 'success: '],
  ['lost before it reached the server', { refuse: LOST }, open, 'error: '],
  [
    'rejected, because another tab has already claimed the reward',
    { refuse: { status: 400, message: 'Claimed' } },
    claimed,
    'error: ',
  ],
])('a daily reward is claimed once and the result is shown: request %s', async (_, reply, after, said) => {
  const { server, days, told, load } = await setUp();
  void days.press(5);
  // The second press comes before any response. `isClaiming` is already true then, so after the
  // first PUT has been taken no request may be left.
  void days.press(5);
  const claim = server.waiting('PUT', PATH);
  expect([server.requests, claim.body, days.get().isClaiming]).toEqual([[], { acceptNoReward: false }, true]);
  if ('refuse' in reply) claim.refuse(reply.refuse);
  else claim.answer({ rewardForfeited: false, checkIn: { streak: 5 } });
  // The status is loaded again after a success and after a failure, and this answers that request.
  await load(after);
  expect(days.get()).toEqual({ userId: 'me', status: after, isClaiming: false });
  expect(told).toEqual([expect.stringContaining(said)]);
});

test('only today’s reward can be claimed, and a check-in without a reward needs confirmation', async () => {
  const { server, days, told } = await setUp();
  // The streak is 4, so day 5 is next. Day 6 sends nothing and gives a warning that names day 5.
  await days.press(6);
  expect([server.requests, told]).toEqual([[], [expect.stringMatching(/^warning: .*5/)]]);

  const full = { freeBalanceLimitReached: true, freeBalanceLimit: 90 };
  const unsure = await setUp(full, false);
  await unsure.days.claim();
  expect(unsure.server.requests).toEqual([]);
  const sure = await setUp(full);
  void sure.days.claim();
  // The confirmation resolves asynchronously, so the PUT exists only after a flush.
  await flushPromises();
  expect(sure.server.waiting('PUT', PATH).body).toEqual({ acceptNoReward: true });
});

test('an older check-in response is ignored, and nothing is claimed after the user has changed', async () => {
  const { server, days, load } = await setUp();
  void days.load();
  void days.load();
  // This is the first of the two requests. It is answered last, with the outdated status, which
  // must not replace the newer one.
  const late = server.waiting('GET', PATH);
  await load(claimed);
  late.answer(open);
  await flushPromises();
  expect(days.get().status).toEqual(claimed);

  // The loaded status belongs to "me", so for the new user it counts as not loaded and no PUT is
  // sent.
  store.dispatch(setCurrentUser({ _id: 'other', uid: 'o', username: 'bo' }));
  await days.claim();
  expect(server.requests).toEqual([]);
});
