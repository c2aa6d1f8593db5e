import type { MediaRecord } from '@/types/media';

/** Changes a record whose file could not be generated: it stays and shows the error. */
export const createFailedMediaFields = (error: string): Partial<MediaRecord> => ({
  url: undefined,
  streaming: false,
  failed: true,
  status: 'failed',
  error,
});
