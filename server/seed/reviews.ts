import { sampleIdOf } from '../../world/ids';
import { reviews } from '../../world/reviews';
import type { StoredReview } from '../languageModels/types';
import { publicUser, userId } from './people';
import { isoTimeHoursAgo, pseudoRandomOfName } from './sampleValues';

export const reviewRecords: StoredReview[] = Object.entries(reviews).flatMap(([modelGroup, list]) =>
  list.map(([by, rating, comment, upVoteCount, downVoteCount, ago, german]) => ({
    _id: sampleIdOf('review', `${modelGroup}/${by}`),
    modelGroup,
    _userId: userId(by),
    user: publicUser(by),
    authorStats: { messageCount: Math.round(200 + pseudoRandomOfName(by) * 9000) },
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
