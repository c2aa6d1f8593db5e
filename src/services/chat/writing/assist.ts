import { api } from '@/helpers/net/api';
import { LONG_TIMEOUT_MS } from '@/helpers/net/transport';

export type AssistMode = 'write' | 'refine';

/** Has the storyteller write a turn from notes, or polish one. Answers with its price in base units. */
export async function askAssist(chatId: string, body: { mode: AssistMode; text: string; instruction: string }) {
  const { data } = await api.post<{ text?: string; cost?: number }>(`chats/${chatId}/assist`, body, {
    timeoutMs: LONG_TIMEOUT_MS,
  });
  return data;
}
