import { useSyncExternalStore } from 'react';
import { savingOf } from '@/services/settings/chatSettings';

/** Whether settings of this chat are on their way to the server. */
export function useIsSaving(chatId: string) {
  const saving = savingOf(chatId);
  return useSyncExternalStore(saving.subscribe, saving.get, saving.get);
}
