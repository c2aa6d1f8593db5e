/*
 * Builds the fields that mark a media record as failed, with its URL unset.
 */
import type { MediaRecord } from '@/types/media';

export const createFailedMediaFields = (error: string): Partial<MediaRecord> => ({
  url: undefined,
  streaming: false,
  failed: true,
  status: 'failed',
  error,
});
