import { useSyncExternalStore } from 'react';
import { ProgressModal } from '@/components/kit/modal/ProgressModal';
import { cancelSave, saveProgress } from '@/services/writing/recordSave';

/** Covers an editor while its picked files are uploaded and its record is saved. */
export function SaveDialog({ onBack }: { onBack?: () => void }) {
  const progress = useSyncExternalStore(saveProgress.subscribe, saveProgress.get, saveProgress.get);
  const { percentage = 0, status } = progress ?? {};
  return (
    <ProgressModal
      visible={progress !== null}
      progress={percentage}
      status={status}
      canCancel={percentage < 100}
      onCancel={cancelSave}
      onRequestClose={onBack}
    />
  );
}
