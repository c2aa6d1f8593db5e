import { showAuthModal, showBindAccountModal } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { showMessage } from '../dialogs';
import { canLoadUserProfile } from './signedInUser';

/** Users who are signed in but whose profile has not loaded see an error message instead. */
export async function openSignInDialog() {
  const isKnown = store.getState().auth.signInSettled || (await canLoadUserProfile());
  if (isKnown && !store.getState().auth.user) store.dispatch(showAuthModal());
}

/** Guests and signed-out users see the sign-in or sign-up dialog. */
export function requireFullAccount() {
  const { user, signInSettled, authError } = store.getState().auth;
  if (user && !user.isAnonymous) return user;
  // The user is signed in; only their profile is missing.
  if (!signInSettled && authError) {
    showMessage(authError.message, 'error');
    return null;
  }
  store.dispatch(user ? showBindAccountModal() : showAuthModal());
  return null;
}
