/*
 * Chooses a pattern and its colour for a garment and draws it over the body and the sleeves. The
 * choice comes first and may be undefined, in which case there is no ColouredPattern to draw. On
 * the body, a fixed grid of lines or dots is clipped to the garment's outline, taken from its
 * finished markup. Sleeves have no such clipping: short marks are placed along the two arm
 * segments and sized to the sleeve width.
 */
import { pointBetween, strokePath } from '../bodies/limbs';
import type { Point } from '../bodies/pose';
import type { Face } from '../heads/face';
import { clipToPath } from '../heads/visage/lines';
import { mix, parseHexColour, shade } from '../lib/colour';

/**
 * Adds the colour channels and compares the sum with 380, about half of the 765 that three
 * channels of 255 give. '#F2C73C' sums to 501 and is bright; '#1E3A6E' sums to 198 and is not.
 */
const isBright = (colour: string) => parseHexColour(colour).reduce((sum, one) => sum + one) > 380;

/**
 * An explicit pattern wins. Without one, lively jumpers may get faint stripes, and undefined means
 * plain cloth.
 */
export function clothesPattern({ pattern, dress, colour, trim, isLively, eyes, brows = 0 }: Face) {
  if (pattern) {
    const isSeen = trim && isBright(trim) !== isBright(colour);
    // The trim is used only when it falls on the other side of the brightness line from the cloth;
    // otherwise the pattern could vanish into it. The fallback darkens bright cloth or mixes dark
    // cloth towards cream.
    return { pattern, tone: isSeen ? trim : isBright(colour) ? shade(colour, 0.55) : mix(colour, '#FFF8EC', 0.75) };
  }
  // The remainder picks about a third of feature combinations, and the same face gets the same
  // answer each time. Eyes 20 with brows 1 gives 21 and stripes; eyes 17 with no brows leaves 2
  // and stays plain.
  if (!isLively || dress !== 'jumper' || (eyes + brows) % 3) return undefined;
  return { pattern: 'stripes' as const, tone: isBright(colour) ? shade(colour, 0.16) : mix(colour, '#FFF8EC', 0.16) };
}
export type ColouredPattern = NonNullable<ReturnType<typeof clothesPattern>>;

/**
 * Heights from -920 to -20 in steps of 36, scaled by k when used. They are negative because the
 * figure stands above y = 0.
 */
const LINES = Array.from({ length: 26 }, (_, i) => -920 + i * 36);

/**
 * Here x is the centre line of the pattern, and k scales its heights, spacing and stroke widths.
 */
export function drawPatternOnClothes(
  drawing: string,
  { pattern, tone }: ColouredPattern,
  x: number,
  k: number,
): string {
  // Only the first path in the markup is used as the clip, so the garment's main outline has to
  // come first in the drawing. The space before d keeps attributes such as id from matching. With
  // no path found, the drawing is returned unpatterned.
  const d = / d="([^"]+)"/.exec(drawing)?.[1];
  if (!d) return drawing;
  const across = (wide: number, part: number) =>
    strokePath(
      LINES.map(y => `M${x - 260} ${y * k}Q${x} ${(y + 26) * k} ${x + 260} ${y * k}`).join(''),
      wide * k,
      tone,
      part,
    );
  // The slice only supplies a count of 15; its heights are not used. The lines stand from -252k to
  // 252k around x.
  const down = (wide: number, part: number) =>
    strokePath(
      LINES.slice(0, 15)
        .map((_, i) => `M${x + (i - 7) * 36 * k} ${-950 * k}V0`)
        .join(''),
      wide * k,
      tone,
      part,
    );
  // Odd rows shift by half a step, 20k, so the dots are staggered. Subtracting 6.5 centres the 14
  // columns on x.
  const dots = () =>
    LINES.flatMap((y, row) =>
      Array.from({ length: 14 }, (_, i) => {
        const at = x + (i - 6.5 + (row % 2) / 2) * 40 * k;
        return `<circle cx="${at.toFixed(1)}" cy="${(y * k).toFixed(1)}" r="${(7.5 * k).toFixed(1)}" fill="${tone}"/>`;
      }),
    ).join('');
  const lines = { stripes: () => across(14, 1), checks: () => across(11, 0.6) + down(11, 0.6), dots };
  return drawing + clipToPath(d, lines[pattern]());
}

/**
 * Places six marks, three between from and joint and three between joint and to, so the pattern
 * bends with the arm.
 */
export function drawPatternOnSleeve(
  { pattern, tone }: ColouredPattern,
  from: Point,
  joint: Point,
  to: Point,
  wide: number,
): string {
  // Each mark carries the two ends of its own segment, which give the direction needed to lay it
  // across the sleeve.
  const spots = [0.3, 0.55, 0.8].map(part => [pointBetween(from, joint, part), from, joint] as const);
  const below = [0.14, 0.4, 0.66].map(part => [pointBetween(joint, to, part), joint, to] as const);
  return [...spots, ...below]
    .map(([[x, y], a, b], i) => {
      // The fallback to 1 avoids dividing by zero when both ends of a segment coincide; the
      // direction is then (0, 0).
      const long = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
      const [ux, uy] = [(b[0] - a[0]) / long, (b[1] - a[1]) / long];
      // The first three marks are on the upper segment; the lower one gets shorter bands, 0.54 of
      // the width to each side instead of 0.68.
      const half = wide * (i < 3 ? 0.68 : 0.54);
      // Dots alternate between the two sides of the segment. Other patterns become bands across
      // it, bowed slightly along the arm, so checks show no crossing lines here.
      return pattern === 'dots'
        ? `<circle cx="${x + (i % 2 ? -uy : uy) * half * 0.4}" cy="${y}" r="${wide * 0.25}" fill="${tone}"/>`
        : strokePath(
            `M${x - uy * half} ${y + ux * half}Q${x + ux * half * 0.4} ${y + uy * half * 0.4} ${x + uy * half} ${y - ux * half}`,
            wide * 0.42,
            tone,
            pattern === 'checks' ? 0.6 : 1,
          );
    })
    .join('');
}
