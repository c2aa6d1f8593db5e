import type { LlmReview } from '@/types/llm';
import { idOf } from '../../world/ids';
import { reviews } from '../../world/reviews';
import { hoursAgo, shareOf } from './chance';
import { publicUser, userId } from './people';

/** A review with the group of models that it is about. */
export interface StoredReview extends LlmReview {
  modelGroup: string;
  /** The same in other languages; a reader is sent one of them when asking for it. */
  translated?: Record<string, string>;
  /** Its stars are not in the model's: too many came from the same place, or from accounts made that day. */
  isUncounted?: boolean;
}

export const reviewRecords: StoredReview[] = Object.entries(reviews).flatMap(([modelGroup, list]) =>
  list.map(([by, rating, comment, upVoteCount, downVoteCount, ago, german]) => ({
    _id: idOf('review', `${modelGroup}/${by}`),
    modelGroup,
    _userId: userId(by),
    user: publicUser(by),
    authorStats: { messageCount: Math.round(200 + shareOf(by) * 9000) },
    rating,
    comment: german ?? comment,
    detectedLang: german ? 'de' : 'en',
    ...(german && { translated: { en: comment } }),
    upVoteCount,
    downVoteCount,
    userVote: null,
    score: upVoteCount - downVoteCount,
    createdAt: hoursAgo(ago),
  })),
);
