import { palette } from '@/constants/palette';
import { createIntermediateColors } from './gradientColors';

const channel = (hex: string) => {
  const value = Number.parseInt(hex, 16) / 255;
  return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
};
export const computeLuminance = (colour: string) =>
  0.2126 * channel(colour.slice(1, 3)) + 0.7152 * channel(colour.slice(3, 5)) + 0.0722 * channel(colour.slice(5, 7));

/** Minimum luminance of text on the application's dark background. */
const READABLE = 0.24;

/** Returns the colour, lightened if it is too dark for text. */
export const lightenForText = (colour: string) =>
  createIntermediateColors(colour, palette.white, 12).find(tint => computeLuminance(tint) >= READABLE) ?? palette.white;

/** Maximum luminance of a background for white text. */
const DARK = 0.18;

/** Returns the colour, darkened if white text would not be readable on it. */
export const darkenForWhiteText = (colour: string) =>
  createIntermediateColors(colour, palette.black, 12).find(shade => computeLuminance(shade) <= DARK) ?? palette.black;
