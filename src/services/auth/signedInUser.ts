/*
 * Turns the sign-in state in the Redux store into promises that other code can await. A settled
 * sign-in resolves with the user, which may be null, and otherwise an error rejects.
 * canLoadUserProfile reduces this to true or false.
 */
import type { AuthError } from '@/redux/authSlice';
import type { UserProfile } from '@/types/user';
import { showMessage } from '../dialogs';
import { watchReduxStore } from '../watchReduxStore';

export const waitForUserProfile = () =>
  new Promise<UserProfile | null>((resolve, reject: (why: AuthError) => void) => {
    let isOver = false;
    let unwatch = () => {};
    unwatch = watchReduxStore(
      ({ auth }) => [auth.signInSettled, auth.authError, auth.user],
      (isSettled, error, user) => {
        // Later changes are ignored, because the promise can settle only once.
        if (isOver || !(isSettled || error)) return;
        isOver = true;
        unwatch();
        if (isSettled) resolve(user);
        else if (error) reject(error);
      },
    );
    // If the callback ran before watchReduxStore returned, unwatch was still the empty function,
    // so the real one is called here.
    if (isOver) unwatch();
  });

/** Resolves to false, after an error message, when the profile can't be loaded now. */
export async function canLoadUserProfile() {
  try {
    await waitForUserProfile();
    // A null user also counts as loaded.
    return true;
  } catch (error) {
    showMessage((error as AuthError).message, 'error');
    return false;
  }
}
