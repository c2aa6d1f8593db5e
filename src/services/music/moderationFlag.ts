/*
 * Extracts from a failed request what moderation objected to, or null if the error has no such
 * details.
 */
import { asApiError } from '@/helpers/net/apiTypes';

export interface ModerationFlag {
  message?: string;
  /** "image" for a cover; all other values mean text. */
  type?: string;
  value?: string;
  categories?: readonly (string | null)[];
  reason?: string;
  track?: { songTitle?: string };
}

export function moderationFlagFromError(error: unknown): ModerationFlag | null {
  const { data, message } = asApiError(error);
  const flagged = (data as { flagged?: ModerationFlag } | null | undefined)?.flagged;
  // An empty object counts as no flag. A `message` within `flagged` replaces the general one.
  return flagged && Object.keys(flagged).length ? { message, ...flagged } : null;
}
