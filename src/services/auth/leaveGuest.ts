import { auth } from '@/config/firebase';
import { i18n } from '@/config/i18n';
import { askConfirmation } from '../ask';

/** The answer holds for the one sign-in dialog that follows. */
let hasAgreed = false;

/** Whether signing in would leave a guest behind who has not been asked: nothing leads back to their stories. */
export const leavesGuest = () => Boolean(auth.currentUser?.isAnonymous) && !hasAgreed;

/** Asks in words that say what is left behind. */
export async function askToLeaveGuest(message = i18n.t('bindAccount.leavesGuest')) {
  hasAgreed = await askConfirmation({ message, confirmText: i18n.t('bindAccount.signInInstead') });
  return hasAgreed;
}

export const endGuestQuestion = () => {
  hasAgreed = false;
};
