/*
 * Returns a function that asks for confirmation, logs out and reports the outcome. Guests get a
 * question of their own. A failure ends in a message and is not thrown on, so callers can pass the
 * function straight to a button.
 */
import { useTranslation } from 'react-i18next';
import { userErrorMessage } from '@/helpers/net/errorText';
import { useAppSelector } from '@/redux/store';
import { logOut } from '@/services/auth/logOut';
import { askConfirmation, showMessage } from '@/services/dialogs';

export function useLogOut() {
  const { t } = useTranslation();
  const isGuest = useAppSelector(state => state.auth.user?.isAnonymous);
  return async () => {
    const isMeant = await askConfirmation({
      message: t(isGuest ? 'profile.logoutGuestConfirmation' : 'profile.logoutConfirmation'),
      confirmText: t('profile.logout'),
      cancelText: t('common.cancel'),
    });
    if (!isMeant) return;
    try {
      await logOut();
      showMessage(t('profile.logoutSuccess'));
    } catch (error) {
      showMessage(t('profile.logoutError', { error: userErrorMessage(error) }), 'error');
    }
  };
}
