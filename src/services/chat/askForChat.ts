import { getSignedInUser } from '@/config/firebase';
import { api } from '@/helpers/net/api';
import { askEarly } from '@/helpers/net/early';
import type { ChatInfo } from '@/types/chat';

/** Query of the first page of messages; it must be the same as the chat's own. */
export const NEWEST = { page: 1, pageSize: 10 };

/** Preloads the chat that the application starts with, as soon as the user is known. */
export async function askForChat(chatId: string) {
  const user = await getSignedInUser();
  if (!user) return;
  const path = `chats/${chatId}`;
  void askEarly(path, () => api.get<ChatInfo>(path));
  void askEarly(`${path}/messages`, () => api.get(`${path}/messages`, { params: NEWEST }));
}
