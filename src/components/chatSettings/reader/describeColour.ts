/*
 * Puts a colour into words from its HSV values, testing for black, white and grey before any hue
 * is looked up.
 */
import { hexToHsv } from '@/components/kit/colourPicker/hsv';

/** Maximum hue, in degrees, of each colour name. */
const HUES = [
  [15, 'red'],
  [42, 'orange'],
  [70, 'yellow'],
  [160, 'green'],
  [195, 'turquoise'],
  [255, 'blue'],
  [290, 'violet'],
  [345, 'pink'],
  [360, 'red'],
] as const;

export function describeColour(colour: string) {
  const { h, s, v } = hexToHsv(colour) ?? { h: 0, s: 0, v: 0 };
  if (v < 0.06) return { hue: 'black' } as const;
  if (s < 0.12) return { hue: v > 0.95 ? 'white' : 'grey' } as const;
  // The first end not below h wins: 15 is red, 16 is orange, 350 is red again.
  const [, hue] = HUES.find(([end]) => h <= end)!;
  return { hue, shade: v < 0.5 ? 'dark' : s < 0.5 ? 'pale' : undefined } as const;
}
