/** How far a generation has come; while it runs the server may name stages of its own. */
export type JobProgress = 'starting' | 'complete' | 'failed' | 'timeout' | (string & {});

/** The newest generation of one kind. It outlives its screen, which picks it up again from the store. */
export interface GenerationJob {
  id: string;
  progress: JobProgress;
  message?: string;
  startTime: string;
  mediaId?: string | null;
  resultUrl?: string;
  galleryId?: string | null;
  prompt?: string;
  modelId?: string;
  /** Whatever else its form and its result consist of. */
  [member: string]: unknown;
}
