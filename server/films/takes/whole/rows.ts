import { isBeast } from '../deeds/animals/bodies';
import type { Player, Scene } from '../stage';
import { type Being, tallOf, wideOf } from './being';

/** Many who are there stand as for a picture: the small ones and whoever acts before the others, and all of them are larger for it. */

/** So many stand side by side in a tall picture, and in a wide one. */
const [FEW, MANY] = [3, 5];
/** How much higher in the picture their feet are behind the others. */
const BEHIND = 92;

const CLOSE = 300;

const isAlive = (one: Player) => one.isPerson || isBeast(one);

/** Whoever does something with one or two others has to be seen whole. */
function leading({ acts = [] }: Scene) {
  const ids = acts.flatMap(({ take: { beat }, ids: known }) => {
    const all = [...(beat?.by ?? []), ...(beat?.to ?? [])];
    return all.length > 3 ? [] : all.map(id => known[id]);
  });
  return new Set(ids);
}

/** Those of a row who stand behind it. */
export function secondRow(scene: Scene, row: readonly Being[]): readonly Being[] {
  const all = row.filter(
    ({ one, stance, cut }) => isAlive(one) && !one.mount && stance === 'stand' && cut === undefined,
  );
  const isTall = scene.top > 1000;
  // Five wolves side by side are five mice.
  const isPack = all.length > 2 && all.every(({ one }) => !one.isPerson);
  if (scene.ground !== 'flat' || all.length <= (isTall ? (isPack ? 2 : FEW) : MANY)) return [];
  const leads = leading(scene);
  return all
    .filter(({ id }) => isPack || !leads.has(id))
    .toSorted((a, b) => b.one.high - a.one.high)
    .slice(0, Math.floor(all.length / 2));
}

/** Between those before them, from one end to the other. */
export function standBehind(back: readonly Being[], front: readonly Being[]) {
  const places = front.map(({ x }) => x).toSorted((a, b) => a - b);
  const close = Math.max(CLOSE, ...front.map(one => (one.one.isPerson ? 0 : wideOf(one) * 1.1)));
  // Where a table or an oven is between them, nobody stands.
  const gaps = places.slice(1).flatMap((x, i) => (x - places[i]! < close ? [(x + places[i]!) / 2] : []));
  const last = places.at(-1) ?? 0;
  // Whoever finds no gap looks over a shoulder at the end.
  const free = [...gaps, ...[1, 2, 3, 4, 5].map(i => last + 90 * (2 * i - 1))];
  for (const [i, one] of back.entries()) {
    const own = gaps.length > back.length ? Math.floor(((i + 0.5) * gaps.length) / back.length) : i;
    one.x = free[own] ?? last;
    one.y = -Math.min(BEHIND, tallOf(one) * 0.4);
    one.near = 1.5;
  }
}
