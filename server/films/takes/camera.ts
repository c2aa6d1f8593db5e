import { mix } from './kit';
import type { Player, Scene, Shown, View } from './stage';

/**
 * Where the camera stands before people. Eyes of a grown person are 458 above the ground, their shoulders 386, their hips 257.
 */
export interface Framing {
  /** In the middle of the picture, across. */
  x?: number;
  /** How much farther up it is than usual. */
  up?: number;
  /** How near: the whole body, from the knees, from the waist, from the chest, or the face. */
  size: Size;
  /** How much nearer it comes until the end. */
  nearer?: number;
}

const SIZES = {
  whole: [-275, 1.45],
  knees: [-330, 1.75],
  waist: [-385, 2.15],
  chest: [-420, 2.9],
  face: [-445, 4],
} as const satisfies Record<string, readonly [y: number, zoom: number]>;
export type Size = keyof typeof SIZES;

/** Whoever is tallest of these is in the picture with all of their head. */
export function framed(scene: Scene, people: readonly Player[], { x = 0, up = 0, size, nearer = 1.08 }: Framing): View {
  const high = Math.max(0.55, ...people.map(one => (one.isPerson ? one.high : 0.55)));
  const [y, zoom] = SIZES[size];
  // A tall picture has room above and below, and little beside them.
  const half = scene.top / (scene.top > scene.side * 2.2 ? 1.62 : 1.8);
  const reach = (people.length > 1 ? 120 + 95 * people.length : 150) * high;
  const near = Math.min((zoom * half) / (450 * high), (scene.side * 0.96) / reach);
  return { x, y: (y - up) * high, zoom: near * mix(1, nearer, scene.time), isExact: true };
}

export const shot = (scene: Scene, drawing: string, people: readonly Player[], framing: Framing): Shown => ({
  drawing,
  view: framed(scene, people, framing),
  isNear: framing.size === 'chest' || framing.size === 'face',
  isAlone: true,
});
