import { type PoseName, posed } from '../../assets/src/world/body';
import type { Build } from '../../assets/src/world/people';
import { lipsOn, measured } from '../../assets/src/world/stature';

/** Where the hand and the mouth of somebody are, in parts of how tall they are, from between their feet. */

interface Spot {
  x: number;
  y: number;
}

/** Whoever has something in their hand on the way holds it before them. */
const CARRIED = [196, -600] as const;

export function jointsOf(pose: PoseName, phase: number, build: Build = 'slim'): { hand: Spot; mouth: Spot } {
  const stance = posed(pose, phase);
  const { at, neckOf, head } = measured(build);
  const [hx, hy] = at(pose === 'walk' || pose === 'run' ? CARRIED : stance.arms[1][1]);
  const [nx, ny] = neckOf(stance);
  const [lx, ly] = lipsOn(head);
  return {
    hand: { x: hx / 1000, y: hy / 1000 },
    mouth: { x: (nx + lx + (stance.nod ?? 0)) / 1000, y: (ny + ly - 8) / 1000 },
  };
}
