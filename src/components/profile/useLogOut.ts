import { useTranslation } from 'react-i18next';
import { whatFailed } from '@/helpers/net/whatFailed';
import { useAppSelector } from '@/redux/store';
import { askConfirmation, say } from '@/services/ask';
import { logOut } from '@/services/auth/logOut';

/** Signs out after a question. A guest hears what that means: nothing leads back to a guest's stories. */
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
      say(t('profile.logoutSuccess'));
    } catch (error) {
      say(t('profile.logoutError', { error: whatFailed(error) }), 'error');
    }
  };
}
