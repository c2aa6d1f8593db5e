/*
 * Checks that the branch used for requests and the settings in the store agree after a branch
 * conflict, whatever the player answers. The fake server always reads branch `b`, as if another
 * device had opened it, and reopens `a` when asked to.
 */
import { getShownBranch, updateBranchFromResponse } from '@/helpers/net/chatBranches';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import { resolveBranchConflict } from './branchConflict';

const chat = (_chatHistoryId: string) =>
  ({
    _id: 'chat',
    _chatHistoryId,
    expects: ['branch'],
    settings: { userPrompt: _chatHistoryId },
  }) as unknown as ChatInfo;
/**
 * Reports the response to the branch tracking before returning it, since the mocked client does
 * not do so itself.
 */
const mockRead = (method: string, branch: string, sent?: object) => {
  updateBranchFromResponse(method, 'chats/chat', { data: chat(branch) }, sent);
  return { data: chat(branch) };
};
/**
 * Jest moves the mocks above the other code and lets them use outer variables only if their names
 * begin with `mock`.
 */
let mockChoose: (way: 'here' | 'there' | null) => void = () => {};

jest.mock('@/helpers/net/api', () => ({
  api: { get: async () => mockRead('GET', 'b'), put: async (_: string, sent: object) => mockRead('PUT', 'a', sent) },
}));
jest.mock('@/services/dialogs', () => ({
  askSelection: () =>
    new Promise(resolve => {
      mockChoose = resolve;
    }),
}));

it.each([
  ['here', 'a', 'goes on'],
  ['there', 'b', 'is over'],
  [null, 'a', 'is over'],
] as const)(
  'shows the settings of the branch that requests use after the conflict dialog: %s',
  async (way, branch, end) => {
    // Makes `a` the shown branch; otherwise the conflict would be rejected without a question.
    mockRead('GET', 'a');
    store.dispatch(setChatInfo(chat('a')));
    const refused = resolveBranchConflict('/api/chats/chat/chapters?branch=a').then(
      () => 'goes on',
      () => 'is over',
    );
    // While the player is asked, the settings screen loads the chat with the other branch.
    store.dispatch(setChatInfo(mockRead('GET', 'b').data));
    // Loading `b` must not switch the branch while the question is open.
    expect(getShownBranch('chat')).toBe('a');
    mockChoose(way);
    // The branch is read only after the conflict is settled, because the array is evaluated from
    // left to right.
    expect([await refused, getShownBranch('chat')]).toEqual([end, branch]);
    expect(store.getState().chat.chatInfo?.settings).toEqual({ userPrompt: branch });
  },
);
