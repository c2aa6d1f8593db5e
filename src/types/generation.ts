import type { CompositionType, MediaRecord, SizePreset } from './media';

/** Progress of a generation. While it runs, the server may send other values. */
export type JobProgress = 'starting' | 'complete' | 'failed' | 'timeout' | (string & {});

/** Image size: one of the model's sizes, or the key "custom". */
export type PictureSize = SizePreset;

/** Fields of the Redux state that contain the newest job of each kind. */
export type JobSlot =
  | 'currentGenerating'
  | 'currentEditing'
  | 'currentRemoving'
  /** Automatic background removal after an image was generated or edited. */
  | 'currentAutoRemoving'
  | 'currentEditAutoRemoving'
  | 'currentGeneratingVideo'
  | 'currentGeneratingMusic'
  | 'currentGeneratingAudio'
  | 'currentCreatingVoice';

/** Generation job. It continues when the user leaves the screen, which reads it from the store again later. */
export interface GenerationJob {
  id: string;
  slot: JobSlot;
  /** Path of the server call that started the job. */
  path?: string;
  progress: JobProgress;
  message?: string;
  startTime: string;
  /** True if the server refused the job. Its page shows the reason, so it isn't listed with the results. */
  isRefused?: boolean;
  mediaId?: string | null;
  resultUrl?: string;
  /** The finished media record, if this kind of job stores it. */
  media?: MediaRecord;
  thumbnailUrl?: string;
  /** Preview image, shown while the final image is generated. */
  draftUrl?: string;
  galleryId?: string | null;
  prompt?: string;
  modelId?: string | null;
  dimensions?: PictureSize | null;
  compositionType?: CompositionType;
  quality?: string | null;
  /** Images used as references. */
  references?: MediaRecord[];
  /** True if the image's background is removed after the generation. */
  autoRemoveBackground?: boolean;
  removeBackgroundModelId?: string | null;
  /** ID of the job that generated the image, set for jobs that remove its background. */
  originalJobId?: string;
  originalMediaId?: string;
  /** Jobs also contain the other values of the form that started them, and of their result. */
  [member: string]: unknown;
}
