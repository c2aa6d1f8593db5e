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
  // A narrow picture has to show both of two.
  const room = people.length > 1 ? Math.min(1, scene.side / 640) : 1;
  return { x, y: (y - up) * high, zoom: (zoom / high) * room * mix(1, nearer, scene.time) };
}

export const shot = (scene: Scene, drawing: string, people: readonly Player[], framing: Framing): Shown => ({
  drawing,
  view: framed(scene, people, framing),
  isNear: framing.size === 'chest' || framing.size === 'face',
  isAlone: true,
});
