import { i18n } from '@/config/i18n';
import { askConfirmation } from '@/services/ask';
import { appUpdates } from './appUpdates';

let isAsking = false;

/** The server has a newer application, and no longer the files that this page would need to go on. */
export async function offerNewBuild() {
  if (isAsking) return;
  isAsking = true;
  const isWanted = await askConfirmation({ message: i18n.t('update.isReplaced'), confirmText: i18n.t('update.load') });
  isAsking = false;
  if (isWanted) await appUpdates.restart();
}
