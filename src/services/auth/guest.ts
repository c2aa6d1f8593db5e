import { auth, signInWithoutName } from '@/config/firebase';
import { logConversionWithUTM } from '@/helpers/device/campaign/utm';
import { createGuestSignIn } from './guestSignIn';
import { awaitUser } from './knownUser';
import { session } from './session';

const becomeGuest = createGuestSignIn({
  signIn: signInWithoutName,
  report: () => logConversionWithUTM('sign_up_anonymous'),
});

/** Creates a guest account, unless the user is already signed in, even if their profile is still missing. */
export async function signInAsGuest(): Promise<boolean> {
  if (await awaitUser().catch(() => null)) return true;
  return auth.currentUser ? session.tryAgain() : becomeGuest();
}
