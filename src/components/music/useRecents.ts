import { useState } from 'react';
import { useAppSelector } from '@/redux/store';
import { isCollection } from '@/services/music/tracks';
import type { PlayerContext } from '@/types/player';
import { readPlaylists } from './playlist/readPlaylists';
import { byLastChange, withHeard } from './recents';
import { createKeptRecord, useKeptRecord } from './useKeptRecord';

/** Of several lists, those that come will do. */
const read = (...call: Parameters<typeof readPlaylists>) => readPlaylists(...call).catch(() => []);

/** What was heard lately; who has heard nothing yet sees what is theirs. */
async function load(signal: AbortSignal) {
  const recent = await read('music/playlists/recent', { pageSize: 30 }, signal);
  if (recent.length) return recent;
  const own = (type: string) => read('music/playlists/my', { type, pageSize: 50 }, signal);
  const saved = read('music/playlists/saved', { pageSize: 50 }, signal);
  return byLastChange(...(await Promise.all([own('playlist'), own('album'), saved])));
}

// Each music page has a rail of its own, and they all show one list.
const recents = createKeptRecord(load);

/** The collections of the rail, with what is played now at their top. */
export function useRecents() {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const context = useAppSelector(({ player }) => player.context);
  const { value, isLoading } = useKeptRecord(recents, userId);

  const [heard, setHeard] = useState<readonly PlayerContext[]>([]);
  if (isCollection(context) && heard[0] !== context) {
    setHeard([context, ...heard.filter(({ id }) => id !== context.id)]);
  }
  return { list: withHeard((userId && value) || [], heard), isLoading: Boolean(userId) && !value && isLoading };
}
