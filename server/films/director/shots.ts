import { makerFor, setFor } from '../sets/index';
import { nowhere } from '../sets/nowhere';
import type { Company } from './cast';
import type { Moment } from './moments';

/** Which moments a film of so many seconds has room for, and from how far away they are seen. */

export interface Shot extends Moment {
  isWide?: boolean;
  share?: number;
}

/** So long is each seen, at least on average. */
const LENGTH = 1.4;
/** Nobody looks round in a film in which there is less time for each. */
const CALM = 1.6;
/** So long one looks at a place before anything happens there, beside the other shots. */
const FIRST = 0.62;

export const mostIn = (seconds: number) => Math.max(1, Math.round(seconds / LENGTH));

/** The least of them are left out first; the order stays. */
function chosen(moments: readonly Moment[], most: number): Moment[] {
  const left = moments.toSorted((a, b) => b.weight - a.weight).slice(0, most);
  return moments.filter(one => left.includes(one));
}

/** Whoever comes into the picture wasn't there before. */
const COMING = /^(?:arrive|appear|exit|emerge|enter|land|become|approach|crash|fall)$/;
/** These are seen from far away as well. */
const MOVING = /^(?:go|leave|soar|hover|chase|swoop|dive|advance)$/;

export function shotsOf(moments: readonly Moment[], { cast }: Company, seconds: number): Shot[] {
  const most = mostIn(seconds);
  const own: Shot[] = chosen(moments, most);
  const [first] = own;
  const isKnown = first && (first.where.isNamed || !setFor(first.where).isIndoors || own.length === 1);
  if (!isKnown || (own.length + 1) * CALM > seconds || makerFor(first.where) === nowhere) return own;
  const { by, deed } = first.doing;
  if (deed === 'stay' && own.length > 1) return [{ ...first, isWide: true }, ...own.slice(1)];
  // Whoever is under way is seen so at once, and then from near by.
  if (MOVING.test(deed) && own.length > 1) return [{ ...first, isWide: true }, ...own.slice(1)];
  const there = COMING.test(deed) ? [] : by;
  const seen = there.filter(id => cast[id]!.high > 0.25);
  if (there.length && !seen.length) return own;
  const opening: Shot = {
    doing: { deed: 'stay', by: seen, told: first.event?.told },
    where: first.where,
    poise: first.poise,
    weight: 0,
    isWide: true,
    share: FIRST,
  };
  return [opening, ...own];
}
