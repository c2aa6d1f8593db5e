/*
 * Changes who takes part in a chat. Each exported function hands its request to
 * `changeParticipants`, which shows the loading state, stores the chat that comes back and reports
 * errors. Requests that set a value are simply repeated if no response arrives. Adding and
 * removing can't be repeated blindly, so after a lost response the chat is loaded to see whether
 * the change was made.
 */
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { createRecordOnce, retryIfNoResponse } from '@/helpers/net/retries';
import { setLoading } from '@/redux/appSlice';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { ChatInfo } from '@/types/chat';

/**
 * Resolves to false on failure instead of rejecting, as the user has been told by then. The chat
 * is stored only if it is still the open one.
 */
async function changeParticipants(chatId: string, send: (path: string) => Promise<{ data: ChatInfo }>) {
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
  changeParticipants(chatId, path =>
    retryIfNoResponse(() => api.put<ChatInfo>(`${path}/multi-persona`, { enabled: true })),
  );

/**
 * Compares the cast with what the change should have led to. After adding, `isIn` is true, and the
 * chat is returned in place of the lost response if the character is found; after removing, if it
 * is not found. Undefined means that the change was not made.
 */
const loadChatAfterLostResponse = async (path: string, characterId: string, isIn: boolean) => {
  const chat = await api.get<ChatInfo>(path);
  const { storylineSnapshot, storyCharacters = [] } = chat.data;
  const cast = [...(storylineSnapshot?.characterSnapshots ?? []), ...storyCharacters];
  return cast.some(({ _id }) => _id === characterId) === isIn ? chat : undefined;
};

export async function addCharacterToChat(chatId: string, _characterId: string) {
  const isAdded = await changeParticipants(chatId, path =>
    createRecordOnce(
      `${path} with ${_characterId}`,
      () => api.post<ChatInfo>(`${path}/characters`, { _characterId, type: 'character' }),
      () => loadChatAfterLostResponse(path, _characterId, true),
    ),
  );
  // Skipped on failure, where the error message has already been shown.
  if (isAdded) showMessage(i18n.t('chatSettings.main.characterAdded'));
}

/**
 * Sends the wanted state and not a flip, despite the path, so a repeated request ends in the same
 * result.
 */
export const setChatCharacterDisabled = (chatId: string, _characterId: string, disabled: boolean) =>
  changeParticipants(chatId, path =>
    retryIfNoResponse(() => api.put<ChatInfo>(`${path}/toggle-character`, { _characterId, disabled })),
  );

export const markChatCharacterAsExtra = (chatId: string, _characterId: string, extra: boolean) =>
  changeParticipants(chatId, path =>
    retryIfNoResponse(() => api.put<ChatInfo>(`${path}/toggle-extra`, { _characterId, extra })),
  );

export const removeCharacterFromChat = (chatId: string, characterId: string, type: 'character' | 'story') =>
  changeParticipants(chatId, path =>
    createRecordOnce(
      `${path} without ${characterId}`,
      () => api.delete<ChatInfo>(`${path}/characters/${characterId}`, { params: { type } }),
      () => loadChatAfterLostResponse(path, characterId, false),
    ),
  );
