import { api } from '@/helpers/net/api';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { whileLoading } from '@/services/whileLoading';
import type { UserProfile } from '@/types/user';
import { flushDefaults } from './defaultSettings';

/** Sets the model for new chats; null lets the server choose. Resolves to whether it was saved. */
export const chooseDefaultModel = (_llmId: string | null) =>
  whileLoading(async () => {
    await flushDefaults();
    const { data } = await api.put<UserProfile | undefined>('auth/profile', { defaultChatSettings: { _llmId } });
    if (data?._id && data._id === store.getState().auth.user?._id) store.dispatch(setCurrentUser(data));
  });
