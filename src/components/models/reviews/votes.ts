import type { LlmReview } from '@/types/llm';

export type Vote = 'up-vote' | 'down-vote';
type Votes = Pick<LlmReview, 'upVoteCount' | 'downVoteCount' | 'userVote'>;

/** The votes of a review after a press on one of its buttons. The same vote again takes it back. */
export function afterVote({ upVoteCount = 0, downVoteCount = 0, userVote = null }: Votes, pressed: Vote) {
  const next = userVote === pressed ? null : pressed;
  const counted = (count: number, vote: Vote) => Math.max(0, count + Number(next === vote) - Number(userVote === vote));
  return {
    upVoteCount: counted(upVoteCount, 'up-vote'),
    downVoteCount: counted(downVoteCount, 'down-vote'),
    userVote: next,
  };
}
