import type { Cover } from './covers';
import { type FaceName, faces } from './faces';
import { Canvas } from './light';
import { stand } from './portrait';
import { air } from './scenery';

/** Where somebody stands in a wide picture who stands at `x`, `y` in an upright one. */
export const widened = ({ x, y, size }: { x: number; y: number; size: number }) => ({
  x: 0.66 + (x - 0.5) * 0.62,
  y: 0.245 + (y - 0.54) * 0.25,
  size: size * 0.5,
});

/** The scene of a cover with its people before it; the farthest of them is drawn first. */
export function compose(cover: Cover, width: number, height: number, { people = true, drift = true } = {}) {
  const canvas = new Canvas(width, height);
  const wide = width > height;
  cover.scene(canvas, canvas.depth, wide ? 0.56 : 1);
  if (drift && cover.air) air(canvas, ...cover.air);
  if (people)
    for (const { face, flip, ...upright } of [...(cover.people ?? [])].reverse())
      stand(canvas, faces[face as FaceName], { ...(wide ? widened(upright) : upright), flip }, cover.lit);
  if (drift && cover.air && people) {
    const [what, colour, { count = 100, ...rest } = {}] = cover.air;
    air(canvas, what, colour, { ...rest, count: Math.round(count * 0.3), seed: 77 });
  }
  canvas.bloom(0.45);
  return canvas;
}
