/*
 * Switches likes, saves and follows on and off and keeps the counters of their targets in step.
 * The stored row decides the current state: if there is one, the action takes it back. `counts` is
 * asked only when a row is created, and a refusal is kept on the row as `isUncounted`. Taking back
 * such a row therefore leaves the counters alone, since it never raised them.
 */
import type { Engagement } from '@/types/common';
import type { Store } from '../collections';
import type { Collection, Row } from '../kit/collection';
import { countDeed, counts } from '../statistics/counting';

const COUNTED = { likes: 'likeCount', collects: 'collectCount' } as const;
/**
 * The daily statistics name the same actions differently: a save raises `collectCount` on the
 * record but `saves` in the tally.
 */
const TALLIED = { likes: 'likes', collects: 'saves' } as const;

/** What can be liked: a storyline, a character or a playlist. */
export type About = { _storylineId: string } | { _characterId: string } | { _musicPlaylistId: string };

/** Likes or saves something, or takes it back when it was; answers whether it is now. */
export function toggleMark(store: Store, _userId: string, type: keyof typeof COUNTED, about: About): boolean {
  const known = store.activities.one({ _userId, type, ...about });
  // An existing row keeps the answer it was created with. Asking `counts` again could subtract a
  // like that was never added.
  const isUncounted = known ? known.isUncounted : !counts(store, _userId, [type, ...Object.values(about)].join(' '));
  if (known) store.activities.remove(known._id);
  else store.activities.add({ _userId, type, ...about, ...(isUncounted && { isUncounted }) });
  if (isUncounted) return !known;

  const [records, id] =
    '_storylineId' in about
      ? [store.storylines, about._storylineId]
      : '_characterId' in about
        ? [store.characters, about._characterId]
        : [store.playlists, about._musicPlaylistId];
  // Playlists have no such tally. When a like is taken back, the time it was given is passed along
  // with the -1.
  if (!('_musicPlaylistId' in about)) countDeed(store, about, { [TALLIED[type]]: known ? -1 : 1 }, known?.createdAt);
  const counter = COUNTED[type];
  // The counter stops at 0, so a record with a missing or too low count can't go negative.
  (records as Collection<Row & { engagement?: Engagement }>).change(id, ({ engagement = {} }) => ({
    engagement: { ...engagement, [counter]: Math.max(0, (engagement[counter] ?? 0) + (known ? -1 : 1)) },
  }));
  return !known;
}

/** Follows somebody; false when that was so before. */
export function follow(store: Store, _userId: string, _targetUserId: string): boolean {
  if (store.follows.one({ _userId, _targetUserId })) return false;
  const isUncounted = !counts(store, _userId, `follows ${_targetUserId}`);
  store.follows.add({ _userId, _targetUserId, ...(isUncounted && { isUncounted }) });
  if (!isUncounted)
    store.users.change(_targetUserId, ({ followerCount = 0 }) => ({ followerCount: followerCount + 1 }));
  return true;
}

/** Follows somebody no longer. */
export function unfollow(store: Store, _userId: string, _targetUserId: string) {
  const known = store.follows.one({ _userId, _targetUserId });
  if (!known) return;
  store.follows.remove(known._id);
  // A missing count is read as 1 and so ends at 0.
  if (!known.isUncounted)
    store.users.change(_targetUserId, ({ followerCount = 1 }) => ({ followerCount: Math.max(0, followerCount - 1) }));
}
