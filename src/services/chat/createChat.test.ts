import { setChatInfo, setLatestMessage } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import { createChat } from './createChat';
import { choice, createFakeServer, noScreen, settle, told } from './fakeServer';

jest.mock('@/helpers/utm', () => ({}));
jest.mock('@/helpers/api', () => ({}));

const info = (_id: string, more: Partial<ChatInfo> = {}) =>
  ({ _id, _chatHistoryId: `${_id}-branch`, settings: {}, players: [{}], ...more }) as ChatInfo;

it('leaves a chat that was opened above it alone', async () => {
  const user = { _id: 'reader' };
  store.dispatch({ type: 'auth/setCurrentUser', payload: user });
  const server = createFakeServer();
  const left: unknown[] = [];
  const screen = { ...noScreen, replace: (route: unknown) => left.push(route) };
  const chat = createChat({ chatId: 'below', api: server.client, screen });
  chat.enter();
  server.waiting('GET', 'chats/below').answer(info('below'));
  await settle();
  server.waiting('GET', 'chats/below/messages').answer({ data: [told('m1', choice('c1'))] });
  await settle();
  expect(store.getState().chat.latestMessage?._id).toBe('m1');
  expect(server.waiting('GET', 'chats/below/chapters')).toBeDefined();

  const above = told('m2', choice('c2'));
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
  chat.updateChoice('m1', 'c1', { content: 'A song has come' });
  await settle();

  const { app, chat: shown } = store.getState();
  expect([server.requests, left, app.confirmation, shown.latestMessage]).toEqual([[], [], null, above]);
  expect(chat.getState().messages?.[0]?.choices[0]?.content).toBe('A song has come');
  chat.leave();
  expect(store.getState().chat.chatInfo?._id).toBe('above');
});
