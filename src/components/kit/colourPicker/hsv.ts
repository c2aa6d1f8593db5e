/** Hue in degrees; saturation and value from 0 to 1. */
export interface HsvColour {
  h: number;
  s: number;
  v: number;
}

/** Returns null if the text is not six hexadecimal digits. */
export function hexToHsv(text: string | null | undefined): HsvColour | null {
  // The hash is optional; forms with three or eight digits don't match.
  const digits = /^#?([0-9a-f]{6})$/i.exec(text ?? '')?.[1];
  if (!digits) return null;
  const rgb = Number.parseInt(digits, 16);
  const [red, green, blue] = [rgb >> 16, (rgb >> 8) & 255, rgb & 255].map(channel => channel / 255) as [
    number,
    number,
    number,
  ];
  const v = Math.max(red, green, blue);
  const spread = v - Math.min(red, green, blue);
  // Black has a v of 0, and dividing by it would give NaN.
  return { h: hueOf(red, green, blue, v, spread), s: v > 0 ? spread / v : 0, v };
}

/**
 * Red, green and blue as the strongest channel stand for 0, 120 and 240 degrees; the other two
 * shift that by up to 60. For #ff0080 this is about -30, which wraps to 330. Greys have no spread
 * and get 0.
 */
function hueOf(red: number, green: number, blue: number, max: number, spread: number) {
  if (!spread) return 0;
  if (max === red) return (60 * ((green - blue) / spread) + 360) % 360;
  return 60 * (max === green ? (blue - red) / spread + 2 : (red - green) / spread + 4);
}

export function hsvToHex({ h, s, v }: HsvColour): string {
  const channel = (offset: number) => {
    // The remainder makes a hue of 360 equal to 0. For h 210, s 0.6 and v 0.95, blue has k 4.5 and
    // keeps 0.95 (f2), while red has k 2.5 and drops to 0.38 (61).
    const k = (offset + h / 60) % 6;
    const share = v - v * s * Math.max(0, Math.min(k, 4 - k, 1));
    return Math.round(share * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${channel(5)}${channel(3)}${channel(1)}`;
}
