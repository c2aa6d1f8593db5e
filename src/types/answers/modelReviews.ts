/*
 * Types the responses for reviews of language models. The list of a model group also carries its
 * statistics and page numbers, while a vote returns only the review's ID, counts, score and the
 * user's vote.
 */
import type { LlmReview, LlmReviewStats } from '../llm';

export interface ModelReviewAnswers {
  'GET llm-reviews/:modelGroup': {
    stats: LlmReviewStats;
    pagination: { page: number; totalPages: number };
    reviews: LlmReview[];
  };
  'GET llm-reviews/:modelGroup/me': LlmReview | null;
  'GET stats/me': { modelType: string; modelKey: string; counts: { messages: number } }[];
  'POST llm-reviews': null;
  'DELETE llm-reviews/:modelGroup': null;
  'POST llm-reviews/vote': Pick<LlmReview, '_id' | 'upVoteCount' | 'downVoteCount' | 'score' | 'userVote'>;
  'POST llm-reviews/:reviewId/translate': { sameLanguage?: boolean; content?: string };
}
