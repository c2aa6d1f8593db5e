/*
 * Calculates how many stories an author may still publish in the current week, which starts on
 * Monday at 00:00 UTC, and refuses further ones with a 403. The number is derived from stories and
 * approval decisions on each call, so no counter has to be reset.
 */
import type { PublishQuota } from '@/types/answers/writing';
import type { Storyline } from '@/types/storyline';
import { ApiError } from '../../kit/errors';
import type { Store } from '../collections';

/** Updates of published stories don't count. */
const MAX_PUBLISHED_PER_WEEK = 5;
const DAY = 86_400_000;
/** Weeks start on Mondays, but day 0 of Unix time was a Thursday. */
const MONDAY = 4 * DAY;

interface Author {
  store: Store;
  user: { _id: string };
}

/**
 * The story in except is the one being submitted, so that its own pending review isn't counted
 * against it.
 */
export function getPublishQuota(
  { store, user }: Author,
  except?: Pick<Storyline, '_id'>,
  now = Date.now(),
): PublishQuota {
  // On day 10, a Sunday, (10 − 4) % 7 = 6, so the reset is on day 10 − 6 + 7 = 11, the next
  // Monday.
  const reset = now - ((now - MONDAY) % (7 * DAY)) + 7 * DAY;
  // ISO strings in UTC sort by time, so they can be compared as text.
  const since = new Date(reset - 7 * DAY).toISOString();
  const works = store.overview.storylines().filter(({ _userId }) => _userId === user._id);
  const left = new Set(works.map(({ _id }) => _id));
  // Stories that were published and then deleted still count.
  const gone = store.decisions
    .where({ _userId: user._id, type: 'approved' })
    .filter(({ _storylineId, createdAt = '' }) => createdAt >= since && !left.has(_storylineId)).length;
  // A published story counts if its date is in this week; one without a date counts while it is in
  // review.
  const used =
    gone +
    works.filter(({ _id, publishedAt = '', isInReview }) =>
      publishedAt ? publishedAt >= since : isInReview && _id !== except?._id,
    ).length;
  return {
    remaining: Math.max(0, MAX_PUBLISHED_PER_WEEK - used),
    max: MAX_PUBLISHED_PER_WEEK,
    resetAt: new Date(reset).toISOString(),
  };
}

export function requirePublishQuota(author: Author, except?: Pick<Storyline, '_id'>) {
  const { remaining, max, resetAt } = getPublishQuota(author, except);
  if (remaining) return;
  const day = resetAt.slice(0, 10);
  throw new ApiError(403, `You have published ${max} stories this week. You can publish more from ${day}.`);
}
