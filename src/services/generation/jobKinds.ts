import type { GenerationJob, JobSlot } from '@/types/generation';
import { applySongTakeEvent, songTakesOfJob } from './songTakes';

export interface GenerationJobKind {
  /** Name of the store's field with the newest job of this kind. */
  slot: JobSlot;
  /** URL path of a progress stream, or of a call that returns the unfinished record. */
  path: string;
  answersAtOnce?: boolean;
  useBaseUrl?: boolean;
  /** The result is a media record, which can be polled if the stream breaks. */
  hasMedia: boolean;
  /** The finished media record is stored with the job, because its card shows the preview picture and the length. */
  keepsRecord?: boolean;
  /** The "complete" event has no URL, because the result is not a media record. */
  hasNoAddress?: boolean;
  /** How a result is searched by its prompt when the connection was lost before its id was known. */
  foundAs?: 'image' | 'video' | 'music' | 'voice' | 'speech';
  /** The stage at which the job waits for the user's choice, without a time limit. */
  rests?: 'previews_ready';
  /** Timeout in milliseconds for the whole job, even if the server still sends events. */
  limit: number;
  /** Translation key of the error message that is shown if the server gives no reason. */
  failed: string;
  /**
   * Translation key of the message for a lost connection; by default, it says that the result may be in the gallery.
   */
  lost?: string;
  /** Returns the data that an event adds to the job. It is also called for events after the result. */
  learns?: (job: GenerationJob, news: { type?: string }) => Partial<GenerationJob>;
  /** The kind of job that removes the picture's background, if the user has asked for that. */
  cutOut?: 'cutOut' | 'editCutOut';
}

const MINUTE = 60_000;
const image = { hasMedia: true, foundAs: 'image', limit: 10 * MINUTE } as const;
const removal = { ...image, path: 'image-generation/remove-background', failed: 'backgroundRemoval.failed' };

export const GENERATION_JOB_KINDS = {
  generate: {
    ...image,
    slot: 'currentGenerating',
    path: 'image-generation/generate',
    failed: 'imageGeneration.error.generationFailed',
    cutOut: 'cutOut',
  },
  edit: {
    ...image,
    slot: 'currentEditing',
    path: 'image-generation/edit',
    failed: 'imageEdit.error.editFailed',
    cutOut: 'editCutOut',
  },
  removeBackground: { ...removal, slot: 'currentRemoving' },
  cutOut: { ...removal, slot: 'currentAutoRemoving' },
  editCutOut: { ...removal, slot: 'currentEditAutoRemoving' },
  music: {
    slot: 'currentGeneratingMusic',
    path: 'music/generate',
    useBaseUrl: true,
    hasMedia: true,
    foundAs: 'music',
    limit: 10 * MINUTE,
    failed: 'music.error.generation',
    learns: (job, news) => ({ takes: applySongTakeEvent(songTakesOfJob(job), news) }),
  },
  video: {
    slot: 'currentGeneratingVideo',
    path: 'video-generation/generate',
    answersAtOnce: true,
    hasMedia: true,
    foundAs: 'video',
    keepsRecord: true,
    limit: 30 * MINUTE,
    failed: 'videoGeneration.error.generationFailed',
  },
  audio: {
    slot: 'currentGeneratingAudio',
    path: 'audio-generations/generate/voice',
    useBaseUrl: true,
    hasMedia: true,
    keepsRecord: true,
    foundAs: 'speech',
    limit: 3 * MINUTE,
    failed: 'audioGen.error.generation',
    lost: 'audioGen.mayStillCome',
  },
  voiceDesign: {
    slot: 'currentCreatingVoice',
    path: 'tts/voices/design',
    hasMedia: false,
    rests: 'previews_ready',
    limit: 10 * MINUTE,
    failed: 'voiceEdit.designFailed2',
    lost: 'voiceEdit.previewsLost',
  },
  voiceClone: {
    slot: 'currentCreatingVoice',
    path: 'tts/voices/stream',
    hasMedia: false,
    hasNoAddress: true,
    foundAs: 'voice',
    limit: 10 * MINUTE,
    failed: 'voiceEdit.cloneFailed',
    lost: 'voiceEdit.mayStillCome',
  },
} as const satisfies Record<string, GenerationJobKind>;

export type GenerationJobKindName = keyof typeof GENERATION_JOB_KINDS;
