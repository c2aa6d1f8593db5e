import { asApiError } from '@/helpers/net/apiTypes';

/** What the server will not show to others, and why. */
export interface ModerationFlag {
  message?: string;
  /** "image" for a cover; whatever else is a text. */
  type?: string;
  value?: string;
  categories?: readonly (string | null)[];
  reason?: string;
  track?: { songTitle?: string };
}

/** What a refused request says of it; null when it was refused for something else. */
export function moderationFlagFromError(error: unknown): ModerationFlag | null {
  const { data, message } = asApiError(error);
  const flagged = (data as { flagged?: ModerationFlag } | null | undefined)?.flagged;
  return flagged && Object.keys(flagged).length ? { message, ...flagged } : null;
}
