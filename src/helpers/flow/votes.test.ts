/*
 * Checks the vote toggle from a start of 3 up-votes and 2 down-votes, including switching sides
 * and withdrawing a vote.
 */
import { applyVote } from './votes';

it.each([
  [null, 'up-vote', 4, 2, 'up-vote'],
  [null, 'down-vote', 3, 3, 'down-vote'],
  ['up-vote', 'up-vote', 2, 2, null],
  ['down-vote', 'down-vote', 3, 1, null],
  ['up-vote', 'down-vote', 2, 3, 'down-vote'],
  ['down-vote', 'up-vote', 4, 1, 'up-vote'],
] as const)(
  'updates the vote counts when the current vote is %s and the user presses %s',
  (userVote, pressed, upVoteCount, downVoteCount, next) => {
    const before = { upVoteCount: 3, downVoteCount: 2, userVote };
    expect(applyVote(before, pressed)).toEqual({ upVoteCount, downVoteCount, userVote: next });
  },
);

it('never lowers a vote count below zero', () => {
  // Both counts are missing and start at 0, so withdrawing the vote gives -1, raised to 0.
  expect(applyVote({ userVote: 'up-vote' }, 'up-vote').upVoteCount).toBe(0);
});
