import { api } from '@/helpers/net/api';
import { asApiError, isCanceledError } from '@/helpers/net/apiTypes';
import { addBranchToPath, isChatOutdatedError } from '@/helpers/net/chatBranches';
import { createConnectionError } from '@/helpers/net/transport';
import { showMessage } from '@/services/dialogs';

const LIMIT_MS = 5000;

const sending = new Map<string, Promise<boolean>>();
/** For each message, the reply to save when the running request has ended. */
const next = new Map<string, number>();

interface Place {
  /**
   * True if the page knows no newer message. The server then refuses to change the selection if the story has
   * continued.
   */
  isLast?: boolean;
}

/**
 * The last selection wins, even if responses arrive late. Resolves to false when the story has already continued after
 * another reply.
 */
export async function saveSelectedChoice(
  chatId: string,
  messageId: string,
  choiceIndex: number,
  { isLast }: Place = {},
): Promise<boolean> {
  const name = `${chatId} ${messageId}`;
  next.set(name, choiceIndex);
  const known = sending.get(name);
  if (known) return known;
  const path = addBranchToPath(`chats/${chatId}/messages/${messageId}`, { after: isLast ? messageId : undefined });
  const saving = saveAll(name, path).finally(() => sending.delete(name));
  sending.set(name, saving);
  return saving;
}

/**
 * Resolves when all selected replies of a chat are saved, because the next turn depends on them; null if nothing is
 * being saved.
 */
export function whenSelectedChoicesSaved(chatId: string) {
  const all = [...sending].filter(([name]) => name.startsWith(`${chatId} `)).map(([, saving]) => saving);
  return all.length ? Promise.all(all) : null;
}

async function saveAll(name: string, path: string) {
  let isTaken = true;
  while (next.has(name)) {
    const index = next.get(name)!;
    next.delete(name);
    isTaken = await put(path, index);
  }
  return isTaken;
}

/** Resolves to false when the story has continued meanwhile. */
async function put(path: string, choiceIndex: number) {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), LIMIT_MS);
  try {
    await api.put(path, { choiceIndex }, { signal: limit.signal });
  } catch (reason) {
    const { message = '' } = isCanceledError(reason) ? createConnectionError() : asApiError(reason);
    showMessage(message, isChatOutdatedError(reason) ? 'info' : 'error');
    return !isChatOutdatedError(reason);
  } finally {
    clearTimeout(timer);
  }
  return true;
}
