import type { CompositionType, MediaRecord, SizePreset } from './media';

/** How far a generation has come; while it runs the server may name stages of its own. */
export type JobProgress = 'starting' | 'complete' | 'failed' | 'timeout' | (string & {});

/** The size of a picture: one of its model's, or the key "custom". */
export type PictureSize = SizePreset;

/** Where the newest job of each kind stands in the store. */
export type JobSlot =
  | 'currentGenerating'
  | 'currentEditing'
  | 'currentRemoving'
  /** The removals that follow a picture, and an edited one, by themselves. */
  | 'currentAutoRemoving'
  | 'currentEditAutoRemoving'
  | 'currentGeneratingVideo'
  | 'currentGeneratingMusic'
  | 'currentGeneratingAudio'
  | 'currentCreatingVoice';

/** Something that is made for somebody. It outlives its screen, which picks it up again from the store. */
export interface GenerationJob {
  id: string;
  slot: JobSlot;
  /** The call by which it was asked for. */
  path?: string;
  progress: JobProgress;
  message?: string;
  startTime: string;
  /** Its page says why nothing came of it: it is none of what was made. */
  isRefused?: boolean;
  mediaId?: string | null;
  resultUrl?: string;
  /** The finished record, of kinds that keep it. */
  media?: MediaRecord;
  thumbnailUrl?: string;
  /** A rough version, to be looked at while the picture is made. */
  draftUrl?: string;
  galleryId?: string | null;
  prompt?: string;
  modelId?: string | null;
  dimensions?: PictureSize | null;
  compositionType?: CompositionType;
  quality?: string | null;
  /** The pictures that it started from. */
  references?: MediaRecord[];
  /** Whether the picture is freed of its background as soon as it is there, and by which model. */
  autoRemoveBackground?: boolean;
  removeBackgroundModelId?: string | null;
  /** Of a removal that followed a picture by itself: the job that made the picture. */
  originalJobId?: string;
  originalMediaId?: string;
  /** Whatever else its form and its result consist of. */
  [member: string]: unknown;
}
