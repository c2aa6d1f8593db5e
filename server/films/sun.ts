import { SKY, WATER } from '../drawing/relief';
import { glow } from './effects';
import type { Layer } from './lens';

/** The sun or the moon, as it comes up from behind the land or goes down there. */

export interface Orb {
  name: 'sun' | 'moon';
  isSetting: boolean;
}

/** How large it is, how far to the right, how far it rises and how high at most, by parts of the picture. */
const [LARGE, ACROSS, WAY, HIGHEST] = [0.085, 0.6, 0.34, 0.22];
/** `dark` is what is left of red, green and blue light before it has risen, `dusk` after it has set. */
const LOOKS = {
  sun: { disc: [255, 240, 200], halo: [255, 176, 96], dark: [0.5, 0.42, 0.6], dusk: [0.72, 0.56, 0.62] },
  moon: { disc: [240, 243, 252], halo: [170, 190, 240], dark: [0.55, 0.55, 0.62], dusk: [0.7, 0.7, 0.75] },
};

/**
 * Draws it into a place that is drawn without it, whose `ground` says where there are sky and water; `light` is where it
 * shines itself. Answers how much of the red, green and blue light there is by then.
 */
export function orbIn({ width, height }: Layer, ground: Uint8Array, { name, isSetting }: Orb) {
  const { disc, halo, dark, dusk } = LOOKS[name];
  const x = Math.round(width * ACROSS);
  let end = Math.round(height * 0.3);
  while (end < height - 1 && ground[end * width + x] === SKY) end++;
  const radius = height * LARGE;
  const from = end + radius * 1.2;
  const way = Math.min(height * WAY, from - height * HIGHEST);

  return (out: Buffer, light: Uint8Array, { part, time }: { part: number; time: number }) => {
    const up = isSetting ? 1 - part : part;
    const y = from - way * up;
    const frame = { data: out, width, height, left: 0, top: 0 };
    glow(frame, x, Math.min(y, end), radius * 6, halo, 0.34);
    glow(frame, x, Math.min(y, end), radius * 2.4, halo, 0.4);
    const shine = (at: number, share: number) => {
      for (let c = 0; c < 3; c++) out[at * 3 + c] = out[at * 3 + c]! + (disc[c]! - out[at * 3 + c]!) * share;
    };
    for (let row = Math.max(0, Math.floor(y - radius)); row < Math.min(height, y + radius); row++)
      for (let column = Math.floor(x - radius); column < x + radius; column++) {
        const at = row * width + column;
        const cover = Math.min(1, Math.max(0, radius - Math.hypot(column - x, row - y)));
        if (!cover || ground[at] !== SKY) continue;
        shine(at, cover);
        light[at] = 1;
      }
    // On water it lies as a path of light, which trembles.
    const seen = 0.62 * Math.min(1, up * 3);
    for (let row = end; row < height; row++) {
      const wave = Math.sin(row * 1.9 + time * 2.2) + Math.sin(row * 0.77 - time * 3.1);
      const half = (height * 0.045 + 0.2 * (row - end)) * (0.6 + 0.3 * wave);
      const middle = x + height * 0.012 * Math.sin(row * 0.9 + time * 1.7);
      for (let column = Math.max(0, Math.ceil(middle - half)); column < Math.min(width, middle + half); column++)
        if (ground[row * width + column] === WATER)
          shine(row * width + column, seen * (1 - Math.abs(column - middle) / half));
    }
    const gone = isSetting ? dusk : dark;
    return gone.map(one => one + (1 - one) * Math.min(1, up * 1.3));
  };
}
