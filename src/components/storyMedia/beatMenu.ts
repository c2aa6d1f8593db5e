/*
 * Offers the actions for a beat in selection dialogs and carries out those that need no sheet.
 * Regeneration, after a confirmation, and a return to an earlier version are completed here; the
 * two editing actions are only reported to the caller, which opens the prompt sheet.
 */
import { i18n } from '@/config/i18n';
import { askConfirmation, askSelection, showMessage } from '@/services/dialogs';
import type { ReplyLocation } from '@/services/message/media/replyPictureActions';
import { isBeatVideoRequested, regenerateBeat, revertBeat } from '@/services/message/media/videoScenes';
import type { VideoScene, VideoSceneBeat } from '@/types/message';

/** Menu for the current video; returns the sheet that the user has selected. */
export async function openBeatMenu(place: ReplyLocation, scene: VideoScene, beat: VideoSceneBeat) {
  const isPending = beat.status === 'pending';
  // While a video is requested for the beat, editing and generating are withheld; earlier versions
  // stay available.
  const isFree = !isBeatVideoRequested(scene, beat);
  // The keys are compared with the answer below, so both places must change together.
  const options = [
    ...(isFree && beat.genInput
      ? [
          {
            key: 'edit-regen',
            title: i18n.t(isPending ? 'videoGeneration.action.editAndGenerate' : 'chat.editAndRegenerate'),
          },
          { key: 'regenerate', title: ctaOf(beat) },
        ]
      : []),
    ...(isFree && beat.mediaSnapshot?.url ? [{ key: 'edit', title: i18n.t('videoGeneration.beatSheet.useClip') }] : []),
    ...(beat.editHistory?.length ? [{ key: 'versions', title: i18n.t('videoGeneration.beatVersions') }] : []),
  ];
  if (!options.length) {
    showMessage(i18n.t('videoGeneration.beatSheet.nothingToDo'), 'info');
    return null;
  }
  const way = await askSelection({ title: `${i18n.t('videoGeneration.beat')} ${beat.beatNumber}`, options });
  if (way === 'regenerate') await confirmRegenerate(place, scene, beat);
  if (way === 'versions') await showBeatHistory(place, scene, beat);
  // Regeneration, version choice and a dismissed dialog all give null, so no sheet opens for them.
  return way === 'edit-regen' || way === 'edit' ? way : null;
}

/**
 * Shared by the menu entry and the confirmation button, so both use the same wording.
 */
const ctaOf = ({ status }: VideoSceneBeat) =>
  i18n.t(status === 'pending' ? 'videoGeneration.confirm.generateCta' : 'videoGeneration.confirm.regenerateCta');

/**
 * Also called directly by the player's generate action. It passes no request, unlike a submission
 * from the sheet.
 */
export async function confirmRegenerate(place: ReplyLocation, scene: VideoScene, beat: VideoSceneBeat) {
  if (await askConfirmation({ message: i18n.t('videoGeneration.confirm.alpha'), confirmText: ctaOf(beat) })) {
    await regenerateBeat(place, scene, beat);
  }
}

async function showBeatHistory(place: ReplyLocation, scene: VideoScene, beat: VideoSceneBeat) {
  const { editHistory = [], _mediaId, mediaSnapshot } = beat;
  // Both ids are compared as strings, so their original types don't matter.
  const current = String(_mediaId ?? mediaSnapshot?._id);
  const picked = await askSelection({
    title: i18n.t('videoGeneration.beatVersions'),
    options: editHistory.map((version, i) => ({
      key: String(i),
      title: i18n.t(
        `videoGeneration.beatSheet.${String(version._mediaId) === current ? 'currentVersion' : 'version'}`,
        { number: i + 1 },
      ),
      description: version.editedAt && new Date(version.editedAt).toLocaleString(),
    })),
  });
  // The key is the index in the history: the entry titled with number 3 has key 2, and 2 is passed
  // on. Comparing with undefined keeps key 0 a valid choice.
  if (picked !== undefined) await revertBeat(place, scene, beat, Number(picked));
}
