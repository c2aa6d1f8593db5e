const brightnessOf = (r: number, g: number, b: number) => 0.3 * r + 0.59 * g + 0.11 * b;

/** How strongly the background's colour tints a character, from 0 to 1. */
const COLOURED = 0.26;
const LIT = 0.45;

/**
 * Factors for red, green and blue with which a character is drawn, so that it fits the light of the background image.
 */
export function computeCharacterTintFromBackground(pixels: ArrayLike<number>, channels: 3 | 4 = 3): number[] {
  const sum = [0, 0, 0];
  let weight = 0;
  for (let i = 0; i < pixels.length; i += channels) {
    const rgb = [pixels[i]! / 255, pixels[i + 1]! / 255, pixels[i + 2]! / 255] as const;
    // Bright pixels count more, because they light the scene.
    const part = 0.2 + brightnessOf(...rgb);
    for (let c = 0; c < 3; c++) sum[c]! += rgb[c]! * part;
    weight += part;
  }
  const mean = sum.map(value => Math.max(0.004, value / weight)) as [number, number, number];
  const brightness = brightnessOf(...mean);
  const power = Math.min(1.05, Math.max(0.74, (brightness / LIT) ** 0.4));
  return mean.map(value => power * (1 - COLOURED + COLOURED * Math.min(1.6, value / brightness)));
}
