/*
 * Re-renders the calling component whenever the value in the chat's saving store changes.
 */
import { useSyncExternalStore } from 'react';
import { savingOf } from '@/services/settings/chatSettings';

export function useIsSaving(chatId: string) {
  const saving = savingOf(chatId);
  return useSyncExternalStore(saving.subscribe, saving.get, saving.get);
}
