/*
 * Lets players read, write, delete, vote on and translate reviews of groups of models. Reviews are
 * kept in store.reviews and single votes in store.reviewVotes; the vote totals and the score are
 * also written onto the review, so that a list can be sorted without reading votes. Reviews that
 * are read pass through shown, which drops two stored fields and adds what depends on the reader.
 */
import { MODEL_REVIEW_MAX_CHARACTERS, REVIEW_MIN_MESSAGES } from '@/constants/models';
import type { ModelReviewAnswers } from '@/types/answers/modelReviews';
import type { LlmReview, LlmReviewStats } from '@/types/llm';
import { defineApiArea } from '../../kit/area';
import { badRequest, forbidden, notFound } from '../../kit/errors';
import { getPageOfList, sortNewestFirst } from '../../kit/lists';
import { cleanPublicText } from '../../kit/plainText';
import { count, number, oneOf, optional, shortText, textUpTo } from '../../kit/shape';
import { detectMessageLanguage } from '../../models/language/detectMessageLanguage';
import type { Store } from '../collections';
import { selectTranslationForReader, translateUserText, translationLanguageShape } from '../comments/translation';
import { castVote } from '../comments/voting';
import { createBlockedUserFilter } from '../users/blocks';
import { countMessagesWithModel } from '../users/modelUse';
import { requireAccount } from '../users/requireAccount';
import type { User } from '../users/types';
import type { StoredModelReview } from './types';

export const modelReviewRoutes = defineApiArea<ModelReviewAnswers>(({ get, post, delete: remove }) => {
  get(
    'llm-reviews/:modelGroup',
    {
      access: 'anyone',
      query: {
        page: optional(number),
        limit: optional(number),
        sort: optional(oneOf('top', 'recent')),
        rating: optional(count),
      },
    },
    ({ params: { modelGroup }, query: { page, limit, sort = 'top', rating }, user, store, language }) => {
      // The figures are computed from this full list, so neither the reader's blocked users nor
      // the rating filter changes the average.
      const all = sortNewestFirst(store.reviews.where({ modelGroup }));
      const wanted = all
        .filter(createBlockedUserFilter({ store, user }))
        .filter(review => !rating || review.rating === rating);
      // Sorting is stable, so reviews with equal scores stay newest first. A review without a
      // score ranks as 0, above those with a negative score.
      if (sort === 'top') wanted.sort((a, b) => (b.score ?? 0) - (a.score ?? 0));
      const { data, ...found } = getPageOfList(wanted, { page, limit });
      return {
        stats: computeModelReviewStats(all),
        pagination: { page: found.page, totalPages: found.totalPages },
        reviews: data.map(review => shown({ store, user, language }, review)),
      };
    },
  );

  get('llm-reviews/:modelGroup/me', ({ params: { modelGroup }, ...call }) => {
    const own = ownOf(call.store, call.user, modelGroup);
    return own && shown(call, own);
  });

  get('stats/me', { query: { subjectType: oneOf('user-model') } }, ({ user, store }) =>
    store.modelUses
      .where({ _userId: user._id })
      .map(({ modelType, modelKey, counts }) => ({ modelType, modelKey, counts })),
  );

  /** Each player has one review for each group of models. A new review replaces the old text but keeps its votes. */
  post(
    'llm-reviews',
    { body: { modelGroup: shortText, rating: count, comment: optional(textUpTo(MODEL_REVIEW_MAX_CHARACTERS)) } },
    ({ body: { modelGroup, rating, comment = '' }, user, store }) => {
      requireAccount(user);
      if (rating > 5) throw badRequest('Please choose one to five stars.');
      // A model without a modelGroup forms a group of its own under its model name.
      if (!store.llms.find(llm => (llm.modelGroup ?? llm.model) === modelGroup)) throw notFound('This model');
      const said = cleanPublicText(comment);
      // Earlier translations belong to the replaced text, so they are cleared with it. The
      // language is detected in the cleaned text, which is what readers get.
      const written = { rating, comment: said, detectedLang: detectMessageLanguage(said), translations: undefined };
      const own = ownOf(store, user, modelGroup);
      // The number of messages is checked only for a first review; changing an existing one skips
      // it.
      if (own) store.reviews.change(own._id, written);
      else if (countMessagesWithModel(store, user._id, modelGroup) < REVIEW_MIN_MESSAGES)
        throw forbidden(`Send ${REVIEW_MIN_MESSAGES} messages with this model to review it.`);
      else store.reviews.add({ ...written, modelGroup, _userId: user._id });
    },
  );

  remove('llm-reviews/:modelGroup', ({ params: { modelGroup }, user, store }) => {
    const own = ownOf(store, user, modelGroup);
    if (!own) throw notFound('This review');
    // Votes refer to the review by its id and would otherwise be left behind without one.
    store.reviewVotes.removeWhere({ _reviewId: own._id });
    store.reviews.remove(own._id);
  });

  post(
    'llm-reviews/vote',
    { body: { _id: shortText, vote: oneOf('up-vote', 'down-vote') } },
    ({ body: { _id, vote }, ...call }) => {
      const { reviews, reviewVotes } = call.store;
      const { _userId, score = 0, upVoteCount, downVoteCount } = reviews.need(_id);
      const said = { upVoteCount, downVoteCount, people: [_userId] };
      const { userVote, counted } = castVote(call, reviewVotes, { _reviewId: _id }, vote, said);
      // No vote was counted, so the stored totals are returned and the review isn't written.
      if (!counted) return { _id, upVoteCount, downVoteCount, score, userVote };
      // Seven up-votes and three down-votes give a score of 4. It is stored because the list sorts
      // by it.
      const now = { ...counted, score: counted.upVoteCount - counted.downVoteCount };
      reviews.change(_id, now);
      return { _id, ...now, userVote };
    },
  );

  post('llm-reviews/:reviewId/translate', { body: { lang: translationLanguageShape } }, ({ params, body, ...call }) =>
    translateUserText(call, call.store.reviews, params.reviewId, ({ comment }) => comment, body.lang),
  );
});

const ownOf = (store: Store, { _id }: User, modelGroup: string) => store.reviews.one({ modelGroup, _userId: _id });

/**
 * Uncounted reviews are left out of all three figures. Ratings of 5, 4 and 4 give an average of
 * about 4.33, a total of 3, and a distribution of two fours, one five and 0 for the rest. Without
 * ratings the average is 0, not NaN.
 */
export function computeModelReviewStats(
  all: readonly Pick<StoredModelReview, 'rating' | 'isUncounted'>[],
): LlmReviewStats {
  const reviews = all.filter(({ isUncounted }) => !isUncounted);
  // Each star from 1 to 5 starts at 0, so that unused ones are reported too and the loop has a
  // number to add to.
  const distribution = Object.fromEntries([1, 2, 3, 4, 5].map(star => [star, 0]));
  for (const { rating } of reviews) distribution[rating]! += 1;
  const sum = reviews.reduce((total, { rating }) => total + rating, 0);
  return { averageRating: reviews.length ? sum / reviews.length : 0, totalRatings: reviews.length, distribution };
}

function shown(
  { store, user: reader, language }: { store: Store; user: User | null; language: string },
  { translated, isUncounted: _, ...review }: StoredModelReview,
): LlmReview {
  const { _id, _userId, modelGroup } = review;
  const author = store.users.get(_userId);
  // Only these three account fields are sent. If the store has no such author, the user saved in
  // the review is used.
  const user = author && { _id: author._id, username: author.username, cover: author.cover };
  return {
    ...review,
    translations: selectTranslationForReader(language, review),
    user: user ?? review.user,
    authorStats: review.authorStats ?? { messageCount: countMessagesWithModel(store, _userId, modelGroup) },
    userVote: (reader && store.reviewVotes.one({ _reviewId: _id, _userId: reader._id })?.vote) ?? null,
  };
}
