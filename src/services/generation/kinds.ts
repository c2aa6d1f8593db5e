import type { JobSlot } from '@/types/generation';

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
  /** The kind that frees its picture of the background, where that was wanted together with it. */
  cutOut?: 'cutOut' | 'editCutOut';
}

const MINUTE = 60_000;
const image = { hasMedia: true, limit: 10 * MINUTE };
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
