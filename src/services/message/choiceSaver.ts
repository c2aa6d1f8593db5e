import { api } from '@/helpers/net/api';
import { asApiError, isCanceled } from '@/helpers/net/apiTypes';
import { meantFor } from '@/helpers/net/chatPlaces';
import { unreachable } from '@/helpers/net/transport';
import { say } from '@/services/ask';

const LIMIT_MS = 5000;

const sending = new Set<string>();
/** The reply to save when the request before it has ended, by message. */
const next = new Map<string, number>();

/** Tells the server which reply of a message is selected. The newest choice wins, however slow the answers are. */
export async function saveSelectedChoice(chatId: string, messageId: string, choiceIndex: number) {
  const road = meantFor(`chats/${chatId}/messages/${messageId}`);
  next.set(messageId, choiceIndex);
  if (sending.has(messageId)) return;
  sending.add(messageId);
  while (next.has(messageId)) {
    const index = next.get(messageId)!;
    next.delete(messageId);
    await put(road, index);
  }
  sending.delete(messageId);
}

async function put(path: string, choiceIndex: number) {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), LIMIT_MS);
  try {
    await api.put(path, { choiceIndex }, { signal: limit.signal });
  } catch (reason) {
    const { message = '' } = isCanceled(reason) ? unreachable() : asApiError(reason);
    say(message, 'error');
  } finally {
    clearTimeout(timer);
  }
}
