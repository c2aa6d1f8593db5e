/*
 * Builds one sleeved arm between a wrist and an elbow. Points are measured along that line, so
 * sleeve, folds and cuff follow wherever the two ends go. The hand is painted over the sleeve, and
 * the cuff over both, which hides the join.
 */
import type { HandName } from '../lib/face';
import { hand, hands } from '../lib/face';
import type { Spine } from '../lib/path';
import { stroke } from '../lib/path';
import { beam, group, path } from '../lib/svg';

/** A hand where its wrist is, turned by so many degrees; `elbow` is where its sleeve comes from. */
export type Arm = {
  hand: HandName;
  x: number;
  y: number;
  turn?: number;
  /**
   * Without it the hand is mirrored; the mirroring comes before the turn.
   */
  left?: boolean;
  elbow: [x: number, y: number];
};

export function arm({ hand: name, x, y, turn = 0, left = false, elbow: [ex, ey] }: Arm, skin: string): string {
  // Wrist and elbow must differ, or the divisions by this length give NaN.
  const reach = Math.hypot(ex - x, ey - y);
  // Part 0 is the wrist and 1 the elbow; `bend` shifts sideways. From 0,0 to 0,100, `along(0.6,
  // 66, 6)` gives -6,60.
  const along = (part: number, width: number, bend = 0): Spine[number] => [
    x + (ex - x) * part - ((ey - y) / reach) * bend,
    y + (ey - y) * part + ((ex - x) / reach) * bend,
    width,
  ];
  const sleeve = stroke([along(0.06, 32), along(0.24, 50, 2), along(0.6, 66, 6), along(1.1, 74)]);
  const fold = (from: number, to: number, bend: number) =>
    stroke([along(from, 0.6, bend * 0.5), along((from + to) / 2, 4.5, bend), along(to, 0.6, bend * 0.8)]);
  return group(
    {},
    path(sleeve, {
      fill: beam(['#FFFFFF', '#E6D6FA', '#A98BDD'], x - 30, y, x + 50, y + 130),
      stroke: '#8E6FC6',
      strokeWidth: 1.1,
    }),
    path(fold(0.1, 0.7, -12) + fold(0.14, 0.9, 9) + fold(0.3, 0.95, -3), { fill: '#9F80D4', opacity: 0.55 }),
    group({ transform: `translate(${x} ${y}) rotate(${turn}) scale(${left ? 1 : -1} 1)` }, hand(hands[name], skin)),
    path(stroke([along(0.02, 30), along(0.12, 37)]), {
      fill: beam(['#FFF0C8', '#F5B56A', '#C4694E'], x - 18, y, x + 18, y + 12),
      stroke: '#A35A45',
      strokeWidth: 0.8,
    }),
  );
}
