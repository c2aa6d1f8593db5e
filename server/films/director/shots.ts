import type { Moment } from './moments';

/** Which moments a film of so many seconds has room for. */

/** So long is each seen, at least on average. */
const LENGTH = 1.35;

export const mostIn = (seconds: number) => Math.max(1, Math.round(seconds / LENGTH));

/** The least of them are left out first; the order stays. */
export function chosen(moments: readonly Moment[], seconds: number): Moment[] {
  const most = mostIn(seconds);
  const left = moments.toSorted((a, b) => b.weight - a.weight).slice(0, most);
  return moments.filter(one => left.includes(one));
}
