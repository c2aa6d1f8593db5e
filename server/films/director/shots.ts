import { makerFor, setFor } from '../sets/index';
import { nowhere } from '../sets/nowhere';
import type { Company } from './cast';
import { type Moment, SIGHTS } from './moments';
import { idsOf } from './rows';

/** Which moments a film of so many seconds has room for, and from how far away they are seen. */

export interface Shot extends Moment {
  isWide?: boolean;
  share?: number;
}

/** So long is each seen, at least on average. */
const LENGTH = 1.4;
/** With less time for each nobody looks round. */
const CALM = 1.6;
/** So long one looks at a place before anything happens there, beside the other shots. */
const FIRST = 0.62;

export const mostIn = (seconds: number) => Math.max(1, Math.round(seconds / LENGTH));

/** The least of them are left out first; the order stays. */
function chosen(moments: readonly Moment[], most: number): Moment[] {
  const left = moments.toSorted((a, b) => b.weight - a.weight).slice(0, most);
  return moments.filter(one => left.includes(one));
}

/** These go on for a while: one sees them from far away, and then from near by. */
const FACES = /^(?:feel|look|speak)$/;
const LASTING = /^(?:go|soar|hover|chase|howl|fight|dance|stay|perform|follow|battle|surge|burn|glow)$/;

export function shotsOf(moments: readonly Moment[], { cast }: Company, seconds: number): Shot[] {
  const own: Shot[] = chosen(withoutIdle(moments, cast), mostIn(seconds));
  const [first] = own;
  if (!first) return own;
  const isLodged = (id: number) => cast[id]!.part.on !== undefined || first.poise.get(id)?.on !== undefined;
  // A raven on a shoulder is no dot in a wide land.
  const isSmall = first.doing.by.some(id => cast[id]!.high <= 0.25 || isLodged(id));
  const isWide = LASTING.test(first.doing.deed) && !isSmall && makerFor(first.where) !== nowhere;
  const isInside = setFor(first.where).isIndoors;
  // A face alone is somebody of whom one doesn't know where they are.
  if (own.length === 1 && FACES.test(first.doing.deed) && seconds >= 2 * CALM) {
    const there = { deed: 'stay' as const, by: [...first.doing.by, ...(first.doing.to ?? [])], told: first.doing.told };
    return [{ ...first, doing: there, isWide: true, share: FIRST }, first];
  }
  if (!isWide || !first.doing.by.length || (isInside && own.length > 1)) return own;
  if (own.length > 1) return [{ ...first, isWide }, ...own.slice(1)];
  return seconds < 2 * CALM ? own : [{ ...first, isWide, share: FIRST }, first];
}

/** Nobody only stands there who does something later, or has done it: that would be time without anything to see. */
function withoutIdle(moments: readonly Moment[], cast: Company['cast']): readonly Moment[] {
  const isIdle = ({ doing, weight }: Moment) => doing.deed === 'stay' && weight < 2;
  const busy = new Set(moments.flatMap(one => (isIdle(one) ? [] : idsOf(one.doing))));
  const isFull = moments.filter(one => !isIdle(one)).length > 1;
  const left = moments.filter(one => {
    if (!isIdle(one) || one.weight === SIGHTS.place) return true;
    const isThing = one.weight === SIGHTS.thing || !one.doing.by.some(id => cast[id]!.look);
    return !(isFull && isThing) && one.doing.by.some(id => !busy.has(id));
  });
  return left.length ? left : moments;
}
