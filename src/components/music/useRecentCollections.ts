/*
 * Supplies the signed-in user's collection list, combined with what has been played since the
 * component mounted. The loaded list sits in one module-level record that the hook's callers
 * share, while the played contexts are local state of each caller.
 */
import { useState } from 'react';
import { useAppSelector } from '@/redux/store';
import { isCollectionContext } from '@/services/music/tracks';
import type { PlayerContext } from '@/types/player';
import { loadPlaylists } from './playlist/loadPlaylists';
import { mergePlaylistsByLastChange, putLastPlayedCollectionsFirst } from './recents';
import { createSharedCachedRecord, useSharedCachedRecord } from './useSharedCachedRecord';

/** A failed request returns an empty list, so that the other lists are still shown. */
const read = (...call: Parameters<typeof loadPlaylists>) => loadPlaylists(...call).catch(() => []);

async function loadRecentOrOwnCollections(signal: AbortSignal) {
  const recent = await read('music/playlists/recent', { pageSize: 30 }, signal);
  if (recent.length) return recent;
  const own = (type: string) => read('music/playlists/my', { type, pageSize: 50 }, signal);
  const saved = read('music/playlists/saved', { pageSize: 50 }, signal);
  // None of the three requests is awaited before this point, so they run at the same time.
  return mergePlaylistsByLastChange(...(await Promise.all([own('playlist'), own('album'), saved])));
}

const recents = createSharedCachedRecord(loadRecentOrOwnCollections);

export function useRecentCollections() {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const context = useAppSelector(({ player }) => player.context);
  const { value, isLoading } = useSharedCachedRecord(recents, userId);

  const [heard, setHeard] = useState<readonly PlayerContext[]>([]);
  // Setting state during render makes React render again at once. The identity check ends that
  // loop, because heard[0] is then the context. Filtering by id prevents duplicates: [A, B]
  // becomes [B, A] when B plays.
  if (isCollectionContext(context) && heard[0] !== context) {
    setHeard([context, ...heard.filter(({ id }) => id !== context.id)]);
  }
  // The cached value is ignored without a user id, so a signed-out user gets no loaded list.
  return {
    list: putLastPlayedCollectionsFirst((userId && value) || [], heard),
    isLoading: Boolean(userId) && !value && isLoading,
  };
}
