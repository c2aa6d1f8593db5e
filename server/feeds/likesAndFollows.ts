/*
 * Stores likes, saves and follows as rows and adjusts the counters that belong to them. A row's
 * existence is the state: `toggleLikeOrSave` removes the one it finds or adds a new one, while
 * `follow` and `unfollow` each work in one direction and do nothing when repeated. Rows marked
 * `isUncounted` are removed without touching a counter.
 */
import type { Engagement } from '@/types/common';
import type { Collection } from '../../kit/collection';
import type { Row } from '../../kit/row';
import type { Store } from '../collections';
import { countReaderAction } from '../statistics/counting';

const COUNTED = { likes: 'likeCount', collects: 'collectCount' } as const;
const TALLIED = { likes: 'likes', collects: 'saves' } as const;

export type LikeTarget = { _storylineId: string } | { _characterId: string } | { _musicPlaylistId: string };

/**
 * Returns whether the mark is set after the call.
 */
export function toggleLikeOrSave(store: Store, _userId: string, type: keyof typeof COUNTED, about: LikeTarget) {
  const known = store.activities.one({ _userId, type, ...about });
  if (known) store.activities.remove(known._id);
  else store.activities.add({ _userId, type, ...about });
  // Old likes can be marked as not counted.
  if (known?.isUncounted) return false;

  // The target's only key tells which collection holds the record to change.
  const [records, id] =
    '_storylineId' in about
      ? [store.storylines, about._storylineId]
      : '_characterId' in about
        ? [store.characters, about._characterId]
        : [store.playlists, about._musicPlaylistId];
  // Storylines and characters also have a tally in the statistics; playlists only have the counter
  // on their record.
  if (!('_musicPlaylistId' in about))
    countReaderAction(store, about, { [TALLIED[type]]: known ? -1 : 1 }, known?.createdAt);
  const counter = COUNTED[type];
  // Reads the current engagement inside `change` and keeps its other counters. The result never
  // drops below 0.
  (records as Collection<Row & { engagement?: Engagement }>).change(id, ({ engagement = {} }) => ({
    engagement: { ...engagement, [counter]: Math.max(0, (engagement[counter] ?? 0) + (known ? -1 : 1)) },
  }));
  return !known;
}

/** Follows a user; returns false if that was already the case. */
export function follow(store: Store, _userId: string, _targetUserId: string): boolean {
  // Without this check a repeated call would add a second row and raise `followerCount` again.
  if (store.follows.one({ _userId, _targetUserId })) return false;
  store.follows.add({ _userId, _targetUserId });
  store.users.change(_targetUserId, ({ followerCount = 0 }) => ({ followerCount: followerCount + 1 }));
  return true;
}

export function unfollow(store: Store, _userId: string, _targetUserId: string) {
  const known = store.follows.one({ _userId, _targetUserId });
  if (!known) return;
  store.follows.remove(known._id);
  // The row is already gone at this point; only the follower count stays as it is.
  if (known.isUncounted) return;
  store.users.change(_targetUserId, ({ followerCount = 1 }) => ({ followerCount: Math.max(0, followerCount - 1) }));
}
