import { hide } from '../../../assets/src/world/hide';
import type { Beast } from './beasts';
import type { At } from './hair';
import { earOf, muzzleOf, placedAt, skullLimbs } from './heads';

/** Tufts all around the head, and the face before them. */
export function ruffOf({ nose, ears, muzzle }: Beast, at: At, colour: string) {
  const tufts = Array.from({ length: 13 }, (_, i) => {
    const way = (i / 13) * 2 * Math.PI;
    const [dx, dy] = [Math.cos(way), Math.sin(way)];
    const joints = placedAt(at, [
      [-0.42, 0.22, 0.9],
      [-0.42 + dx * 0.9, 0.25 + dy * 0.95, 0.42],
      [-0.5 + dx * 1.5, 0.34 + dy * 1.62, 0.05],
    ]);
    return { joints, near: i % 2 ? 5 : 0 };
  });
  const face = [...skullLimbs(at, nose), ...earOf(at, ears)];
  return (
    hide({ limbs: tufts, fill: colour, soft: 6 }) +
    hide({ limbs: face, fill: at.coat, marks: muzzleOf(at, nose, muzzle), over: tufts })
  );
}
