import { type Href, router } from 'expo-router';
import { goBack } from '@/services/goBack';
import type { MessageJumpTarget } from '@/types/requests';
import { showSearchResult } from './searchResult';

/** Leaves the screen that stands over a chat, and shows one of the chat's messages there. */
export function goToMessage(chatId: string, target: MessageJumpTarget) {
  const chat = `/chats/${chatId}` as Href;
  if (showSearchResult(chatId, target)) goBack(chat);
  // The page was loaded anew, and no chat lies below it.
  else router.replace(chat);
}
