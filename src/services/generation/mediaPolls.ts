import {
  IMAGE_POLL_EDITED_LOOKUP_EVERY,
  IMAGE_POLL_GALLERY_FETCH_LIMIT,
  IMAGE_POLL_INTERVAL_MS,
  IMAGE_POLL_MAX_ATTEMPTS,
  IMAGE_POLL_NOT_FOUND_THRESHOLD,
} from '@/constants/media';
import { type Clock, systemClock } from '@/helpers/flow/clock';
import { startPolling } from '@/helpers/flow/polling';
import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import { isConnectionLost } from '@/helpers/net/streamError';
import type { MediaRecord } from '@/types/media';

/** How the polling ended. "late": the time limit was reached, but the media may still be finished later. */
export type MediaPollResult =
  { how: 'ready'; media: MediaRecord } | { how: 'failed'; message?: string } | { how: 'late' };

export interface MediaPollOptions {
  onEnd: (end: MediaPollResult) => void;
  /** The gallery that will contain the result. Edited copies are searched there too, because they have another id. */
  galleryId?: string | null;
  /** Timeout in milliseconds, for media that take longer than a picture. */
  limit?: number;
}

const SLOW_INTERVAL_FACTOR = 5;

interface Tools {
  api: Pick<ApiClient, 'get'>;
  clock?: Clock;
}

/**
 * One request per second is sent for each media record, shared by all callers. A caller that stops doesn't affect the
 * others.
 */
export function createMediaPoller({ api, clock = systemClock }: Tools) {
  const polls = new Map<string, { followers: Set<MediaPollOptions>; stop: () => void }>();

  async function findEdited(mediaId: string, galleryId: string) {
    const query = { _galleryId: galleryId, limit: IMAGE_POLL_GALLERY_FETCH_LIMIT };
    const answer = await api.get<{ media?: MediaRecord[] }>('media', { params: query }).catch(() => null);
    const list = answer?.data?.media;
    const isCopy = ({ _editedFromMediaId: from, url, streaming }: MediaRecord) => from === mediaId && url && !streaming;
    return Array.isArray(list) ? list.find(isCopy) : undefined;
  }

  function begin(mediaId: string, followers: Set<MediaPollOptions>) {
    let attempts = 0;
    let misses = 0;
    const look = async (): Promise<MediaPollResult | null> => {
      attempts++;
      if (attempts > IMAGE_POLL_MAX_ATTEMPTS && attempts % SLOW_INTERVAL_FACTOR) return null;
      try {
        const media = recordIn(await api.get<MediaAnswer>(`media/${mediaId}`));
        misses = media ? 0 : misses + 1;
        const end = media && endOf(media);
        if (end) return end;
      } catch (reason) {
        // Lost connections don't count as failures, because the media may be finished.
        if (!isConnectionLost(asApiError(reason))) misses++;
      }
      if (misses >= IMAGE_POLL_NOT_FOUND_THRESHOLD) return { how: 'failed' };
      const { galleryId } = [...followers].find(follower => follower.galleryId) ?? {};
      if (galleryId && attempts % IMAGE_POLL_EDITED_LOOKUP_EVERY === 0) {
        const media = await findEdited(mediaId, galleryId);
        if (media) return { how: 'ready', media };
      }
      const limits = [...followers].map(({ limit = 0 }) => limit / IMAGE_POLL_INTERVAL_MS);
      return attempts >= Math.max(IMAGE_POLL_MAX_ATTEMPTS, ...limits) ? { how: 'late' } : null;
    };
    return startPolling(
      async isWanted => {
        const end = await look();
        if (!end || !isWanted()) return false;
        polls.delete(mediaId);
        for (const { onEnd } of followers) onEnd(end);
        return true;
      },
      IMAGE_POLL_INTERVAL_MS,
      clock,
    );
  }

  return function followMedia(mediaId: string, follower: MediaPollOptions) {
    let poll = polls.get(mediaId);
    if (poll) {
      poll.followers.add(follower);
    } else {
      const followers = new Set([follower]);
      poll = { followers, stop: begin(mediaId, followers) };
      polls.set(mediaId, poll);
    }
    const { followers, stop } = poll;
    return () => {
      followers.delete(follower);
      if (followers.size || polls.get(mediaId)?.followers !== followers) return;
      polls.delete(mediaId);
      stop();
    };
  };
}

function endOf(media: MediaRecord): MediaPollResult | null {
  const { url, streaming, failed, status, error } = media;
  if (url && !streaming) return { how: 'ready', media };
  if (failed || status === 'failed' || error) return { how: 'failed', message: error };
  if (url || streaming || status === 'processing' || status === 'pending') return null;
  return { how: 'failed' };
}

type MediaAnswer = { media?: MediaRecord | MediaRecord[] } | MediaRecord | undefined;

/** Finds the media record in a response, because servers put it in different fields. */
function recordIn(answer: { data?: MediaAnswer; media?: MediaRecord }): MediaRecord | undefined {
  const { data } = answer;
  const media = (data && 'media' in data && data.media) || answer.media;
  if (media) return Array.isArray(media) ? media[0] : (media as MediaRecord);
  return [data, answer].find((record): record is MediaRecord => Boolean(record && '_id' in record));
}
