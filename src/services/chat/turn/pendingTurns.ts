/*
 * Keeps a chat's unsent or unconfirmed turn as JSON in window storage, under a key built from the
 * chat's id; a chat without an entry yields null.
 */
import { windowStorage } from '@/helpers/device/window/windowStorage';
import type { PendingTurn } from './turnDelivery';

const PREFIX = 'chat_letter_';

export const pendingTurnStorage = {
  keep: (chatId: string, pendingTurn: PendingTurn) => windowStorage.set(PREFIX + chatId, JSON.stringify(pendingTurn)),
  forget: (chatId: string) => windowStorage.remove(PREFIX + chatId),
  async find(chatId: string): Promise<PendingTurn | null> {
    const stored = await windowStorage.get(PREFIX + chatId);
    return stored ? (JSON.parse(stored) as PendingTurn) : null;
  },
};
