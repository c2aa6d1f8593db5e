import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { setChatSettings } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { say } from '@/services/ask';
import type { ChatInfo, ChatSettings } from '@/types/chat';

/** What the server has not answered yet, oldest first. */
let unsaved: { chatId: string; changes: ChatSettings; before: ChatSettings }[] = [];
let last: Promise<unknown> = Promise.resolve();

/**
 * Changes single settings of the open chat, at once here and then on the server, one change after the other: the newest
 * stays, and none takes another back. What the server refuses is undone and told. Answers whether it was kept.
 */
export async function changeChatSettings(chatId: string, changes: ChatSettings): Promise<boolean> {
  const mine = { chatId, changes, before: settingsOf(chatId) ?? {} };
  unsaved.push(mine);
  show(chatId, changes);
  const save = last.then(() => api.put<ChatInfo | undefined>(`chats/${chatId}`, { settings: changes }));
  last = save.catch(() => {});
  try {
    const { data } = await save;
    settle(mine, data?.settings ?? {});
    return true;
  } catch (reason) {
    settle(mine, Object.fromEntries(Object.keys(changes).map(key => [key, mine.before[key]])));
    say(asApiError(reason).message || i18n.t('common.somethingWentWrong'), 'error');
    return false;
  }
}

/** Shows what the server has now, and over it what it has yet to hear of. */
function settle(mine: (typeof unsaved)[number], known: ChatSettings) {
  unsaved = unsaved.filter(change => change !== mine);
  const later = unsaved.filter(({ chatId }) => chatId === mine.chatId);
  // Whatever is undone later goes back to what is known now.
  for (const change of later.slice(0, 1)) change.before = { ...change.before, ...known };
  show(mine.chatId, Object.assign({}, known, ...later.map(({ changes }) => changes)));
}

const settingsOf = (chatId: string) => {
  const { chatInfo } = store.getState().chat;
  return chatInfo?._id === chatId ? chatInfo.settings : undefined;
};

function show(chatId: string, changes: ChatSettings) {
  const settings = settingsOf(chatId);
  if (settings) store.dispatch(setChatSettings({ ...settings, ...changes }));
}
