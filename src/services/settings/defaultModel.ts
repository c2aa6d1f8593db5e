import { api } from '@/helpers/net/api';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { whileLoading } from '@/services/whileLoading';
import type { UserProfile } from '@/types/user';
import { flushDefaults } from './defaultSettings';

/** Begins new chats with this model; null leaves it to the server. Answers whether the server has taken it. */
export const chooseDefaultModel = (_llmId: string | null) =>
  whileLoading(async () => {
    await flushDefaults();
    const { data } = await api.put<UserProfile | undefined>('auth/profile', { defaultChatSettings: { _llmId } });
    if (data?._id && data._id === store.getState().auth.user?._id) store.dispatch(setCurrentUser(data));
  });
