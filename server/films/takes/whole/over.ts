/*
 * Draws what lies over a being or takes its place, from the being's size and a point on it.
 * Nothing here changes the being: each function returns a piece of drawing. Strengths such as
 * `part`, `split`, `flames` and `glow` come from outside, and `now` only drives what moves by
 * itself.
 */
import { only } from '../insert';
import { disc, fill, flame, type Point, place, shine, times } from '../kit';
import type { Put } from '../stage';
import { type Being, tallOf, wideOf } from './being';

/** What comes over those who are drawn: a blanket, soot, fire and light, or whatever they turn into. */

export function blanketOver({ one, scale, id }: Being, [x, y]: Point) {
  const k = one.high * scale;
  // The id picks the colour, so a sleeper keeps the same one throughout: id 4 gives 4 % 3 = 1, the
  // second.
  const tone = ['#4A6A9C', '#8A4A5C', '#4E7A5E'][id % 3]!;
  return fill(
    `M${x - 40 * k} ${y - 92 * k}Q${x + 120 * k} ${y - 112 * k} ${x + 262 * k} ${y - 70 * k}L${x + 290 * k} ${y + 26}H${x - 70 * k}Z`,
    tone,
  );
}

/** The same in another colour, which comes over it. */
export function turnedInto(being: Being, { as, part }: NonNullable<Being['other']>, put: Put) {
  // A puddle doesn't go through its own act: a disc in the new colour spreads from its middle as
  // `part` grows.
  if (being.one.name === 'puddle') {
    const { x = 0, y = 0 } = put;
    const [half, tone] = [wideOf(being) * 0.47, as.colour ?? '#DDE4EE'];
    return (
      disc(x, y - tallOf(being) * 0.5, half * part, tone, tallOf(being) * 0.42 * part) +
      disc(x - half * 0.2, y - tallOf(being) * 0.6, half * 0.5 * part, '#FFFFFF', tallOf(being) * 0.1, { opacity: 0.7 })
    );
  }
  // The later spread wins, so place and pose stay as they were and only what `as` names is new,
  // fading in with `part`.
  return being.one.act({ ...put, isAloft: true, as: { ...put.as, ...as }, opacity: part }).drawing;
}

/** Both halves lean over, each to its side. */
export function halved(being: Being, drawn: string, [x, y]: Point) {
  const [wide, tall] = [wideOf(being), tallOf(being)];
  // The inner shift brings the foot to the origin, so each half turns about it. At a split of 0
  // both lie where they were; at 1, with a width of 200, each is 52 to its side and turned by 58.
  const half = (side: number) =>
    place(place(only(drawn, side < 0 ? x - wide : x, y - tall * 1.5, wide, tall * 2), { x: -x, y: -y }), {
      x: x + side * wide * 0.26 * being.split,
      y,
      turn: side * 58 * being.split,
    });
  return half(-1) + half(1);
}

/** Smudges on both cheeks and the forehead, and smoke from their hair. */
export function sooted({ one, scale }: Being, [x, y]: Point, { tone, part }: NonNullable<Being['soot']>, now: number) {
  const k = one.high * scale;
  const smudge = (dx: number, dy: number, r: number, ry: number) =>
    disc(x + dx * k, y + dy * k, r * k, tone, ry * k, { opacity: 0.62 * part });
  return (
    smudge(-20, 18, 19, 13) +
    smudge(26, 22, 17, 12) +
    smudge(4, -30, 34, 13) +
    smudge(0, 44, 14, 8) +
    times(3, i => {
      // Three puffs, a third of a round apart, each take two seconds to rise. They fade to nothing
      // at the top, so the jump back down isn't seen.
      const up = (now * 0.5 + i / 3) % 1;
      const at = x + (i - 1) * 26 * k + 10 * Math.sin(now * 2 + i);
      const r = (12 + 24 * up) * k;
      return disc(at, y - (70 + 110 * up) * k, r, tone, r, { opacity: 0.5 * (1 - up) * part });
    })
  );
}

export function fireOn(being: Being, [x, y]: Point, now: number) {
  const size = Math.max(0.5, Math.max(tallOf(being), wideOf(being)) / 260) * being.flames;
  // The middle flame comes last to stand before the two smaller ones.
  return [-0.3, 0.3, 0]
    .map((at, i) =>
      place(flame(now * 0.4, i * 0.37), { x: x + at * wideOf(being), y, scale: size * (i === 2 ? 1 : 0.7) }),
    )
    .join('');
}

/** What somebody watches is on. */
export function flickers(being: Being, [x, y]: Point, now: number) {
  const tone = ['#8EC8FF', '#B8E0FF', '#FFE0B0', '#A8F0D8'][Math.floor(now * 2.3) % 4]!;
  return shine(x - wideOf(being) * 0.1, y - tallOf(being) * 0.38, wideOf(being) * 0.95, tone, 0.55);
}

export function shines(being: Being, [x, y]: Point) {
  const size = Math.max(tallOf(being), wideOf(being), 90);
  // The stronger of the two counts, not their sum, so something that glows and burns isn't lit
  // twice.
  return shine(x, y - tallOf(being) / 2, size * 1.3, '#FFDE96', 0.7 * Math.max(being.glow, being.flames));
}
