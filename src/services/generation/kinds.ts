import type { JobSlot } from '@/redux/imageSlice';

export interface JobKind {
  /** Where the newest job of the kind stands in the store. */
  slot: JobSlot;
  /** The stream that the server tells its making by. */
  path: string;
  useBaseUrl?: boolean;
  /** Its result is a media record, which can be asked for when the stream breaks off. */
  hasMedia: boolean;
  /** Given up after so many milliseconds, whatever the server goes on to say. */
  limit: number;
  /** Texts: what is said when it fails without a reason. */
  failed: string;
}

const MINUTE = 60_000;
const image = { hasMedia: true, limit: 10 * MINUTE };

/** Every kind of media is made by the same job; this is all in which they differ. */
export const JOB_KINDS = {
  generate: {
    ...image,
    slot: 'currentGenerating',
    path: 'image-generation/generate',
    failed: 'imageGeneration.error.generationFailed',
  },
  edit: {
    ...image,
    slot: 'currentEditing',
    path: 'image-generation/edit',
    failed: 'imageEdit.error.editFailed',
  },
  removeBackground: {
    ...image,
    slot: 'currentRemoving',
    path: 'image-generation/remove-background',
    failed: 'backgroundRemoval.failed',
  },
  music: {
    slot: 'currentGeneratingMusic',
    path: 'music/generate',
    useBaseUrl: true,
    hasMedia: true,
    limit: 10 * MINUTE,
    failed: 'music.error.generation',
  },
  audio: {
    slot: 'currentGeneratingAudio',
    path: 'audio-generations/generate/voice',
    useBaseUrl: true,
    hasMedia: false,
    limit: 3 * MINUTE,
    failed: 'audioGen.error.generation',
  },
} as const satisfies Record<string, JobKind>;

export type JobKindName = keyof typeof JOB_KINDS;
