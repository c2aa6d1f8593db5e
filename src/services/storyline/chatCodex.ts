import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { retryIfNoResponse } from '@/helpers/net/retries';
import { askConfirmation } from '@/services/dialogs';
import type { ChatCodexEntry } from '@/types/functions';

/**
 * If the storyteller has changed the entry since the player opened it, the player is asked before that text is
 * overwritten.
 */
export async function saveCodexEntry(chatId: string, { slug, content: before }: ChatCodexEntry, content: string) {
  const { data } = await api.get(`chats/${chatId}/codex`);
  const now = data.entries?.find(entry => entry.slug === slug);
  if (now && (now.content ?? '') !== (before ?? '') && now.content !== content) {
    const message = i18n.t('codex.changedMeanwhile');
    if (!(await askConfirmation({ message, confirmText: i18n.t('form.keepMine') })))
      return { content: now.content, tokens: now.tokens };
  }
  const path = `chats/${chatId}/codex/${encodeURIComponent(slug)}` as const;
  const { data: saved } = await retryIfNoResponse(() => api.put(path, { content }));
  return { content, ...(saved?.tokens !== undefined && { tokens: saved.tokens }) };
}
