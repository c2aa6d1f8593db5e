import { i18n } from '@/config/i18n';
import { askConfirmation } from '@/services/dialogs';
import { appUpdates } from './appUpdates';

let isAsking = false;

/** Offers a reload when the server has a new version, because the files of the old one are no longer available. */
export async function offerReloadForNewVersion() {
  if (isAsking) return;
  isAsking = true;
  const isWanted = await askConfirmation({ message: i18n.t('update.isReplaced'), confirmText: i18n.t('update.load') });
  isAsking = false;
  if (isWanted) await appUpdates.restart();
}
