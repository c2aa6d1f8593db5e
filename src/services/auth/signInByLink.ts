import { getSignedInUser, signInWithToken } from '@/config/firebase';
import { i18n } from '@/config/i18n';
import { asApiError } from '@/helpers/net/apiTypes';
import { askConfirmation, say } from '../ask';
import { askToLeaveGuest } from './leaveGuest';

/** Signs in with the token of a link. Whoever is signed in already is asked first: anybody may have sent the link. */
export async function signInByLink(token: string) {
  const user = await getSignedInUser();
  const message = i18n.t('profile.linkSignsInOther');
  const mayGo = !user || (user.isAnonymous ? askToLeaveGuest() : askConfirmation({ message }));
  if (!(await mayGo)) return;
  try {
    await signInWithToken(token);
  } catch (error) {
    say(asApiError(error).message || i18n.t('common.somethingWentWrong'), 'error');
  }
}
