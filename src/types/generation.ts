/** The generation under way of one media kind. It outlives its screen, which picks it up again from the store. */
export interface GenerationJob {
  /** The stage as its writer names it, "complete" once a result is in. */
  progress?: string;
  message?: string;
  /** When the job began; several screens use it as the job's identity. */
  startTime: string | number;
  mediaId?: string | null;
  resultUrl?: string;
  galleryId?: string | null;
  prompt?: string;
  modelId?: string;
  currentScreen?: GenerationScreen;
  [member: string]: unknown;
}

export type GenerationScreen = 'generate' | 'generate-video' | 'generate-music' | 'edit' | 'remove-background';
