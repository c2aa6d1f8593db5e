import { applyVote } from '@/helpers/flow/votes';
import type { VoteType } from '@/types/comment';
import type { Call } from '../../kit/area';
import type { Collection, NewRecord } from '../../kit/collection';
import type { RecordConditions } from '../../kit/recordQuery';
import { requireNoBlocks } from '../users/blocks';
import { requireAccount } from '../users/requireAccount';
import type { StoredVote } from './types';

interface Said {
  upVoteCount?: number;
  downVoteCount?: number;
  /** Users who may have blocked the voter. */
  people: (string | undefined)[];
}

/** The same vote again removes it. The returned counts are undefined if the vote isn't counted. */
export function castVote<V extends StoredVote>(
  { store, user }: Pick<Call, 'store' | 'user'>,
  votes: Collection<V>,
  about: Omit<V, keyof StoredVote>,
  pressed: VoteType,
  { people, ...said }: Said,
) {
  requireAccount(user);
  const own = { ...about, _userId: user._id };
  const known = votes.one(own as RecordConditions<V>);
  if (known?.vote !== pressed) requireNoBlocks(store, user._id, people);
  if (known) votes.remove(known._id);
  const { userVote, ...counted } = applyVote({ ...said, userVote: known?.vote }, pressed);
  // Old votes can be marked as not counted.
  const isUncounted = known?.isUncounted;
  if (userVote) votes.add({ ...own, vote: userVote, isUncounted } as unknown as NewRecord<V>);
  return { userVote, counted: isUncounted ? undefined : counted };
}
