/*
 * Lists the deleted branches of one chat and lets the user restore them. It supplies the loading
 * and the restore request, while `RecycleBin` does the showing and the removal of restored rows.
 */
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { ChatHistory } from '@/types/chat';
import { RecycleBin } from './RecycleBin';

export function ChatBranchTrashScreen() {
  const { _chatId: chatId } = useRouteParams<{ _chatId: string }>();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const list = usePagedList<ChatHistory>({
    key: `${chatId} ${userId}`,
    enabled: Boolean(chatId && userId),
    async load(_page, signal) {
      const { data } = await api.get<{ data?: ChatHistory[] }>(`chats/${chatId}/histories/trash`, { signal });
      // No `next` is returned, so the whole trash counts as a single page.
      return { items: data.data ?? [] };
    },
  });
  return (
    <RecycleBin
      list={list}
      restore={({ _id }) => api.post(`chats/${chatId}/histories/${_id}/trash/restore`)}
      nameOf={({ name }) => name || '—'}
      note={({ latestMessage }) => latestMessage?.choices[0]?.content}
    />
  );
}
