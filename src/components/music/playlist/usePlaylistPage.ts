/*
 * Loads a collection's page and, for a signed-in user, whether they have saved it. The two are
 * separate records, so the page doesn't wait for the saved mark. Callers edit the loaded page
 * through `change`, which works on `newest`, a copy of the value that is ahead of React's next
 * render.
 */
import { useLayoutEffect, useRef } from 'react';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { musicNsfwParams } from '@/services/music/playbackReport';
import type { FeedItem } from '@/types/feed';
import type { MusicPlaylist, MusicTrack } from '@/types/music';

const MAX_SONGS_PER_COLLECTION = 500;

interface Answer {
  playlist?: MusicPlaylist;
  tracks?: MusicTrack[];
  attachedStorylines?: FeedItem[];
}

export interface PlaylistPageData {
  playlist: MusicPlaylist;
  tracks: readonly MusicTrack[];
  storylines: readonly FeedItem[];
}

export function usePlaylistPage(id: string) {
  const nsfw = useAppSelector(({ setting }) => setting.nsfw);
  // The setting is part of the key, so switching it asks for the songs anew.
  const { value, error, reload, setValue } = useServerRecord<PlaylistPageData>({
    key: `${id} ${nsfw}`,
    async load(signal) {
      const params = { pageSize: MAX_SONGS_PER_COLLECTION, ...musicNsfwParams() };
      const { data } = await api.get<Answer>(`music/playlists/${id}`, { params, signal });
      // An answer without a playlist counts as an error with status 404, so `page` never lacks its
      // playlist.
      if (!data?.playlist) throw { status: 404 };
      return { playlist: data.playlist, tracks: data.tracks ?? [], storylines: data.attachedStorylines ?? [] };
    },
  });
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const mark = useServerRecord({
    key: `${id} ${userId}`,
    enabled: Boolean(userId),
    load: async signal =>
      (await api.get<{ saved?: boolean }>(`music/playlists/${id}/engagement-status`, { signal })).data?.saved ?? false,
  });
  const newest = useRef(value);
  // Brings the ref up to date after a load or reload, before the screen is painted.
  useLayoutEffect(() => {
    newest.current = value;
  }, [value]);
  return {
    page: value,
    error,
    reload,
    // Two calls before a render build on each other: if one removes a song and the next changes
    // the title, both survive. Before the page is loaded, a call does nothing.
    change(make: (page: PlaylistPageData) => Partial<PlaylistPageData>) {
      if (!newest.current) return;
      newest.current = { ...newest.current, ...make(newest.current) };
      setValue(newest.current);
    },
    /** Whether the user has saved the collection; undefined while unknown. */
    saved: mark.value,
  };
}
