import { asApiError } from '@/helpers/net/apiTypes';

/** Content that the moderation has blocked, and the reason. */
export interface ModerationFlag {
  message?: string;
  /** "image" for a cover; all other values mean text. */
  type?: string;
  value?: string;
  categories?: readonly (string | null)[];
  reason?: string;
  track?: { songTitle?: string };
}

/** Reads the flag from the error of a request; null if the request failed for another reason. */
export function moderationFlagFromError(error: unknown): ModerationFlag | null {
  const { data, message } = asApiError(error);
  const flagged = (data as { flagged?: ModerationFlag } | null | undefined)?.flagged;
  return flagged && Object.keys(flagged).length ? { message, ...flagged } : null;
}
