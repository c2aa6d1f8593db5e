/*
 * Draws the gathered parts of a hairstyle, such as buns, a tail or a mohawk, as SVG strings.
 * Positions are taken from the head model through `head.seen`, so the knots follow the turn of the
 * head. The result comes in two layers, because the caller paints `behind` before the neck and
 * face and `before` after the front hair.
 */
import { tubePath } from '../../bodies/limbs';
import { mix } from '../../lib/colour';
import { addHairTexture, type HairColours } from './hair';
import type { HairstyleShape, HairTexture } from './hairstyles';
import { createEvenSteps, type HeadModel, type HeadSurfacePoint, path } from './headModel';
import { fill, strokedPath } from './lines';
import { strandLineColour } from './strands';

/**
 * Builds a slightly flattened disc from points on a ring, textures its edge and lays two winding
 * lines over it.
 */
export function drawHairCoil(
  [x, y]: HeadSurfacePoint,
  r: number,
  edge: HairTexture,
  { colour }: Pick<HairColours, 'colour'>,
) {
  const ring = createEvenSteps(0, 360, 60).map(
    (a): HeadSurfacePoint => [x + r * Math.cos((a * Math.PI) / 180), y + r * 0.92 * Math.sin((a * Math.PI) / 180)],
  );
  // An arc covering 2.6 radians, about 149 degrees, from the angle `from`, at the fraction `k` of
  // the coil's radius.
  const wound = (k: number, from: number) =>
    `M${x + r * k * Math.cos(from)} ${y + r * k * Math.sin(from)}A${r * k} ${r * k * 0.9} 0 0 1 ${x + r * k * Math.cos(from + 2.6)} ${y + r * k * 0.9 * Math.sin(from + 2.6)}`;
  // The ring is reversed for the texturing and turned back afterwards. Coily hair gets no winding
  // lines.
  return (
    fill(`${path(addHairTexture(ring.toReversed(), edge).toReversed())}Z`, colour) +
    (edge === 'coils' ? '' : strokedPath(wound(0.7, 2.7) + wound(0.34, 0.3), strandLineColour(colour), 9))
  );
}

/**
 * Each knot adds to the layers on its own, so several can be combined. Names without a branch here
 * add nothing.
 */
export function drawHairKnots(
  head: HeadModel,
  style: HairstyleShape,
  { colour }: HairColours,
  turn: number,
  trim: string,
): { behind: string; before: string } {
  const dark = strandLineColour(colour);
  let [behind, before] = ['', ''];
  const ball = (at: HeadSurfacePoint, r: number, edge: HairTexture, isDark = false) =>
    drawHairCoil(at, r, edge, { colour: isDark ? mix(colour, dark, 0.4) : colour });
  for (const knot of style.knots ?? []) {
    if (knot === 'bun') behind += ball(head.seen(0, -1.24, -0.8), 116, 'smooth', true);
    if (knot === 'topknot')
      behind +=
        ball(head.seen(0, -1.42, -0.2), 84, 'smooth') +
        fill(tubePath([...head.seen(-0.16, -1.22, -0.14), 14], [...head.seen(0.16, -1.22, -0.14), 14]), trim);
    if (knot === 'buns')
      for (const side of [-1, 1]) behind += ball(head.seen(side * 0.62, -1.12, -0.2), 92, 'smooth', side < 0);
    if (knot === 'puffs')
      for (const side of [-1, 1]) behind += ball(head.seen(side * 0.92, -0.98, -0.25), 136, 'coils', side < 0);
    if (knot === 'tail') {
      const [x, y] = head.seen(0, -0.86, -1.2);
      // The tail swings to the side opposite the turn; a head facing straight ahead has it on the
      // right.
      const way = turn > 0 ? -1 : 1;
      // Each joint is x, y and thickness. `out` pushes the lock away from the head, `wide` scales
      // its thickness and `long` stretches its lower half; the last joint stays at 2, so every
      // lock ends in a point.
      const lock = (out: number, wide: number, long: number) =>
        [
          [x, y + 4, 34 * wide],
          [x + way * (84 + out * 0.6), y - 20 + out * 0.3, 58 * wide],
          [x + way * (150 + out), y + 130, 70 * wide],
          [x + way * (130 + out * 1.3), y + 300 * long, 58 * wide],
          [x + way * (150 + out * 1.5), y + 440 * long, 34 * wide],
          [x + way * (104 + out * 1.6), y + 560 * long, 2],
        ] as const;
      // The three locks share one path, dark strands follow, and the trim band comes last so that
      // it covers the roots.
      behind +=
        fill(
          tubePath(...lock(34, 0.66, 0.84)) + tubePath(...lock(-30, 0.62, 1.06)) + tubePath(...lock(0, 0.84, 0.98)),
          colour,
        ) +
        fill(tubePath(...lock(-26, 0.1, 0.94)) + tubePath(...lock(12, 0.1, 0.9)), dark) +
        fill(tubePath([x - way * 16, y - 30, 13], [x + way * 26, y + 34, 15]), trim);
    }
    if (knot === 'mohawk') {
      // Five points up the front from -0.6 to -1.2, then seven down the back to 0. The top appears
      // twice, once for the front and once for the back.
      const spine = [
        ...createEvenSteps(-0.6, -1.2, 4).map(y => [head.own(y).front, y] as const),
        ...createEvenSteps(-1.2, 0, 6).map(y => [head.own(y).back, y] as const),
      ];
      const [cx, cy] = head.seen(0, -0.3, -0.1);
      // Shrinks sideways offsets as the head turns: 1 from the front, 0 in full profile.
      const lean = Math.cos((turn * Math.PI) / 180);
      const feet = spine.map(([z, y]) => head.seen(0, y, z));
      // Every root yields a low tip at 60 and a high one at 178, measured away from the head's
      // centre, which makes the spiky edge. The `|| 1` prevents a division by zero when a root
      // falls on that centre.
      const crest = (from: number, to: number) => {
        const part = feet.slice(from, to);
        const tips = part.flatMap(([x, y], i): HeadSurfacePoint[] => {
          const far = Math.hypot(x - cx, y - cy) || 1;
          const out = (high: number, aside: number): HeadSurfacePoint => [
            x + ((x - cx) / far) * high + aside * lean,
            y + ((y - cy) / far) * high,
          ];
          return [out(60, (i - 2) * 10 - 34), out(178, (i - 2) * 34)];
        });
        return `${path([...part.map(([x, y]): HeadSurfacePoint => [x + 30 * lean, y]), ...tips.toReversed(), [part[0]![0] - 30 * lean, part[0]![1]]])}Z`;
      };
      // The two crests share roots 3 and 4, so no gap opens between the rear and front halves.
      behind += fill(crest(3, feet.length), mix(colour, dark, 0.3));
      before += fill(crest(0, 5), colour);
    }
  }
  return { behind, before };
}
