import { afterVote } from '@/helpers/flow/votes';
import type { VoteType } from '@/types/comment';
import type { Call } from '../../kit/area';
import type { Collection, New } from '../../kit/collection';
import type { Match } from '../../kit/match';
import { leaveAlone } from '../users/blocks';
import { requireAccount } from '../users/requireAccount';
import type { Vote } from './types';

interface Said {
  upVoteCount?: number;
  downVoteCount?: number;
  /** Whoever may have blocked somebody who votes. */
  people: (string | undefined)[];
}

/**
 * Notes a vote; the same again takes it back, whoever has blocked whom since. Answers what the caller thinks now, and how
 * many votes there are then, unless theirs is not counted.
 */
export function castVote<V extends Vote>(
  { store, user }: Pick<Call, 'store' | 'user'>,
  votes: Collection<V>,
  about: Omit<V, keyof Vote>,
  pressed: VoteType,
  { people, ...said }: Said,
) {
  requireAccount(user);
  const own = { ...about, _userId: user._id };
  const known = votes.one(own as Match<V>);
  if (known?.vote !== pressed) leaveAlone(store, user._id, people);
  if (known) votes.remove(known._id);
  const { userVote, ...counted } = afterVote({ ...said, userVote: known?.vote }, pressed);
  // Some of earlier versions are not counted.
  const isUncounted = known?.isUncounted;
  if (userVote) votes.add({ ...own, vote: userVote, isUncounted } as unknown as New<V>);
  return { userVote, counted: isUncounted ? undefined : counted };
}
