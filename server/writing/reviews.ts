/*
 * Tells authors how the review of their stories stands, and lets them appeal a rejection or drop a
 * waiting update. Routes that show decisions or change a story load it and check its owner first,
 * while the queue position only asks for a story that the caller can read. An appeal marks the
 * story, records the decision and then starts the review, so the review finds the new status
 * already stored.
 */
import type { WritingAnswers } from '@/types/answers/writing';
import { defineApiArea } from '../../kit/area';
import { ApiError, badRequest } from '../../kit/errors';
import { getPageOfList, requireOwner, sortNewestFirst } from '../../kit/lists';
import { RateLimiter } from '../../kit/rateLimiter';
import { number, optional, textUpTo } from '../../kit/shape';
import type { Store } from '../collections';
import { getStorylineForReader } from '../feeds/workPages';
import { getPublishQuota, requirePublishQuota } from './quota';
import { startReview } from './review';
import { changeRevisionStatus, FIELDS_CLEARING_PENDING_UPDATE } from './saveWorks';

/**
 * The filter makes a new array, so sorting in place leaves the overview's own list alone. The
 * index in the result is the place in the queue.
 */
const listStoriesInReview = (store: Store) =>
  store.overview
    .storylines()
    .filter(({ isInReview }) => isInReview)
    .sort((a, b) => a.askedAt.localeCompare(b.askedAt));

/** Daily limit, because each appeal starts a new review. */
const appeals = new RateLimiter(10, 24 * 3600_000);

export const reviews = defineApiArea<WritingAnswers>(({ get, post, delete: remove }) => {
  get('storylines/queue/count', { access: 'anyone' }, ({ store }) => ({ count: listStoriesInReview(store).length }));

  get('storylines/publish-quota', ({ store, user }) => getPublishQuota({ store, user }));

  get('storylines/:storylineId/queue-position', ({ params, store, user }) => {
    getStorylineForReader({ store, user }, params.storylineId);
    const queue = listStoriesInReview(store);
    const place = queue.findIndex(({ _id }) => _id === params.storylineId);
    // A story outside the queue has index -1 and gets position 0; the third one has index 2 and
    // gets position 3.
    return { inQueue: place >= 0, position: place + 1, total: queue.length };
  });

  get(
    'storylines/:storylineId/reviewHistory',
    { query: { page: optional(number), pageSize: optional(number) } },
    ({ params, query: { page, pageSize }, store, user }) => {
      // The reason of the story itself wins; that of the waiting update fills in only if the story
      // has none.
      const {
        _id,
        revision,
        reason = revision?.reason,
      } = requireOwner(store.storylines.need(params.storylineId), user);
      const all = sortNewestFirst(store.decisions.where({ _storylineId: _id }));
      const { data, total } = getPageOfList(all, { page, limit: pageSize });
      const history = data.map(({ type, createdAt = '', message }) => ({ type, at: createdAt, message }));
      return { history, total, current: { reason } };
    },
  );

  post('storylines/:storylineId/appeal', { body: { message: textUpTo(2000) } }, ({ params, body, ...call }) => {
    const { store, user } = call;
    const { _id, status, revision, publishedAt } = requireOwner(store.storylines.need(params.storylineId), user);
    const appealReason = body.message.trim();
    if (!appealReason) throw badRequest('Please explain why you think the decision is wrong.');
    // A rejected update counts before the status of the story, which can stay published meanwhile.
    const isOfUpdate = revision?.status === 'rejected';
    if (!isOfUpdate && status !== 'rejected') throw badRequest('There is no rejection that you can appeal.');
    // The story may be published after the appeal, so the weekly quota applies.
    if (!publishedAt) requirePublishQuota(call, { _id });
    // Comes after the other checks, so a blank message or a missing rejection is refused before
    // the limiter is asked.
    if (!appeals.take(user._id))
      throw new ApiError(429, 'You have sent too many appeals today. Please try again tomorrow.');
    const change = { status: 'appealing' as const, appealReason };
    // For an update, only the revision becomes `appealing`; the status of the story stays as it
    // is.
    store.storylines.change(_id, isOfUpdate ? changeRevisionStatus(revision, change) : change);
    store.decisions.add({ _userId: user._id, _storylineId: _id, type: 'appealed', message: appealReason });
    startReview(call, 'storylines', _id);
  });

  remove('storylines/:storylineId/revision', ({ params, store, user }) => {
    const { _id, revision } = requireOwner(store.storylines.need(params.storylineId), user);
    if (revision) store.storylines.change(_id, FIELDS_CLEARING_PENDING_UPDATE);
  });
});
