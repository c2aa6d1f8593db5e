import { showAuthModal, showBindAccountModal } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { showMessage } from '../ask';
import { canIdentifyUser } from './knownUser';

/** Shows visitors the way in. Somebody whose profile has not come yet is no visitor, and hears so. */
export async function askToSignIn() {
  const isKnown = store.getState().auth.signInSettled || (await canIdentifyUser());
  if (isKnown && !store.getState().auth.user) store.dispatch(showAuthModal());
}

/** The signed-in user, if theirs is a full account; whoever has none is shown the way to one. */
export function requireFullAccount() {
  const { user, signInSettled, authError } = store.getState().auth;
  if (user && !user.isAnonymous) return user;
  // They are signed in; only their profile is missing.
  if (!signInSettled && authError) {
    showMessage(authError.message, 'error');
    return null;
  }
  store.dispatch(user ? showBindAccountModal() : showAuthModal());
  return null;
}
