/*
 * Works out both counts and the user's own vote after a press.
 */
import type { VoteType } from '@/types/comment';

interface Votes {
  upVoteCount?: number;
  downVoteCount?: number;
  userVote?: VoteType | null;
}

export function applyVote({ upVoteCount = 0, downVoteCount = 0, userVote = null }: Votes, pressed: VoteType) {
  const next = userVote === pressed ? null : pressed;
  // Switching from up to down with 3 and 2 gives 3 + 0 - 1 = 2 and 2 + 1 - 0 = 3.
  const counted = (count: number, vote: VoteType) =>
    Math.max(0, count + Number(next === vote) - Number(userVote === vote));
  return {
    upVoteCount: counted(upVoteCount, 'up-vote'),
    downVoteCount: counted(downVoteCount, 'down-vote'),
    userVote: next,
  };
}
