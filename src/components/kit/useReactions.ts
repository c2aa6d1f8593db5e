/*
 * Gives components the current likes, collects and follows of a record, and the functions that
 * change them. The shared reactions store is asked first, and the record's own data fills in when
 * the store holds nothing for that id. A press goes to the store, whose subscribers then redraw.
 */
import { useSyncExternalStore } from 'react';
import {
  REACTION_STATE_READERS,
  type ReactionKind,
  type ReactionState,
  type ReactionTarget,
  type RecordWithReactions,
  reactions,
} from '@/services/reactions';
import type { PublicUser } from '@/types/common';
import type { ActivityType } from '@/types/detailPage';

function useStanding(reaction: ReactionKind, id: string | undefined, record: RecordWithReactions): ReactionState {
  const read = () => (id ? reactions.get(reaction, id) : undefined);
  // The fallback stays outside read, because useSyncExternalStore needs a snapshot that keeps its
  // identity while nothing changes, and a reader may build a new object.
  return useSyncExternalStore(reactions.subscribe, read, read) ?? REACTION_STATE_READERS[reaction](record);
}

/**
 * Hooks must run in the same order on each render, so a null record is replaced by an empty one
 * instead of returning early.
 */
export function useReactions(kind: Exclude<ReactionTarget['kind'], 'user'>, record: RecordWithReactions | null) {
  const { _id, _userId } = record ?? {};
  const likes = useStanding('likes', _id, record ?? {});
  const collects = useStanding('collects', _id, record ?? {});
  // Follows are keyed by the author, so all records of one author share this state.
  const follows = useStanding('follows', _userId, record ?? {});
  return {
    isLiked: likes.isOn,
    likeCount: likes.count,
    isCollected: collects.isOn,
    collectCount: collects.count,
    isFollowing: follows.isOn,
    followerCount: follows.count,
    react(type: ActivityType) {
      if (record && _id) void reactions.press(type, { kind, _id }, record);
    },
    follow() {
      if (record && _userId) void reactions.press('follows', { kind: 'user', _id: _userId }, record);
    },
  };
}

export function useFollowUser(person: Partial<PublicUser> | null | undefined) {
  const _id = person?._id ?? undefined;
  // Wraps the person in the shape of a record, which the follows reader expects.
  const record = { _userId: _id, user: person };
  const { isOn, count } = useStanding('follows', _id, record);
  return {
    isFollowing: isOn,
    followerCount: count,
    async follow() {
      if (_id) await reactions.press('follows', { kind: 'user', _id }, record, { guestsToo: true });
    },
  };
}
