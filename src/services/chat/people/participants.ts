import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { whatFailed } from '@/helpers/net/whatFailed';
import { setLoading } from '@/redux/appSlice';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { say } from '@/services/ask';
import type { ChatInfo } from '@/types/chat';

/** Changes who takes part in a chat. The server answers with the whole chat; a failure is told, and changes nothing. */
async function change(chatId: string, send: (road: string) => Promise<{ data: ChatInfo }>) {
  store.dispatch(setLoading(true));
  try {
    const { data } = await send(`chats/${chatId}`);
    if (store.getState().chat.chatInfo?._id === chatId) store.dispatch(setChatInfo(data));
    return true;
  } catch (error) {
    say(whatFailed(error), 'error');
    return false;
  } finally {
    store.dispatch(setLoading(false));
  }
}

export const playSeveral = (chatId: string) =>
  change(chatId, road => api.put<ChatInfo>(`${road}/multi-persona`, { enabled: true }));

export async function addCharacter(chatId: string, _characterId: string) {
  const isAdded = await change(chatId, road =>
    api.post<ChatInfo>(`${road}/characters`, { _characterId, type: 'character' }),
  );
  if (isAdded) say(i18n.t('chatSettings.main.characterAdded'));
}

export const switchCharacter = (chatId: string, _characterId: string, disabled: boolean) =>
  change(chatId, road => api.put<ChatInfo>(`${road}/toggle-character`, { _characterId, disabled }));

export const markExtra = (chatId: string, _characterId: string, extra: boolean) =>
  change(chatId, road => api.put<ChatInfo>(`${road}/toggle-extra`, { _characterId, extra }));

export const removeCharacter = (chatId: string, characterId: string, type: 'character' | 'story') =>
  change(chatId, road => api.delete<ChatInfo>(`${road}/characters/${characterId}`, { params: { type } }));
