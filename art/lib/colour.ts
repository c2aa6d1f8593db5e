/*
 * Mixes, compares and deepens colours given as hex text. Most functions convert to OKLab, change
 * lightness or the two colour axes there, and convert back through fromLab, which cuts channels to
 * the range of the screen. The functions keep no state.
 */
import { palette } from '../../src/constants/palette';

type Lab = [number, number, number];

export const brandColours = {
  night: palette.navy[925],
  violet: palette.blue[500],
  iris: palette.blue[300],
  lilac: palette.blue[100],
  rose: palette.pink[200],
  magenta: palette.purple[475],
};

/**
 * Needs six hex digits. A short form such as #abc gives NaN, and digits after the sixth are
 * ignored.
 */
const channels = (colour: string) => {
  const hex = colour.replace('#', '');
  return [0, 2, 4].map(at => Number.parseInt(hex.slice(at, at + 2), 16) / 255) as Lab;
};
/**
 * The curve is a straight line near black and a power above it; 0.5 becomes about 0.214. The next
 * function is its inverse.
 */
export const srgbToLinear = (c: number) => (c <= 0.04045 ? c / 12.92 : ((c + 0.055) / 1.055) ** 2.4);
export const linearToSrgb = (c: number) => (c <= 0.0031308 ? c * 12.92 : 1.055 * c ** (1 / 2.4) - 0.055);

// Mixtures in OKLab keep their brightness and hue, while mixtures in RGB look grey.
function convertToOklab(colour: string): Lab {
  const [r, g, b] = channels(colour).map(srgbToLinear) as Lab;
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  return [
    0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s,
    0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s,
  ];
}

function fromLab([L, a, b]: Lab): string {
  const l = (L + 0.3963377774 * a + 0.2158037573 * b) ** 3;
  const m = (L - 0.1055613458 * a - 0.0638541728 * b) ** 3;
  const s = (L - 0.0894841775 * a - 1.291485548 * b) ** 3;
  const rgb = [
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ];
  // Mixtures and shifts can leave the range of sRGB, so channels are limited before rounding. The
  // padding keeps small values at two digits.
  const hex = (c: number) =>
    Math.round(Math.min(1, Math.max(0, linearToSrgb(c))) * 255)
      .toString(16)
      .padStart(2, '0');
  return `#${rgb.map(hex).join('')}`;
}

/**
 * An amount of 0 gives the first colour and 1 the second. Black and white at 0.5 give #636363,
 * since lightness is halved and not the channel values.
 */
export function mix(from: string, to: string, amount: number): string {
  const a = convertToOklab(from);
  const b = convertToOklab(to);
  return fromLab(a.map((value, i) => value + (b[i]! - value) * amount) as Lab);
}

/** Black and white differ by 1. */
export function colourDifference(one: string, other: string): number {
  const [a, b] = [convertToOklab(one), convertToOklab(other)];
  // The factor makes a difference in colour count more than an equal one in lightness.
  return Math.hypot(a[0] - b[0], (a[1] - b[1]) * 1.6, (a[2] - b[2]) * 1.6);
}

/**
 * Averages the colours weighted by their strength, so greys hardly count, and sets a fixed dark
 * lightness. An empty list gives a neutral dark grey, because the fallback of 1 prevents a
 * division by zero.
 */
export function darkDominantColour(colours: readonly string[]): string {
  const hues = colours.map(convertToOklab).map(([, a, b]) => ({ a, b, strength: Math.hypot(a, b) }));
  const total = hues.reduce((sum, { strength }) => sum + strength, 0) || 1;
  const middle = (at: 'a' | 'b') => hues.reduce((sum, hue) => sum + hue.strength * hue[at], 0) / total;
  const [a, b] = [middle('a'), middle('b')];
  // Limits the strength but keeps the hue: an average of 0.11 is halved, a weaker one than 0.055
  // stays as it is.
  const share = Math.min(1, MOST_DUSK / (Math.hypot(a, b) || 1));
  return fromLab([DUSK, a * share, b * share]);
}

const DUSK = 0.2;
const MOST_DUSK = 0.055;

export const shade = (colour: string, amount: number) => mix(colour, '#1C0F3F', amount);

export const tintColour = (colour: string, amount: number) => mix(colour, '#FFF3FA', amount);

/** The shadow is deeper and warmer, because a mixture with black would look grey. */
export function deepenColour(colour: string, amount: number): string {
  const [l, a, b] = convertToOklab(colour);
  // At an amount of 0.2 lightness falls to 80%, but the colour axes keep 91%, so the shadow stays
  // colourful. Warmth grows from 0 for grey to 1, which gives weak colours a cooler shadow and
  // strong warm ones a redder one.
  const [less, warmth] = [1 - amount * 0.45, Math.min(1, Math.hypot(a, b) / 0.08)];
  const isWarm = b > 0 && a > -0.03;
  return fromLab([
    l * (1 - amount),
    a * less + amount * (isWarm ? 0.01 + 0.05 * warmth : 0.01),
    b * less - amount * 0.04 * (1 - warmth),
  ]);
}

export const parseHexColour = (colour: string) =>
  channels(colour).map(c => Math.round(c * 255)) as [number, number, number];

export function colourWithOpacity(colour: string, opacity: number): string {
  const [r, g, b] = parseHexColour(colour);
  return `rgba(${r},${g},${b},${opacity})`;
}
