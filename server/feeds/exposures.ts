import type { Store } from '../collections';
import type { Row } from '../kit/collection';

/** How often a storyline was shown in one place on one day, and how often it was opened from there. */
export interface Exposure extends Row {
  _storylineId: string;
  source: string;
  day: number;
  impressions: number;
  clicks: number;
}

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

const DAY = 86_400_000;
export const dayOf = (when: string | number = Date.now()) => Math.floor(new Date(when).getTime() / DAY);
export const dateOf = (day: number) => new Date(day * DAY);

/** Places that nobody knows are not counted: the name comes from an address. */
export function countExposure(store: Store, storylineId: string, source: string, what: 'impressions' | 'clicks') {
  if (!SOURCES.includes(source)) return;
  const day = dayOf();
  const _id = `${storylineId}/${source}/${day}`;
  if (store.exposures.get(_id)) store.exposures.change(_id, before => ({ [what]: before[what] + 1 }));
  else store.exposures.add({ _id, _storylineId: storylineId, source, day, impressions: 0, clicks: 0, [what]: 1 });
}
