import { i18n } from '@/config/i18n';
import { api, requestAgeVerification } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { writeUserDocument } from '@/helpers/net/liveDocuments';
import { store } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { changeProfile } from '@/services/profile/changeProfile';

const TIMEOUT_MS = 8000;

/**
 * Saves the switch in a document that all devices of the user follow. The switch changes only when the server has saved
 * it.
 */
async function save(nsfw: boolean) {
  const { user } = store.getState().auth;
  if (!user) return false;
  // Without a connection, the database waits and reports no error, so a message is shown after a while.
  const silence = setTimeout(() => showMessage(i18n.t('profile.savedWhenConnected'), 'warning'), TIMEOUT_MS);
  try {
    await writeUserDocument('settings', user.uid, { nsfw });
  } catch (error) {
    showMessage(userErrorMessage(error), 'error');
    return false;
  } finally {
    clearTimeout(silence);
  }
  // The profile contains a copy of this setting. If updating the copy fails, nothing is lost.
  void changeProfile({ nsfw }).catch(() => {});
  return true;
}

export async function enableMatureContent() {
  try {
    const { data } = await api.get<{ required?: boolean } | null>('age-verification/status');
    if (data?.required && !(await hasProvenAge())) return false;
  } catch (error) {
    showMessage(userErrorMessage(error), 'error');
    return false;
  }
  const isMeant = await askConfirmation({
    message: i18n.t('profile.nsfwContentConfirmation'),
    confirmText: i18n.t('common.confirm'),
    cancelText: i18n.t('common.cancel'),
  });
  return isMeant && save(true);
}

const hasProvenAge = () =>
  requestAgeVerification().then(
    () => true,
    () => false,
  );

export const disableMatureContent = () => save(false);
