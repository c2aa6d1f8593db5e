/*
 * Fetches playlists from the given path, and returns an empty list when the answer holds none.
 */
import { api } from '@/helpers/net/api';
import type { QueryParams } from '@/helpers/net/apiTypes';
import type { MusicPlaylist } from '@/types/music';

export async function loadPlaylists(path: string, params: QueryParams, signal: AbortSignal) {
  const { data } = await api.get<{ playlists?: MusicPlaylist[] }>(path, { params, signal });
  return data?.playlists ?? [];
}
