import { auth } from '@/config/firebase';
import { i18n } from '@/config/i18n';
import { TERMS_VERSION } from '@/constants/account';
import { api } from '@/helpers/net/api';
import { updateUserCounts } from '@/redux/authSlice';
import { setAgreedTerms } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { whileChangingProfile } from '@/services/profile/profile';
import { showMessage } from '../ask';
import { logOut } from './logOut';

/** This device has agreed, and so has whoever is signed in on it. Without anybody the server hears of it later. */
export function agreeToTerms() {
  const { user } = store.getState().auth;
  store.dispatch(setAgreedTerms(true));
  if (user) {
    store.dispatch(updateUserCounts({ termsAcceptance: { ...user.termsAcceptance, version: TERMS_VERSION } }));
  }
  if (!auth.currentUser) return;
  // The page below may just be reading the record, and would ask again.
  whileChangingProfile(() => api.post('auth/acceptTerms', { version: TERMS_VERSION })).catch(error =>
    console.error('Failed to record terms acceptance:', error),
  );
}

/** Nobody keeps using an account whose terms they decline. */
export async function declineTerms() {
  showMessage(i18n.t('termsModal.requiredMessage'), 'warning');
  await logOut().catch(() => {});
}
