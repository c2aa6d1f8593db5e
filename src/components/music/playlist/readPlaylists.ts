import { api } from '@/helpers/net/api';
import type { Params } from '@/helpers/net/apiTypes';
import type { MusicPlaylist } from '@/types/music';

/** A list of collections, by the road that leads to it. */
export async function readPlaylists(path: string, params: Params, signal: AbortSignal) {
  const { data } = await api.get<{ playlists?: MusicPlaylist[] }>(path, { params, signal });
  return data?.playlists ?? [];
}
