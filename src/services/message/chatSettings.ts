import { i18n } from '@/config/i18n';
import { api } from '@/helpers/api';
import { asApiError } from '@/helpers/apiTypes';
import { setChatInfo, setChatSettings } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { say } from '@/services/ask';
import type { ChatInfo, ChatSettings } from '@/types/chat';

let newest = 0;

/** Changes single settings of the open chat, at once here and then on the server; what the server refuses is undone. */
export async function changeChatSettings(chatId: string, changes: ChatSettings) {
  const mine = ++newest;
  const before = settingsOf(chatId) ?? {};
  merge(chatId, changes);
  try {
    const { data } = await api.put<ChatInfo | undefined>(`chats/${chatId}`, { settings: changes });
    // The answer to an earlier change does not know of a later one.
    if (data?.settings && mine === newest && settingsOf(chatId)) store.dispatch(setChatSettings(data.settings));
  } catch (reason) {
    merge(chatId, Object.fromEntries(Object.keys(changes).map(key => [key, before[key]])));
    say(asApiError(reason).message || i18n.t('common.somethingWentWrong'), 'error');
  }
}

const settingsOf = (chatId: string) => {
  const { chatInfo } = store.getState().chat;
  return chatInfo?._id === chatId ? chatInfo.settings : undefined;
};

function merge(chatId: string, changes: ChatSettings) {
  const { chatInfo } = store.getState().chat;
  if (chatInfo?._id !== chatId) return;
  store.dispatch(setChatInfo({ ...chatInfo, settings: { ...chatInfo.settings, ...changes } }));
}
