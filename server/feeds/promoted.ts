/*
 * Searches storylines in random order and returns those with a film first, then featured ones
 * without; the rest are dropped and none appears twice.
 */
import { findStorylines } from './search';
import type { SearchQuery } from './types';

type Question = Pick<SearchQuery, 'nsfw' | 'targetAudience' | 'randomSeed'>;

export async function findPromotedStorylines(caller: Parameters<typeof findStorylines>[0], question: Question) {
  const all = await findStorylines(caller, { ...question, sortType: 'random' });
  return [
    ...all.filter(({ hasFilm: hasVideo }) => hasVideo),
    ...all.filter(({ hasFilm: hasVideo, featured }) => featured && !hasVideo),
  ];
}
