/*
 * Runs a sign-in follower against the real redux store, with an identity service, server and
 * device whose answers each test sets. `start` builds these parts around one mutable
 * `identity.user`, and `event` changes that user before it passes the same value on, as a token
 * change would. The tests then read the store and the recorded calls. The store outlives a single
 * test, so it is put back into a known state before each one.
 */
import { setNSFW } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { createSignInFollower } from './signIn';

const full = { isAnonymous: false };
const guest = { isAnonymous: true };
const ann: UserProfile = { _id: '1', uid: 'a', username: 'ann' };
const bob: UserProfile = { _id: '2', uid: 'b', username: 'bob' };

/** An application whose identity service and server do what the test says. */
function start({ session = null as { sessionId: string } | null } = {}) {
  const identity = {
    user: null as { isAnonymous: boolean } | null,
    // Reads the field at the time of the call, so a sign-out in the middle of a request is seen by
    // whoever asks afterwards.
    currentUser: () => identity.user,
    signInWithToken: jest.fn(async () => {}),
    signOut: jest.fn(async () => {
      identity.user = null;
    }),
  };
  const api = { get: jest.fn(), post: jest.fn(async () => ({ data: { firebaseToken: 'custom' } }) as never) };
  const device = {
    getSession: jest.fn(async () => session),
    getDeviceId: async () => 'phone',
    clearSession: jest.fn(async () => {}),
  };
  const follow = createSignInFollower({
    api,
    store,
    identity,
    device,
    crashReporter: { setUser: jest.fn() },
    afterProfile: [],
  });
  // The user is stored before `follow` runs, so that `currentUser()` and the argument agree from
  // the first step on.
  const event = (user: typeof identity.user) => {
    identity.user = user;
    return follow(user);
  };
  return { identity, api, device, event };
}

const auth = () => store.getState().auth;

beforeEach(() => {
  store.dispatch({ type: 'user/setCurrentUser', payload: null });
  // Starts from true, so that a later false can only come from the sign-out under test.
  store.dispatch(setNSFW(true));
  jest.spyOn(console, 'error').mockImplementation();
});

test('a profile that arrives after a sign-out or a change of account is dropped', async () => {
  const { api, event } = start();
  const answers: ((profile: UserProfile) => void)[] = [];
  // Each request stays open until the test answers it: `answers[0]` belongs to the first request,
  // `answers[1]` to the second, whatever the order of the answers.
  api.get.mockImplementation(() => new Promise(resolve => answers.push(data => resolve({ data }))));

  const first = event(full);
  const second = event(full);
  // The newer request is answered first, so ann's profile arrives last and would replace bob if
  // the order of arrival counted.
  answers[1]!(bob);
  answers[0]!(ann);
  await Promise.all([first, second]);
  expect(auth().user).toEqual(bob);

  const late = event(full);
  // The sign-out is awaited to its end before the third request gets its answer, which makes that
  // profile late.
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
  expect(store.getState().setting.nsfw).toBe(true);

  app.api.get.mockResolvedValue({ data: ann });
  await app.event(full);
  await app.event(null);
  // Counts posts of every kind; the one already made for the first sign-out must remain the only
  // one.
  expect(app.api.post).toHaveBeenCalledTimes(1);
  expect(auth().user).toBeNull();
});

test.each([
  ['refused', { message: 'This session has ended.' }, 1],
  ['out of reach', { message: 'Network request failed' }, 0],
])('a device session that is %s leaves the user signed out', async (_what, error, cleared) => {
  const { api, device, event } = start({ session: { sessionId: 's' } });
  api.post.mockRejectedValue(error);
  await event(null);
  expect(device.clearSession).toHaveBeenCalledTimes(cleared);
  expect(auth()).toMatchObject({ user: null, signInSettled: true });
});

test('a guest without a profile is signed out and told why; a full account keeps what it had', async () => {
  const { api, identity, event } = start();
  // The single answer is used up by the first event; the rejection set afterwards applies to each
  // later request.
  api.get.mockResolvedValueOnce({ data: ann });
  await event(full);
  api.get.mockRejectedValue({ data: 'GUESTS_CLOSED', message: 'No guests today.' });
  await event(full);
  expect(auth().user).toEqual(ann);

  await event(guest);
  expect(identity.signOut).toHaveBeenCalled();
  expect(auth()).toMatchObject({ user: null, authError: { title: 'GUESTS_CLOSED', message: 'No guests today.' } });
});

// The last column is the number of posts expected. There is no device session here, so no post is
// needed to verify one.
test.each([
  [true, undefined, 1],
  [true, { version: '2020-01-01' }, 0],
  [false, undefined, 0],
])('terms agreed on the device (%s) reach an account that has none (%j)', async (agreed, termsAcceptance, calls) => {
  const { api, event } = start();
  store.dispatch({ type: 'setting/setAgreedTerms', payload: agreed });
  api.get.mockResolvedValue({ data: { ...ann, termsAcceptance } });
  await event(full);
  expect(api.post).toHaveBeenCalledTimes(calls);
});
