/*
 * Checks the sign-in handler against the real redux store, with an identity service, server,
 * device and account memory that live in closures. `event` plays a token change: it sets the
 * current user and waits for `follow`, which resolves once the profile has been handled or has
 * failed for the first time, not after later retries. Tests of retries therefore use fake timers
 * and move the time forward themselves. Store state carries over between tests, so it is reset
 * before each one.
 */
import { setCurrentUser } from '@/redux/authSlice';
import { setNSFW } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { createSignInHandler } from './signInHandler';

const full = { uid: 'a' };
const ann: UserProfile = { _id: '1', uid: 'a', username: 'ann' };
const bob: UserProfile = { _id: '2', uid: 'b', username: 'bob' };

function start({ session = null as { sessionId: string } | null, hasAccount = false } = {}) {
  const identity = {
    user: null as { uid: string } | null,
    // Looks the user up at each call; one test clears the field during a request to imitate a
    // sign-in that was rejected.
    currentUser: () => identity.user,
    signInWithToken: jest.fn(async () => {}),
  };
  const api = { get: jest.fn(), post: jest.fn(async () => ({ data: { firebaseToken: 'custom' } }) as never) };
  const device = {
    getSession: jest.fn(async () => session),
    getDeviceId: async () => 'phone',
    clearSession: jest.fn(async () => {}),
  };
  // Both methods share the `hasAccount` parameter: once a profile that isn't anonymous has been
  // loaded, `remember` makes each later sign-out count as ended elsewhere.
  const accountHere = {
    isKnown: async () => hasAccount,
    async remember() {
      hasAccount = true;
    },
  };
  const afterSignOut = jest.fn();
  const follower = createSignInHandler({
    api,
    store,
    identity,
    device,
    accountHere,
    crashReporter: { setUser: jest.fn() },
    afterProfile: [],
    afterSignOut,
  });
  const event = (user: typeof identity.user) => {
    identity.user = user;
    return follower.follow(user);
  };
  return { identity, api, device, afterSignOut, event, tryAgain: follower.tryAgain };
}

const auth = () => store.getState().auth;

beforeEach(() => {
  store.dispatch({ type: 'user/setCurrentUser', payload: null });
  // The handler sets this to false at the end of a sign-out, so true is the value that makes the
  // change visible.
  store.dispatch(setNSFW(true));
  jest.spyOn(console, 'error').mockImplementation();
});

test('a profile that arrives after a sign-out or a change of account is dropped', async () => {
  const { api, event } = start();
  const answers: ((profile: UserProfile) => void)[] = [];
  // Keeps each request open and collects its resolver, so that the test decides the order of
  // arrival: `answers[1]` settles the second request even while the first still waits.
  api.get.mockImplementation(() => new Promise(resolve => answers.push(data => resolve({ data }))));

  const first = event(full);
  const second = event(full);
  answers[1]!(bob);
  // By now the second event is the newest, so the first event's check fails and ann is dropped,
  // although she arrives last.
  answers[0]!(ann);
  await Promise.all([first, second]);
  expect(auth().user).toEqual(bob);

  const late = event(full);
  await event(null);
  answers[2]!(ann);
  await late;
  expect(auth().user).toBeNull();
  expect(store.getState().setting.nsfw).toBe(false);
});

test('a lost sign-in is restored from the device session, once, and never after a sign-out', async () => {
  const app = start({ session: { sessionId: 's' } });
  await app.event(null);
  expect(app.api.post).toHaveBeenCalledWith('auth/session/verify', { sessionId: 's', deviceId: 'phone' });
  expect(app.identity.signInWithToken).toHaveBeenCalledWith('custom');
  // A successful restore makes `follow` return before the sign-out steps, so the setting is
  // untouched.
  expect(store.getState().setting.nsfw).toBe(true);

  app.api.get.mockResolvedValue({ data: ann });
  await app.event(full);
  await app.event(null);
  // The first event used up the only attempt, and the sign-in in between ruled out another, so the
  // second sign-out makes no request.
  expect(app.api.post).toHaveBeenCalledTimes(1);
  expect(auth().user).toBeNull();
});

test('a user with an account learns that another device has ended the session', async () => {
  const { api, event, afterSignOut } = start();
  // The first profile is anonymous and is not remembered, so the sign-out after it is an ordinary
  // one. The second has no `isAnonymous`, counts as an account and turns the next sign-out into a
  // remote end.
  api.get.mockResolvedValueOnce({ data: { ...ann, isAnonymous: true } }).mockResolvedValue({ data: ann });
  await event(full);
  await event(null);
  expect(auth().isEndedElsewhere).toBeUndefined();
  await event(full);
  await event(null);
  expect(auth()).toMatchObject({ user: null, signInSettled: true, isEndedElsewhere: true });
  // Only the guest's sign-out calls this; the remote end skips it, so the count stays at one after
  // two sign-outs.
  expect(afterSignOut).toHaveBeenCalledTimes(1);
  await event(full);
  expect(auth()).toEqual({ user: ann, signInSettled: true, authError: null });
});

// The last column is how often the device session is cleared. Of these errors only the 401 counts
// as a refusal; after the other two the session is kept for another start.
test.each([
  ['rejected by the server', { status: 401, message: 'This session has ended.' }, 1],
  ['not verified because of a network error', { code: 'ERR_NETWORK' }, 0],
  ['not verified because the server is unavailable', { status: 503 }, 0],
])('a device session that is %s leaves the user signed out', async (_what, error, cleared) => {
  const { api, device, event } = start({ session: { sessionId: 's' } });
  api.post.mockRejectedValue(error);
  await event(null);
  expect(device.clearSession).toHaveBeenCalledTimes(cleared);
  expect(auth()).toMatchObject({ user: null, signInSettled: true });
});

describe('a profile that can’t be loaded', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('is requested again, and the user isn’t treated as signed out meanwhile', async () => {
    const { api, event } = start();
    api.get.mockRejectedValueOnce({ status: 503, message: 'Busy.' }).mockRejectedValueOnce({ code: 'ERR_NETWORK' });
    // The third answer has no `_id`, so it is treated like a lost connection and leads to another
    // retry, not to an empty profile.
    api.get.mockResolvedValueOnce({ data: '' }).mockResolvedValue({ data: ann });
    // Bob's uid is `b` and the event is for `a`, so the failure is reported and bob must not stay
    // visible.
    store.dispatch(setCurrentUser(bob));
    await event(full);
    expect(auth()).toEqual({ user: null, signInSettled: false, authError: { message: 'Busy.' } });
    // The pauses are 2, 4 and 8 seconds, so the requests start at 0, 2, 6 and 14 seconds, and only
    // the fourth brings a profile.
    await jest.advanceTimersByTimeAsync(2000);
    expect([api.get.mock.calls.length, auth().user]).toEqual([2, null]);
    await jest.advanceTimersByTimeAsync(4000);
    expect(auth().user).toBeNull();
    await jest.advanceTimersByTimeAsync(8000);
    expect(auth()).toEqual({ user: ann, signInSettled: true, authError: null });
  });

  test('doesn’t replace the known profile of the same user', async () => {
    const { api, event } = start();
    store.dispatch(setCurrentUser(ann));
    // The stored uid equals that of the event, so the error is not reported and the profile stays,
    // while a retry is still scheduled.
    api.get.mockRejectedValue({ status: 500 });
    await event(full);
    expect(auth()).toMatchObject({ user: ann, authError: null });
  });

  test('shows the server’s reason if it was rejected, and can be requested manually', async () => {
    const { api, event, tryAgain } = start();
    api.get.mockRejectedValue({ status: 403, data: 'GUESTS_CLOSED', message: 'No guests today.' });
    await event(full);
    const why = { title: 'GUESTS_CLOSED', message: 'No guests today.' };
    expect(auth()).toMatchObject({ user: null, signInSettled: true, authError: why });
    // A minute is far longer than the longest pause of 15 seconds, so a single request proves that
    // no retry was scheduled after the refusal.
    await jest.advanceTimersByTimeAsync(60_000);
    expect(api.get).toHaveBeenCalledTimes(1);
    // Makes a second request, which is refused too, and rejects with the error taken from the
    // store, not with the one thrown by the server.
    await expect(tryAgain()).rejects.toEqual(why);
    api.get.mockResolvedValue({ data: ann });
    expect([await tryAgain(), auth().user]).toEqual([true, ann]);
  });

  test('signs the user out if the sign-in itself was rejected', async () => {
    const { api, identity, event } = start();
    api.get.mockImplementation(async () => {
      // The user is gone before the rejection is caught, so the handler takes the sign-out path
      // and reports no profile error.
      identity.user = null;
      throw { status: 401 };
    });
    await event(full);
    expect(auth()).toEqual({ user: null, signInSettled: true, authError: null });
  });
});

// Without a device session nothing is verified, so each counted post is the terms request. The
// second row shows that an old accepted version is enough to send nothing.
test.each([
  [true, undefined, 1],
  [true, { version: '2020-01-01' }, 0],
  [false, undefined, 0],
])(
  'terms accepted on the device (%s) are sent if the account has accepted none (%j)',
  async (agreed, termsAcceptance, calls) => {
    const { api, event } = start();
    store.dispatch({ type: 'setting/setAgreedTerms', payload: agreed });
    api.get.mockResolvedValue({ data: { ...ann, termsAcceptance } });
    await event(full);
    expect(api.post).toHaveBeenCalledTimes(calls);
  },
);
