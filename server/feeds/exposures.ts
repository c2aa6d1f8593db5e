/*
 * Counts how often a storyline was shown or clicked, by the place where that happened, and adds it
 * to the story's daily statistics. A call has to pass the checks for author, known places and rate
 * limit, in this order, before anything is written.
 */
import { RateLimiter } from '../../kit/rateLimiter';
import { clientId } from '../../kit/requestContext';
import type { Store } from '../collections';
import { addToDailyStatistics } from '../statistics/dailyStatistics';

export const EXPOSURE_SOURCES = [
  'discovery',
  'explore',
  'home_hero',
  'home_carousel',
  'home_featured',
  'home_weekly',
  'home_trending',
  'home_category',
  'home_most_message',
  'home_most_like',
  'home_most_collect',
  'home_lucky',
  'home_dm_ready',
  'home_vn_ready',
  'home_recently',
  'related',
  'direct',
  'external',
];

/**
 * Impressions and clicks have separate allowances, because the key starts with `what`.
 */
const exposuresPerReaderAndStory = new RateLimiter(50, 24 * 3600_000);

/**
 * Unknown places are ignored, because their names come from the URL. Authors who view their own stories aren't counted.
 */
export function countExposure(
  store: Store,
  { _id, _userId }: { _id?: string; _userId?: string },
  { sources, what, reader }: { sources: readonly string[]; what: 'impressions' | 'clicks'; reader?: string },
) {
  if (!_id || !_userId || _userId === reader) return;
  // Filtering the fixed list instead of the input also removes repeats: `related, related, foo`
  // becomes just `related`.
  const known = EXPOSURE_SOURCES.filter(source => sources.includes(source));
  // A call uses up one unit for each known place, so two places cost two.
  if (!known.length || !exposuresPerReaderAndStory.take(`${what} ${_id} ${clientId()}`, known.length)) return;
  const day = { [what]: Object.fromEntries(known.map(source => [source, 1])) };
  addToDailyStatistics(store, { kind: 'storyline', _workId: _id, _userId }, day);
}
