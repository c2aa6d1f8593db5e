import { palette } from '@/constants/palette';
import { createIntermediateColors } from './gradientColors';

const channel = (hex: string) => {
  const value = Number.parseInt(hex, 16) / 255;
  return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
};
export const computeLuminance = (colour: string) =>
  0.2126 * channel(colour.slice(1, 3)) + 0.7152 * channel(colour.slice(3, 5)) + 0.0722 * channel(colour.slice(5, 7));

const MIN_TEXT_LUMINANCE = 0.24;

export const lightenForText = (colour: string) =>
  createIntermediateColors(colour, palette.white, 12).find(tint => computeLuminance(tint) >= MIN_TEXT_LUMINANCE) ??
  palette.white;

const MAX_BACKGROUND_LUMINANCE = 0.18;

export const darkenForWhiteText = (colour: string) =>
  createIntermediateColors(colour, palette.black, 12).find(
    shade => computeLuminance(shade) <= MAX_BACKGROUND_LUMINANCE,
  ) ?? palette.black;
