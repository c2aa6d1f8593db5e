import type { AuthError } from '@/redux/authSlice';
import type { UserProfile } from '@/types/user';
import { showMessage } from '../ask';
import { watchStore } from '../watch';

/**
 * Whoever is signed in, as soon as that is known: right after the start their profile is still on its way, and they are
 * no visitor. Rejects with what keeps it from coming.
 */
export const awaitUser = () =>
  new Promise<UserProfile | null>((resolve, reject: (why: AuthError) => void) => {
    let isOver = false;
    let unwatch = () => {};
    unwatch = watchStore(
      ({ auth }) => [auth.signInSettled, auth.authError, auth.user],
      (isSettled, error, user) => {
        if (isOver || !(isSettled || error)) return;
        isOver = true;
        unwatch();
        if (isSettled) resolve(user);
        else if (error) reject(error);
      },
    );
    if (isOver) unwatch();
  });

/** For a button that has to know who presses it: false, after saying why, when that cannot be known now. */
export async function canIdentifyUser() {
  try {
    await awaitUser();
    return true;
  } catch (error) {
    showMessage((error as AuthError).message, 'error');
    return false;
  }
}
