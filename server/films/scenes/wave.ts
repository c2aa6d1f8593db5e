import { glow, scattered } from '../effects';
import type { Layer } from '../lens';

/** How high a wave is by then, and how much of that so far from its crest. */
export const crestAt = (part: number) => Math.sin(Math.min(1, part * 1.15) * Math.PI);
export const slopeAt = (away: number) => Math.exp(-away * away * (away < 0 ? 3.2 : 0.7));

const [DEEP, LIGHT, FOAM] = [
  [14, 58, 88],
  [58, 142, 166],
  [246, 251, 253],
] as const;
/** Its lip hangs over before it, around a hollow: where that is from the crest, by parts of its height, and how large. */
const LIP = { x: -0.16, y: 0.58, wide: 0.56, high: 0.47 };
const HOLLOW = { x: -0.46, y: 0.38, wide: 0.36, high: 0.36 };
const within = (x: number, y: number, { x: cx, y: cy, wide, high }: typeof LIP) =>
  Math.hypot((x - cx) / wide, (y - cy) / high);

/** How deep in it a place is, and how far from its outer side; it only breaks where it is high. */
function waterAt(x: number, y: number, steep: number): { depth: number; rim: number } {
  const body = (x < 0 ? Math.exp(-x * x * (3 + 5 * steep)) : slopeAt(x)) - y;
  const lip = y > 0.3 && x < 0.14 ? (1 - within(x, y, LIP)) * LIP.high - 0.4 * (1 - steep) : -1;
  const rim = Math.max(body, lip);
  const hollow = x < 0.1 && y > 0.06 ? (within(x, y, HOLLOW) - steep) * HOLLOW.high : 1;
  return { depth: Math.min(rim, hollow), rim };
}

/** As high as a house: it comes, breaks over whoever is there, and runs off. */
export function wave(layer: Layer, x: number, y: number, large: number, part: number) {
  const { data, width, height } = layer;
  const crest = x + width * (1.25 - 1.9 * part);
  const high = large * crestAt(part);
  if (high < 2) return;
  const steep = Math.min(1, (1.3 * high) / large);
  const foot = y + height * 0.1;
  const [from, to] = [Math.max(0, Math.floor(crest - 1.4 * large)), Math.min(width, Math.ceil(crest + 2.6 * large))];
  for (let row = Math.max(0, Math.floor(foot - high * 1.08)); row < Math.min(height, foot); row++) {
    const up = (foot - row) / high;
    // It comes out of the sea, and has no lower edge.
    const cover = Math.min(1, up * 5);
    for (let column = from; column < to; column++) {
      const away = (column - crest) / large;
      const { depth, rim } = waterAt(away, up + 0.015 * Math.sin(away * 23 + part * 40), steep);
      if (depth <= 0) continue;
      // The side that it turns to us before it breaks lies in its own shadow.
      const shade = Math.min(1, Math.max(0, 0.35 - 1.7 * away));
      const edge = (0.03 + 0.04 * shade) * (0.5 + scattered(Math.floor(away * 19) + Math.floor(up * 7) * 7));
      const foam = rim < edge ? 1 : rim < edge * 2 && scattered(column * 0.37 + row * 1.3) > 0.6 ? 0.6 : 0;
      // Water is drawn up in it, in lines that follow its back.
      const isLine = (rim * 8 + part * 2) % 1 < 0.14;
      const shine = Math.min(1, Math.max(0, up * 0.75 + (isLine ? 0.28 : 0) - 0.3 * shade));
      for (let c = 0, at = (row * width + column) * 3; c < 3; c++, at++) {
        const water = DEEP[c]! + (LIGHT[c]! - DEEP[c]!) * shine;
        data[at] = data[at]! + (water + (FOAM[c]! - water) * foam - data[at]!) * cover;
      }
    }
  }
  // What the wind tears off its crest.
  for (let i = 0; i < 70; i++) {
    const [side, rise] = [scattered(i), scattered(i * 3.7)];
    const [px, py] = [crest + (0.5 * side - 0.72) * large, foot - high * (0.72 + 0.42 * rise * side)];
    glow(layer, px, py, large * (0.008 + 0.014 * rise), [...FOAM], 0.8 * Math.min(1, high / large));
  }
}
