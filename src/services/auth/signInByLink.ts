import { getSignedInUser, signInWithToken } from '@/config/firebase';
import { i18n } from '@/config/i18n';
import { asApiError } from '@/helpers/net/apiTypes';
import { askConfirmation, showMessage } from '../dialogs';
import { confirmLeavingGuestAccount } from './leaveGuestAccount';

/**
 * Signs in with the token of a link. The user has to confirm first: an attacker could send a link to their own account
 * and read what the user writes there.
 */
export async function signInByLink(token: string) {
  const user = await getSignedInUser();
  const message = i18n.t(user ? 'profile.linkSignsInOther' : 'profile.linkSignsIn');
  const mayGo = user?.isAnonymous ? confirmLeavingGuestAccount() : askConfirmation({ message });
  if (!(await mayGo)) return;
  try {
    await signInWithToken(token);
  } catch (error) {
    showMessage(asApiError(error).message || i18n.t('common.somethingWentWrong'), 'error');
  }
}
