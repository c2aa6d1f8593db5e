/*
 * Expands compact review tuples, grouped by model, into stored reviews with their author embedded.
 */
import { createSampleId } from '../../world/ids';
import { reviews } from '../../world/reviews';
import type { StoredModelReview } from '../languageModels/types';
import { getPublicSampleUser, userId } from './people';
import { getPseudoRandomOfName, isoTimeHoursAgo } from './sampleValues';

/**
 * The id joins group and author, so an author can have one review per group. A German text becomes
 * the comment and the English one its translation. Votes of 12 up and 3 down score 9.
 */
export const sampleReviewRecords: StoredModelReview[] = Object.entries(reviews).flatMap(([modelGroup, list]) =>
  list.map(([by, rating, comment, upVoteCount, downVoteCount, ago, german]) => ({
    _id: createSampleId('review', `${modelGroup}/${by}`),
    modelGroup,
    _userId: userId(by),
    user: getPublicSampleUser(by),
    authorStats: { messageCount: Math.round(200 + getPseudoRandomOfName(by) * 9000) },
    rating,
    comment: german ?? comment,
    detectedLang: german ? 'de' : 'en',
    ...(german && { translated: { en: comment } }),
    upVoteCount,
    downVoteCount,
    userVote: null,
    score: upVoteCount - downVoteCount,
    createdAt: isoTimeHoursAgo(ago),
  })),
);
