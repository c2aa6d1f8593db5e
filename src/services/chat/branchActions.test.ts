/*
 * Checks the actions of the branch list against a fake server whose replies the tests release one
 * by one. The callbacks of the screen, the list and the dialogs write what they were told into one
 * array, so a single comparison covers both which of them ran and in which order. Rows live in a
 * local list that the actions change, while the open chat lives in the real store, so the two are
 * checked separately.
 */
import { router } from 'expo-router';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { ChatHistory, ChatInfo } from '@/types/chat';
import { createBranchActions } from './branchActions';
import { createFakeChatServer, flushPromises } from './fakeChatServer';

// The actions get their client from `setUp`, so the shared one is replaced by an empty object.
jest.mock('@/helpers/net/api', () => ({ api: {} }));
jest.mock('expo-router', () => ({ router: { replace: jest.fn() } }));

/**
 * Has an error code but no status: the request may or may not have been processed. `REFUSED` has a
 * status, so the server has certainly answered.
 */
const LOST = { code: 'ERR_NETWORK', message: 'Network Error' };
const REFUSED = { status: 400, message: 'Not today' };
const PATH = 'chats/chat/histories';

/**
 * Branch `a` is open, `b` is archived and `c` can be opened. `isSure` is the answer to
 * confirmation dialogs, and `mayLeave` the answer of the screen when the current branch is about
 * to change.
 */
function setUp({ isSure = true, mayLeave = true } = {}) {
  const chatInfo = { _id: 'chat', _chatHistoryId: 'a', settings: {}, history: { name: 'Old' } } as unknown as ChatInfo;
  store.dispatch(setChatInfo(chatInfo));
  const server = createFakeChatServer();
  const told: string[] = [];
  // Makes a callback that records its name and the values of its first argument: `{ isGone: true
  // }` passed to `leave` is recorded as `leave true`, and no argument as plain `leave`.
  const tell =
    <Answer>(what: string, answer: Answer) =>
    async (about?: object) => {
      told.push([what, ...Object.values(about ?? {})].join(' '));
      return answer;
    };
  let items: ChatHistory[] = [{ _id: 'a' }, { _id: 'b', archiveStatus: 'archived' }, { _id: 'c' }];
  const row = (id: string) => items.find(({ _id }) => _id === id)!;
  const screen = {
    chatInfo,
    onSettingsUpdate: tell('settings', true),
    onLeaveBranch: tell('leave', mayLeave),
    onChangeHistory: ({ _id }: { _id: string }) => tell('enter', true)({ _id }),
    onDeleteChatHistory: tell('refresh chat', undefined),
    onDeleteLastHistory: () => void told.push('chat is gone'),
  };
  const list = {
    // Replaces the row instead of mutating it, so a test must call `row` again to see the new
    // status.
    change(id: string, changes: object) {
      items = items.map(one => (one._id === id ? { ...one, ...changes } : one));
    },
    refresh: tell('refresh list', undefined),
  };
  const actions = createBranchActions({
    api: server.client,
    ask: async () => isSure,
    say: ((message: string) => told.push(message)) as never,
    alert: message => void told.push(message),
    // Reads `items` on each call, so the actions see the changes made so far.
    now: () => ({ screen, list: { ...list, items } }),
  });
  // Flushes before the reply, so that the action gets as far as sending its request, and after it,
  // so that the action can process the answer.
  const reply = async (method: string, path: string, how: 'answer' | 'refuse', what: unknown) => {
    await flushPromises();
    server.waiting(method, path)[how](what);
    await flushPromises();
  };
  return { server, actions, told, row, reply };
}

beforeEach(() => jest.clearAllMocks());

test('branch opens once when pressed twice, and only if the current branch may be left', async () => {
  const { actions, told, row } = setUp();
  // Both calls start before either has finished; the second must end without asking to leave
  // again.
  await Promise.all([actions.open(row('c')), actions.open(row('c'))]);
  expect(told).toEqual(['leave', 'enter c']);

  const kept = setUp({ mayLeave: false });
  await kept.actions.open(kept.row('c'));
  await kept.actions.archive(kept.row('a'));
  // Opening and archiving each ask once to leave, and the refusal stops both before any request.
  expect([kept.told, kept.server.requests]).toEqual([['leave', 'leave'], []]);
});

// Columns: name, kind of reply, its content, the status that a later check finds (null if no check
// is expected), the status shown at the end, and the messages.
test.each<[string, 'answer' | 'refuse', unknown, string | null, string, string[]]>([
  ['accepted', 'answer', { archiveStatus: 'restoring' }, null, 'restoring', []],
  ['rejected', 'refuse', REFUSED, null, 'archived', ['Not today']],
  ['processed although its response was lost', 'refuse', LOST, 'hot', 'hot', []],
  ['lost before it reached the server', 'refuse', LOST, 'archived', 'archived', ['Network Error']],
])(
  'archived branch shows its actual status after a restore request that was %s',
  async (_, how, what, found, status, said) => {
    const { actions, told, row, reply } = setUp();
    const done = actions.open(row('b'));
    await flushPromises();
    // The new status is visible before the server has replied.
    expect(row('b').archiveStatus).toBe('restoring');
    await reply('POST', `${PATH}/b/restore`, how, what);
    if (found) await reply('GET', `${PATH}/b/status`, 'answer', { archiveStatus: found });
    await done;
    expect([row('b').archiveStatus, told]).toEqual([status, said]);
  },
);

test('chat closes only when the server accepts archiving the open branch', async () => {
  const { actions, row, reply } = setUp();
  void actions.archive(row('a'));
  await reply('POST', `${PATH}/a/archive`, 'refuse', REFUSED);
  expect(router.replace).not.toHaveBeenCalled();
  // Branch `c` isn't open, so archiving it must not close the chat.
  void actions.archive(row('c'));
  await reply('POST', `${PATH}/c/archive`, 'answer', null);
  expect(router.replace).not.toHaveBeenCalled();
  void actions.archive(row('a'));
  await reply('POST', `${PATH}/a/archive`, 'answer', null);
  // The empty answer brings no status, so the row keeps the one shown in advance.
  expect(row('a').archiveStatus).toBe('archiving');
  expect(router.replace).toHaveBeenCalledWith('/chats');
});

// Columns: name, branch to delete, the replies to successive DELETE requests, and the expected
// records. After a lost response the request is repeated, and a 404 then means that the branch is
// already gone. With `a` deleted, `b` is skipped because it is archived, so `c` opens.
test.each<[string, string, [('answer' | 'refuse')?, unknown?][], string[]]>([
  ['a branch that isn’t open is deleted', 'c', [['answer', { chatDeleted: false }]], ['refresh list', 'refresh chat']],
  ['the open branch is deleted', 'a', [['answer', { chatDeleted: false }]], ['leave true', 'enter c']],
  ['the last branch is deleted, and the chat with it', 'a', [['answer', { chatDeleted: true }]], ['chat is gone']],
  [
    'the open branch is deleted, but the response is lost',
    'a',
    [
      ['refuse', LOST],
      ['refuse', { status: 404 }],
    ],
    ['leave true', 'enter c'],
  ],
  ['the server refuses to delete the branch', 'a', [['refuse', REFUSED]], ['Not today']],
])('deleting a branch opens another one if needed: %s', async (_, id, replies, expected) => {
  const { actions, told, row, reply } = setUp();
  const done = actions.remove(row(id));
  for (const [how, what] of replies) {
    await flushPromises();
    // The loading indicator must stay on between a lost response and the repeated request too.
    expect(store.getState().app.loading).toBeTruthy();
    await reply('DELETE', `${PATH}/${id}`, how!, what);
  }
  await done;
  expect(told).toEqual(expected);
  expect(store.getState().app.loading).toBeFalsy();
});

test('branch is renamed everywhere, even after a lost response, but not if the server refuses', async () => {
  const { actions, told, row, reply } = setUp();
  const refused = actions.rename(row('a'), 'New');
  await reply('PUT', `${PATH}/a`, 'refuse', REFUSED);
  // Rows start without a name, so undefined shows that the refused name was not applied.
  expect([await refused, row('a').name, told]).toEqual([false, undefined, ['Not today']]);

  const renamed = actions.rename(row('a'), 'New');
  await reply('PUT', `${PATH}/a`, 'refuse', LOST);
  await reply('PUT', `${PATH}/a`, 'answer', null);
  // The name must change in the list and in the open chat, which are stored separately.
  expect([await renamed, row('a').name, store.getState().chat.chatInfo?.history?.name]).toEqual([true, 'New', 'New']);
});

test('settings are copied without the honor mode, and nothing happens if the user cancels', async () => {
  const settings = { honorMode: true, perspective: '1st' } as const;
  const branch = { _id: 'c', chatSnapshot: { settings, _llmId: 'm', _narratorTTSVoiceId: null } };
  const { actions, told, reply } = setUp();
  // The settings are copied in both rounds; a refusal affects only the request for the model and
  // the voice, and so changes the final message.
  for (const how of ['answer', 'refuse'] as const) {
    const copied = actions.copySettings(branch);
    await reply('PUT', 'chats/chat', how, null);
    await copied;
  }
  // This snapshot has no model, so no request is sent and the message is the same as after a
  // refusal.
  await actions.copySettings({ _id: 'b', chatSnapshot: { settings } });
  const left = 'Settings copied. The model and the voice stay as they were.';
  expect(told).toEqual(['settings 1st', 'Settings copied.', 'settings 1st', left, 'settings 1st', left]);

  const unsure = setUp({ isSure: false });
  for (const act of ['copySettings', 'archive', 'remove'] as const) await unsure.actions[act](branch);
  expect([unsure.told, unsure.server.requests]).toEqual([[], []]);
});
