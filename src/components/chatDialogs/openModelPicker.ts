/*
 * Opens the model list of the request's chat, then closes the dialog that asked for it, if it can
 * be closed.
 */
import { router } from 'expo-router';
import type { ModalRequest } from '@/types/requests';

export function openModelPicker({ _chatId, onClose }: ModalRequest) {
  router.push(`/chats/${_chatId}/llms`);
  onClose?.();
}
