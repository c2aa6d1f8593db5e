/*
 * Builds the SVG strings for the capelet, cape and poncho and reports how far down the cloth
 * reaches. Each mantle's outline starts at the neck, widens to clear elbows held out from the
 * body, and closes through a wavy hem. The same pass hands back tests for whether a hand or an
 * elbow lies above that hem. Whether a piece is drawn, and in what colour, is left to the on and
 * tone callbacks of the shared ClothesDrawingContext.
 */
import { fillAndOutlinePath, fillPath, OUTLINE_COLOUR, strokePath } from '../bodies/limbs';
import type { PersonMeasurements } from '../bodies/personMeasurements';
import type { Point } from '../bodies/pose';
import { mix, shade } from '../lib/colour';
import type { ClothingPieceName } from './wear';

/**
 * Drop from the lower shoulder to the hem, before scaling by k. Key order matters as well: MANTLES
 * follows it, so it sets which mantle is painted on top and whose colour is reported when several
 * are worn.
 */
const LONG = { capelet: 118, cape: 190, poncho: 292 };
type Mantle = keyof typeof LONG;
const MANTLES = Object.keys(LONG) as Mantle[];

export function drawShoulderCapes({ frame, tone, on, n, xy, nx, ny }: ClothesDrawingContext) {
  const { face, pose, at, l, r, k } = frame;
  const { colour } = face;
  const elbows = pose.arms.map(([one]) => at(one)) as [Point, Point];
  const mantle = (name: Mantle) => {
    const cloth = tone(name, shade(colour, 0.08));
    const long = LONG[name] * k;
    // Signed distance from the neck to one hem corner. The cloth flares by at least 0.3 of its
    // length past the shoulder, and by 34 units past the elbow when that elbow is high enough to
    // push it out. For a capelet at k = 1 with the shoulder 60 from the neck, the flare gives 60 +
    // 35.4 = 95.4; a raised elbow 90 out lifts that to 124.
    const reach = (i: 0 | 1, shoulder: Point) => {
      const side = i ? 1 : -1;
      const [ex, ey] = elbows[i];
      const out = Math.max(
        side * (shoulder[0] - nx) + long * 0.3,
        ey < ny + long + 60 * k ? side * (ex - nx) + 34 * k : 0,
      );
      return side * out;
    };
    const [a, b] = [nx + reach(0, l), nx + reach(1, r)];
    const foot = Math.max(l[1], r[1]) + long;
    // Control x that makes the side of the cloth bulge around an elbow lying under it. When the
    // elbow is above the shoulder or below the hem this returns nx, which loses in the Math.min
    // and Math.max of the outline because the shoulder-based values lie further out.
    const round = (i: 0 | 1) => {
      const [ex, ey] = elbows[i];
      const isUnder = ey > (i ? r : l)[1] && ey < foot;
      return isUnder ? ex + (i ? 40 : -40) * k : nx;
    };
    const wave = (b - a) / 6;
    // Six relative curves each advance by wave, so together they cover b - a and bring the path to
    // the right hem corner, where the following C segment takes over. The divisor in wave and this
    // length must change together.
    const hem = Array.from({ length: 6 }, (_, i) => `q${wave / 2} ${(i % 2 ? 4 : 22) * k} ${wave} 0`).join('');
    const split = nx + 14 * k;
    // A wedge from near the neck to just past the hem. The part runs from 0 at the left corner to
    // 1 at the right, and the root moves only 36% as far sideways as the foot, so folds fan out.
    const fold = (part: number, wide: number, colour: string) => {
      const x = a + (b - a) * part;
      const root = nx + (x - nx) * 0.36;
      return fillPath(
        `M${xy([root, ny + 40 * k])}Q${xy([x, ny + long * 0.5])} ${xy([x - wide * k, foot + 6 * k])}L${xy([x + wide * k, foot + 6 * k])}Q${xy([x + 6 * k, ny + long * 0.5])} ${xy([root, ny + 40 * k])}Z`,
        colour,
        0.9,
      );
    };
    const [dark, lit] = [shade(cloth, 0.22), mix(cloth, '#FFF4E6', 0.12)];
    return (
      fillAndOutlinePath(
        `M${n(-44, -12)}C${n(-60, 4)} ${xy([l[0] - 2 * k, l[1] - 26 * k])} ${xy([l[0] - 14 * k, l[1] + 14 * k])}C${xy([Math.min(l[0] - 26 * k, round(0)), l[1] + long * 0.4])} ${xy([Math.min(a + 4 * k, round(0)), foot - long * 0.3])} ${xy([a, foot])}` +
          `${hem}C${xy([Math.max(b - 4 * k, round(1)), foot - long * 0.3])} ${xy([Math.max(r[0] + 26 * k, round(1)), r[1] + long * 0.4])} ${xy([r[0] + 14 * k, r[1] + 14 * k])}C${xy([r[0] + 2 * k, r[1] - 26 * k])} ${n(64, 4)} ${n(48, -14)}Q${n(4, 30)} ${n(-44, -12)}Z`,
        cloth,
      ) +
      fold(0.1, 9, dark) +
      fold(0.24, 8, lit) +
      fold(0.38, 8, dark) +
      fold(0.74, 9, dark) +
      fold(0.9, 7, lit) +
      (name === 'poncho'
        ? ''
        : strokePath(`M${xy([split, ny + 26 * k])}L${xy([split + 8 * k, foot + 8 * k])}`, 4, OUTLINE_COLOUR, 0.6))
    );
  };
  const drawing = MANTLES.map(name => on(name, () => mantle(name))).join('');
  // Here on serves as a presence test: it gives back the name if the piece is worn and an empty
  // string otherwise. The longest worn mantle wins; with none worn the length is 0 and foot falls
  // level with the lower shoulder.
  const long = Math.max(0, ...MANTLES.map(name => (on(name, () => name) ? LONG[name] : 0)));
  const foot = Math.max(l[1], r[1]) + long * k;
  // A hand still counts as out up to 64 units below the hem, while the elbow test allows no such
  // margin.
  const isOut = (i: 0 | 1) => at(pose.arms[i][1])[1] < foot + 64 * k;
  const isOnElbow = (i: 0 | 1) => elbows[i][1] < foot;
  // Takes the first worn mantle in MANTLES order. The 'cape' fallback means callers get a colour
  // even when no mantle is worn.
  const cloth = tone(MANTLES.find(name => on(name, () => name)) ?? 'cape', shade(colour, 0.08));
  return { drawing, isOut, isOnElbow, foot, cloth };
}

/**
 * Shared by the mantle and neckwear drawing. The coordinates given to n are offsets from (nx, ny)
 * in unscaled units, whereas xy expects a finished point, so scaling by k must be done before
 * calling xy but not before calling n.
 */
export interface ClothesDrawingContext {
  frame: PersonMeasurements;
  tone: (name: ClothingPieceName, usual: string) => string;
  on: (name: ClothingPieceName, draw: () => string) => string;
  xy: (point: Point) => string;
  n: (x: number, y: number) => string;
  nx: number;
  ny: number;
}
