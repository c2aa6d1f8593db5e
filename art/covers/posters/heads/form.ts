/*
 * Works out the geometry of a flat head: its outline and the functions that place points on it.
 * Positions are in half head widths, with y = 0 at eye level and growing downwards. The face's
 * look selects shape multipliers, these give one half of the outline from crown to chin, and
 * mirroring completes it. The half width at a height, read from the same points, also scales x for
 * features and hair, so they follow the shape.
 */
import type { Face } from '../../../heads/face';
import { headHeightOffset } from '../../../heads/visage';
import type { FaceProportions, FaceShapeName } from '../../../heads/visage/faceProportions';
import { findFaceLook } from '../../../heads/visage/findFaceLook';
import { EYES as EYE_LEVEL_Y, HALF as HALF_HEAD_WIDTH, MIDDLE as HEAD_MIDDLE_X } from '../../../heads/visage/headModel';
import type { FaceLook } from '../../../heads/visage/look';
import { type Point, smooth } from '../../../lib/path';

export type FlatHeadPoint = [x: number, y: number];

export interface FlatHeadForm {
  look: FaceLook;
  outline: string;
  /**
   * Returns half the width of the face at a height: 0 is at the eyes, -1.2 at the crown, and 1.1 at an average chin.
   */
  edge: (y: number) => number;
  chin: number;
  aside: number;
  at: (x: number, y: number) => FlatHeadPoint;
  on: (x: number, y: number) => FlatHeadPoint;
}

export function moveHairPointInWind(
  { look: { blown } }: Pick<FlatHeadForm, 'look'>,
  [x, y, round]: Point,
  root = 0.1,
): Point {
  // Hair down to the root height stays put, and the shifts grow from 0 there, so a strand does not
  // break. With far 1, a point 1 below the root moves 0.4 sideways plus a ripple of up to 0.12,
  // and 0.16 upwards.
  const long = y - root;
  if (!blown || long <= 0) return [x, y, round];
  const [far, ripple] = blown;
  const across = far * 0.4 * long ** 1.3 + 0.12 * Math.abs(far) * Math.min(1, long) * Math.sin(ripple - 3 * long);
  return [x + across, y - 0.16 * Math.abs(far) * long, round];
}

type Proportions = Pick<FaceProportions, 'skull' | 'cheeks' | 'jaw' | 'chin' | 'long'>;
const head = (skull: number, cheeks: number, jaw: number, chin: number, long: number): Proportions => ({
  skull,
  cheeks,
  jaw,
  chin,
  long,
});

export const flatHeadForms: Record<FaceShapeName, Proportions> = {
  oval: head(0.94, 0.96, 0.94, 0.9, 1.08),
  round: head(1, 1.16, 1.26, 1.4, 0.86),
  square: head(0.98, 1, 1.3, 1.9, 0.98),
  long: head(0.84, 0.84, 0.92, 1.1, 1.32),
  heart: head(1.1, 1.04, 0.74, 0.42, 1),
  heavy: head(0.86, 1.14, 1.42, 1.9, 1),
  gaunt: head(0.96, 0.84, 0.68, 0.7, 1.24),
  lantern: head(0.86, 0.86, 1.12, 1.8, 1.2),
  small: head(1.08, 1.14, 1.04, 0.9, 0.8),
  diamond: head(0.86, 1.08, 0.8, 0.46, 1.08),
  fair: head(0.98, 0.98, 0.84, 0.6, 1.04),
  noble: head(0.9, 0.93, 1.08, 1.3, 1.1),
};

function sideOf({ shape, build }: FaceLook): readonly Point[] {
  const { skull, cheeks, jaw, chin, long, high = 1 } = { ...flatHeadForms[shape], ...build };
  const top = -1.17 * high;
  // A jaw of 1.3 gives 0.4, which lowers the jaw point's rounding to 0.88; up to 0.9 the rounding
  // stays 1.
  const square = Math.max(0, Math.min(1, jaw - 0.9));
  // These must run downwards from crown to chin, since the edge lookup takes the first point at or
  // below a height.
  return [
    [0, top],
    [0.55 * skull, top + 0.09],
    [0.88 * skull, top + 0.4],
    [0.95 * skull, -0.36],
    [(0.95 * (skull + cheeks)) / 2, 0.04],
    [0.93 * cheeks, 0.4 * long],
    [0.72 * jaw, 0.82 * long, 1 - square * 0.3],
    [0.34 * chin, 1.1 * long, 0.9],
    [0, 1.15 * long],
  ];
}

export function createHeadForm(face: Face): FlatHeadForm {
  const look = findFaceLook(face);
  const side = sideOf(look);
  const [sunk, chin] = [headHeightOffset(face), side.at(-1)![1]];
  const place = (x: number, y: number): FlatHeadPoint => [
    HEAD_MIDDLE_X + HALF_HEAD_WIDTH * x,
    EYE_LEVEL_Y + HALF_HEAD_WIDTH * y + sunk,
  ];
  // Crown and chin lie on the middle line, so the mirrored half leaves them out to avoid doubling
  // them.
  const whole = [
    ...side,
    ...side
      .slice(1, -1)
      .toReversed()
      .map(([x, y, round]): Point => [-x, y, round]),
  ];
  const edge = (y: number) => {
    // Starting at 1 guarantees a previous point to interpolate from, and heights above the crown
    // give 0.
    const below = Math.max(
      1,
      side.findIndex(one => one[1] >= y),
    );
    const [a, b] = [side[below - 1]!, side[below]!];
    return a[0] + ((b[0] - a[0]) * Math.max(0, y - a[1])) / (b[1] - a[1]);
  };
  return {
    look,
    outline: smooth(whole.map(([x, y, round]): Point => [...place(x, y), round ?? 1])),
    edge,
    chin,
    aside: Math.max(-1, Math.min(1, look.turn / 40)) * 0.13,
    at: place,
    // The height used for the width is held between -0.4 and 0.3, so hair above the brow or below
    // the cheeks keeps its breadth instead of narrowing with the skull or chin. The y that gets
    // placed is not limited.
    on: (x, y) => place(x * Math.max(0.2, edge(Math.max(-0.4, Math.min(y, 0.3)))), y),
  };
}
