/*
 * Works out skin tints and draws the shaded side, the cheeks and the age lines of a face. Shading
 * blends two hand-set edge curves, ROUND and HOLLOW, by a depth made from hollowness and age, then
 * fills everything to the left of the result. Wrinkles are small closed patches that appear in
 * stages as age grows. Both drawing functions clip their result to the given face outline, so
 * shapes may run past it.
 */
import { deepenColour, mix, parseHexColour } from '../../lib/colour';
import { type Point, smooth } from '../../lib/path';
import type { FaceFeatures } from './features';
import { createEvenSteps, type HeadModel, patch } from './headModel';
import { clipToPath, fill, skinShadowColour } from './lines';

const litOf = (skin: string) => parseHexColour(skin).reduce((sum, one) => sum + one) / 765;
/**
 * Equal red and blue, as in grey, counts as not warm.
 */
const isWarm = (skin: string) => {
  const [red, , blue] = parseHexColour(skin);
  return red > blue;
};
/**
 * Skin that is not warm flushes towards a deeper shade of itself instead of red.
 */
const flushed = (skin: string, amount: number) => mix(skin, isWarm(skin) ? '#D8402E' : deepenColour(skin, 0.4), amount);

export const blushColour = (skin: string, amount: number) => {
  // Dark skin gets a weaker tint: a brightness of 0.3 gives 0.65, and from 0.65 upwards the factor
  // stays 1.
  const part = Math.min(1, 0.35 + litOf(skin));
  return mix(
    flushed(skin, 0.28 * part),
    isWarm(skin) ? '#A8243E' : '#8A3A6A',
    isWarm(skin) ? amount * part : amount * 1.4,
  );
};

/**
 * Points are paired with HOLLOW by index, so both lists must keep the same length and order, from
 * forehead to chin.
 */
const ROUND: readonly Point[] = [
  [0.74, -1.12],
  [0.84, -0.7],
  [0.9, -0.4],
  [0.88, -0.16],
  [0.89, 0.06],
  [0.91, 0.24],
  [0.88, 0.42],
  [0.81, 0.6],
  [0.72, 0.76],
  [0.6, 0.92],
  [0.44, 1.08],
  [0.24, 1.22],
  [0.04, 1.3],
];
/**
 * A third number belongs to the smoothing of that point; where it is missing, 1 is used.
 */
const HOLLOW: readonly Point[] = [
  [0.62, -1.12],
  [0.7, -0.72],
  [0.76, -0.46],
  [0.66, -0.22, 0.2],
  [0.78, 0.02],
  [0.82, 0.16, 0.4],
  [0.68, 0.36, 0.3],
  [0.47, 0.56],
  [0.4, 0.7],
  [0.46, 0.84, 0.4],
  [0.36, 1.04],
  [0.2, 1.19],
  [0.02, 1.29],
];

export function drawFaceShading(
  head: HeadModel,
  outline: string,
  { skin, age, eyes }: FaceFeatures,
  { hollow = 0.5, blush = 0, shade = 0 }: { hollow?: number; blush?: number; shade?: number },
): string {
  // A hollow of 0.5 at age 0 gives 0.63. Values above 1, up to the limit of 1.3, carry the edge
  // past HOLLOW.
  const deep = Math.max(0, Math.min(1.3, 0.42 + hollow * 0.42 + age * 0.3));
  const edge = ROUND.map(([x, y], i): Point => {
    const [hx, hy, round = 1] = HOLLOW[i]!;
    // Extra shade is strongest at y = 0.3 and fades to nothing 1.1 above and below; it moves the
    // edge towards the middle of the face, which widens the dark area.
    const low = Math.max(0, 1 - Math.abs(y - 0.3) / 1.1);
    return [...head.on(-(x + (hx - x) * deep - shade * low), y + (hy - y) * deep), 1 + (round - 1) * deep];
  });
  const side = `${smooth(edge, { closed: false })}L${edge.at(-1)![0] + 260} 1200L-300 1200L-300 -200Z`;
  const red = Math.min(0.26, (eyes.lashes ? 0.07 : 0) + blush * 0.19);
  const cheeks = ([-1, 1] as const)
    .filter(one => red && head.isSeen(one * 0.5, 0.42))
    .map(one => {
      const [x, y] = head.on(one * 0.56, 0.44);
      // Measured between two projected points, so the blush narrows with the cheek as the head
      // turns.
      const wide = Math.abs(head.on(one * 0.76, 0.44)[0] - head.on(one * 0.34, 0.44)[0]) / 2;
      return `<ellipse cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" rx="${wide.toFixed(1)}" ry="50" fill="${flushed(skin, red)}"/>`;
    })
    .join('');
  return clipToPath(outline, fill(side, skinShadowColour(skin)) + cheeks);
}

export function drawWrinkles(head: HeadModel, outline: string, { age, skin, eyes, lips }: FaceFeatures): string {
  // Folds beside the mouth start at 0.3, mouth corners and eye lines come in above 0.5, and
  // forehead lines above 0.55.
  if (age < 0.3) return '';
  const dark = skinShadowColour(skin, 1.3 + age * 0.5);
  // Matches the eye centre used in eye, so the lines at the outer corners move with the eyes.
  const e = 0.4 * eyes.apart;
  const w = 0.31 * lips.wide;
  const sides = ([-1, 1] as const).filter(side => head.isSeen(side * 0.5, 0.3));
  const drawn = sides
    .map(side => {
      const at = (places: readonly Point[]) => patch(head, side, places);
      return (
        fill(
          at([
            [0.19, 0.42, 0],
            [w + 0.02, 0.56],
            [w + 0.07, 0.72],
            [w + 0.03, 0.86, 0],
            [w + 0.13, 0.74],
            [w + 0.1, 0.56],
          ]),
          dark,
        ) +
        (age > 0.5
          ? fill(
              at([
                [w + 0.09, 0.84, 0],
                [w + 0.15, 0.98],
                [w + 0.07, 1.13, 0],
                [w + 0.24, 1.02],
              ]),
              dark,
            ) +
            [0, 1]
              .map(i =>
                fill(
                  at([
                    [e + 0.27, 0.0 + i * 0.07, 0],
                    [e + 0.36, -0.03 + i * 0.12],
                    [e + 0.42, -0.05 + i * 0.17, 0],
                    [e + 0.36, -0.01 + i * 0.12],
                  ]),
                  dark,
                ),
              )
              .join('')
          : '')
      );
    })
    .join('');
  // One step yields two lines, the second 0.08 shorter at each end. A single patch with side 1
  // spans both halves of the forehead.
  const brow =
    age > 0.55
      ? createEvenSteps(-0.66, -0.52, 1)
          .map((y, i) =>
            fill(
              patch(head, 1, [
                [-0.36 + i * 0.08, y, 0],
                [0, y - 0.035],
                [0.36 - i * 0.08, y, 0],
                [0, y - 0.012],
              ]),
              dark,
            ),
          )
          .join('')
      : '';
  return clipToPath(outline, drawn + brow);
}
