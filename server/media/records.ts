import type { MediaRecord } from '@/types/media';

/** What becomes of a record whose file could not be made: it stays, and says why. */
export const brokenMedia = (error: string): Partial<MediaRecord> => ({
  url: undefined,
  streaming: false,
  failed: true,
  status: 'failed',
  error,
});
