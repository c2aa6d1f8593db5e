import { place } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { type Frame, framedAs, frameOf } from '../adventure/frame';

/**
 * Pictures of the night are composed in a square from -450 to 450, whatever the shape of the film is: more of the place is seen
 * around it, to the sides or above and below.
 */
interface Square {
  frame: Frame;
  /** In seconds. */
  now: number;
  told: string;
  from: Scene['from'];
}

export const squareOf = (scene: Scene): Square => {
  const frame = frameOf(scene);
  return { frame, now: frame.now, told: frame.told, from: scene.from };
};

interface Aim {
  push?: number;
  at?: readonly [number, number];
  glow?: string;
  shake?: number;
  /** How near the camera has come by now, and to what. */
  near?: number;
  /** Where nothing happens above, the middle of a tall picture is higher. */
  up?: number;
}

export function composed(
  { frame }: Square,
  drawing: string,
  { push, at = [0, 0], glow, shake, near = 1, up = 0 }: Aim = {},
): Shown {
  const size = Math.min(frame.wide, frame.high) / 450;
  const put = (one: string) =>
    place(one, {
      x: -at[0] * size * (near - 1),
      y: -at[1] * size * (near - 1) + (frame.isTall ? up * size : 0),
      scale: size * near,
    });
  return {
    ...framedAs(frame, put(drawing), { push, at: [at[0] * size, at[1] * size], glow: glow && put(glow), shake }),
    // It has its own night.
    isLit: true,
  };
}
