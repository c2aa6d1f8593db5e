import type { ApiClient } from '@/helpers/net/apiTypes';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';

/** Reads the signed-in user's record anew, for the balances above all. Without an answer what is known stays. */
export async function refreshProfile(server: Pick<ApiClient, 'get'>) {
  const userId = store.getState().auth.user?._id;
  const answer = await server.get<UserProfile>('auth/profile').catch(() => null);
  // Whoever has signed out in the meantime stays signed out.
  if (answer && store.getState().auth.user?._id === userId) store.dispatch(setCurrentUser(answer.data));
}
