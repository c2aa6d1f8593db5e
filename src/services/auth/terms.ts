import { auth } from '@/config/firebase';
import { i18n } from '@/config/i18n';
import { TERMS_VERSION } from '@/constants/account';
import { api } from '@/helpers/net/api';
import { updateUserCounts } from '@/redux/authSlice';
import { setAgreedTerms } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { runProfileChangeRequest } from '@/services/profile/profile';
import { showMessage } from '../dialogs';
import { logOut } from './logOut';

/** If the user is signed out, the server is told after the next sign-in. */
export function agreeToTerms() {
  const { user } = store.getState().auth;
  store.dispatch(setAgreedTerms(true));
  if (user) {
    store.dispatch(updateUserCounts({ termsAcceptance: { ...user.termsAcceptance, version: TERMS_VERSION } }));
  }
  if (!auth.currentUser) return;
  // While this request runs, a reloaded profile is ignored: it may not contain the agreement yet, and would open the
  // dialog again.
  runProfileChangeRequest(() => api.post('auth/acceptTerms', { version: TERMS_VERSION })).catch(error =>
    console.error('Failed to record terms acceptance:', error),
  );
}

export async function declineTerms() {
  showMessage(i18n.t('termsModal.requiredMessage'), 'warning');
  await logOut().catch(() => {});
}
