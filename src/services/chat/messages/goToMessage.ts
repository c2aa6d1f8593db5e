import { type Href, router } from 'expo-router';
import { goBack } from '@/services/goBack';
import type { MessageJumpTarget } from '@/types/requests';
import { showMessageInChat } from './searchResult';

export function goToMessage(chatId: string, target: MessageJumpTarget) {
  const chat = `/chats/${chatId}` as Href;
  if (showMessageInChat(chatId, target)) goBack(chat);
  // After a reload there is no chat screen to go back to.
  else router.replace(chat);
}
