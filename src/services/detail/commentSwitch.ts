/*
 * Switches a record's comments on or off: the page changes at once, then the server is asked, and
 * a failure puts the old value back.
 */
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import type { DetailKind } from '@/types/detailPage';
import { showMessage } from '../dialogs';
import { showRequestError } from '../requestErrors';

interface Page<T> {
  get: () => { record: T | null };
  update: (change: { record: T }) => void;
}

export async function toggleCommentsEnabled<T extends { _id: string; commentsDisabled?: boolean }>(
  kind: DetailKind,
  page: Page<T>,
) {
  const before = page.get().record;
  if (!before) return;
  // A missing flag counts as comments being on, so the first switch turns them off.
  const commentsDisabled = before.commentsDisabled !== true;
  const show = (value: boolean) => {
    // Read again because the page may show another record, or newer data, by the time the request
    // fails.
    const { record } = page.get();
    if (record?._id === before._id) page.update({ record: { ...record, commentsDisabled: value } });
  };
  show(commentsDisabled);
  try {
    await api.put(`${kind}s/${before._id}/comments`, { commentsDisabled });
  } catch (error) {
    show(!commentsDisabled);
    return showRequestError(error, { otherwise: i18n.t('storylines.commentsToggleFailed') });
  }
  showMessage(i18n.t(commentsDisabled ? 'storylines.commentsTurnedOff' : 'storylines.commentsTurnedOn'));
}
