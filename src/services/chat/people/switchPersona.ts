/*
 * Makes the chosen persona the player's role on the server and stores the chat that comes back. A
 * failure is shown as an alert, so callers see no rejection.
 */
import { showSystemAlert } from '@/helpers/device/systemAlert';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { setLoading } from '@/redux/appSlice';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { PlayablePersona } from './personas';

export async function doSwitchPlayerRole(chatId: string, { _id, characterType }: PlayablePersona) {
  store.dispatch(setLoading(true));
  try {
    const { data } = await api.put<ChatInfo>(`chats/${chatId}/player-role`, { _characterId: _id, characterType });
    // Another chat may have been opened during the request, and its data must not be overwritten.
    if (store.getState().chat.chatInfo?._id === chatId) store.dispatch(setChatInfo(data));
  } catch (reason) {
    showSystemAlert(userErrorMessage(reason));
  } finally {
    store.dispatch(setLoading(false));
  }
}
