import { auth } from '@/config/firebase';
import { api, signOutAndEndSession } from '@/helpers/net/api';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { showSecondFactorDialog } from './requiredChecks';

/** If the server refuses, the dialog stays open for another attempt. */
export async function completeSecondFactorSignIn(stepUpToken: string) {
  const user = auth.currentUser;
  try {
    await api.post('auth/mfa/session', { stepUpToken });
    showSecondFactorDialog(false);
    const { data: profile } = await api.get<UserProfile>('auth/profile');
    if (auth.currentUser === user) store.dispatch(setCurrentUser(profile));
  } catch (error) {
    console.warn('The second factor could not complete the sign-in:', error);
  }
}

export async function cancelSecondFactorSignIn() {
  showSecondFactorDialog(false);
  // The session was already ended remotely, and the user has seen a message about it.
  if (!auth.currentUser) return;
  await signOutAndEndSession();
  store.dispatch(setCurrentUser(null));
}
