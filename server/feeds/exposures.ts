import type { Store } from '../collections';
import { tally } from '../statistics/tallies';

/** Where a storyline is shown, and opened from. */
export const SOURCES = [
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

/** Places that nobody knows are not counted: the name comes from an address. Nor is what authors see of their own. */
export function countExposure(
  store: Store,
  { _id, _userId }: { _id?: string; _userId?: string },
  { source, what, reader }: { source: string; what: 'impressions' | 'clicks'; reader?: string },
) {
  if (!_id || !_userId || _userId === reader || !SOURCES.includes(source)) return;
  tally(store, { kind: 'storyline', _workId: _id, _userId }, { [what]: { [source]: 1 } });
}
