/*
 * Draws a hand as an SVG string from a table of named finger positions. Palm and digits are set
 * out in the hand's own units, up from the wrist and across the palm, and one shared function
 * turns these into picture coordinates, so direction, mirroring and scale are applied in a single
 * place. The parts are then stacked in an order that depends on where the thumb lies, with crease
 * lines where one part covers another.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import { clipToPath, strokedPath } from '../../heads/visage/lines';
import { deepenColour } from '../../lib/colour';
import { type Point, smooth } from '../../lib/path';
import { drawLitShape } from './clothDrawing';

/**
 * Angles are in degrees, 0 along the hand and negative towards the thumb; bend is added after each
 * segment, and long is a share of the digit's full length.
 */
type Finger = readonly [turn: number, bend: number, long: number];

/** The fingers point upwards, the thumb to the left. */
interface HandDrawing {
  fingers: readonly [Finger, Finger, Finger, Finger];
  thumb: Finger;
  isThumbOver?: boolean;
}

const straight = (turn: number, long = 1): Finger => [turn, 0, long];
/**
 * Points back towards the wrist: the first finger starts at 172 and ends near 90, as 158 × 0.52 is
 * about 82. drawHand also tests for the 180, so changing it alters the creases.
 */
const folded: Finger = [180, 0, 0.52];
const gone: Finger = [4, 10, 0.2];

const hands = {
  open: { fingers: [straight(-16), straight(-4), straight(7), straight(20)], thumb: [-52, 14, 1] },
  flat: { fingers: [straight(-3), straight(-1), straight(1), straight(4)], thumb: [-34, 20, 0.9] },
  lying: {
    fingers: [
      [-8, 22, 0.96],
      [-3, 22, 0.98],
      [3, 22, 0.95],
      [9, 24, 0.9],
    ],
    thumb: [-44, 30, 0.92],
  },
  fist: { fingers: [folded, folded, folded, folded], thumb: [50, 20, 0.84], isThumbOver: true },
  knuckles: { fingers: [gone, gone, gone, gone], thumb: [-10, 40, 0.62] },
  point: { fingers: [straight(-4, 1.06), folded, folded, folded], thumb: [48, 22, 0.84], isThumbOver: true },
  two: { fingers: [straight(-9, 1.04), straight(4, 1.04), folded, folded], thumb: [48, 22, 0.88], isThumbOver: true },
  thumb: { fingers: [folded, folded, folded, folded], thumb: [-74, 8, 1.06] },
  pinch: {
    fingers: [
      [-24, 50, 0.8],
      [-2, 20, 0.94],
      [10, 8, 0.96],
      [24, 0, 0.96],
    ],
    thumb: [-22, 34, 1.04],
  },
  chin: {
    fingers: [
      [-16, 20, 0.94],
      [20, 110, 0.66],
      [24, 110, 0.62],
      [28, 110, 0.56],
    ],
    thumb: [-60, 26, 0.96],
  },
} satisfies Record<string, HandDrawing>;
export type HandShapeName = keyof typeof hands;

const KNUCKLES = [
  [172, -64, 30, 158],
  [186, -20, 31, 178],
  [178, 25, 29, 164],
  [154, 66, 25, 124],
] as const;
const PALM = [
  [-34, -50, 0.4],
  [30, -60],
  [90, -92],
  [164, -94],
  [204, -62],
  [218, -18],
  [208, 30],
  [178, 78],
  [110, 92],
  [40, 66],
  [-34, 50, 0.4],
] as const;
/**
 * Despite the X and Y, these go to digit as up, across, radius and full length, like a row of
 * KNUCKLES.
 */
const [THUMB_X, THUMB_Y, THUMB_R, THUMB_LONG] = [70, -56, 36, 160];

interface Placed {
  /** Position of the wrist. */
  at: readonly [x: number, y: number];
  /** Direction of the hand in degrees: 0 is up, 90 to the right. */
  turn: number;
  isTurned?: boolean;
  size?: number;
}

export function drawHand(
  name: HandShapeName,
  { at: [x, y], turn, isTurned, size = 1 }: Placed,
  skin: string,
  isThumbOnly = false,
): string {
  const { fingers, thumb, isThumbOver }: HandDrawing = hands[name];
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  // With the wrist at 0, 0 and turn 90, up 100 lands at 100, 0.
  const place = (up: number, across: number): [number, number] => {
    const side = across * (isTurned ? -1 : 1) * size;
    return [x + side * cos + up * size * sin, y + side * sin - up * size * cos];
  };
  const digit = ([from, bend, part]: Finger, [up, across, r, far]: readonly [number, number, number, number]) => {
    const joints: Joint[] = [];
    let [u, v, way] = [up, across, from];
    // The zero step places the base joint, and the other shares add up to 1. Bending starts after
    // the first segment, so turn -8 with bend 22 gives segments at -8, 14 and 36.
    for (const [i, step] of [0, 0.36, 0.34, 0.3].entries()) {
      u += Math.cos((way * Math.PI) / 180) * far * part * step;
      v += Math.sin((way * Math.PI) / 180) * far * part * step;
      if (i) way += bend;
      joints.push([...place(u, v), r * size * (1 - i * 0.08)]);
    }
    return tubePath(...joints);
  };
  const edge = PALM.map(([up, across, round = 1]): Point => [...place(up, across), round]);
  // All parts of the hand must be drawn in the same direction, or their overlaps become holes.
  const palm = smooth(isTurned ? edge : edge.toReversed());
  const digits = fingers.map((finger, i) => digit(finger, KNUCKLES[i]!));
  const first = digit(thumb, [THUMB_X, THUMB_Y, THUMB_R, THUMB_LONG]);
  const parts = isThumbOnly ? [first] : isThumbOver ? [palm, ...digits, first] : [first, palm, ...digits];
  // Parts below part i that get a crease from it. The palm counts just for the thumb and folded
  // fingers; a raised finger grows out of the palm, and a line there would cut it off at the
  // knuckle.
  const under = (i: number) =>
    parts.slice(0, i).filter(d => d !== palm || parts[i] === first || fingers[digits.indexOf(parts[i]!)]?.[0] === 180);
  const all = parts.join('');
  const crease = deepenColour(skin, 0.3);
  const [dx, dy] = [14 * size, -12 * size];
  return (
    `<g transform="translate(${-dx} ${-dy * 2})"><path d="${all}" fill="#000000" data-form="dark"/></g>` +
    strokedPath(all, crease, 13 * size) +
    parts
      .map(
        (d, i) =>
          (i && under(i).length ? clipToPath(under(i).join(''), strokedPath(d, crease, 16 * size)) : '') +
          drawLitShape(d, skin),
      )
      .join('') +
    clipToPath(
      all,
      `<path d="${all}" fill="#000000" data-form="dark"/><g transform="translate(${dx} ${dy})"><path d="${all}" fill="none" data-form="lit"/></g>`,
    )
  );
}
