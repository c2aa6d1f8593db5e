import { getSignedInUser, signInWithToken } from '@/config/firebase';
import { i18n } from '@/config/i18n';
import { asApiError } from '@/helpers/net/apiTypes';
import { askConfirmation, showMessage } from '../ask';
import { askToLeaveGuest } from './leaveGuest';

/** Signs in with the token of a link. People are asked first: anybody may have sent it, and would read what they write then. */
export async function signInByLink(token: string) {
  const user = await getSignedInUser();
  const message = i18n.t(user ? 'profile.linkSignsInOther' : 'profile.linkSignsIn');
  const mayGo = user?.isAnonymous ? askToLeaveGuest() : askConfirmation({ message });
  if (!(await mayGo)) return;
  try {
    await signInWithToken(token);
  } catch (error) {
    showMessage(asApiError(error).message || i18n.t('common.somethingWentWrong'), 'error');
  }
}
