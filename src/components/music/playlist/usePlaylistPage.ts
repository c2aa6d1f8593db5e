import { useLayoutEffect, useRef } from 'react';
import { useRecord } from '@/components/kit/useRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { musicNsfwParams } from '@/services/music/session';
import type { FeedItem } from '@/types/feed';
import type { MusicPlaylist, MusicTrack } from '@/types/music';

/** As many as a collection can have. */
const ALL = 500;

interface Answer {
  playlist?: MusicPlaylist;
  tracks?: MusicTrack[];
  attachedStorylines?: FeedItem[];
}

export interface PlaylistPage {
  playlist: MusicPlaylist;
  tracks: readonly MusicTrack[];
  storylines: readonly FeedItem[];
}

/** A collection with all that is in it. `change` shows what is known to be saved. */
export function usePlaylistPage(id: string) {
  const nsfw = useAppSelector(({ setting }) => setting.nsfw);
  const { value, error, reload, setValue } = useRecord<PlaylistPage>({
    key: `${id} ${nsfw}`,
    async load(signal) {
      const params = { pageSize: ALL, ...musicNsfwParams() };
      const { data } = await api.get<Answer>(`music/playlists/${id}`, { params, signal });
      if (!data?.playlist) throw { status: 404 };
      return { playlist: data.playlist, tracks: data.tracks ?? [], storylines: data.attachedStorylines ?? [] };
    },
  });
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const mark = useRecord({
    key: `${id} ${userId}`,
    enabled: Boolean(userId),
    load: async signal =>
      (await api.get<{ saved?: boolean }>(`music/playlists/${id}/engagement-status`, { signal })).data?.saved ?? false,
  });
  const newest = useRef(value);
  useLayoutEffect(() => {
    newest.current = value;
  }, [value]);
  return {
    page: value,
    error,
    reload,
    change(make: (page: PlaylistPage) => Partial<PlaylistPage>) {
      if (!newest.current) return;
      newest.current = { ...newest.current, ...make(newest.current) };
      setValue(newest.current);
    },
    /** Whether the listener has saved it; undefined as long as nobody has said. */
    saved: mark.value,
  };
}
