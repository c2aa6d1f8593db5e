/*
 * Plays out lost, slow and refused requests against a fake server whose chat and connection each
 * test controls. The tests settle the posts by hand and move fake time forward, then check the
 * result of the delivery. The number of posts matters as much, since it shows whether a turn was
 * sent twice.
 */
import { choice, fakeAssistantMessage, fakeUserMessage, flushPromises } from '../fakeChatServer';
import type { MessageList } from '../messages/messages';
import { createTurnDelivery, type PendingTurn } from './turnDelivery';

const lost = { code: 'ERR_NETWORK', message: 'Network Error' };
const opening = fakeAssistantMessage('m1', choice('c1', 'Once'));
/**
 * Newest first, as in the chat. The reply has no choice yet, which `findDeliveredTurn` requires to
 * recognise the pair as this turn.
 */
const turn = [fakeAssistantMessage('m2'), fakeUserMessage('s2', 'Hello')];
const pendingTurn = (): PendingTurn => ({
  type: 'normal',
  content: 'Hello',
  words: 'Hello',
  known: ['m1'],
  sentAt: Date.now(),
});

function setUp() {
  const posts: { save: () => void; lose: () => void; refuse: (error: object) => void }[] = [];
  const server = { chat: [opening] as MessageList, isDead: false };
  const silences: boolean[] = [];
  const delivery = createTurnDelivery({
    post: () =>
      new Promise((resolve, reject) => {
        posts.push({ save: () => resolve(turn), lose: () => reject(lost), refuse: reject });
      }),
    readNewest: async () => {
      if (server.isDead) throw lost;
      return server.chat;
    },
    // Records only changes, because polling reports silence again on each round.
    onSilence: isSilent => void (silences.at(-1) !== isSilent && silences.push(isSilent)),
  });
  return { posts, server, silences, ...delivery };
}

/**
 * Moves in small steps, because the next timer is set only after the promises of the previous one
 * have settled. A single jump would miss those later timers.
 */
const pass = async (ms: number) => {
  for (let left = ms; left > 0; left -= 500) {
    jest.advanceTimersByTime(500);
    await flushPromises();
  }
};

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }));

it('finds a saved turn after a lost response once the connection is back, without resending it', async () => {
  const { posts, server, silences, deliver } = setUp();
  const end = deliver(pendingTurn());
  server.isDead = true;
  posts[0]!.lose();
  await pass(30_000);
  // A failed read without a response proves nothing about the turn, so polling goes on and nothing
  // is resent.
  expect([posts.length, silences]).toEqual([1, [true]]);
  server.chat = [...turn, opening];
  server.isDead = false;
  await pass(2000);
  expect(await end).toEqual({ how: 'saved', saved: turn });
  expect([posts.length, silences]).toEqual([1, [true, false]]);
});

it('resends a turn that was not saved, after a delay for a slow server', async () => {
  const { posts, server, deliver } = setUp();
  const end = deliver(pendingTurn());
  posts[0]!.lose();
  await pass(2500);
  // The loss is handled at 500 ms, so `settledAt` is 3500. The checks at 500 and 2500 come too
  // early to trust a missing turn; the one at 4500 allows the second post.
  expect(posts).toHaveLength(1);
  await pass(3000);
  expect(posts).toHaveLength(2);
  server.chat = [...turn, opening];
  posts[1]!.save();
  expect(await end).toMatchObject({ how: 'saved' });
});

it('finds a saved turn after a page reload, or resends it once the old request must have ended', async () => {
  const late = setUp();
  const end = late.deliver({ ...pendingTurn(), settledAt: Date.now() + 30_000 });
  // The check at 28,500 ms is still before `settledAt`; the next, at 30,500, finds the turn.
  await pass(29_000);
  expect(late.posts).toHaveLength(0);
  late.server.chat = [...turn, opening];
  await pass(2000);
  expect(await end).toEqual({ how: 'saved', saved: turn });

  const never = setUp();
  void never.deliver({ ...pendingTurn(), settledAt: Date.now() + 30_000 });
  await pass(32_500);
  expect(never.posts).toHaveLength(1);
});

it('recognises a saved turn while its response is still pending', async () => {
  const { server, posts, deliver } = setUp();
  const end = deliver(pendingTurn());
  // The post stays open throughout. Checks start after 10 seconds and repeat every two, so the one
  // at 22 seconds sees the saved turn.
  await pass(20_000);
  server.chat = [...turn, opening];
  await pass(2500);
  expect([await end, posts.length]).toEqual([{ how: 'saved', saved: turn }, 1]);
});

it.each<[string, (stage: ReturnType<typeof setUp>) => void, object]>([
  [
    'the server refuses it',
    ({ posts }) => posts[0]!.refuse({ message: 'No' }),
    { how: 'refused', error: { message: 'No' } },
  ],
  ['the player takes it back', ({ takeBack }) => takeBack(), { how: 'returned', isLate: false }],
  [
    'the chat has continued without it',
    ({ posts, server }) => {
      // The new user message has other words, so the chat has moved on without this turn.
      server.chat = [fakeAssistantMessage('m9', choice('c9')), fakeUserMessage('s9', 'Elsewhere'), opening];
      posts[0]!.lose();
    },
    { how: 'returned', isLate: true },
  ],
  [
    'it was saved and the chat has continued since',
    ({ posts, server }) => {
      // Four messages are new, not two, but "Hello" is among them: the turn counts as saved, with
      // no messages to hand over.
      server.chat = [fakeAssistantMessage('m9', choice('c9')), fakeUserMessage('s9', 'More'), ...turn, opening];
      posts[0]!.lose();
    },
    { how: 'saved', saved: [] },
  ],
])('ends the delivery of a turn without resending it when %s', async (_name, happen, expected) => {
  const stage = setUp();
  const end = stage.deliver(pendingTurn());
  happen(stage);
  await pass(1000);
  expect(await end).toEqual(expected);
  // Leaves time for any remaining timer to fire, to show that a finished delivery sends nothing
  // more.
  await pass(30_000);
  expect(stage.posts).toHaveLength(1);
});
