/*
 * Runs an update in stages: look for one, ask the user, then fetch and restart. `find` turns a
 * failure into `false`, so `check` needs no error handling of its own and the question is asked
 * only when an update exists. `isBusy` covers the search; the installation shows a toast instead.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { setToast } from '@/redux/appSlice';
import { useAppDispatch } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { appUpdates } from '@/services/updates/appUpdates';

export function useCheckForUpdates() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isBusy, setBusy] = useState(false);

  const find = async () => {
    setBusy(true);
    try {
      const isAvailable = await appUpdates.isAvailable();
      if (!isAvailable) showMessage(t('update.upToDateMessage'));
      return isAvailable;
    } catch (error) {
      console.error('The check for updates failed:', error);
      showMessage(t('update.checkError'), 'error');
      return false;
    } finally {
      setBusy(false);
    }
  };
  const install = async () => {
    dispatch(setToast({ message: t('common.updating') }));
    try {
      // The fetch has to finish before the restart, which would otherwise start without the new
      // update. The toast is cleared here only on failure.
      await appUpdates.fetch();
      await appUpdates.restart();
    } catch (error) {
      console.error('The update failed:', error);
      dispatch(setToast(null));
      showMessage(t('update.error'), 'error');
    }
  };

  const check = async () => {
    if (!appUpdates.isEnabled) return showMessage(t('update.devMessage'), 'warning');
    const isMeant =
      (await find()) && (await askConfirmation({ message: t('update.message'), confirmText: t('update.updateNow') }));
    if (isMeant) await install();
  };
  return { isBusy, check };
}
