import { windowStorage } from '@/helpers/device/window/windowStorage';
import type { PendingTurn } from './delivery';

const PREFIX = 'chat_letter_';

/** The turn of a chat that is on its way, for when the page is loaded anew before the server has answered. */
export const pendingTurns = {
  keep: (chatId: string, pendingTurn: PendingTurn) => windowStorage.set(PREFIX + chatId, JSON.stringify(pendingTurn)),
  forget: (chatId: string) => windowStorage.remove(PREFIX + chatId),
  async find(chatId: string): Promise<PendingTurn | null> {
    const kept = await windowStorage.get(PREFIX + chatId);
    return kept ? (JSON.parse(kept) as PendingTurn) : null;
  },
};
