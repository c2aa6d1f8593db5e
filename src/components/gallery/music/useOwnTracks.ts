/*
 * Gives a screen the signed-in user's songs as a paged list, joined with the songs still being
 * generated. Pages come from the server through the paged list, while a poll, which runs only on a
 * focused screen, tracks unfinished songs. The list is reloaded when the screen is returned to,
 * when a polled song leaves the unfinished set, and shortly after the local job stops running.
 * Edits and removals change the loaded items directly.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { startPolling } from '@/helpers/flow/polling';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { isRunning } from '@/services/generation/createGenerationJobs';
import type { MediaRecord } from '@/types/media';
import type { MusicTrack } from '@/types/music';
import { filterGeneratingTrackMedia, listGeneratingTracks } from './generatingTracks';

interface Wish {
  galleryId?: string;
  filters?: Record<string, string | number | boolean>;
}

const PAGE = 20;
/** A reloaded list loads as many songs as it had before, up to this maximum. */
const MAX_AT_ONCE = 100;
const POLL_MS = 10_000;
/** The server's list includes new songs only after a short delay. */
const SETTLE_MS = 1500;

const inFolder = (_galleryId: string | undefined) => (_galleryId ? { _galleryId } : {});

export function useOwnTracks({ galleryId, filters }: Wish) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const shown = useRef(0);
  const list = usePagedList<MusicTrack>({
    key: JSON.stringify([userId, galleryId, filters]),
    enabled: userId !== undefined,
    load: async (next, signal) => {
      // Without `next`, one large request replaces all loaded pages: 45 songs shown give ceil(45 /
      // 20) = 3, so 60 are asked for. An empty list still asks for 20, and 250 songs are capped at
      // 100.
      const pageSize = next ? PAGE : Math.min(MAX_AT_ONCE, Math.max(1, Math.ceil(shown.current / PAGE)) * PAGE);
      const page = next ?? 1;
      const params = { ...inFolder(galleryId), ...filters, page, pageSize };
      const { data } = await api.get<{ tracks?: MusicTrack[]; total?: number }>('music/tracks/my', { params, signal });
      const items = data?.tracks ?? [];
      // A reload of 60 songs counts as pages 1 to 3, so scrolling continues with page 4 at the
      // normal size.
      const read = next ? page : pageSize / PAGE;
      return { items, next: items.length < pageSize ? undefined : read + 1, total: data?.total ?? 0 };
    },
  });
  useEffect(() => {
    shown.current = list.items.length;
  }, [list.items]);
  useOnReturnToScreen(() => void list.refresh());

  const current = useAppSelector(({ image }) => image.currentGeneratingMusic);
  // Inside a folder, a job for another folder is ignored; without `galleryId` any current job
  // counts.
  const job = current && (!galleryId || current.galleryId === galleryId) ? current : null;
  const inMaking = useMediaInMaking(galleryId, job?.mediaId, () => void list.refresh());
  const isAtWork = isRunning(job);
  const wasAtWork = useRef(isAtWork);
  const { refresh } = list;
  useEffect(() => {
    const hasEnded = wasAtWork.current && !isAtWork;
    wasAtWork.current = isAtWork;
    if (!hasEnded) return;
    const timer = setTimeout(refresh, SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isAtWork, refresh]);

  return {
    ...list,
    inMaking: listGeneratingTracks(job, inMaking),
    change(id: string, changes: Partial<MusicTrack>) {
      list.setItems(tracks => tracks.map(track => (track._id === id ? { ...track, ...changes } : track)));
    },
    drop(isGone: (track: MusicTrack) => boolean) {
      list.setItems(tracks => tracks.filter(track => !isGone(track)));
      void list.refresh();
    },
  };
}

export type OwnTracks = ReturnType<typeof useOwnTracks>;

/**
 * Songs that are being generated on the server, also for other devices. The server is asked at intervals until all of
 * them are finished.
 */
function useMediaInMaking(galleryId: string | undefined, mediaId: string | null | undefined, onEnded: () => void) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isFocused = useIsFocused();
  const [media, setMedia] = useState<readonly MediaRecord[]>([]);
  const known = useRef(media);
  // Reads the newest callback without being a dependency, so the caller's inline function doesn't
  // restart the polling on each render.
  const end = useEffectEvent(onEnded);
  // `mediaId` is a dependency so that a new job starts the polling again after it stopped on an
  // empty result.
  useEffect(() => {
    if (!userId || !isFocused) return;
    return startPolling(async isWanted => {
      const params = { page: 1, limit: PAGE, type: 'music', ...inFolder(galleryId) };
      const answer = await api.get<{ media?: MediaRecord[] }>('media', { params }).catch(() => null);
      // The effect may have been cleaned up during the request; its answer must then not overwrite
      // newer state.
      if (!isWanted()) return true;
      if (answer) {
        const now = filterGeneratingTrackMedia(answer.data?.media ?? []);
        // A song known from the last answer but absent now has ended. A failed request skips this,
        // so an outage isn't mistaken for finished songs.
        const hasEnded = known.current.some(({ _id }) => !now.some(one => one._id === _id));
        known.current = now;
        setMedia(now);
        if (hasEnded) end();
      }
      return !known.current.length;
    }, POLL_MS);
  }, [userId, isFocused, galleryId, mediaId]);
  return media;
}
