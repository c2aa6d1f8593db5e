/*
 * Draws one eyebrow in a choice of styles, each a function from the same measurements to an SVG
 * string. The styles place their points through one shared function that runs along the brow from
 * nose to outer end, so side, tilt and arch are handled there and a style deals with its own
 * outline.
 */
import { fill, strokedPath } from '../../../heads/visage/lines';
import { brushStrokePath, smooth } from '../../../lib/path';

interface Brow {
  x: number;
  y: number;
  side: 1 | -1;
  wide: number;
  /**
   * A tilt of 20 lifts the nose end by 15 and lowers the outer end by 8.
   */
  tilt: number;
  /**
   * Each unit lifts the middle by 8 and leaves the ends alone; negative values make it sag.
   */
  arch: number;
  thick: number;
  colour: string;
}

/** Converts a position along an eyebrow into a point: -1 is at the nose, 1 at the outer end. */
const at =
  ({ x, y, side, wide, tilt, arch }: Brow) =>
  (part: number, up = 0) =>
    [
      x + side * wide * part,
      y - tilt * (part < 0 ? -part * 0.75 : -part * 0.4) - 8 * arch * (1 - part ** 2) + 7 * part ** 2 - up,
    ] as const;
const shape = (places: readonly (readonly [number, number])[], round = 1) =>
  smooth(places.map(([x, y]) => [x, y, round]));

export const browStyles = {
  brush: brow => {
    const on = at(brow);
    const { thick } = brow;
    return fill(
      brushStrokePath([
        [...on(-1), thick],
        [...on(0), thick],
        [...on(1), thick * 0.5],
      ]),
      brow.colour,
    );
  },
  slab: brow => {
    const on = at(brow);
    const h = brow.thick * 0.66;
    return fill(
      `M${on(-0.94, h).join(' ')}L${on(0.96, h * 0.8).join(' ')}L${on(0.9, -h).join(' ')}L${on(-0.98, -h).join(' ')}Z`,
      brow.colour,
    );
  },
  wedge: brow => {
    const on = at(brow);
    const h = brow.thick * 0.9;
    return fill(
      shape([on(-1, h), on(-0.2, h * 0.8), on(1.16, -4), on(-0.1, -h * 0.5), on(-1, -h * 0.7)], 0.5),
      brow.colour,
    );
  },
  arc: brow => {
    // Sits 10 higher and more arched than the given brow, and uses a fixed line width instead of
    // thick.
    const on = at({ ...brow, y: brow.y - 10, arch: brow.arch + 1.2 });
    return strokedPath(
      smooth([[...on(-0.9)], [...on(-0.2)], [...on(0.4)], [...on(1.06)]], { closed: false }),
      brow.colour,
      7,
    );
  },
  peak: brow => {
    // The arch is dropped so that the peak comes from the lift of about 20 at 0.34.
    const on = at({ ...brow, arch: 0 });
    const h = brow.thick * 0.62;
    return fill(
      `M${on(-1, h).join(' ')}L${on(0.34, 22 + h).join(' ')}L${on(1.12, -2).join(' ')}L${on(0.34, 20 - h).join(' ')}L${on(-1, -h).join(' ')}Z`,
      brow.colour,
    );
  },
  tuft: brow => {
    const on = at(brow);
    const h = brow.thick * 0.9;
    const top = [-1, -0.6, -0.2, 0.2, 0.6, 1.1];
    // Each spike starts on the upper edge and leans 0.2 outwards; the tips get 2 lower with every
    // step away from the nose.
    const spikes = top
      .map(
        (part, i) => `L${on(part, h * (i === 5 ? 0.3 : 0.8)).join(' ')}L${on(part + 0.2, h * 1.9 - i * 2).join(' ')}`,
      )
      .slice(0, 5);
    return fill(
      `M${on(-1, -h * 0.6).join(' ')}${spikes.join('')}L${on(1.2, -2).join(' ')}L${on(0, -h * 0.7).join(' ')}Z`,
      brow.colour,
    );
  },
  dash: brow => {
    const on = at(brow);
    return strokedPath(`M${on(-0.5).join(' ')}L${on(0.34).join(' ')}`, brow.colour, brow.thick * 1.25);
  },
  hairs: brow => {
    const on = at(brow);
    // Each hair runs from 5 below the line to 9 above it further out, so the hairs lean outwards.
    return [-0.9, -0.5, -0.1, 0.3, 0.7]
      .map(part => strokedPath(`M${on(part, -5).join(' ')}L${on(part + 0.36, 9).join(' ')}`, brow.colour, 8))
      .join('');
  },
  comma: brow => {
    const on = at({ ...brow, arch: brow.arch + 0.6 });
    const { thick } = brow;
    // Thickest near the nose, at 1.5 times thick, then thinning to 3.
    return fill(
      brushStrokePath([
        [...on(-0.94), thick * 0.9],
        [...on(-0.6), thick * 1.5],
        [...on(0.1), thick * 0.7],
        [...on(1.1), 3],
      ]),
      brow.colour,
    );
  },
} satisfies Record<string, (brow: Brow) => string>;
export type BrowStyleName = keyof typeof browStyles;
