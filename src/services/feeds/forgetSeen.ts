import { i18n } from '@/config/i18n';
import { globalApi } from '@/helpers/net/api';
import { askConfirmation, showMessage } from '@/services/ask';

/** Asks, then lets discovery begin anew with what somebody has seen. False when they would rather not. */
export async function forgetSeen({ onAgreed }: { onAgreed?: () => void } = {}) {
  if (!(await askConfirmation({ message: i18n.t('contentPreferences.resetSeenConfirm') }))) return false;
  onAgreed?.();
  try {
    await globalApi.post('search/discovery/reset-seen');
    showMessage(i18n.t('contentPreferences.resetSeenDone'));
  } catch {
    showMessage(i18n.t('contentPreferences.resetSeenError'), 'error');
  }
  return true;
}
