import { auth } from '@/config/firebase';
import { api, endSignIn } from '@/helpers/net/api';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { showSessionGate } from './demands';

/** A sign-in that still owed its second factor is whole from now on. Refused, the dialog stays for another proof. */
export async function completeSession(stepUpToken: string) {
  const user = auth.currentUser;
  try {
    await api.post('auth/mfa/session', { stepUpToken });
    showSessionGate(false);
    const { data: profile } = await api.get<UserProfile>('auth/profile');
    if (auth.currentUser === user) store.dispatch(setCurrentUser(profile));
  } catch (error) {
    console.warn('The second factor could not complete the sign-in:', error);
  }
}

/** Without the second factor there is no sign-in. */
export async function leaveSession() {
  showSessionGate(false);
  // It was ended from elsewhere, and its owner is told so.
  if (!auth.currentUser) return;
  await endSignIn();
  store.dispatch(setCurrentUser(null));
}
