import { getSignedInUser } from '@/config/firebase';
import { api } from '@/helpers/net/api';
import { askEarly } from '@/helpers/net/early';
import type { ChatInfo } from '@/types/chat';

/** The newest messages, as a chat asks for them. */
export const NEWEST = { page: 1, pageSize: 10 };

/** Asks for a chat that the application opens with, as soon as it is known whose it is. */
export async function askForChat(chatId: string) {
  const user = await getSignedInUser();
  if (!user) return;
  const path = `chats/${chatId}`;
  void askEarly(path, () => api.get<ChatInfo>(path));
  void askEarly(`${path}/messages`, () => api.get(`${path}/messages`, { params: NEWEST }));
}
