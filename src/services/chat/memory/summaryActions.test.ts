/*
 * Tests the actions of a summary's page against a fake server, with the real store and the real
 * edit functions in between. Each test calls `setUp`, starts an action without awaiting it, then
 * settles the requests one by one with `reply` in the order in which the code makes them. The
 * results are read from the action's state, the chapters in the store, and `told`, which collects
 * messages, closings and jumps in order. Lost responses, conflicts with another device and pages
 * closed too early are the main cases.
 */
import { setChapters, setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { Chapter, ChatInfo } from '@/types/chat';
import { createFakeChatServer, flushPromises } from '../fakeChatServer';
import { createSummaryActions } from './summaryActions';
import { CHAPTER_SUMMARY_KIND } from './summaryKinds';

let mockServer: ReturnType<typeof createFakeChatServer>;
// The client is looked up on each call rather than when the mock is built, because `setUp`
// replaces `mockServer` for every test. Jest lifts this call above the imports and lets its
// factory use outer variables whose names start with `mock`.
jest.mock('@/helpers/net/api', () => {
  const call =
    (method: string) =>
    (...args: unknown[]) =>
      (mockServer.client as never as Record<string, (...args: unknown[]) => unknown>)[method]!(...args);
  return { api: Object.fromEntries(['get', 'put', 'post', 'delete'].map(method => [method, call(method)])) };
});

const LOST = { code: 'ERR_NETWORK', message: 'Network Error' };
const REFUSED = { status: 400, message: 'Not today' };
const LIST = 'chats/chat/chapters';
const chapter = { _id: 'c', chapterNumber: 1, title: 'Rain', summary: 'It rained.' } as Chapter;

function setUp({ isSure = true } = {}) {
  mockServer = createFakeChatServer();
  store.dispatch(setChatInfo({ _id: 'chat', _chatHistoryId: 'main', settings: {} } as ChatInfo));
  store.dispatch(setChapters([chapter]));
  const told: string[] = [];
  // A mutable object, so that a test can close the page while a request is still waiting.
  const page = { isGone: false };
  const held = () => store.getState().chat.chapters;
  const actions = createSummaryActions({
    ask: async () => isSure,
    say: ((message: string) => told.push(message)) as never,
    isGone: () => page.isGone,
    now: () => ({
      kind: CHAPTER_SUMMARY_KIND,
      summary: held()[0] ?? chapter,
      memory: { chatId: 'chat', chapters: held(), arcs: [], settings: {}, writer: { chapter: {}, arc: {} } },
      onClose: () => told.push('close'),
      onGoToMessage: ({ jumpToPage }) => told.push(`go to ${jumpToPage}`),
    }),
  });
  // The first flush lets the action get as far as sending its request, as `waiting` throws if
  // there is none. The second lets the action handle the outcome before the test goes on.
  const reply = async (method: string, path: string, how: 'answer' | 'refuse', what?: unknown) => {
    await flushPromises();
    mockServer.waiting(method, path)[how](what);
    await flushPromises();
  };
  return { actions, told, page, held, reply };
}

const words = { title: 'Rain', summary: 'It poured.' };

// Each row gives the action, the path of its PUT and the fields that the server has changed
// although its response got lost.
test.each<[string, 'save' | 'toggle' | 'rewrite', string, Partial<Chapter>]>([
  ['edited', 'save', `${LIST}/c`, words],
  ['switched off', 'toggle', `${LIST}/c/toggle`, { disabled: true }],
  ['rewritten', 'rewrite', `${LIST}/c/regenerate`, words],
])('chapter is %s only once when the response is lost', async (_, action, path, changes) => {
  const { actions, held, reply } = setUp();
  const press = () => (action === 'save' ? actions.save(words) : actions[action]());
  const changed = { ...chapter, ...changes };

  const first = press();
  // The second press must do nothing, since the first one is under way.
  void press();
  // Saving reads the list before it writes, to merge with changes from elsewhere. The other two
  // actions start with their PUT.
  if (action === 'save') await reply('GET', LIST, 'answer', { chapters: [chapter] });
  await reply('PUT', path, 'refuse', LOST);
  // Still busy: the lost PUT has led to a GET that checks whether the change went through.
  expect(actions.get().busy).toBe(action);
  await reply('GET', LIST, 'answer', { chapters: [changed] });
  await first;
  expect([actions.get(), held()]).toEqual([{ busy: null, error: null }, [changed]]);
  // Answered requests leave the list, so a PUT found here would be a second attempt.
  expect(mockServer.requests.filter(({ method }) => method === 'PUT')).toEqual([]);
});

test('shows failures on the page, or as a message after the page was closed', async () => {
  const { actions, told, page, held, reply } = setUp();
  const saved = actions.save(words);
  await reply('GET', LIST, 'answer', { chapters: [chapter] });
  await reply('PUT', `${LIST}/c`, 'refuse', LOST);
  // This time the list shows the old chapter. The change didn't happen, so the network error is
  // reported and the store stays as it was.
  await reply('GET', LIST, 'answer', { chapters: [chapter] });
  expect([await saved, actions.get().error, held()]).toEqual([false, 'Network Error', [chapter]]);
  actions.dismiss();
  expect(actions.get().error).toBeNull();

  void actions.rewrite();
  await flushPromises();
  // Closed while the request is waiting, so the error has to be shown as a message instead.
  page.isGone = true;
  await reply('PUT', `${LIST}/c/regenerate`, 'refuse', REFUSED);
  expect(told).toEqual(['Not today']);
});

test('saving a chapter keeps another device’s changes, and asks before it overwrites them', async () => {
  const { actions, reply } = setUp();
  // The other device changed the summary and the player changes the title. Compared with "Rain"
  // and "It rained.", each side touched a different field, so both changes are kept without a
  // question.
  const theirs = { chapters: [{ ...chapter, summary: 'A flood came.' }] };
  const renamed = actions.save({ title: 'The flood', summary: 'It rained.' });
  await reply('GET', LIST, 'answer', theirs);
  expect(mockServer.requests.at(-1)).toMatchObject({ body: { title: 'The flood', summary: 'A flood came.' } });
  await reply('PUT', `${LIST}/c`, 'answer', {});
  expect(await renamed).toBe(true);

  // The server removes spaces at the end.
  const spaced = actions.save({ title: 'The flood', summary: 'It poured.' }, { ...chapter, summary: 'A flood came. ' });
  await reply('GET', LIST, 'answer', theirs);
  await reply('PUT', `${LIST}/c`, 'answer', {});
  expect(await spaced).toBe(true);

  // Both sides have now changed the same field: "It rained." became "A flood came." there and "It
  // poured." here. Closing the question with `false` must send nothing and make `save` resolve to
  // false.
  const rewritten = actions.save(words);
  await reply('GET', LIST, 'answer', theirs);
  expect(store.getState().app.confirmation?.message).toContain('A flood came.');
  store.getState().app.confirmation?.onClose?.(false);
  expect([await rewritten, mockServer.requests]).toEqual([false, []]);
});

test('rewriting a chapter without enough credit opens the balance dialog', async () => {
  const { actions, reply } = setUp();
  void actions.rewrite();
  await reply('PUT', `${LIST}/c/regenerate`, 'refuse', { status: 402, data: { insufficientBalance: true } });
  expect(store.getState().app.modal).toMatchObject({ name: 'balance-info', _chatId: 'chat' });
  // The dialog takes the place of the error, so the page shows none.
  expect(actions.get()).toEqual({ busy: null, error: null });
});

test('deleting a chapter closes its page, even if the chapter was already deleted', async () => {
  const { actions, told, held, reply } = setUp();
  void actions.remove();
  await reply('DELETE', `${LIST}/c`, 'refuse', LOST);
  // After the lost response the deletion is sent again, and a 404 counts as success because the
  // chapter is gone either way.
  await reply('DELETE', `${LIST}/c`, 'refuse', { status: 404 });
  expect([held(), told[0]]).toEqual([[], 'close']);

  const unsure = setUp({ isSure: false });
  // Without the player's consent, neither action may reach the server.
  await Promise.all([unsure.actions.remove(), unsure.actions.rewrite()]);
  expect(mockServer.requests).toEqual([]);
});

test('jumps to the first message of a chapter, unless the page was closed meanwhile', async () => {
  const { actions, told, page, reply } = setUp();
  const path = `${LIST}/1/first-message`;
  void actions.goToFirst();
  await reply('GET', path, 'answer', { messagesPage: 4, indexInPage: 0 });
  expect(told).toEqual(['close', 'go to 4']);
  void actions.goToFirst();
  page.isGone = true;
  await reply('GET', path, 'answer', { messagesPage: 4, indexInPage: 0 });
  // Still the two entries from the first jump: the late answer neither closes the page again nor
  // moves the chat.
  expect(told).toHaveLength(2);
});
