import { useOnReturn } from '@/components/kit/useOnReturn';
import { useRecord } from '@/components/kit/useRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { MusicPlaylist } from '@/types/music';

/** The page shows no more albums than this. */
const ALL = 100;

export function useOwnAlbums() {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const albums = useRecord({
    key: userId ?? '',
    enabled: userId !== undefined,
    async load(signal) {
      const params = { type: 'album', pageSize: ALL };
      const { data } = await api.get<{ playlists?: MusicPlaylist[]; total?: number }>('music/playlists/my', {
        params,
        signal,
      });
      const playlists = data?.playlists ?? [];
      return { playlists, total: data?.total ?? playlists.length };
    },
  });
  useOnReturn(() => void albums.reload());
  return albums;
}

export type OwnAlbums = ReturnType<typeof useOwnAlbums>;
