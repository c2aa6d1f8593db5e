/*
 * Asks for confirmation, has the server forget what the user has seen in discovery, and shows a
 * message with the outcome.
 */
import { i18n } from '@/config/i18n';
import { globalApi } from '@/helpers/net/api';
import { askConfirmation, showMessage } from '@/services/dialogs';

export async function resetSeenStories({ onAgreed }: { onAgreed?: () => void } = {}) {
  if (!(await askConfirmation({ message: i18n.t('contentPreferences.resetSeenConfirm') }))) return false;
  // Runs before the request, so the caller can react without waiting for the server.
  onAgreed?.();
  try {
    await globalApi.post('search/discovery/reset-seen');
    showMessage(i18n.t('contentPreferences.resetSeenDone'));
  } catch {
    showMessage(i18n.t('contentPreferences.resetSeenError'), 'error');
  }
  // True means that the user agreed, even if the request failed.
  return true;
}
