/*
 * Creates an album or playlist through `createRecordOnce`, giving it a key, the request itself and
 * a search for a record that an earlier attempt may have left.
 */
import { api } from '@/helpers/net/api';
import { createRecordOnce } from '@/helpers/net/retries';
import type { MusicPlaylist } from '@/types/music';

interface NewCollection {
  type: 'album' | 'playlist';
  title: string;
  description?: string;
  tempCoverPath?: string;
}

export const createMusicCollection = (wanted: NewCollection) =>
  createRecordOnce(
    `${wanted.type} ${wanted.title}`,
    async () => (await api.post<MusicPlaylist>('music/playlists', wanted)).data,
    () => findEmpty(wanted),
  );

/**
 * Only a collection without tracks matches, and a missing description equals an empty one.
 */
async function findEmpty({ type, title, description = '' }: NewCollection) {
  const params = { type, pageSize: 100 };
  const { data } = await api.get<{ playlists?: MusicPlaylist[] }>('music/playlists/my', { params });
  return data?.playlists?.find(
    made => made.title === title && (made.description ?? '') === description && !made.trackCount,
  );
}
