/*
 * Draws the mouth of an expression, either as one tapering line when it is nearly shut or as an
 * opening with tongue and teeth. Both forms sample the same curves at `steps`, where -1 and 1 are
 * the corners and 0 the middle, so smile and slant act alike in each. The result is centred on its
 * own origin, and the caller has to place it.
 */
import { mix, shade } from '../colour';
import type { Point } from '../path';
import { circle, smooth, stroke } from '../path';
import { beam, group, path } from '../svg';
import type { Expression } from './expression';

const steps = [-1, -0.55, 0, 0.55, 1];

/** A mouth around its own middle; `lips` from 0 (a line) to 1 (full). */
export function mouth(
  { smile = 0, width = 1, mouth: open = 0, aside = 0, teeth = 0, waver = 0 }: Expression,
  { skin, lips }: { skin: string; lips: number },
): string {
  // Half the width. A full smile takes 19 to about 25.1, and opening fully takes 8% off; a frown
  // leaves it unchanged.
  const wide = 19 * width * (1 + 0.32 * Math.max(0, smile)) * (1 - 0.08 * open);
  const dark = mix(shade(skin, 0.72), '#7A1836', 0.4);
  // Negative y is up, so a smile of 1 lifts both corners by 8.5, while `aside` raises one and
  // lowers the other. `Math.abs` is needed because a negative base with a fractional power gives
  // NaN.
  const corner = (t: number) => -smile * 8.5 * Math.abs(t) ** 1.8 - aside * 5 * t;
  const x = (t: number) => t * wide + aside * 3;

  // Teeth are not drawn in this form.
  if (open < 0.06) {
    const wave = (t: number) => waver * 2.6 * Math.sin(t * Math.PI * 2.5);
    // Adds a point before each step but the first, making nine of five, so that the ripple of
    // `waver` has enough points to show.
    const line = steps
      .flatMap((t, i) => (i ? [t - 0.225, t] : [t]))
      .map((t): [number, number, number] => [x(t), 2 + corner(t) + smile * 2 + wave(t), 3 - 1.5 * Math.abs(t)]);
    const lower = smooth([
      [x(-0.55), 4.5 + corner(0.5) + smile * 2, 1],
      [x(0), 10 + smile, 1],
      [x(0.55), 4.5 + corner(0.5) + smile * 2, 1],
      [x(0), 4 + smile * 2, 1],
    ]);
    return group(
      {},
      path(lower, { fill: mix(skin, '#E0486E', 0.6), opacity: 0.2 + 0.45 * lips, blur: 1.2 }),
      path(stroke(line), { fill: dark }),
    );
  }

  const top = (t: number) => corner(t) - open * 5 * (1 - t * t);
  // Like `top`, this equals `corner` at -1 and 1, so the lips meet there. Fully open, the middle
  // spans 5 above to 34 below.
  const bottom = (t: number) => corner(t) + (4 + open * 30) * (1 - Math.abs(t) ** 2.2);
  // The lower edge runs backwards without its ends, which the upper edge already holds. A
  // roundness of 0.25 keeps the corners pointed.
  const shape = smooth([
    ...steps.map((t): Point => [x(t), top(t), Math.abs(t) === 1 ? 0.25 : 1]),
    ...steps
      .slice(1, -1)
      .reverse()
      .map((t): Point => [x(t) * 0.94, bottom(t)]),
  ]);
  const row = 3 + 4.5 * open;
  // The dark line is painted last, outside the clip, so it covers the cut edges of tongue and
  // teeth.
  return group(
    {},
    path(shape, {
      fill: 'none',
      stroke: mix(skin, '#D93A66', 0.55),
      strokeWidth: 3 + 2 * lips,
      opacity: 0.25 + 0.35 * lips,
      blur: 0.8,
    }),
    path(shape, { fill: beam(['#4A0E2E', '#8E1F45', '#B83558'], 0, -6, 0, 26) }),
    group(
      { clip: shape },
      path(circle(aside * 3, bottom(0) + 3, wide * 0.66, 5 + open * 11), {
        fill: beam(['#F2798F', '#D94E70'], 0, 4, 0, 28),
      }),
      teeth > 0 &&
        smile >= 0 &&
        path(
          smooth([
            ...steps.map((t): Point => [x(t * 1.1), top(t) - 4]),
            ...[...steps].reverse().map((t): Point => [x(t * 1.1), top(t) + row]),
          ]),
          { fill: '#FBF7FF', opacity: teeth },
        ),
      // Teeth that press on each other.
      teeth > 0 && smile < 0 && path(shape, { fill: beam(['#FFFFFF', '#DCCFF0'], 0, -4, 0, 16), opacity: teeth }),
      teeth > 0 &&
        smile < 0 &&
        path(
          `${smooth(
            steps.map((t): Point => [x(t * 1.1), (top(t) + bottom(t)) / 2]),
            { closed: false },
          )}${[-0.6, -0.2, 0.2, 0.6].map(t => `M${x(t)} ${top(t)}V${bottom(t)}`).join('')}`,
          { fill: 'none', stroke: '#8F6FA8', strokeWidth: 1.2 },
        ),
    ),
    path(shape, { fill: 'none', stroke: dark, strokeWidth: 1.9, strokeLinejoin: 'round' }),
  );
}
