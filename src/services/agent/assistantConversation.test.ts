/*
 * Runs the assistant's conversation with the real store, while the network module is replaced by
 * streams that the test operates by hand. A test registers a screen, sends a message, plays frames
 * or an ending into the newest stream and then compares the stored session. The store and the
 * running reply outlive a test, so every chat that was shown is deleted afterwards.
 */
import type { StreamHandlers, StreamOutcome } from '@/helpers/net/apiTypes';
import { setModal } from '@/redux/appSlice';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { AgentAction, AgentEvent, AgentSurface } from '@/types/agent';
import type { UserProfile } from '@/types/user';
import {
  deleteAssistantChat,
  openAssistant,
  sendMessageToAssistant,
  startNewAssistantChat,
  stopAssistantReply,
} from './assistantConversation';
import { registerAgentSurface } from './surfaces';

interface Opened {
  body: Record<string, unknown>;
  send: (frame: object) => void;
  end: (how: StreamOutcome) => void;
  isOpen: boolean;
}
/**
 * Jest moves the mock below above the imports and lets its factory use outer variables only if
 * their names begin with `mock`. The list is not emptied between tests, so the current stream is
 * the last one.
 */
const mockStreams: Opened[] = [];
jest.mock('@/helpers/net/api', () => ({
  api: {
    get: async () => ({ data: { _id: 'ada', balance: 1 } }),
    stream: (_path: string, { onFrame, onEnd }: StreamHandlers<AgentEvent>, { body }: { body: Opened['body'] }) => {
      // Only the first ending counts, so stopping a finished stream does nothing.
      const end: Opened['end'] = how => {
        if (!stream.isOpen) return;
        stream.isOpen = false;
        onEnd?.(how);
      };
      // `send` works even after the end, which lets a test deliver frames that arrive too late.
      const stream: Opened = { body, end, send: frame => onFrame?.(frame as AgentEvent, ''), isOpen: true };
      mockStreams.push(stream);
      return { start: async () => {}, stop: () => end({ how: 'stopped' }), isActive: () => stream.isOpen };
    },
  },
}));

const newest = () => mockStreams.at(-1)!;
const session = (surface = 'form') => store.getState().agent.sessions[surface]!;
const reply = (surface?: string) => session(surface).messages.at(-1)!;
/**
 * A timer fires after the promise callbacks that are already waiting, so applied actions and the
 * profile refresh have finished by then.
 */
const settled = () => new Promise(resolve => setTimeout(resolve, 0));

function show(id: string, surface: AgentSurface = {}) {
  const unregister = registerAgentSurface(id, { intro: 'Hi!', ...surface });
  closers.push(() => {
    unregister();
    deleteAssistantChat(id);
  });
  openAssistant(id);
}
const closers: (() => void)[] = [];

beforeEach(() => {
  store.dispatch(setCurrentUser({ _id: 'ada' } as UserProfile));
  store.dispatch(setModal(null));
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => {
  // `splice(0)` empties the list while handing over its content, so no closer runs again after the
  // next test.
  for (const close of closers.splice(0)) close();
});

test('assistant’s reply applies its form changes and adds its cost once', async () => {
  const done: AgentAction[] = [];
  show('form', { getContext: () => ({ name: 'Mo' }), applyAction: action => done.push(action) });
  expect(sendMessageToAssistant('  ')).toBe(false);
  expect(sendMessageToAssistant(' A botanist ')).toBe(true);
  // The first message has no session yet. `toEqual` ignores the undefined `sessionId` in the body.
  expect(newest().body).toEqual({ surface: 'form', message: 'A botanist', context: { name: 'Mo' } });

  // The two tool frames share the id 't' and must become one call, which keeps the name from the
  // first and takes the status from the second.
  const action = { type: 'set_fields', fields: { name: 'Fern' } };
  for (const frame of [
    { type: 'session', sessionId: 's1' },
    { type: 'reasoning', text: 'Moss.' },
    { type: 'tool', tool: { id: 't', name: 'set_fields', status: 'calling' } },
    { type: 'action', action },
    { type: 'tool', tool: { id: 't', status: 'completed' } },
    { type: 'delta', text: 'Done' },
    { type: 'delta', text: '!' },
    { type: 'done', cost: 1.75, charged: { free: 1.5, paid: 0.25 }, emotion: 'joy', model: { name: 'Quill' } },
  ]) {
    newest().send(frame);
  }
  // The 'done' frame has already ended the turn. If this second ending counted too, its empty
  // result would overwrite the cost with 0.
  newest().end({ how: 'done', text: '' });
  await settled();
  expect(done).toEqual([action]);
  // Amounts are stored as credits: 1.75 becomes 175, split into 150 free and 25 paid.
  expect(reply()).toMatchObject({
    text: 'Done!',
    reasoning: 'Moss.',
    status: 'done',
    cost: 175,
    charged: { free: 150, paid: 25 },
    model: 'Quill',
    actions: [action],
    toolCalls: [{ id: 't', name: 'set_fields', status: 'completed' }],
  });
  expect(session()).toMatchObject({ streaming: false, totalCost: 175, totalFree: 150, totalPaid: 25 });
  // The user was set without a balance, so the 1 proves that the charge made the profile load
  // again.
  expect(store.getState().auth.user).toMatchObject({ balance: 1 });

  sendMessageToAssistant('More');
  expect(newest().body.sessionId).toBe('s1');
});

test('assistant answers only one message at a time across all screens', () => {
  show('form');
  sendMessageToAssistant('One');
  expect(sendMessageToAssistant('Two')).toBe(false);
  const first = newest();
  show('other');
  // Opening another screen closes the first stream, and the interrupted reply counts as done, not
  // as failed.
  expect([first.isOpen, session().streaming, reply().status]).toEqual([false, false, 'done']);
  expect(sendMessageToAssistant('Three')).toBe(true);
  expect([newest().body.surface, mockStreams.filter(({ isOpen }) => isOpen).length]).toEqual(['other', 1]);
});

test.each([
  ['a new chat', () => startNewAssistantChat('form'), ['Hi!']],
  ['a deleted chat', () => deleteAssistantChat('form'), []],
])('late events of a previous assistant reply do not reach %s', async (_name, begin, texts) => {
  // Holds the action open until `finish` is called, so that it completes only after its chat has
  // been replaced or deleted.
  let finish = () => {};
  const applied = new Promise<void>(resolve => {
    finish = resolve;
  });
  show('form', { applyAction: () => applied });
  sendMessageToAssistant('One');
  const late = newest();
  late.send({ type: 'action', action: { type: 'set_fields' } });
  begin();
  for (const frame of [
    { type: 'session', sessionId: 'old' },
    { type: 'delta', text: 'Late' },
    { type: 'done', cost: 1 },
  ]) {
    late.send(frame);
  }
  finish();
  await settled();
  // Neither the late session id nor the cost of 1 may show up here. The greeting returns only in
  // the new chat, because deleting also closes the assistant.
  expect(session()).toMatchObject({ sessionId: null, streaming: false, totalCost: 0 });
  expect(session().messages.map(({ text }) => text)).toEqual(texts);
  expect(late.isOpen).toBe(false);
});

const poor = { insufficientBalance: true, estimated: 3 };
// Each row gives the way the reply ends, the fields expected in it, and the data expected in the
// balance dialog, or null for no dialog. The `SyntaxError` has no `code`, so its text is replaced
// by the general message.
test.each<[string, (stream: Opened) => void, object, object | null]>([
  ['is stopped by the user', () => stopAssistantReply(), { status: 'done', text: 'Well' }, null],
  [
    'fails without an error message',
    ({ end }) => end({ how: 'failed', error: {} }),
    { status: 'error', error: expect.any(String) },
    null,
  ],
  [
    'fails with an error message',
    ({ end }) => end({ how: 'failed', error: { message: 'No.' } }),
    { error: 'No.' },
    null,
  ],
  [
    'fails because of a bug in the app',
    ({ end }) => end({ how: 'failed', error: new SyntaxError('Unexpected end of JSON') as never }),
    { error: 'Something went wrong. Nothing was charged.' },
    null,
  ],
  [
    'reports a lack of credit in a stream event',
    ({ send }) => send({ type: 'error', message: 'Poor', ...poor }),
    {},
    poor,
  ],
  [
    'fails for lack of credit (details in the error’s data)',
    ({ end }) => end({ how: 'failed', error: { message: 'Poor', data: poor } }),
    {},
    poor,
  ],
  [
    'fails for lack of credit (details in the error itself)',
    ({ end }) => end({ how: 'failed', error: { message: 'Poor', ...poor } }),
    {},
    poor,
  ],
])('assistant reply that %s ends at once, keeps its text and allows another message', (_name, happen, told, dialog) => {
  show('form');
  sendMessageToAssistant('Who am I?');
  newest().send({ type: 'delta', text: 'Well' });
  happen(newest());
  expect(session().streaming).toBe(false);
  expect(reply()).toMatchObject({ text: 'Well', ...told });
  // Only a failed reply offers the user's text for another try.
  expect(reply().retryText).toBe(reply().status === 'error' ? 'Who am I?' : undefined);
  const { modal } = store.getState().app;
  // Other dialogs count as none, so a null in the row means that no balance dialog is open.
  expect(modal && modal.name === 'balance-info' ? modal.data : null).toEqual(dialog && expect.objectContaining(dialog));
  expect(sendMessageToAssistant('Again')).toBe(true);
});
