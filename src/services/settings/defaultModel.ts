import { api } from '@/helpers/net/api';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import type { UserProfile } from '@/types/user';
import { flushDefaultChatSettings } from './defaultChatSettings';

/** Sets the model for new chats; null lets the server choose. Resolves to whether it was saved. */
export const saveDefaultModel = (_llmId: string | null) =>
  runWithLoadingLayer(async () => {
    await flushDefaultChatSettings();
    const { data } = await api.put<UserProfile | undefined>('auth/profile', { defaultChatSettings: { _llmId } });
    if (data?._id && data._id === store.getState().auth.user?._id) store.dispatch(setCurrentUser(data));
  });
