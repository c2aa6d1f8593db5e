import { auth, signInAnonymously } from '@/config/firebase';
import { logConversionWithUTM } from '@/helpers/device/campaign/utm';
import { createGuestSignIn } from './guestSignIn';
import { session } from './session';
import { waitForUserProfile } from './signedInUser';

const becomeGuest = createGuestSignIn({
  signIn: signInAnonymously,
  report: () => logConversionWithUTM('sign_up_anonymous'),
});

/** If the user is already signed in, only a missing profile is loaded again. */
export async function signInAsGuest(): Promise<boolean> {
  if (await waitForUserProfile().catch(() => null)) return true;
  return auth.currentUser ? session.tryAgain() : becomeGuest();
}
