/*
 * Checks that what the user sees and what the server has agree after quick presses, rejected or
 * lost requests and missing accounts. `setUp` builds a store on a fake server whose posts stay
 * open until `answer` releases them, so a test can look at the state before and after a response.
 * The signed-in user comes from the real Redux store, which the tests share, so `beforeEach` signs
 * in the same user again.
 */
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { createReactionStore, type ReactionTarget, type RecordWithReactions } from './reactions';

jest.mock('@/helpers/net/api', () => ({}));

const story: ReactionTarget = { kind: 'storyline', _id: 'a' };
const read: RecordWithReactions = { _id: 'a', _userId: 'w', liked: false, engagement: { likeCount: 4 }, user: null };

function setUp() {
  const server = { liked: false, calls: 0, trouble: [] as ('refused' | 'lost')[], isOff: false };
  const waiting: (() => void)[] = [];
  const answer = async () => {
    while (waiting.length) {
      waiting.shift()!();
      // Gives the store time to react to this response and perhaps send its next request, which
      // the loop then answers too.
      for (let i = 0; i < 10; i++) await Promise.resolve();
    }
  };
  const post = async () => {
    server.calls += 1;
    await new Promise<void>(resolve => waiting.push(resolve));
    const trouble = server.trouble.shift();
    if (trouble === 'refused') throw { message: 'Not today' };
    // Each post that gets here toggles the like, whatever the store wanted. A refused post throws
    // before this line, a lost one after it.
    server.liked = !server.liked;
    if (trouble === 'lost') throw new Error('Network Error');
    return { data: null };
  };
  const get = async () => {
    if (server.isOff) throw new Error('Network Error');
    return { data: { ...read, liked: server.liked, engagement: { likeCount: server.liked ? 5 : 4 } } };
  };
  const reactions = createReactionStore({ api: { post: post as never }, globalApi: { get: get as never } });
  const press = async (times: number) => {
    // Not awaited, because `press` resolves only after a response, which `answer` has yet to give.
    for (let i = 0; i < times; i++) void reactions.press('likes', story, read);
    for (let i = 0; i < 5; i++) await Promise.resolve();
  };
  const shown = () => reactions.get('likes', 'a');
  return { server, reactions, press, answer, shown };
}

const told = () => store.getState().app.snackbar?.message;

beforeEach(() => {
  store.dispatch(setCurrentUser({ _id: 'me', uid: 'u', username: 'ada' }));
});

it.each([
  [1, true],
  [2, false],
  [5, true],
])('ends in the last chosen state after %i quick presses', async (times, liked) => {
  const { server, press, answer, shown } = setUp();
  await press(times);
  expect(shown()).toEqual({ isOn: liked, count: liked ? 5 : 4 });
  await answer();
  expect([server.liked, shown()?.isOn]).toEqual([liked, liked]);
  // With two presses the first like is already on its way, so an unlike must follow. With five,
  // the wish is 'on' again when the first response arrives, and one call is enough.
  expect(server.calls).toBeLessThanOrEqual(2);
});

it('undoes a rejected like and shows the reason', async () => {
  const { server, press, answer, shown } = setUp();
  server.trouble = ['refused'];
  await press(1);
  await answer();
  expect([shown(), told()]).toEqual([{ isOn: false, count: 4 }, 'Not today']);
});

it('loads the current state from the server if the response to a like was lost', async () => {
  const { server, press, answer, shown } = setUp();
  server.trouble = ['lost'];
  await press(1);
  await answer();
  expect([server.liked, shown()?.isOn]).toEqual([true, true]);

  server.trouble = ['lost'];
  server.isOff = true;
  await press(1);
  await answer();
  // The like was removed, but neither the response nor the check reached the store, which goes
  // back to 'on' and marks the state as doubtful.
  expect([server.liked, shown()?.isOn]).toEqual([false, true]);
  server.isOff = false;
  await press(1);
  await answer();
  // The press wants 'off', and loading shows that the server is there already, so no third post is
  // sent.
  expect([server.liked, shown()?.isOn, server.calls]).toEqual([false, false, 2]);
});

it('lets guests follow only where that is allowed, and otherwise asks them to create an account', async () => {
  store.dispatch(setCurrentUser({ _id: 'me', uid: 'u', username: 'guest', isAnonymous: true }));
  const { server, reactions } = setUp();
  const hector: ReactionTarget = { kind: 'user', _id: 'w' };
  await reactions.press('follows', hector, {});
  expect([server.calls, store.getState().app.bindAccountModalVisible]).toEqual([0, true]);
  void reactions.press('follows', hector, {}, { guestsToo: true });
  for (let i = 0; i < 5; i++) await Promise.resolve();
  expect([server.calls, reactions.get('follows', 'w')?.isOn]).toEqual([1, true]);
});

it('doesn’t remove an existing like if the page’s record has no like information', async () => {
  const { server, reactions, shown } = setUp();
  server.liked = true;
  await reactions.press('likes', story, { _id: 'a' });
  expect([server.calls, server.liked, shown()]).toEqual([0, true, { isOn: true, count: 5 }]);
});

it('accepts reactions from a loaded page, unless the user has changed them since the request', async () => {
  const { reactions, press, answer, shown } = setUp();
  const before = reactions.now();
  await press(1);
  reactions.learn(read, before);
  expect(shown()?.isOn).toBe(true);
  await answer();
  reactions.learn(read, before);
  // The press set `changedAt` to 1 and its completion to 2, both later than `before`, which is 0.
  expect(shown()?.isOn).toBe(true);
  reactions.learn({ ...read, engagement: { likeCount: 9 } }, reactions.now());
  expect(shown()).toEqual({ isOn: false, count: 9 });
});

it.each([
  [null, 'authModalVisible'],
  [{ _id: 'g', uid: 'g', username: 'guest', isAnonymous: true }, 'bindAccountModalVisible'],
] as const)(
  'opens a sign-in or sign-up dialog instead of sending a like without a full account',
  async (user, dialog) => {
    const { server, press, shown } = setUp();
    store.dispatch(setCurrentUser(user));
    await press(1);
    // The like isn't shown either, because the account check comes before the change.
    expect([store.getState().app[dialog], server.calls, shown()]).toEqual([true, 0, undefined]);
  },
);
