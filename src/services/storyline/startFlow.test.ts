/*
 * Runs the story start flow against a fake API and the real Redux store, and checks which
 * requests, routes and alerts result. open() builds a flow, enters its page and records requests
 * and routes in one list, so that a test can compare their order. The store is shared by all
 * tests, so the hooks reset the user and the toast beforehand and leave the page afterwards.
 * Timers are fake, which is why pending promises are advanced with settle().
 */
import { setSystemAlertDialog } from '@/helpers/device/systemAlert';
import { setToast } from '@/redux/appSlice';
import { clearAuthError, setAuthError, setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { createGuestSignIn } from '../auth/guestSignIn';
import { createStoryStartFlow, type ExistingChat } from './startFlow';

jest.mock('@/helpers/net/api', () => ({ api: {} }));

const guest = { _id: 'g', uid: 'g', username: 'guest', isAnonymous: true };
/**
 * Twenty microtask turns let chained promises run on while the fake clock stands still.
 */
const settle = async () => {
  for (let i = 0; i < 20; i++) await Promise.resolve();
};

let leave = () => {};
function open({ existing = null, isDraft = false }: { existing?: ExistingChat | null; isDraft?: boolean } = {}) {
  const calls: unknown[] = [];
  const alerts: string[] = [];
  setSystemAlertDialog(message => alerts.push(message));
  // The switches are read during each call, so a test can change them after the flow has been
  // built.
  const fails = { get: false, post: false, signIn: false };
  const api = {
    get: async (path: string) => {
      calls.push(path);
      if (fails.get) throw { message: 'No answer' };
      return { data: existing as never };
    },
    post: async (path: string, body: unknown) => {
      calls.push([path, body]);
      if (fails.post) throw { message: 'Not today' };
      // The creation answer reports an earlier chat exactly if the lookup would have found one;
      // this flag triggers the toast.
      return { data: { _id: 'new', existing: existing !== null } as never };
    },
  };
  const flow = createStoryStartFlow({
    api: api as never,
    signInAsGuest: createGuestSignIn({
      // A successful sign-in puts no user into the store, so the flow goes on waiting until the
      // test dispatches a profile.
      signIn: async () => {
        if (fails.signIn) throw { message: 'No guests' };
      },
      report: async () => {},
    }),
    subject: () => ({ storylineId: 's', isDraft }),
    replace: route => calls.push(route),
  });
  leave = flow.enter();
  return { flow, calls, alerts, fails };
}

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(setCurrentUser(guest));
  store.dispatch(setToast(null));
});
afterEach(() => {
  leave();
  store.dispatch(clearAuthError());
  // Loading must be off even after failed runs; a run that never ended would show up here.
  expect(store.getState().app.loading).toBe(false);
  jest.useRealTimers();
});

it('creates a chat if there is none, and lets the user continue an existing one', async () => {
  const first = open();
  await first.flow.start();
  expect(first.calls).toEqual(['chats/storyline/s', ['chats', { _storylineId: 's' }], '/chats/new']);

  const again = open({ existing: { _id: 'old', messageCount: 12 } });
  await again.flow.start();
  expect(again.flow.get()).toMatchObject({ question: 'which', existing: { messageCount: 12 } });
  again.flow.continueChat();
  expect(again.calls).toEqual(['chats/storyline/s', '/chats/old']);
  await again.flow.startNew();
  // Starting anew goes straight to the creation request, without a second lookup.
  expect(again.calls.at(-1)).toBe('/chats/new');
  expect(store.getState().app.toast?.message).toBe('Previous Chat Saved');
});

it('starts a draft’s chat without looking for an existing one', async () => {
  const { flow, calls } = open({ isDraft: true });
  await flow.start();
  expect(calls).toEqual([['chats', { _storylineId: 's', draft: true }], '/chats/new']);
});

it('creates no chat if the check for an existing one fails, and stays on the page after an error', async () => {
  const { flow, calls, alerts, fails } = open();
  fails.get = true;
  await flow.start();
  expect(calls).toEqual(['chats/storyline/s']);
  Object.assign(fails, { get: false, post: true });
  await flow.start();
  // The failed lookup, the second lookup and the refused creation make three calls, with no route
  // among them.
  expect(calls).toHaveLength(3);
  expect(alerts).toEqual(['No answer', 'Not today']);
});

it('starts only one chat if the start button is pressed twice', async () => {
  const { flow, calls } = open();
  await Promise.all([flow.start(), flow.start()]);
  // Lookup, creation and route are the calls of a single run; the second press ends at the busy
  // check.
  expect(calls).toHaveLength(3);
});

describe('a signed-out user', () => {
  beforeEach(() => {
    store.dispatch(setCurrentUser(null));
  });

  it('starts a chat as a guest once the profile has loaded', async () => {
    const { flow, calls } = open();
    await flow.start();
    expect(flow.get().question).toBe('who');
    const playing = flow.playAsGuest();
    await settle();
    // The guest sign-in is through by now, but without a profile in the store nothing may be
    // requested.
    expect(calls).toEqual([]);
    store.dispatch(setCurrentUser(guest));
    await playing;
    expect(calls.at(-1)).toBe('/chats/new');
  });

  it.each([
    ['the sign-in fails', 'No guests', true],
    ['the profile cannot be loaded', 'Down', false],
  ])('sees the reason when %s', async (_what, message, signInFails) => {
    const { flow, calls, alerts, fails } = open();
    fails.signIn = signInFails;
    const playing = flow.playAsGuest();
    await settle();
    // In this case the sign-in itself succeeds, so it is the auth error in the store that must end
    // the wait for the profile.
    if (!signInFails) store.dispatch(setAuthError({ message }));
    await playing;
    expect([alerts, calls]).toEqual([[message], []]);
  });

  it('stays on the page if the guest profile arrives only after the timeout', async () => {
    const { flow, calls } = open();
    const playing = flow.playAsGuest();
    await settle();
    // Moves the clock past the limit for the profile, so that the run ends before the guest
    // arrives in the store.
    jest.advanceTimersByTime(20_000);
    await playing;
    store.dispatch(setCurrentUser(guest));
    await settle();
    expect(calls).toEqual([]);
  });

  it('is taken to the chat once after signing in, unless the page was left', async () => {
    const { flow, calls } = open();
    flow.signIn();
    expect(store.getState().app.authModalVisible).toBe(true);
    store.dispatch(setCurrentUser(guest));
    await settle();
    expect(calls.at(-1)).toBe('/chats/new');
    // The first sign-in has used up the wish to start, so this second change of user must not open
    // another chat.
    store.dispatch(setCurrentUser(null));
    store.dispatch(setCurrentUser(guest));
    flow.signIn();
    // Leaving withdraws the wish that signIn() has just renewed; the three calls counted below all
    // stem from the first sign-in.
    leave();
    store.dispatch(setCurrentUser(null));
    store.dispatch(setCurrentUser(guest));
    await settle();
    expect(calls).toHaveLength(3);
  });
});
