import type { GenerationJob, JobSlot } from '@/types/generation';
import { takesAfter, takesIn } from './songTakes';

export interface JobKind {
  /** Where the newest job of the kind stands in the store. */
  slot: JobSlot;
  /** The stream that the server tells its making by, or the call that answers at once with the record it will fill. */
  path: string;
  answersAtOnce?: boolean;
  useBaseUrl?: boolean;
  /** Its result is a media record, which can be asked for when the stream breaks off. */
  hasMedia: boolean;
  /** What is known of its media stays with the job, as `media`: its still picture, its length. */
  keepsRecord?: boolean;
  /** "complete" comes without an address: what was made is a record of another kind. */
  hasNoAddress?: boolean;
  /** As what it is looked for, with its own words, when the line was lost before the answer had named it. */
  foundAs?: 'image' | 'video' | 'music' | 'voice' | 'speech';
  /** The stage at which the server has done its part and somebody has to choose: the job waits for that, however long. */
  rests?: 'previews_ready';
  /** Given up after so many milliseconds, whatever the server goes on to say. */
  limit: number;
  /** Texts: what is said when it fails without a reason. */
  failed: string;
  /** Texts: what is said when the line is lost and nobody knows more; it may lie in the gallery unless this says otherwise. */
  lost?: string;
  /** What its news add to the job, also those that come after its result. */
  learns?: (job: GenerationJob, news: { type?: string }) => Partial<GenerationJob>;
  /** The kind that frees its picture of the background, where that was wanted together with it. */
  cutOut?: 'cutOut' | 'editCutOut';
}

const MINUTE = 60_000;
const image = { hasMedia: true, foundAs: 'image', limit: 10 * MINUTE } as const;
const removal = { ...image, path: 'image-generation/remove-background', failed: 'backgroundRemoval.failed' };

/** Every kind of media is made by the same job; this is all in which they differ. */
export const JOB_KINDS = {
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
    learns: (job, news) => ({ takes: takesAfter(takesIn(job), news) }),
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
} as const satisfies Record<string, JobKind>;

export type JobKindName = keyof typeof JOB_KINDS;
