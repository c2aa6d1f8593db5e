import { shade } from '../../../../../art/lib/colour';
import { framed, isClose } from '../../framing';
import { fill, many, rect } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';

/** Things as they are looked at: small ones on a table, or on the ground, and each so near that it fills the picture. */

/** By whatever is told of it: what it happens to, or who does it. */
export const subjectOf = ({ to, by, what }: Scene) =>
  [...to, ...by, what].find(one => one && !one.isPerson) ?? to[0] ?? by[0];
export const isSmall = ({ high, wide, tall }: Player) => high < 0.62 && wide < tall * 4;

/** What it stands on, as large beside it as a table. */
export function boardFor({ isIndoors, setting }: Scene, size: number) {
  if (!isIndoors) return '';
  const wood = /\b(?:lab|ship|hospital|space|clinic)/.test(setting) ? '#9AA6B4' : '#7E5238';
  return (
    rect(-9 * size, 0, 18 * size, 7 * size, shade(wood, 0.24)) +
    rect(-9 * size, 0, 18 * size, size * 0.36, wood) +
    many(7, 7, ({ between }) =>
      fill(
        `M${between(-4, 3) * size} ${between(0.06, 0.28) * size}h${between(0.5, 1.4) * size}v${size * 0.012}h${-size}Z`,
        shade(wood, 0.14),
      ),
    )
  );
}

interface Looked {
  /** Beside its own height, above the ground. */
  high?: number;
  wide?: number;
  fill?: number;
  push?: number;
  glow?: string;
}

/** All of it, with as much air around it as what happens needs. */
export function lookedAt(
  scene: Scene,
  one: Player,
  drawing: string,
  { high = 1.3, wide = 1.5, fill = 0.72, push = 0.1, glow }: Looked = {},
): Shown {
  const view = framed(scene, {
    left: -one.wide * wide * 0.5,
    right: one.wide * wide * 0.5,
    high: one.tall * high,
    fill,
    push,
  });
  const size = Math.max(one.tall, one.wide * 0.6);
  return {
    drawing: (isSmall(one) ? boardFor(scene, size) : '') + drawing,
    glow,
    // What lies on a table is seen a little from above.
    view: isSmall(one) && scene.isIndoors ? { ...view, y: view.y + (scene.top * 0.1) / view.zoom } : view,
    isNear: isClose(view) || (isSmall(one) && scene.isIndoors),
    isAlone: true,
  };
}
