/*
 * Provides the signed-in user's chats with search, paging and live archive status. The user and
 * the search term form the list's key, so a change of either starts a new list. Chats whose branch
 * is being archived or restored are polled, and their rows are updated in place.
 */
import { useSearchText } from '@/components/kit/form/useSearchText';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { PAGE_SIZE_SM } from '@/constants/lists';
import { globalApi } from '@/helpers/net/api';
import { isCanceledError } from '@/helpers/net/apiTypes';
import { useAppSelector } from '@/redux/store';
import { isBranchStatusChanging } from '@/services/chat/branches';
import type { ArchiveStatus, ChatInfo } from '@/types/chat';
import { usePollBranchArchiving } from './usePollBranchArchiving';

interface ChatPage {
  data: ChatInfo[];
  hasNext: boolean;
}

/**
 * Must be used wherever branches are compared, because a row may hold the whole branch or only its
 * id.
 */
const branchIdOf = ({ history, _chatHistoryId }: ChatInfo) => history?._id ?? _chatHistoryId;

export function useChatList() {
  const userId = useAppSelector(state => state.auth.user?._id);
  const isSettled = useAppSelector(state => state.auth.signInSettled);
  const { text, setText, term, isTyping } = useSearchText();
  const list = usePagedList<ChatInfo>({
    key: `${userId} ${term}`,
    enabled: Boolean(userId) && !isTyping,
    async load(page = 1, signal) {
      const params = { page, pageSize: PAGE_SIZE_SM, searchTerm: term || undefined };
      const { data } = await globalApi.get<ChatPage>('/chats', { params, signal }).catch(complain);
      return { items: data.data, next: data.hasNext ? page + 1 : undefined };
    },
  });

  // Rows that show another branch keep their identity. A row without `history` gets one holding
  // just the status, and `branchIdOf` still finds its id through `_chatHistoryId`.
  const noteMove = (historyId: string, archiveStatus: ArchiveStatus) =>
    list.setItems(rows =>
      rows.map(row => (branchIdOf(row) === historyId ? { ...row, history: { ...row.history, archiveStatus } } : row)),
    );
  const moving = list.items
    .filter(({ history }) => isBranchStatusChanging(history))
    .map(row => ({ chatId: row._id, historyId: branchIdOf(row) }));
  usePollBranchArchiving(moving, ({ historyId }, archiveStatus) => noteMove(historyId, archiveStatus));

  // Without a user, rows and errors left from an earlier session are hidden. `isWaiting` then
  // means that sign-in hasn't settled; with a user it means that the first page is loading.
  return {
    ...list,
    items: userId ? list.items : [],
    error: userId ? list.error : null,
    isWaiting: userId ? list.loading === 'first' : !isSettled,
    text,
    setText,
    noteMove,
  };
}

function complain(error: unknown): never {
  if (!isCanceledError(error)) console.error('Error fetching chat data:', error);
  throw error;
}
