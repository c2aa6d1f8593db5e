/*
 * Turns the stored input of an earlier video into settings that `restoreVideoForm` accepts, and
 * tells the user how much of it could be restored. The conversion drops what can't be used without
 * saying so. `showReusedSettingsMessage` therefore has to be called separately, which the studio
 * does once after mounting.
 */
import { i18n } from '@/config/i18n';
import { showMessage } from '@/services/dialogs';
import type { VideoInput } from '@/types/answers/videos';
import type { GenerationModel, MediaRecord, VideoInputEntry } from '@/types/media';
import type { StoredVideoSettings } from './videoForm';

const MAX_SOUNDS = 10;

/**
 * An entry without a media id gets an empty `_id` and is then known by its other fields, such as
 * its URL.
 */
const stored =
  (type: 'image' | 'video') =>
  (entry: VideoInputEntry): MediaRecord => ({
    ...entry,
    _id: entry.mediaId ?? '',
    type,
  });

export const convertVideoInputToSettings = (input: VideoInput): StoredVideoSettings => ({
  modelId: input.model.available ? input.model._id : null,
  inputMode: input.inputMode,
  imageRole: input.imageRole,
  firstFrameImage: input.firstFrame && stored('image')(input.firstFrame),
  lastFrameImage: input.lastFrame && stored('image')(input.lastFrame),
  referenceMedia: [...input.referenceImages.map(stored('image')), ...input.referenceVideos.map(stored('video'))],
  referenceAudios: input.referenceAudios.slice(0, MAX_SOUNDS).flatMap(({ mediaId, duration = null }) => {
    // Translated during the conversion, so the title has the language that is active at that
    // moment.
    const title = i18n.t('videoGeneration.reuse.audioTitle');
    // A sound without an id is left out. The limit is applied before this, so 12 sounds of which
    // the second has no id give 9.
    return mediaId ? [{ mediaId, title, duration }] : [];
  }),
  aspectRatio: input.aspectRatio,
  resolution: input.resolution,
  draft: input.draft,
  duration: input.duration,
  cameraFixed: input.cameraFixed,
  generateAudio: input.generateAudio,
});

export function showReusedSettingsMessage(input: VideoInput | null, models: readonly GenerationModel[]) {
  const { t } = i18n;
  if (!input) return showMessage(t('videoGeneration.reuse.failed'), 'error');
  const { firstFrame, lastFrame, ...counts } = input.missing;
  // `Number` lets flags and counts be added up: a missing first frame (true), a present last frame
  // (false) and 2 missing pictures give 3.
  const gone = [firstFrame, lastFrame, ...Object.values(counts)].reduce<number>((sum, one) => sum + Number(one), 0);
  // The model must also be in the loaded list, because models without a price are filtered out
  // there.
  const isOffered = input.model.available && models.some(({ _id }) => _id === input.model._id);
  const warnings = [
    !isOffered && t('videoGeneration.reuse.modelUnavailable'),
    isOffered && input.model.issues.length > 0 && t('videoGeneration.reuse.modelIncompatible'),
    gone > 0 && t('videoGeneration.reuse.missingInputs', { count: gone }),
  ].filter(Boolean);
  if (warnings.length) showMessage(warnings.join(' '), 'warning');
  else showMessage(t('videoGeneration.reuse.restored'));
}
