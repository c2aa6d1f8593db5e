/*
 * Gives finished frames the colours of a mood. gradedAs works out once how light each pixel of a
 * given size stays, and returns a function that changes frame after frame with it. Frames must
 * hold three bytes a pixel and have exactly that width and height.
 */
import { table } from '../../kit/table';
import type { Mood } from './mood';

/** The light and the colours in which a film of some mood is seen. */

interface Grade {
  /** How much colour is left. */
  colour: number;
  /**
   * Stretches values away from 128 above 1, and draws them towards it below.
   */
  contrast: number;
  /** How much of the red, green and blue. */
  gains: readonly [number, number, number];
  /** How much darker the corners are. */
  corners: number;
}

const GRADES = table<Readonly<Record<Mood, Grade>>>({
  grey: { colour: 0, contrast: 1.15, gains: [1, 1, 1], corners: 0.35 },
  noir: { colour: 0, contrast: 1.4, gains: [0.96, 0.96, 0.98], corners: 0.6 },
  old: { colour: 0.4, contrast: 0.92, gains: [1.12, 1.0, 0.78], corners: 0.5 },
  cosy: { colour: 1.08, contrast: 1, gains: [1.08, 1, 0.86], corners: 0.3 },
  sad: { colour: 0.6, contrast: 1, gains: [0.82, 0.9, 1.02], corners: 0.4 },
  eerie: { colour: 0.55, contrast: 1.15, gains: [0.72, 0.82, 0.86], corners: 0.75 },
  epic: { colour: 0.94, contrast: 1.12, gains: [1.02, 1, 0.98], corners: 0.5 },
  drawn: { colour: 1.25, contrast: 1.06, gains: [1.02, 1.02, 1.02], corners: 0 },
  dreamy: { colour: 0.95, contrast: 0.86, gains: [1.1, 1.02, 1.08], corners: 0.12 },
  red: { colour: 0.7, contrast: 1.15, gains: [1.12, 0.56, 0.54], corners: 0.6 },
  blue: { colour: 0.7, contrast: 1.05, gains: [0.62, 0.82, 1.2], corners: 0.45 },
  green: { colour: 0.7, contrast: 1.05, gains: [0.68, 1.1, 0.68], corners: 0.45 },
  pink: { colour: 0.85, contrast: 0.95, gains: [1.15, 0.84, 1.0], corners: 0.2 },
  purple: { colour: 0.8, contrast: 1.05, gains: [0.92, 0.68, 1.18], corners: 0.45 },
  gold: { colour: 0.9, contrast: 1, gains: [1.16, 0.96, 0.64], corners: 0.35 },
  neon: { colour: 1.35, contrast: 1.15, gains: [1.06, 0.8, 1.2], corners: 0.45 },
});

/** Colours frames of one size. */
export function gradedAs(mood: Mood, width: number, height: number) {
  const { colour, contrast, gains, corners } = GRADES[mood];
  const light = new Float32Array(width * height);
  for (let row = 0, i = 0; row < height; row++)
    for (let column = 0; column < width; column++, i++) {
      // 0 in the middle and 1 in a corner, so with corners at 0.75 a quarter of the light is left
      // there.
      const far = ((column / width - 0.5) ** 2 + (row / height - 0.5) ** 2) * 2;
      light[i] = 1 - corners * far ** 1.4;
    }
  return (frame: Buffer) => {
    for (let i = 0, at = 0; at < frame.length; i++, at += 3) {
      // Taken before the loop below overwrites the three bytes it is made from.
      const grey = 0.3 * frame[at]! + 0.59 * frame[at + 1]! + 0.11 * frame[at + 2]!;
      for (let c = 0; c < 3; c++) {
        const own = grey + (frame[at + c]! - grey) * colour;
        const value = (128 + (own - 128) * contrast) * gains[c]! * light[i]!;
        // A Buffer keeps the low eight bits, so 257 would turn up as 1, a dark speck in a bright
        // place.
        frame[at + c] = Math.min(255, Math.max(0, value));
      }
    }
    // The same buffer that came in, changed in place.
    return frame;
  };
}
