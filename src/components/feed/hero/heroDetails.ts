/*
 * Turns the raw data of a storyline into short texts and lists that are ready to draw. The
 * functions keep no state, and the lists come back empty when the data is missing, which lets a
 * caller leave out the whole row.
 */
import { getLocalisedField } from '@/helpers/text/localised';
import type { Character } from '@/types/character';
import type { Engagement, Tag } from '@/types/common';

/** Short number such as 1.5K, 15K or 2.5M. */
export function formatShortCount(count: number) {
  if (count < 1000) return String(count);
  const [unit, letter] = count < 1e6 ? [1000, 'K'] : [1e6, 'M'];
  // One decimal below ten units and none from there on: 1500 becomes 1.5K and 15,000 becomes 15K.
  const digits = count < 10 * unit ? 1 : 0;
  const factor = 10 ** digits;
  return (Math.round((count / unit) * factor) / factor).toFixed(digits) + letter;
}

/**
 * Each entry holds the kind, the engagement field and the icon. The order here is the order on the
 * screen.
 */
const STATS = [
  ['messages', 'messageCount', 'chatbubble-ellipses-outline'],
  ['chats', 'chatCount', 'chatbubbles-outline'],
  ['likes', 'likeCount', 'heart-outline'],
  ['collects', 'collectCount', 'bookmark-outline'],
  ['tips', 'totalTipsCount', 'gift-outline'],
] as const;

/**
 * A missing figure becomes NaN, which isn't greater than 0, so it is dropped like a zero.
 */
export const listEngagementStats = (engagement: Engagement | undefined, hideTips: boolean) =>
  STATS.map(([kind, field, icon]) => ({ kind, icon, count: Number(engagement?.[field]) })).filter(
    ({ kind, count }) => count > 0 && !(hideTips && kind === 'tips'),
  );

const MAX_CAST = 6;

/**
 * Characters come first, so they win over a persona with the same key, which is the `_id` or else
 * the name. `seen.add` returns the set, which counts as true and lets the first occurrence
 * through. Cutting to six comes last, so duplicates take no places.
 */
export function listHeroCast(characters: readonly Character[] = [], personas: readonly Character[] = []) {
  const seen = new Set<string | undefined>();
  return [
    ...characters.map(person => ({ person, isPersona: false })),
    ...personas.map(person => ({ person, isPersona: true })),
  ]
    .filter(({ person: { _id, name } }) => !seen.has(_id || name) && seen.add(_id || name))
    .slice(0, MAX_CAST);
}

export function listTagNames(
  tags: readonly Pick<Tag, 'name'>[] = [],
  category: string | undefined,
  label: string,
  max: number,
) {
  // Compared in lower case with both the localised and the plain tag name, so a tag that repeats
  // the category is found in either language.
  const known = category ? [category.toLowerCase(), label.toLowerCase()] : [];
  // The lower limit of 0 matters when `max` is 0 and there is a category: a slice ending at -1
  // would return all names but the last.
  return tags
    .filter(tag => ![getLocalisedField(tag, 'name'), tag.name].some(name => known.includes(name?.toLowerCase() ?? '')))
    .map(tag => getLocalisedField(tag, 'name') || tag.name)
    .filter(Boolean)
    .slice(0, Math.max(0, category ? max - 1 : max));
}
