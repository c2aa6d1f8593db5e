/*
 * Tests how chat settings are saved, with the real store but a fake API and a fake leave event.
 * Each PUT is recorded in `mockPuts` and stays pending until the test calls its `answer`, so a
 * test can reload the chat, leave the application or switch branches during a save. The writers
 * outlive a single test, so each test answers its own requests.
 */
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { ChatSettings } from '@/types/chatSettings';
import { changeChatSettings, flushChatSettings, replaceChatSettings } from './chatSettings';

/**
 * Jest hoists the mock factories below; the `mock` prefix allows them to use these variables.
 */
const mockPuts: { path: string; settings: ChatSettings; answer: (chat: Partial<ChatInfo>) => Promise<void> }[] = [];
const mockLast: unknown[] = [];
let mockStored: ChatSettings = {};
let mockLeave: (isLast: boolean) => void = () => {};
/**
 * Waits until the promise callbacks that are already queued have run, including the GET that
 * precedes a PUT with lists.
 */
const mockSettle = () => new Promise<void>(resolve => setImmediate(resolve));

jest.mock('@/helpers/device/window/watchLeaving', () => ({
  onLeaveApplication: (leave: typeof mockLeave) => {
    mockLeave = leave;
  },
}));
jest.mock('@/helpers/net/api', () => ({
  sendKeepAlivePutRequest: (...call: unknown[]) => mockLast.push(call),
  api: {
    get: async () => ({ data: { settings: mockStored } }),
    put: (path: string, { settings }: { settings: ChatSettings }) =>
      new Promise(resolve => {
        const answer = async (data: object) => {
          resolve({ data });
          await mockSettle();
        };
        mockPuts.push({ path, settings, answer });
      }),
  },
}));

const open = (_id: string, _chatHistoryId: string, settings: ChatSettings) =>
  store.dispatch(setChatInfo({ _id, _chatHistoryId, settings } as ChatInfo));
const shown = () => store.getState().chat.chatInfo!;
/**
 * Neither promise is awaited, because the PUT is answered only later by the test itself.
 */
const change = async (changes: ChatSettings) => {
  void changeChatSettings(shown()._id, changes);
  void flushChatSettings(shown()._id);
  await mockSettle();
  return mockPuts.at(-1)!;
};

it('keeps an unsaved setting when the chat is reloaded, and sends only the changed setting', async () => {
  open('chat', 'main', { perspective: '1st', temperature: 'low' });
  const put = await change({ perspective: '3rd' });
  expect(put).toMatchObject({ path: 'chats/chat', settings: { perspective: '3rd' } });
  // Simulates a reload while the PUT is pending: the unsaved '3rd' wins over the server's '1st',
  // but the untouched temperature takes the new 'high'.
  open('chat', 'main', { perspective: '1st', temperature: 'high' });
  expect(shown().settings).toEqual({ perspective: '3rd', temperature: 'high' });
  mockLeave(true);
  expect(mockLast).toEqual([['chats/chat', { settings: { perspective: '3rd' } }]]);
  await put.answer({ _chatHistoryId: 'main', messageCount: 4, settings: { perspective: '3rd', temperature: 'max' } });
  expect(shown()).toMatchObject({ messageCount: 4, settings: { perspective: '3rd', temperature: 'max' } });
});

it('changes only the edited entries of a list that another tab has changed', async () => {
  open('chat', 'main', { enabledTools: ['dice', 'codex'] });
  // The user removed 'dice' and the other tab added 'music', so the merge yields 'codex' and
  // 'music'. The stored perspective is not a change by this user, so it is not sent.
  mockStored = { enabledTools: ['dice', 'codex', 'music'], perspective: '2nd' };
  const put = await change({ enabledTools: ['codex'] });
  expect(put.settings).toEqual({ enabledTools: ['codex', 'music'] });
  await put.answer({ _chatHistoryId: 'main', settings: put.settings });
});

it('replaces all settings of a branch with those of another, except for honor mode', async () => {
  const own = { userPrompt: 'Of B', contextLimitOverride: 5000, responseLength: 'long', honorMode: true } as const;
  open('chat', 'main', { ...own, perspective: '1st' });
  void replaceChatSettings('chat', { perspective: '3rd' }, { save: true });
  void flushChatSettings('chat');
  await mockSettle();
  const { settings, answer } = mockPuts.at(-1)!;
  // A PUT contains only changes, so settings that the new set lacks need explicit reset values.
  // Honor mode is left out and therefore stays true.
  const none = { userPrompt: '', contextLimitOverride: null, responseLength: 'medium' };
  expect(settings).toEqual({ ...none, perspective: '3rd' });
  expect(shown().settings).toEqual({ ...settings, honorMode: true });
  await answer({ _chatHistoryId: 'main', settings: { ...settings, honorMode: true } });
});

it('ignores a late response after the user has switched to another chat or branch', async () => {
  const elsewhere = { perspective: '2nd' } as const;
  // Covers another chat with the same branch id, and another branch of the same chat; a writer is
  // identified by both ids together.
  for (const [chatId, branch] of [
    ['other', 'main'],
    ['chat', 'branch'],
  ] as const) {
    open('chat', 'main', { perspective: '1st' });
    const put = await change({ perspective: '3rd' });
    open(chatId, branch, elsewhere);
    await put.answer({ _id: 'chat', _chatHistoryId: 'main', settings: { perspective: '3rd' } });
    expect(shown()).toEqual({ _id: chatId, _chatHistoryId: branch, settings: elsewhere });
  }
});
