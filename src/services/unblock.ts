/*
 * Unblocks a user after asking for confirmation. The result is true only if the request succeeded;
 * a cancelled dialog gives false silently, a failed request gives false with an error message.
 */
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { askConfirmation, showMessage } from './dialogs';

export async function unblock(userId: string): Promise<boolean> {
  const { t } = i18n;
  const isMeant = await askConfirmation({
    message: t('blockedlist.confirm'),
    confirmText: t('blockedlist.unblock'),
    cancelText: t('common.cancel'),
  });
  if (!isMeant) return false;
  try {
    await api.put(`users/${userId}/unblock`);
  } catch {
    showMessage(t('blockedlist.unblockFailed'), 'error');
    return false;
  }
  showMessage(t('blockedlist.unblocked'));
  return true;
}
