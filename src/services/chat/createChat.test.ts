/*
 * Runs the chat object against the fake server and the shared Redux store, answering each request
 * by hand so that the tests fix the order of the loading steps. One test puts a second chat into
 * the store on top of the first, the other takes a new chat through joining.
 */
import { setCurrentUser } from '@/redux/authSlice';
import { setChatInfo, setLatestMessage } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { UserProfile } from '@/types/user';
import { createChat } from './createChat';
import { choice, createFakeChatServer, fakeAssistantMessage, fakeChatScreen, flushPromises } from './fakeChatServer';

jest.mock('@/helpers/device/campaign/utm', () => ({ logConversionWithUTM: async () => {} }));
jest.mock('@/helpers/media/audioClip', () => ({}));
jest.mock('@/helpers/net/api', () => ({}));

const info = (_id: string, more: Partial<ChatInfo> = {}) =>
  ({ _id, _chatHistoryId: `${_id}-branch`, settings: {}, players: [{}], ...more }) as ChatInfo;

/**
 * The first test also leaves its chat itself, so leaving twice must work.
 */
let leave = () => {};
afterEach(() => leave());

it('does not change a chat that was opened on top of it', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const user = { _id: 'reader' };
  store.dispatch(setCurrentUser(user as UserProfile));
  const server = createFakeChatServer();
  const left: unknown[] = [];
  const screen = { ...fakeChatScreen, replace: (route: unknown) => left.push(route) };
  const chat = createChat({ chatId: 'below', api: server.client, screen });
  leave = chat.leave;
  chat.enter();
  server.waiting('GET', 'chats/below').answer(info('below'));
  // The next request is made only after the promises of this answer have run. Without the flush,
  // waiting would throw because nobody has asked yet.
  await flushPromises();
  server.waiting('GET', 'chats/below/messages').answer({ data: [fakeAssistantMessage('m1', choice('c1'))] });
  await flushPromises();
  expect(store.getState().chat.latestMessage?._id).toBe('m1');
  expect(server.waiting('GET', 'chats/below/chapters')).toBeDefined();

  const above = fakeAssistantMessage('m2', choice('c2'));
  // Drops the requests left from loading, so that the check below sees only what the lower chat
  // asks for from here on.
  server.requests.length = 0;
  store.dispatch(
    setChatInfo(
      info('above', {
        multiPersona: true,
        updateStatus: 'outdated',
        storylineSnapshot: { _userId: user._id },
        history: { archiveStatus: 'archiving' },
      } as Partial<ChatInfo>),
    ),
  );
  store.dispatch(setLatestMessage(above));
  // The lower chat may still change its own messages, but the latest message in the store must
  // stay that of the chat above.
  chat.updateChoice('m1', 'c1', { content: 'A song has come' });
  await flushPromises();

  const { app, chat: shown } = store.getState();
  expect(server.requests.map(({ method, path }) => `${method} ${path}`)).toEqual([]);
  expect([left.length, app.confirmation === null, shown.latestMessage?._id]).toEqual([0, true, 'm2']);
  expect(chat.getState().messages?.[0]?.choices[0]?.content).toBe('A song has come');
  chat.leave();
  // Leaving clears the store only for the chat shown there, so the upper chat's info survives.
  expect(store.getState().chat.chatInfo?._id).toBe('above');
});

it('shows a new chat as loading until its messages arrive after the player has joined', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const server = createFakeChatServer();
  const chat = createChat({ chatId: 'new', api: server.client, screen: fakeChatScreen });
  leave = chat.leave;
  chat.enter();
  server.waiting('GET', 'chats/new').answer(info('new', { players: [] }));
  await flushPromises();
  server.waiting('GET', 'chats/new/messages').answer({ data: [] });
  await flushPromises();
  expect(chat.getState().messages).toEqual([]);

  const { modal } = store.getState().app;
  // Closing the dialog with "start" is the player's joining. The empty list loaded before must
  // then give way to null, which means loading, until the second round of requests is answered.
  if (modal) modal.onClose?.('start');
  await flushPromises();
  expect(chat.getState().messages).toBeNull();
  server.waiting('GET', 'chats/new').answer(info('new'));
  await flushPromises();
  expect(chat.getState().messages).toBeNull();
  server.waiting('GET', 'chats/new/messages').answer({ data: [fakeAssistantMessage('m1', choice('c1'))] });
  await flushPromises();
  expect(chat.getState().messages).toHaveLength(1);
});
