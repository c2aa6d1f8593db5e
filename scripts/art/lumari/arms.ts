import type { Point } from '../../../art/lib/path';
import { circle, polygon } from '../../../art/lib/path';
import { group, path, place } from '../../../art/lib/svg';
import type { HandShape } from './hands';
import { hands } from './hands';
import { tones } from './tones';

type Spot = readonly [x: number, y: number];
export type Arm = {
  elbow: Spot;
  wrist: Spot;
  hand?: HandShape;
  /** Where the fingers point, in degrees from straight up; along the arm when left out. */
  turn?: number;
  /** The thumb is on the other side. */
  flip?: boolean;
  /** What the hand holds, drawn as the hands are. */
  held?: string;
};

export const shoulders = { near: [-74, 228], far: [74, 224] } as const;

/** Half of how wide a sleeve is. */
const SHOULDER = 24;
const ELBOW = 17;
const CUFF = 40;

/** The rim of a sleeve that is nearer to us. */
const RIM = 'M-41 -2C-35 19 35 19 41 -2L39 9C31 31 -31 31 -39 9Z';

/** Where a hand is seen: in the mouth of its sleeve, and beyond it. */
const OUTSIDE = 'M-40 0C-32 20 32 20 40 0L300 0V-300H-300V0Z';

/** A limb between two places, as wide at its ends as said; always drawn the same way round, so that limbs unite. */
function limb([x1, y1]: Spot, [x2, y2]: Spot, from: number, to: number): string {
  const long = Math.hypot(x2 - x1, y2 - y1) || 1;
  const [nx, ny] = [-(y2 - y1) / long, (x2 - x1) / long];
  const side = (sign: number) =>
    Array.from({ length: 13 }, (_, i): Point => {
      const t = i / 12;
      const wide = sign * (from + (to - from) * t ** 2.4);
      return [x1 + (x2 - x1) * t + nx * wide, y1 + (y2 - y1) * t + ny * wide];
    });
  return polygon([...side(-1), ...side(1).reverse()]);
}

/** What of a shape the light from above and from our right doesn't reach. */
const beyond = (shape: string) =>
  path('M-999 -999H999V999H-999Z', { fill: '#FFFFFF' }) + place(path(shape, { fill: '#000000' }), { x: 9, y: -9 });

/** A sleeve with its hand. What lies before the hair is drawn a second time without the upper arm. */
export function arm(shoulder: Spot, { elbow, wrist, hand, turn, flip, held = '' }: Arm, isWhole = true): string {
  const along = (Math.atan2(wrist[0] - elbow[0], elbow[1] - wrist[1]) * 180) / Math.PI;
  const fore = limb(elbow, wrist, ELBOW, CUFF) + circle(...elbow, ELBOW);
  const sleeve = isWhole ? limb(shoulder, elbow, SHOULDER, ELBOW) + fore : fore;
  const way = { turn: turn ?? along, flip };
  const shown =
    hand && place(held + hands[hand](tones.skinShade), way) + place(hands[hand](tones.skin), { x: 3, y: -3, ...way });
  return group(
    {},
    path(sleeve, { fill: tones.sleeve }),
    path(sleeve, { fill: tones.sleeveShade, mask: beyond(sleeve) }),
    shown &&
      place(
        path(circle(0, 0, CUFF, 14), { fill: tones.gownShade }) +
          group({ clip: OUTSIDE }, place(shown, { turn: -along })) +
          path(RIM, { fill: tones.gold }),
        { x: wrist[0], y: wrist[1], turn: along },
      ),
  );
}
