import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { createOnce, retryIfNoResponse } from '@/helpers/net/retries';
import { setLoading } from '@/redux/appSlice';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { ChatInfo } from '@/types/chat';

/**
 * Changes who takes part in a chat. The server returns the whole chat; if it fails, an error is shown and nothing
 * changes.
 */
async function change(chatId: string, send: (path: string) => Promise<{ data: ChatInfo }>) {
  store.dispatch(setLoading(true));
  try {
    const { data } = await send(`chats/${chatId}`);
    if (store.getState().chat.chatInfo?._id === chatId) store.dispatch(setChatInfo(data));
    return true;
  } catch (error) {
    showMessage(userErrorMessage(error), 'error');
    return false;
  } finally {
    store.dispatch(setLoading(false));
  }
}

export const enableMultiPersona = (chatId: string) =>
  change(chatId, path => retryIfNoResponse(() => api.put<ChatInfo>(`${path}/multi-persona`, { enabled: true })));

/** Loads the chat after a lost response, to check whether the character was added or removed. */
const chatWhere = async (path: string, characterId: string, isIn: boolean) => {
  const chat = await api.get<ChatInfo>(path);
  const { storylineSnapshot, storyCharacters = [] } = chat.data;
  const cast = [...(storylineSnapshot?.characterSnapshots ?? []), ...storyCharacters];
  return cast.some(({ _id }) => _id === characterId) === isIn ? chat : undefined;
};

export async function addCharacterToChat(chatId: string, _characterId: string) {
  const isAdded = await change(chatId, path =>
    createOnce(
      `${path} with ${_characterId}`,
      () => api.post<ChatInfo>(`${path}/characters`, { _characterId, type: 'character' }),
      () => chatWhere(path, _characterId, true),
    ),
  );
  if (isAdded) showMessage(i18n.t('chatSettings.main.characterAdded'));
}

export const setChatCharacterDisabled = (chatId: string, _characterId: string, disabled: boolean) =>
  change(chatId, path =>
    retryIfNoResponse(() => api.put<ChatInfo>(`${path}/toggle-character`, { _characterId, disabled })),
  );

export const markChatCharacterAsExtra = (chatId: string, _characterId: string, extra: boolean) =>
  change(chatId, path => retryIfNoResponse(() => api.put<ChatInfo>(`${path}/toggle-extra`, { _characterId, extra })));

export const removeCharacterFromChat = (chatId: string, characterId: string, type: 'character' | 'story') =>
  change(chatId, path =>
    createOnce(
      `${path} without ${characterId}`,
      () => api.delete<ChatInfo>(`${path}/characters/${characterId}`, { params: { type } }),
      () => chatWhere(path, characterId, false),
    ),
  );
