/*
 * Sends a text, an instruction and the chosen mode to the assist endpoint of a chat with the long
 * timeout, and returns the response body, in which text and cost may both be missing.
 */
import { api } from '@/helpers/net/api';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';

export type WritingAssistMode = 'write' | 'refine';

/** The price is in base units (1 is 100 credits). */
export async function requestWritingAssist(
  chatId: string,
  body: { mode: WritingAssistMode; text: string; instruction: string },
) {
  const { data } = await api.post<{ text?: string; cost?: number }>(`chats/${chatId}/assist`, body, {
    timeoutMs: LONG_REQUEST_TIMEOUT_MS,
  });
  return data;
}
