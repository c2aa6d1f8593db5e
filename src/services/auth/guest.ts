import { signInAnonymously } from 'firebase/auth';
import { auth } from '@/config/firebase';
import { logConversionWithUTM } from '@/helpers/utm';
import { createGuestSignIn } from './guestSignIn';

export const signInAsGuest = createGuestSignIn({
  signIn: () => signInAnonymously(auth),
  report: () => logConversionWithUTM('sign_up_anonymous'),
});
