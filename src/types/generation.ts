import type { CompositionType, MediaRecord, SizePreset } from './media';

/** While a job runs, the server may send other values. */
export type JobProgress = 'starting' | 'complete' | 'failed' | 'timeout' | (string & {});

export type PictureSize = SizePreset;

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
  media?: MediaRecord;
  thumbnailUrl?: string;
  draftUrl?: string;
  galleryId?: string | null;
  prompt?: string;
  modelId?: string | null;
  dimensions?: PictureSize | null;
  compositionType?: CompositionType;
  quality?: string | null;
  references?: MediaRecord[];
  autoRemoveBackground?: boolean;
  removeBackgroundModelId?: string | null;
  /** ID of the job that generated the image, set for jobs that remove its background. */
  originalJobId?: string;
  originalMediaId?: string;
  /** Jobs also contain the other values of the form that started them, and of their result. */
  [member: string]: unknown;
}
