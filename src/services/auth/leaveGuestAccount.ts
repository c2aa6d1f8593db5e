import { auth } from '@/config/firebase';
import { i18n } from '@/config/i18n';
import { askConfirmation } from '../dialogs';

/** True if the user has agreed to give up their guest account. This is valid for the next sign-in dialog only. */
let hasAgreed = false;

/** The stories of a guest account can't be recovered after signing in to another account. */
export const isGuestAccountLossUnconfirmed = () => Boolean(auth.currentUser?.isAnonymous) && !hasAgreed;

export async function confirmLeavingGuestAccount(message = i18n.t('bindAccount.leavesGuest')) {
  hasAgreed = await askConfirmation({ message, confirmText: i18n.t('bindAccount.signInInstead') });
  return hasAgreed;
}

export const resetGuestAccountLossConfirmation = () => {
  hasAgreed = false;
};
