/*
 * Loads the signed-in user's albums and reloads them on return to the screen, so changes made
 * elsewhere show up.
 */
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { MusicPlaylist } from '@/types/music';

/**
 * Albums beyond this number aren't loaded, though the total may count them.
 */
const MAX_ALBUMS = 100;

export function useOwnAlbums() {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const albums = useServerRecord({
    key: userId ?? '',
    enabled: userId !== undefined,
    async load(signal) {
      const params = { type: 'album', pageSize: MAX_ALBUMS };
      const { data } = await api.get<{ playlists?: MusicPlaylist[]; total?: number }>('music/playlists/my', {
        params,
        signal,
      });
      // A response without a list counts as no albums, and a missing total becomes the list's
      // length.
      const playlists = data?.playlists ?? [];
      return { playlists, total: data?.total ?? playlists.length };
    },
  });
  useOnReturnToScreen(() => void albums.reload());
  return albums;
}

export type OwnAlbums = ReturnType<typeof useOwnAlbums>;
