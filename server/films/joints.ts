import { builds, type PoseName, posed } from '../../assets/src/world/body';
import type { Build } from '../../assets/src/world/people';

/** Where the hand and the mouth of somebody are, in parts of how tall they are, from between their feet. */

interface Spot {
  x: number;
  y: number;
}

/** Whoever has something in their hand on the way holds it before them. */
const CARRIED = [196, -600] as const;

export function jointsOf(pose: PoseName, phase: number, build: Build = 'slim'): { hand: Spot; mouth: Spot } {
  const { neck, arms, nod = 0 } = posed(pose, phase);
  const { wide, stoop, head } = builds[build];
  const isChild = build === 'child';
  const tall = isChild ? 0.5 : builds[build].tall;
  const at = ([x, y]: readonly [number, number]): Spot => ({
    x: (x * (isChild ? 0.7 : 0.6 + wide * 0.4)) / 1000,
    y: (y * tall) / 1000,
  });
  const hand = at(pose === 'walk' || pose === 'run' ? CARRIED : arms[1][1]);
  const throat = at(neck);
  const size = isChild ? 0.4 : 0.35 * head;
  return {
    hand: { x: hand.x + (stoop * 0.5) / 1000, y: hand.y },
    mouth: {
      x: throat.x + (stoop * 0.7 + 6 + 85 * size + nod) / 1000,
      y: throat.y + (stoop * 0.4 + (isChild ? 62 : 28) - 258 * size) / 1000,
    },
  };
}
