/*
 * Draws a shawl as two separate strings, a darker drape for the back and two wool panels for the
 * front, so that a caller can put other drawing between them. Each panel hangs from the neck over
 * a shoulder to a point beside the upper arm, and pushing the shawl back shortens and parts the
 * panels but leaves the drape as it is. Without a shawl in the person's wear, both strings are
 * empty.
 */
import { fillAndOutlinePath, fillPath, pointBetween } from '../bodies/limbs';
import type { PersonMeasurements } from '../bodies/personMeasurements';
import type { Point } from '../bodies/pose';
import { mix, shade } from '../lib/colour';
import { drapeCloakFromArms } from './drape';

const WOOL = '#A8524A';

export function drawShawl(
  { face, pose, at, neck, hip, l, r, k, girth }: PersonMeasurements,
  isPushedBack: boolean,
): { back: string; front: string } {
  if (!face.wear?.includes('shawl')) return { back: '', front: '' };
  const { shawl: colour = WOOL } = face;
  const [nx, ny] = neck;
  const side = (shoulder: Point, i: 0 | 1) => {
    const out = i ? 1 : -1;
    const [ax, ay] = pointBetween(shoulder, at(pose.arms[i][0]), isPushedBack ? 0.5 : 0.86);
    // Multiplying by out lets one Math.max pick the outermost x on either side: for side 0, an arm
    // at -70 and a shoulder at -50 give -70, then 34 girths more. The second maximum keeps the
    // edge well below the shoulder even when the arm is raised.
    const arm: Point = [
      out * Math.max(out * ax, out * shoulder[0]) + out * 34 * girth,
      Math.max(ay + (isPushedBack ? 0 : 30) * k, shoulder[1] + (isPushedBack ? 56 : 96) * k),
    ];
    const inner: Point = [nx + out * (isPushedBack ? 56 : 26) * k, arm[1] + (isPushedBack ? 16 : 52) * k];
    // The throat points lie 8k past a shared centre on the opposite side, so the panels cross by
    // 16k, with panel 1 on top.
    const throat: Point = [nx + 6 * k - out * 8 * k, ny + 66 * k];
    const d =
      `M${throat[0]} ${throat[1]}C${nx + out * 30 * k} ${ny + 34 * k} ${nx + out * 40 * k} ${ny + 10 * k} ${nx + out * 40 * k} ${ny - 16 * k}` +
      `C${nx + out * 62 * k} ${ny - 4 * k} ${shoulder[0] + out * 4 * k} ${shoulder[1] - 22 * k} ${shoulder[0] + out * 20 * k} ${shoulder[1] + 6 * k}` +
      `C${shoulder[0] + out * 34 * k} ${shoulder[1] + 40 * k} ${arm[0]} ${arm[1] - 60 * k} ${arm[0]} ${arm[1]}` +
      `Q${(arm[0] + inner[0]) / 2} ${arm[1] + 44 * k} ${inner[0]} ${inner[1]}Q${nx + out * 30 * k} ${ny + 120 * k} ${throat[0]} ${throat[1]}Z`;
    const fold = (part: number, tone: string) => {
      const foot = pointBetween(arm, inner, part);
      return fillPath(
        `M${nx + out * 46 * k} ${ny + 22 * k}Q${pointBetween(shoulder, foot, 0.5)[0]} ${pointBetween(shoulder, foot, 0.4)[1]} ${foot[0]} ${foot[1] + 8 * k}L${foot[0] - out * 16 * k} ${foot[1] + 12 * k}Q${pointBetween(shoulder, foot, 0.5)[0] - out * 14 * k} ${pointBetween(shoulder, foot, 0.5)[1]} ${nx + out * 46 * k} ${ny + 22 * k}Z`,
        tone,
        0.9,
      );
    };
    return fillAndOutlinePath(d, colour) + fold(0.3, shade(colour, 0.2)) + fold(0.66, mix(colour, '#FFF4E6', 0.14));
  };
  return {
    back: drapeCloakFromArms({
      colour: shade(colour, 0.14),
      from: l,
      to: r,
      hip,
      foot: hip[1] + 70 * k,
      girth: k * 0.62,
    }),
    front: side(l, 0) + side(r, 1),
  };
}
