/*
 * Turns a shoulder point and a pose into SVG markup for a sleeve, cuff and hand. One sleeve
 * outline is built first and then serves as fill, shade and mask, so the three match. The cuff and
 * hand are drawn around the wrist as origin and moved there last. A pose without a hand yields the
 * sleeve alone, with no cuff.
 */
import type { Point } from '../../../art/lib/path';
import { circle, polygon } from '../../../art/lib/path';
import { group, path, place } from '../../../art/lib/svg';
import type { HandShape } from './hands';
import { lumariHandDrawings } from './hands';
import { lumariColours } from './tones';

type Spot = readonly [x: number, y: number];
export type LumariArmPose = {
  elbow: Spot;
  wrist: Spot;
  hand?: HandShape;
  /** Direction of the fingers in degrees from straight up; by default they follow the arm. */
  turn?: number;
  flip?: boolean;
  held?: string;
};

export const lumariShoulderPositions = { near: [-74, 228], far: [74, 224] } as const;

const HALF_SLEEVE_WIDTH = 24;
const ELBOW = 17;
const CUFF = 40;

const RIM = 'M-41 -2C-35 19 35 19 41 -2L39 9C31 31 -31 31 -39 9Z';

/**
 * Keeps what lies above the wrist line plus a shallow bulge below it, so the hand seems to come
 * out of the cuff's opening.
 */
const HAND_CLIP_PATH = 'M-40 0C-32 20 32 20 40 0L300 0V-300H-300V0Z';

/** All limbs have the same winding direction, so that their shapes can be merged. */
function limb([x1, y1]: Spot, [x2, y2]: Spot, from: number, to: number): string {
  // If both points are the same the length is 0, and the 1 avoids dividing by it.
  const long = Math.hypot(x2 - x1, y2 - y1) || 1;
  const [nx, ny] = [-(y2 - y1) / long, (x2 - x1) / long];
  const side = (sign: number) =>
    Array.from({ length: 13 }, (_, i): Point => {
      const t = i / 12;
      // The power keeps the limb slim until near its end: from 17 to 40, the half-width is only
      // about 21.4 halfway.
      const wide = sign * (from + (to - from) * t ** 2.4);
      return [x1 + (x2 - x1) * t + nx * wide, y1 + (y2 - y1) * t + ny * wide];
    });
  return polygon([...side(-1), ...side(1).reverse()]);
}

/**
 * The black copy, moved up and to the right, hides the shade there, which leaves a strip along the
 * lower left edges.
 */
const getShadedPart = (shape: string) =>
  path('M-999 -999H999V999H-999Z', { fill: '#FFFFFF' }) + place(path(shape, { fill: '#000000' }), { x: 9, y: -9 });

/** `isWhole: false` leaves out the upper arm, so that the rest can be drawn again in front of the hair. */
export function drawLumariArm(
  shoulder: Spot,
  { elbow, wrist, hand, turn, flip, held = '' }: LumariArmPose,
  isWhole = true,
): string {
  // Degrees clockwise from straight up: elbow [-150, 290] and wrist [-176, 180] give about -13.3.
  const along = (Math.atan2(wrist[0] - elbow[0], elbow[1] - wrist[1]) * 180) / Math.PI;
  const fore = limb(elbow, wrist, ELBOW, CUFF) + circle(...elbow, ELBOW);
  const sleeve = isWhole ? limb(shoulder, elbow, HALF_SLEEVE_WIDTH, ELBOW) + fore : fore;
  const way = { turn: turn ?? along, flip };
  // What is held comes first, beneath both layers of the hand, and turns and flips with it.
  const shown =
    hand &&
    place(held + lumariHandDrawings[hand](lumariColours.skinShade), way) +
      place(lumariHandDrawings[hand](lumariColours.skin), { x: 3, y: -3, ...way });
  // The cuff turns with the forearm; turning the hand by `-along` inside it cancels that, so
  // `turn` stays relative to straight up.
  return group(
    {},
    path(sleeve, { fill: lumariColours.sleeve }),
    path(sleeve, { fill: lumariColours.sleeveShade, mask: getShadedPart(sleeve) }),
    shown &&
      place(
        path(circle(0, 0, CUFF, 14), { fill: lumariColours.gownShade }) +
          group({ clip: HAND_CLIP_PATH }, place(shown, { turn: -along })) +
          path(RIM, { fill: lumariColours.gold }),
        { x: wrist[0], y: wrist[1], turn: along },
      ),
  );
}
