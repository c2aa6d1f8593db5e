/*
 * Sends votes on reviews and shows them before the server answers. The counts are changed at once,
 * then replaced by the server's figures, or put back if the request fails; running lists the ids
 * in progress, so a review takes one vote at a time.
 */
import { useState } from 'react';
import { i18n } from '@/config/i18n';
import { applyVote } from '@/helpers/flow/votes';
import { api } from '@/helpers/net/api';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { showRequestError } from '@/services/requestErrors';
import type { VoteType } from '@/types/comment';
import type { LlmReview } from '@/types/llm';

type SetReviews = (change: (shown: readonly LlmReview[]) => readonly LlmReview[]) => void;

export function useReviewVotes(setReviews: SetReviews) {
  const [running, setRunning] = useState<readonly string[]>([]);
  const patch = (id: string, votes: Partial<LlmReview>) =>
    setReviews(shown => shown.map(review => (review._id === id ? { ...review, ...votes } : review)));

  async function vote(review: LlmReview, pressed: VoteType) {
    const { _id, upVoteCount = 0, downVoteCount = 0, userVote = null } = review;
    if (running.includes(_id) || !requireFullAccount()) return;
    setRunning(now => [...now, _id]);
    patch(_id, applyVote(review, pressed));
    try {
      const { data } = await api.post('llm-reviews/vote', { _id, vote: pressed });
      if (data?._id) {
        const { upVoteCount, downVoteCount, score, userVote } = data;
        patch(_id, { upVoteCount, downVoteCount, score, userVote });
      }
    } catch (error) {
      // Restores the values read from the review before the press, with missing counts as 0 and a
      // missing vote as null.
      patch(_id, { upVoteCount, downVoteCount, userVote });
      showRequestError(error, { otherwise: i18n.t('chatSettings.llms.reviewVoteFailed') });
    }
    setRunning(now => now.filter(id => id !== _id));
  }
  return { running, vote };
}
