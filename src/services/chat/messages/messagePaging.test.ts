/*
 * Tests paging against a fake server that keeps a chat in memory, oldest message first, and serves
 * it newest first in pages of ten. Each test builds its own chat with setUp, which also loads the
 * newest page, then changes the server, the loaded list or both and compares the ids shown. Timers
 * are fake, so the pause after each load ends only when a test advances the clock.
 */
import type { Message } from '@/types/message';
import { createChatSession } from '../chatSession';
import { choice, createFakeChatServer, fakeAssistantMessage, fakeChatScreen, flushPromises } from '../fakeChatServer';
import { createMessagePaging } from './messagePaging';

async function setUp(count: number) {
  const server = createFakeChatServer();
  // Ids are the positions in the story, so with 35 messages "35" is the newest and page 1 holds 35
  // to 26.
  let chat = Array.from({ length: count }, (_, i) => fakeAssistantMessage(`${i + 1}`, choice(`c${i + 1}`)));
  const asked: number[] = [];
  const api = {
    ...server.client,
    get: async (_path: string, { params }: { params: { page: number } }) => {
      asked.push(params.page);
      if (!setup.isUp) throw new Error('Down');
      const from = (params.page - 1) * 10;
      const data = chat.toReversed().slice(from, from + 10);
      // Cloned like a real response, because loadNewestPage writes choiceIndex into the records it
      // receives.
      return { data: { data: structuredClone(data), hasNext: from + 10 < chat.length, page: params.page } };
    },
  };
  const session = createChatSession({ chatId: 'chat', api: api as never, screen: fakeChatScreen });
  session.open();
  const paging = createMessagePaging(session, { isUnsaved: ({ _id }) => _id.startsWith('unsaved') });
  const setup = {
    isUp: true,
    desk: session,
    paging,
    asked,
    // Changes only the server, as another device would. Tests that imitate a local change also set
    // the session's list.
    add: (...messages: Message[]) => {
      chat = [...chat, ...messages];
    },
    remove: (id: string) => {
      chat = chat.filter(({ _id }) => _id !== id);
    },
    ids: () => session.messages.get().map(({ _id }) => _id),
    // One second is longer than the pause after a load, so the call loads at once instead of
    // waiting for the pause to end.
    reach: async (end: 'loadOlderMessages' | 'loadNewerMessages') => {
      jest.advanceTimersByTime(1000);
      await paging[end]();
      await flushPromises();
    },
  };
  await paging.loadNewestPage();
  return setup;
}

/**
 * Ids in list order, both ends included: down(3, 1) gives "3", "2", "1".
 */
const down = (from: number, to: number) => Array.from({ length: from - to + 1 }, (_, i) => `${from - i}`);

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

// With 13 messages held, page 2 (28 to 19) is read and the three known ones are dropped. Later 19
// saved messages lead to page 2 again, which ends at 18; counting the unsaved message as well
// would shift the page.
it('loads each message once while messages are added and deleted', async () => {
  const { desk: session, add, remove, ids, reach } = await setUp(35);
  expect(ids()).toEqual(down(35, 26));
  add(fakeAssistantMessage('36'), fakeAssistantMessage('37'), fakeAssistantMessage('38'));
  session.messages.set([
    fakeAssistantMessage('38'),
    fakeAssistantMessage('37'),
    fakeAssistantMessage('36'),
    ...session.messages.get(),
  ]);
  await reach('loadOlderMessages');
  expect(ids()).toEqual(down(38, 19));
  remove('30');
  session.messages.set(session.messages.get().filter(({ _id }) => _id !== '30'));
  session.messages.set([fakeAssistantMessage('unsaved-1'), ...session.messages.get()]);
  for (let i = 0; i < 5; i++) await reach('loadOlderMessages');
  expect(ids()).toEqual(['unsaved-1', ...down(38, 31), ...down(29, 1)]);
});

// Page 1 now holds only new messages and page 2 the ten already loaded, so page 3 has to be read
// as well to get 15 to 6.
it('loads the next older page after another device has added a full page of messages', async () => {
  const { add, ids, reach } = await setUp(25);
  add(...Array.from({ length: 10 }, (_, i) => fakeAssistantMessage(`new${i}`)));
  await reach('loadOlderMessages');
  expect(ids()).toEqual(down(25, 6));
});

// After the second deletion 23 messages are held but only 28 exist, so page 3 starts at 8. Paging
// must walk back to page 1 to find a held message, or 22 to 9 would be missing. Messages deleted
// elsewhere stay in the list.
it('loads all older messages after another tab has deleted some', async () => {
  const { remove, ids, reach } = await setUp(45);
  for (const id of ['44', '40', '36']) remove(id);
  await reach('loadOlderMessages');
  for (const id of down(43, 28)) remove(id);
  for (let i = 0; i < 4; i++) await reach('loadOlderMessages');
  expect(ids()).toEqual(down(45, 1));
});

it('delays loading older messages until the list has settled, and retries after a failure', async () => {
  const setup = await setUp(25);
  await setup.paging.loadOlderMessages();
  // The early call sends no request; it is remembered and runs by itself when the 200 ms are over.
  expect(setup.asked).toEqual([1]);
  jest.advanceTimersByTime(200);
  await flushPromises();
  expect(setup.ids()).toEqual(down(25, 6));
  setup.isUp = false;
  await setup.reach('loadOlderMessages');
  setup.isUp = true;
  await setup.reach('loadOlderMessages');
  expect(setup.ids()).toEqual(down(25, 1));
});

describe('jump to a message', () => {
  // Page 3 of 45 messages holds 25 to 16. Its first message adds page 2, its last adds page 4, and
  // 20 adds nothing. Page 5 has no older neighbour, so it stays alone.
  it.each([
    [
      'a page’s newest message is loaded with the newer page',
      { jumpToPage: '3', indexInPage: 0 },
      [35, 16],
      false,
      '25',
    ],
    [
      'a page’s oldest message is loaded with the older page',
      { jumpToPage: 3, scrollToMessageId: '16' },
      [25, 6],
      false,
      '16',
    ],
    [
      'a message in the middle of a page is loaded with that page only',
      { jumpToPage: 3, scrollToMessageId: '20' },
      [25, 16],
      false,
      '20',
    ],
    ['the first message of the chat', { jumpToPage: 5, scrollToFirst: true }, [5, 1], false, '1'],
    [
      'only the requested page if the message doesn’t exist',
      { jumpToPage: 1, scrollToMessageId: 'gone' },
      [45, 36],
      true,
      null,
    ],
  ])('loads the pages around the target: %s', async (_name, target, [from, to], hasNewest, jumpTo) => {
    const { paging, desk: session, ids } = await setUp(45);
    await paging.jumpToMessage(target);
    // jumpTo is cleared by a timer after a second; the clock stands still here, so it can still be
    // read.
    expect([ids(), session.state.get().hasNewest, session.state.get().jumpTo]).toEqual([
      down(from!, to!),
      hasNewest,
      jumpTo,
    ]);
  });

  it('allows loading back to the newest messages page by page', async () => {
    const { paging, ids, desk: session, reach } = await setUp(45);
    await paging.jumpToMessage({ jumpToPage: 3, scrollToMessageId: '20' });
    await reach('loadNewerMessages');
    expect([ids(), session.state.get().hasNewest]).toEqual([down(35, 16), false]);
    await reach('loadNewerMessages');
    // The previous call already reached page 1, so this one must change nothing.
    await reach('loadNewerMessages');
    expect([ids(), session.state.get().hasNewest]).toEqual([down(45, 16), true]);
  });

  it('keeps the current messages when it fails', async () => {
    const setup = await setUp(45);
    setup.isUp = false;
    await setup.paging.jumpToMessage({ jumpToPage: 3 });
    expect([setup.ids(), setup.desk.state.get().hasNewest]).toEqual([down(45, 36), true]);
  });
});

it('shows the result of the latest load when two overlap', async () => {
  // The jump starts first but is outdated once the second load begins, so its result must be
  // dropped.
  const { paging, ids } = await setUp(45);
  const jump = paging.jumpToMessage({ jumpToPage: 3 });
  const newest = paging.loadNewestPage();
  await Promise.all([jump, newest]);
  expect(ids()).toEqual(down(45, 36));
});

it('shows messages that another tab added or deleted, and does not replace an unchanged list', async () => {
  const { desk: session, paging, add, remove, ids, reach } = await setUp(25);
  await reach('loadOlderMessages');
  const before = session.messages.get();
  await paging.catchUp();
  // Checks identity, not content: an equal copy would also count as a change.
  expect(session.messages.get()).toBe(before);
  remove('25');
  await paging.catchUp();
  // The older messages loaded before, 14 to 6, must survive the refresh of the newest page.
  expect(ids()).toEqual(down(24, 6));
  add(fakeAssistantMessage('26'));
  await paging.catchUp();
  expect(ids()[0]).toBe('26');
});
