import { router } from 'expo-router';
import type { ModalRequest } from '@/types/requests';

/** Leads from a dialog to the models that could tell its chat. */
export function openModelPicker({ _chatId, onClose }: ModalRequest) {
  router.push(`/chats/${_chatId}/llms`);
  onClose?.();
}
