/*
 * Asks for confirmation, deletes a comment through the API and shows the outcome as a message. The
 * thread store uses only the confirmation, while `deleteOwnComment` does all of it and leaves the
 * state of open threads alone.
 */
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { askConfirmation, showMessage } from '../dialogs';

export const confirmCommentDeletion = () =>
  askConfirmation({
    message: i18n.t('comments.deleteConfirmation'),
    confirmText: i18n.t('common.delete'),
    cancelText: i18n.t('common.cancel'),
    confirmStyle: { color: palette.red[400] },
  });

export async function deleteOwnComment(id: string): Promise<boolean> {
  if (!(await confirmCommentDeletion())) return false;
  try {
    await api.delete(`userComments/${id}`);
  } catch (error) {
    // With 404 the comment is already gone, so this counts as success.
    if (asApiError(error).status !== 404) {
      showMessage(i18n.t('comments.deleteFailed'), 'error');
      return false;
    }
  }
  showMessage(i18n.t('comments.deleteSuccess'));
  return true;
}
