/*
 * Shows the progress of a record save that runs outside React, by subscribing to
 * `recordSaveProgress`. The dialog is visible whenever that store holds something other than null.
 * A close request goes through a confirmation, while the modal's `onCancel` calls
 * `cancelRecordSave` directly.
 */
import { useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { ProgressModal } from '@/components/kit/modal/ProgressModal';
import { palette } from '@/constants/palette';
import { askConfirmation } from '@/services/dialogs';
import { cancelRecordSave, recordSaveProgress } from '@/services/writing/recordSave';

/** `question` asks for confirmation when the user cancels. */
export function SaveProgressDialog({ question }: { question: string }) {
  const { t } = useTranslation();
  const progress = useSyncExternalStore(recordSaveProgress.subscribe, recordSaveProgress.get, recordSaveProgress.get);
  // With no save running, the defaults give 0 percent and no cancelling.
  const { percentage = 0, status, canCancel = false } = progress ?? {};
  // Ignores the request while the save can't be cancelled. Otherwise the save goes on during the
  // question and is stopped only by a confirmed answer.
  async function stepBack() {
    if (!canCancel) return;
    const isSure = await askConfirmation({
      message: question,
      confirmText: t('common.confirm'),
      cancelText: t('common.cancel'),
      confirmStyle: { color: palette.red[275] },
    });
    if (isSure) cancelRecordSave();
  }
  return (
    <ProgressModal
      visible={progress !== null}
      progress={percentage}
      status={status}
      canCancel={canCancel}
      onCancel={cancelRecordSave}
      onRequestClose={stepBack}
    />
  );
}
