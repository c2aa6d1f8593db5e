/*
 * isSavingChatSettings returns a store, not a boolean; this hook subscribes to it and returns its
 * current value.
 */
import { useSyncExternalStore } from 'react';
import { isSavingChatSettings } from '@/services/settings/chatSettings';

export function useIsSavingChatSettings(chatId: string) {
  const saving = isSavingChatSettings(chatId);
  return useSyncExternalStore(saving.subscribe, saving.get, saving.get);
}
