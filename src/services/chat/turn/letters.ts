import { windowStorage } from '@/helpers/device/window/windowStorage';
import type { Letter } from './delivery';

const PREFIX = 'chat_letter_';

/** The turn of a chat that is on its way, for when the page is loaded anew before the server has answered. */
export const letters = {
  keep: (chatId: string, letter: Letter) => windowStorage.set(PREFIX + chatId, JSON.stringify(letter)),
  forget: (chatId: string) => windowStorage.remove(PREFIX + chatId),
  async find(chatId: string): Promise<Letter | null> {
    const kept = await windowStorage.get(PREFIX + chatId);
    return kept ? (JSON.parse(kept) as Letter) : null;
  },
};
