import { getSignedInUser } from '@/config/firebase';
import { api } from '@/helpers/net/api';
import { preloadRequest } from '@/helpers/net/preload';
import type { ChatInfo } from '@/types/chat';

/** Query of the first page of messages; it must be the same as the chat's own. */
export const NEWEST_MESSAGES_QUERY = { page: 1, pageSize: 10 };

export async function preloadChat(chatId: string) {
  const user = await getSignedInUser();
  if (!user) return;
  const path = `chats/${chatId}`;
  void preloadRequest(path, () => api.get<ChatInfo>(path));
  void preloadRequest(`${path}/messages`, () => api.get(`${path}/messages`, { params: NEWEST_MESSAGES_QUERY }));
}
