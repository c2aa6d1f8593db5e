/*
 * Tests the message menu's actions on a session with three messages, a fake server and the shared
 * store. A test triggers an action, answers the confirmation dialog if there is one, then answers
 * or refuses the waiting request, flushing promises between these steps. Changes show in the
 * session's messages, in the store and in two recorders for adaptations and reopened chats.
 * server.requests holds what is still unanswered, so an empty list also proves that nothing more
 * was sent.
 */
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { MessageMenuAction } from '../chat';
import { createChatSession } from '../chatSession';
import {
  choice,
  createFakeChatServer,
  fakeAssistantMessage,
  fakeChatScreen,
  fakeUserMessage,
  flushPromises,
} from '../fakeChatServer';
import { createMessageActions } from './messageActions';

jest.mock('@/helpers/net/api', () => ({ api: {} }));

function setUp(chat: Partial<ChatInfo> = {}) {
  const server = createFakeChatServer();
  const session = createChatSession({ chatId: 'chat', api: server.client, screen: fakeChatScreen });
  session.open();
  store.dispatch(setChatInfo({ _id: 'chat', settings: {}, ...chat } as ChatInfo));
  const newest = fakeAssistantMessage('m3', choice('a'), choice('b'), choice('c'));
  // Newest message first; m3 has three choices and the last one is selected.
  session.messages.set([newest, fakeUserMessage('m2'), fakeAssistantMessage('m1', choice('first'))]);
  const adapted: string[] = [];
  let reopened = 0;
  const actions = createMessageActions(session, {
    closePopover: () => session.change({ popover: null }),
    runAdaptation: kind => adapted.push(kind) > 0,
    reloadNewest: async () => undefined,
    reopen: async () => void reopened++,
  });
  // The action takes its message from the open popover, so that has to be set first.
  const press = (key: MessageMenuAction, message = newest) => {
    session.change({ popover: { x: 0, y: 0, message, highlightKey: null } });
    actions.handlePopoverAction(key);
  };
  const shown = () =>
    session.messages.get().map(({ choices, choiceIndex = 0 }) => `${choices[choiceIndex]?.content}/${choices.length}`);
  // reopened is returned as a function, because a copied number would stay at 0.
  return { server, desk: session, actions, newest, press, shown, adapted, reopened: () => reopened };
}

/**
 * Answers the open dialog as the player would; without one it only flushes.
 */
const confirm = async (answer: boolean) => {
  store.getState().app.confirmation?.onClose?.(answer);
  await flushPromises();
};

it('removes a deleted reply at once, and restores it if the server refuses', async () => {
  const { server, press, shown } = setUp();
  press('delete');
  expect(shown()[0]).toBe('c/3');
  await confirm(true);
  expect(shown()[0]).toBe('b/2');
  server.waiting('DELETE', 'chats/chat/messages/m3/choices/c').refuse({ message: 'Locked' });
  await flushPromises();
  expect([shown()[0], store.getState().app.snackbar]).toMatchObject(['c/3', { message: 'Locked', severity: 'error' }]);
});

it('requests the deletion of a message once, and restores it in its place if the server refuses', async () => {
  const { server, actions, desk: session, shown } = setUp();
  const gone = [actions.deleteMessage('m2'), actions.deleteMessage('m2')];
  // A message arriving during the request shifts the positions: putting m2 back at its old index 1
  // would place it before m3.
  session.messages.set([fakeUserMessage('m4'), ...session.messages.get()]);
  expect([shown(), server.requests.length]).toEqual([['m4/1', 'c/3', 'first/1'], 1]);
  server.waiting('DELETE', 'chats/chat/messages/m2').refuse({ message: 'No' });
  await Promise.all(gone);
  expect(shown()).toEqual(['m4/1', 'c/3', 'm2/1', 'first/1']);
});

it('does not delete the only message', async () => {
  const { server, actions, desk: session } = setUp();
  session.messages.set([fakeAssistantMessage('m1', choice('first'))]);
  await actions.deleteMessage('m1');
  expect([session.messages.get().length, server.requests]).toEqual([1, []]);
});

it('does not edit, delete or branch in honor mode, but allows narration', async () => {
  const { press, adapted, desk: session, server } = setUp({ settings: { honorMode: true } });
  // Answers a dialog that an earlier test may have left in the shared store, as none may be open
  // below.
  await confirm(false);
  for (const key of ['edit', 'delete', 'branch'] as const) press(key);
  expect([store.getState().app.confirmation, session.state.get().popover, server.requests]).toEqual([null, null, []]);
  press('tts');
  expect(adapted).toEqual(['tts']);
});

it('recognises a saved message even if its timestamp uses another time zone', async () => {
  const { server, press, desk: session } = setUp({ savedMessageTimestamps: ['2026-01-02T03:04:05.000Z'] });
  // 04:04:05 at +01:00 is 03:04:05 UTC, the same moment as the saved timestamp, so pressing save
  // must remove the mark with a DELETE.
  const message = { ...fakeAssistantMessage('m9', choice('x')), createdAt: '2026-01-02T04:04:05+01:00' };
  session.messages.set([message]);
  press('save', message);
  server.waiting('DELETE', 'chats/chat/messages/m9/save').answer({ savedMessageTimestamps: [] });
  await flushPromises();
  expect(store.getState().chat.chatInfo?.savedMessageTimestamps).toEqual([]);
});

it('keeps the editor open until the server has the new text', async () => {
  const { server, press, shown } = setUp();
  press('edit');
  const { modal } = store.getState().app;
  if (!modal) throw new Error('The editor is closed.');
  const save = async (now: string) => {
    const saved = modal.onClose?.('new') as unknown as Promise<boolean>;
    // The new text is sent only after the server's current text was fetched; now is what that
    // request returns.
    server.waiting('GET', 'message-choices/c').answer({ _id: 'c', content: now });
    await flushPromises();
    // Wrapped in an object, because an async function waits for a promise that it returns, and
    // this one may not settle until the test answers the PUT.
    return { saved };
  };
  const { saved: failed } = await save('c');
  server.waiting('PUT', 'chats/chat/messages/m3/choices/c').refuse({ message: 'No' });
  expect([await failed, shown()[0], store.getState().app.modal]).toEqual([false, 'c/3', modal]);
  // Another device has changed the text meanwhile, so the player has to confirm before it is overwritten.
  const { saved: disputed } = await save('c and a page');
  expect(store.getState().app.confirmation?.message).toContain('c and a page');
  await confirm(false);
  // Declining sends no PUT and counts as not saved.
  expect([await disputed, server.requests]).toEqual([false, []]);
  const { saved: kept } = await save('c');
  server.waiting('PUT', 'chats/chat/messages/m3/choices/c').answer(null);
  expect([await kept, shown()[0], store.getState().app.modal]).toEqual([true, 'new/3', null]);
});

it('creates a branch only once when the response is lost, and opens it on retry', async () => {
  const lost = { code: 'ERR_NETWORK', message: 'There is no connection.' };
  const { server, press, reopened } = setUp({ _chatHistoryId: 'old' });
  const branchOff = async () => {
    press('branch');
    await confirm(true);
  };
  await branchOff();
  server.waiting('POST', 'chats/chat/branch').refuse(lost);
  await flushPromises();
  // The lost response leaves open whether the branch exists, and the check that follows is lost
  // too, so nothing may be opened yet.
  server.waiting('GET', 'chats/chat').refuse(lost);
  await flushPromises();
  expect(reopened()).toBe(0);
  await branchOff();
  // A branch id other than 'old' shows that the first request succeeded, so the retry opens that
  // branch without a second POST.
  server.waiting('GET', 'chats/chat').answer({ _chatHistoryId: 'new' });
  await flushPromises();
  expect([reopened(), server.requests]).toEqual([1, []]);
});
