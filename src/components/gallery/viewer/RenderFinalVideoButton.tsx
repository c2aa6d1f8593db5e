/*
 * Offers to turn a draft into the final video, and draws nothing when `getDraftWindow` says that
 * the draft can't be finalized. Pressing it runs the finalize flow, and the parent hears of the
 * new video through `onBegun`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { getDraftWindow, runDraftFinalizeFlow } from '@/services/generation/draftFinalize';
import type { MediaRecord } from '@/types/media';

interface Props {
  draft: MediaRecord;
  /**
   * Called when the flow reports a submission, not when the video is finished.
   */
  onBegun: (finalId: string) => void;
}

export function RenderFinalVideoButton({ draft, onBegun }: Props) {
  const { t } = useTranslation();
  const [isAsking, setAsking] = useState(false);
  // `draftDaysLeft` is null when there is no number of days to show; the button then gets its
  // plain label.
  const { draftFinalizable, draftDaysLeft } = getDraftWindow(draft);
  if (!draftFinalizable) return null;

  // Busy for as long as the flow runs, whether or not it submits anything.
  async function render() {
    setAsking(true);
    await runDraftFinalizeFlow({ mediaId: draft._id, onSubmitted: ({ mediaId }) => onBegun(mediaId) });
    setAsking(false);
  }
  return (
    <PillButton
      quiet
      height={44}
      busy={isAsking}
      icon={<Ionicons aria-hidden name="film-outline" size={17} color={palette.white} />}
      label={
        draftDaysLeft === null
          ? t('mediaViewer.generation.renderFinal')
          : t('videoGeneration.draft.daysLeft', { count: draftDaysLeft })
      }
      onPress={render}
    />
  );
}
