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

/** These go on for a while: one sees them from far away, and then from near by. */
const LASTING =
  /^(?:go|leave|soar|hover|chase|advance|howl|fight|dance|stay|perform|follow|battle|surge|eat|speak|toast|shoot|look)$/;
/** One looks at somebody whose hands or face matter. */
const NEAR = /^(?:look|speak|eat)$/;

export function shotsOf(moments: readonly Moment[], { cast }: Company, seconds: number): Shot[] {
  const most = mostIn(seconds);
  const own: Shot[] = chosen(moments, most);
  const [first] = own;
  const isKnown = first && (first.where.isNamed || !setFor(first.where).isIndoors || own.length === 1);
  if (!isKnown || makerFor(first.where) === nowhere) return own;
  const { by, deed, told } = first.doing;
  const isLarge = by.every(id => cast[id]!.high > 0.25);
  if (LASTING.test(deed) && isLarge && own.length > 1 && !NEAR.test(deed))
    return [{ ...first, isWide: true }, ...own.slice(1)];
  if ((own.length + 1) * CALM > seconds) return own;
  if (LASTING.test(deed) && isLarge) return [{ ...first, isWide: true, share: FIRST }, ...own];
  // Nobody stands there first: one sees the place, and then what happens.
  const place: Shot = {
    doing: { deed: 'stay', by: [], told },
    where: first.where,
    poise: first.poise,
    weight: 0,
    isWide: true,
    share: FIRST * 0.7,
  };
  return [place, ...own];
}
