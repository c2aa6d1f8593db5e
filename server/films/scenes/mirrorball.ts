import { glow, scattered } from '../effects';
import type { Layer } from '../lens';

const HUES = [
  [255, 90, 180],
  [90, 214, 255],
  [255, 226, 110],
  [160, 120, 255],
  [110, 255, 180],
] as const;
const SPOTS = 34;

export const hasMirrorball = (setting: string) => /\b(?:disco|nightclub|dance ?floor)/.test(setting);

/** Spots of light that go round the room, and change with the beat. */
export function mirrorball(layer: Layer, time: number) {
  const { width, height } = layer;
  for (let i = 0; i < SPOTS; i++) {
    const x = ((((scattered(i * 3.7) + time * 0.07) % 1) + 1) % 1) * 1.1 - 0.05;
    const hue = HUES[(i + Math.floor(time * 2)) % HUES.length]!;
    const strength = 0.3 + 0.2 * Math.sin(time * 12 + i);
    glow(layer, x * width, scattered(i * 9.1) * height, height * (0.025 + 0.03 * scattered(i)), hue, strength);
  }
}
