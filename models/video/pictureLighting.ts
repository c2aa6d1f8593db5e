import { clamp } from '../../art/lib/light';
import type { MainArea } from '../artist/looking/mainArea';
import { easeInOut, progressWithin } from './easing';
import type { LampName } from './videoEffects';

type Colour = readonly [number, number, number];

export interface PictureLighting {
  /**
   * Factors for red, green and blue at a point of the picture, which is also given as a point of the frame. The fourth
   * number is how much the own colours fade in the light, from 0 to 1.
   */
  gainsAt: (u: number, v: number, frameX: number, frameY: number) => readonly [...Colour, number];
}

interface Lamp {
  /** Colour of the light on the left and on the right, and of the dark rest. */
  lit: readonly [Colour, Colour];
  dark: Colour;
  grey: number;
  /** Distance at which the light ends, as a share of the picture. */
  reach: number;
}

const WARM: Colour = [1.3, 0.9, 0.54];
const STREET: Colour = [1.2, 1, 0.72];
const COLD: Colour = [1.08, 1.06, 0.98];
const WHITE: Colour = [1.1, 1.06, 0.96];
const LAMPS: Record<LampName, Lamp> = {
  fire: { lit: [WARM, WARM], dark: [1.1, 0.84, 1], grey: 0.42, reach: 0.27 },
  street: { lit: [STREET, STREET], dark: [0.8, 0.88, 1.2], grey: 0.2, reach: 0.3 },
  fridge: { lit: [COLD, COLD], dark: [0.74, 0.86, 1.3], grey: 0.2, reach: 0.36 },
  spotlight: { lit: [WHITE, WHITE], dark: [0.9, 0.92, 1.2], grey: 0.1, reach: 0.3 },
  neon: {
    lit: [
      [1.16, 0.9, 1.08],
      [0.88, 1.02, 1.14],
    ],
    dark: [0.95, 0.9, 1.16],
    grey: 0.15,
    reach: 0.5,
  },
};
/** Average brightness of the lit and of the dark parts, from 0 to 255. */
const [LIT, DARK] = [135, 32];
/** A gentle finish for pictures without a lamp. */
const [NEAR, FAR, VIGNETTE] = [1.06, 0.96, 0.22];
/** Position of the open fridge in the artist's kitchen. */
const FRIDGE_X = 0.86;

/** Light falls on the main figures, and the edges of the frame are darker. It never changes, so nothing flickers. */
export function createPictureLighting(
  { data }: { data: Uint8Array },
  { left, right, top, low }: MainArea,
  name?: LampName,
): PictureLighting {
  const middle = (left + right) / 2;
  const centre = { x: name === 'fridge' ? (middle + FRIDGE_X) / 2 : middle, y: top + (low - top) * 0.42 };
  const lamp = name && LAMPS[name];
  let sum = 0;
  for (let i = 1; i < data.length; i += 99) sum += data[i]!;
  const mean = sum / Math.ceil(data.length / 99);
  const [bright, dim] = lamp ? [clamp(LIT / mean, 1.25, 2.1), clamp(DARK / mean, 0.22, 0.85)] : [NEAR, FAR];
  const reach = lamp?.reach ?? 0.4;
  const [wide, high] = [reach + (right - left) / 4, 1.5 * reach + (low - top) / 6];
  return {
    gainsAt(u, v, frameX, frameY) {
      const near = Math.exp(-(((u - centre.x) / wide) ** 2) - ((v - centre.y) / high) ** 2);
      const edge = easeInOut(progressWithin(Math.hypot(frameX - 0.5, frameY - 0.5), 0.3, 0.8));
      const gain = (c: 0 | 1 | 2) => {
        const lit = lamp ? lamp.lit[0][c] + (lamp.lit[1][c] - lamp.lit[0][c]) * clamp(u) : 1;
        const dark = dim * (lamp?.dark[c] ?? 1);
        return (dark + (bright * lit - dark) * near) * (1 - VIGNETTE * edge);
      };
      return [gain(0), gain(1), gain(2), (lamp?.grey ?? 0) * near];
    },
  };
}
