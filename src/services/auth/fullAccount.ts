import { showAuthModal, showBindAccountModal } from '@/redux/appSlice';
import { store } from '@/redux/store';

/** The signed-in user, if theirs is a full account; whoever has none is shown the way to one. */
export function requireFullAccount() {
  const { user } = store.getState().auth;
  if (user && !user.isAnonymous) return user;
  store.dispatch(user ? showBindAccountModal() : showAuthModal());
  return null;
}
