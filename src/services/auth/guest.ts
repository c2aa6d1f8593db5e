import { signInAnonymously } from 'firebase/auth';
import { auth } from '@/config/firebase';
import { logConversionWithUTM } from '@/helpers/device/utm';
import { globalApi } from '@/helpers/net/api';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { createGuestSignIn } from './guestSignIn';
import { knownUser } from './knownUser';

const becomeGuest = createGuestSignIn({
  signIn: () => signInAnonymously(auth),
  report: () => logConversionWithUTM('sign_up_anonymous'),
});

/** Lets a visitor in at once. An account is never given up for a guest's, not even while its profile is missing. */
export async function signInAsGuest(): Promise<boolean> {
  if (await knownUser()) return true;
  if (!auth.currentUser || auth.currentUser.isAnonymous) return becomeGuest();
  store.dispatch(setCurrentUser((await globalApi.get<UserProfile>('auth/profile')).data));
  return true;
}
