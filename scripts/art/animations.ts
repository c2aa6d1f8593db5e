/*
 * Produces the looping Lottie animations from functions that turn a moment of the loop, `part`,
 * into a pose. `loop` has such a function drawn over a number of frames, and the list at the end
 * ties each result to its file, doing the work only when `make` is called. Poses at 0 and 1 must
 * match, or the animation jumps when it starts again.
 */
import { createDotLottieFile, createLottieAnimation } from '../../art/lib/lottie';
import { circle } from '../../art/lib/path';
import type { PobbinPose } from './pobbin';
import { drawAnimatedPobbin } from './pobbin';

/**
 * One full wave for each loop; a shift of 0.25 starts it at its peak.
 */
const wave = (part: number, shift = 0) => Math.sin((part + shift) * 2 * Math.PI);
const hill = (part: number, shift = 0) => Math.max(0, wave(part, shift));
/** Rises smoothly from 0 to 1 between two moments of the loop. */
const ramp = (part: number, from: number, to: number) => {
  // Moments outside the range are held at 0 or 1. A quarter of the way gives 0.0625 * 2.5, about
  // 0.16, so the start is gentle.
  const t = Math.min(1, Math.max(0, (part - from) / (to - from)));
  return t * t * (3 - 2 * t);
};

/**
 * Halving `part` and dropping the sign gives one hop in a loop, highest at 0.5. `squash` goes from
 * 0.13 on the ground to -0.05 at the top, and the feet are half a loop apart.
 */
const run = (part: number): PobbinPose => ({
  facing: 48,
  hop: 15 * Math.abs(wave(part / 2)) ** 0.8,
  squash: 0.13 * (1 - Math.abs(wave(part / 2))) ** 2 - 0.05 * Math.abs(wave(part / 2)),
  lean: 9 + 2 * wave(part * 2),
  ears: 16 + 12 * wave(part * 2, 0.12),
  feet: [
    [17 * wave(part, 0.25), 9 * hill(part)],
    [17 * wave(part, 0.75), 9 * hill(part, 0.5)],
  ],
});

/**
 * The body rises twice in a loop, once for each foot. The blink peaks at 0.85; its condition cuts
 * out the other waves that the factor 5 would bring.
 */
const walk = (part: number): PobbinPose => ({
  facing: 46,
  hop: 2.5 * Math.abs(wave(part)),
  squash: 0.05 * (1 - Math.abs(wave(part))),
  lean: 4 * wave(part),
  ears: 4 + 5 * wave(part * 2, 0.15),
  feet: [
    [10 * wave(part, 0.25), 6 * hill(part)],
    [10 * wave(part, 0.75), 6 * hill(part, 0.5)],
  ],
  blink: hill((part - 0.8) * 5) * (part > 0.8 && part < 0.9 ? 1 : 0),
});

const spin = (part: number): PobbinPose => ({
  facing: part * 360,
  hop: 5 * Math.abs(wave(part)),
  squash: 0.05 * (1 - Math.abs(wave(part))),
  ears: 0,
});

/**
 * Turns to -34 by 0.2, holds, swings over to 34 by 0.5, holds again and is back at 0 by 0.92. Both
 * blinks fall within the holds.
 */
const look = (part: number): PobbinPose => ({
  facing: -34 * (ramp(part, 0.08, 0.2) - ramp(part, 0.38, 0.5)) + 34 * (ramp(part, 0.38, 0.5) - ramp(part, 0.78, 0.92)),
  squash: 0.03 * wave(part * 3),
  ears: 5 * wave(part * 2),
  blink: Math.max(
    hill((part - 0.28) * 8) * Number(part > 0.28 && part < 0.34),
    hill((part - 0.64) * 8) * Number(part > 0.64 && part < 0.7),
  ),
});

const wide = { width: 650, height: 540, rate: 24 };
const middle = { x: 325, y: 360, scale: 3.5 };
/**
 * A frame with another width than `wide` gets the position meant for 400 by 400, so a new size
 * needs its own.
 */
const loop = (name: string, frames: number, stance: (part: number) => PobbinPose, frame = wide): object =>
  createLottieAnimation(name, {
    ...frame,
    parts: drawAnimatedPobbin(frames, stance, frame.width === wide.width ? middle : { x: 200, y: 262, scale: 2.85 }),
  });
const ink = () =>
  createLottieAnimation('ink', {
    width: 36,
    height: 18,
    rate: 24,
    parts: [0, 1, 2].map(drop => ({
      name: `drop ${drop + 1}`,
      shapes: [{ d: circle(0, 0, 2.5), paint: '#D5BBF7' }],
      poses: Array.from({ length: 28 }, (_, frame) => {
        // Each drop follows the one before by 0.16 of the loop, about 4.5 of 28 frames, and rests
        // for half of the loop.
        const height = hill(frame / 28, -0.16 * drop);
        return { x: 8 + 10 * drop, y: 12 - 6 * height, opacity: 0.45 + 0.55 * height };
      }),
    })),
  });
const json = (animation: object) => Buffer.from(JSON.stringify(animation));

export const generatedAnimationFiles: { file: string; make: () => Buffer }[] = [
  { file: 'lotties/pobbin-run-right.json', make: () => json(loop('pobbin-run-right', 14, run)) },
  { file: 'lotties/pobbin-walk-right.json', make: () => json(loop('pobbin-walk-right', 24, walk)) },
  { file: 'lotties/ink.json', make: () => json(ink()) },
  {
    file: 'lotties/pobbin-look.json',
    // 72 frames at 24 a second make a loop of 3 seconds.
    make: () => json(loop('pobbin-look', 72, look, { width: 400, height: 400, rate: 24 })),
  },
  {
    file: 'lotties/pobbin-spin.lottie',
    make: () =>
      createDotLottieFile('pobbin-spin', loop('pobbin-spin', 20, spin, { width: 400, height: 400, rate: 30 })),
  },
];
