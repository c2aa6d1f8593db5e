import { place } from '../../../art/lib/svg';
import { type Bearing, half, halfBehind } from '../people/near';
import { held } from './holding';
import { insert } from './insert';
import { done, sway } from './kit';
import type { Player, Scene, Shown } from './stage';

/** Faces from near by: one that tells what somebody feels, or two that look at each other. */

export interface Sitter extends Bearing {
  one: Player;
  x?: number;
  /** Lower than the others, as whoever is small or sits. */
  low?: number;
  /** Beside the ordinary size. */
  size?: number;
  /** They look to the left. */
  flip?: boolean;
  /** Of all of them, in degrees. */
  lean?: number;
}

const [NECK_X, EYES] = [500, 462];
/** Half of what is seen, up and down, where 620 are to each side. */
const halfHigh = ({ top, side }: Pick<Scene, 'top' | 'side'>) => top / (top > side * 2.2 ? 1.62 : 1.8);

/** Whoever is alone fills the picture. */
const SIZES = [0.6, 0.6, 0.46, 0.36, 0.31];

/** What is in their hand all the time, as large as hands are there. */
export function inHand({ players }: Pick<Scene, 'players'>, one: Player, tool?: string): string | undefined {
  const id = players.indexOf(one);
  const thing = players.find(
    ({ part, thing: drawn, high }) => drawn && part.heldBy === id && part.wornBy === undefined && high < 0.5,
  );
  const given = thing ?? (tool && ({ name: tool } as Parameters<typeof held>[0]));
  return given ? place(held(given).drawing, { scale: 1.7 }) : undefined;
}

/** So large that no picture ends below them, with their eyes above the middle. */
export function seated(scene: Scene, { one, x = 0, low = 0, size = 1, flip, lean = 0, ...bearing }: Sitter, count = 1) {
  const high = halfHigh(scene);
  const scale = Math.max(SIZES[count] ?? 0.3, count === 1 ? high / 1180 : high / 1900) * size;
  const y = -0.27 * high + low;
  const seconds = scene.time * scene.seconds;
  const drawing = half(one.look!.described!, {
    seconds,
    isLitBehind: (scene.lit === 'right') === Boolean(flip),
    ...bearing,
  });
  return place(`<g transform="translate(${-NECK_X} ${-EYES})">${drawing}</g>`, {
    x,
    y,
    scale,
    flip,
    turn: flip ? -lean : lean,
  });
}

/** Somebody whose back is before us: one sees to whom it is said. */
export function shoulderOf(scene: Scene, { look }: Player, side = 1) {
  const high = halfHigh(scene);
  const drawing = `<g transform="translate(${-NECK_X} ${-EYES})">${halfBehind(look!.described!)}</g>`;
  const y = 0.12 * high + 6 * sway(scene.time, 1);
  return place(drawing, { x: side * 470, y, scale: 0.74 * Math.max(1, high / 640), flip: side > 0 });
}

/** A face that has changed by then: it starts, and comes to rest. */
export function popped(time: number, at: number, strength = 1) {
  const own = done(time, at, at + 0.16);
  return own <= 0 || own >= 1 ? 0 : Math.sin(own * Math.PI) * strength;
}

export const portraits = (scene: Scene, sitters: readonly Sitter[], before = '', zoom = 1): Shown =>
  insert(scene, sitters.map(one => seated(scene, one, sitters.length)).join('') + before, { zoom });
