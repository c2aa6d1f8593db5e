/*
 * Checks when `reportPresence` calls `onMore`, by answering its first request in four different
 * ways. The session shows message m1 with choice c1 in the branch main, and each round starts and
 * ends its own presence.
 */
import { updateBranchFromResponse } from '@/helpers/net/chatBranches';
import { createChatSession } from './chatSession';
import { choice, createFakeChatServer, fakeAssistantMessage, fakeChatScreen, flushPromises } from './fakeChatServer';
import { reportPresence } from './presence';

jest.mock('@/helpers/net/api', () => ({}));

it('reports new messages and replies from elsewhere only for the open branch', async () => {
  const server = createFakeChatServer();
  const session = createChatSession({ chatId: 'chat', api: server.client, screen: fakeChatScreen });
  // Makes main the open branch, which is why the requests below carry it in their path.
  updateBranchFromResponse('GET', 'chats/chat', { data: { _id: 'chat', _chatHistoryId: 'main', expects: ['branch'] } });
  const [known, newer] = [fakeAssistantMessage('m1', choice('c1')), fakeAssistantMessage('m2', choice('c2'))];
  session.messages.set([known]);
  const heard: boolean[] = [];
  for (const [branch, latestMessage] of [
    ['main', known],
    ['other', newer],
    ['main', newer],
    ['main', fakeAssistantMessage('m1', choice('c1'), choice('c2'))],
  ] as const) {
    let isMore = false;
    const leave = reportPresence(session, { onReturn() {}, onMore: () => (isMore = true) });
    server.waiting('PUT', 'chats/chat?branch=main').answer({ _chatHistoryId: branch, latestMessage });
    await flushPromises();
    heard.push(isMore);
    leave();
    // Leaving sends a request to the same path, which the next round must not take for its own.
    server.requests.length = 0;
  }
  // In order: the same reply, a newer message in another branch, a newer message in this one, and
  // the known message with a new last choice, c2 instead of c1.
  expect(heard).toEqual([false, false, true, true]);
});
