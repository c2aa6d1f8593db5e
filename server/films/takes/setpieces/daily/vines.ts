/*
 * Draws a swaying plant at a given stage of growth and hangs fruit on it, at the foot for root
 * crops and along the stem for the rest. Stem, leaves and fruit share one sway, scaled by height,
 * which keeps them together.
 */
import { shade } from '../../../../../art/lib/colour';
import type { Thing } from '../../../../../art/things/drawn';
import { fill, line, mix, place, times } from '../../kit';
import { propOf } from '../../stage';

/** What grows on a plant, and isn't one. */
export const isFruit = (name: string) =>
  !/tree|bush/.test(name) &&
  /^(?:potato|carrot|onion|radish|pumpkin|corn|tomato|strawberry|chili|pepper|lemon|orange|grapes|cherry|pear|peach|apple|eggplant|cucumber|avocado|bean|pea|melon|raspberry|blueberry)/.test(
    name,
  );

/** What is eaten of it lies in the earth. */
const ROOTS = /^(?:potato|carrot|onion|radish|pumpkin|melon)/;
/**
 * Pairs of sideways offset and share of the stem's height. A negative share lies below the ground
 * line, and earlier entries ripen first.
 */
const BELOW = [
  [-70, 0.02],
  [66, 0.02],
  [-8, 0.06],
  [-130, -0.02],
  [126, -0.02],
] as const;
const AT = [
  [-58, 0.36],
  [62, 0.46],
  [-50, 0.66],
  [54, 0.76],
  [-8, 0.9],
] as const;

/** From two leaves to a plant that is full of them: it stands on 0, 0, and is so high in the end. */
export function vine(fruit: Thing, high: number, grown: number, now: number) {
  const tall = mix(0.2, 1, grown) * high;
  const sway = 7 * Math.sin(now * 2);
  const leaf = (x: number, y: number, way: number, size: number) =>
    place(
      fill('M0 0Q20 -44 74 -40Q96 -20 110 -26Q96 14 56 16Q24 22 0 0Z', '#4EA85A') +
        line('M4 0Q40 -16 92 -22', shade('#4EA85A', 0.25), 4),
      { x, y, scale: size, flip: way < 0 },
    );
  const leaves = Math.max(1, Math.round(grown * 4));
  return (
    line(`M0 0Q${sway * 0.4} ${-tall * 0.5} ${sway} ${-tall}`, '#3E8A4A', 14) +
    times(leaves, i => {
      // Keeps the pairs below the tip: four pairs sit at about 0.18, 0.41, 0.64 and 0.86.
      const up = (i + 0.8) / (leaves + 0.4);
      return [1, -1].map(way => leaf(sway * up, -tall * up, way, mix(0.5, 0.95 - up * 0.3, grown))).join('');
    }) +
    leaf(sway, -tall, 1, 0.5) +
    leaf(sway, -tall, -1, 0.5) +
    (ROOTS.test(fruit.name) ? BELOW : AT)
      .map(([x, up], i) => {
        // Each fruit starts a little after the one before. The first appears once grown passes
        // 0.41; at full growth the fifth has reached 0.82.
        const ripe = Math.min(1, Math.max(0, grown * 2.2 - 0.9 - i * 0.12));
        return ripe <= 0
          ? ''
          : place(propOf(fruit, 96 * ripe), {
              x: x + sway * up,
              y: -tall * up + 62 * ripe,
              turn: 4 * Math.sin(now * 2.4 + i),
            });
      })
      .join('')
  );
}
