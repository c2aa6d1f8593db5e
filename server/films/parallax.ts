import { fbm, noise } from '../../assets/src/world/light';
import { type Depths, nearAt, WATER } from '../drawing/relief';
import { erupting } from './eruption';
import { type Layer, mixIn } from './lens';
import { type Orb, orbIn } from './sun';
import type { View } from './views';

/** A place in which near things pass far ones as the camera moves. */

/** From where to where it goes past a place in which nothing happens, by parts of the width. */
const [ASIDE, FROM, TO] = [0.016, 0.91, 0.83];
/** How much more of its way is seen right before it than far off. */
const [SIDEWAYS, INWARDS] = [2.2, 0.6];

/** Slowly on and on, a little to one side and nearer. */
export function passing(way: number, isLeft: boolean): View {
  const side = isLeft ? -1 : 1;
  const zoom = FROM + (TO - FROM) * way;
  // Towers are not to lose their tops.
  return { zoom, x: side * ASIDE * (2 * way - 1), y: -0.4 * (1 - zoom) };
}

/** How high a volcano is drawn, by parts of the picture's height. */
const CRATER = 0.33;

interface Sky {
  isMisty?: boolean;
  isErupting?: boolean;
  orb?: Orb;
}

/** Things that stand about as far away, and what is behind them as far as it will be seen. */
interface Sheet {
  near: number;
  /** Four bytes a pixel. */
  data: Uint8Array;
  left: number;
  right: number;
  top: number;
  low: number;
}

const SHEETS = 7;

/** Takes a picture apart by how near everything is, and shows it from where the camera is by then. */
export function deepened(
  layer: Layer,
  { near, falls, width: w, height: h }: Depths,
  { isMisty, orb, isErupting }: Sky = {},
) {
  const { data, width, height } = layer;
  const level = new Uint8Array(width * height);
  const ground = new Uint8Array(width * height);
  const sums = Array.from({ length: SHEETS + 1 }, () => ({ sum: 0, count: 0 }));
  for (let row = 0, i = 0; row < height; row++)
    for (let column = 0; column < width; column++, i++) {
      const one = near[Math.floor((row * h) / height) * w + Math.floor((column * w) / width)]!;
      ground[i] = Math.min(one, WATER + 1);
      if (one <= WATER) continue;
      const own = 1 + Math.min(SHEETS - 1, Math.floor((one / 256) * SHEETS));
      level[i] = own;
      sums[own]!.sum += one / 255;
      sums[own]!.count++;
    }
  const sheets = sums.flatMap(({ sum, count }, own) =>
    own && !count ? [] : sheetOf(layer, level, own, own ? sum / count : 0),
  );

  const slope = near[Math.floor(0.45 * h) * w + Math.floor(w / 2)]! / 255;
  const drawOrb = orb && orbIn(layer, ground, orb);

  return ({ x, zoom }: View, { part, time }: { part: number; time: number }): Layer => {
    const light = drawOrb && new Uint8Array(width * height);
    let gains: readonly number[] | undefined;
    const out = Buffer.alloc(data.length);
    const [aside, nearer] = [x * SIDEWAYS * width, (1 - zoom) * INWARDS];
    const [across, down] = [width / 2, height / 2];
    let veils = isMisty ? 0 : VEILS.length;
    for (const [i, sheet] of sheets.entries()) {
      // Before anything that stands there.
      if (i === 1) gains = drawOrb?.(out, light!, { part, time });
      // Between what is far and what is near lies the mist.
      for (; veils < VEILS.length && i && sheet.near > VEILS[veils]![0]; veils++)
        veiled(out, width, height, VEILS[veils]!, part);
      const own = 1 + nearer * sheet.near;
      const rowAt = (py: number) => down + (py - down) * own;
      const columnAt = (px: number) => across + (px - aside * sheet.near - across) * own;
      const [from, till] = i
        ? [Math.max(0, Math.floor(rowAt(sheet.top))), Math.ceil(rowAt(sheet.low + 1))]
        : [0, height];
      const [left, right] = i
        ? [Math.max(0, Math.floor(columnAt(sheet.left))), Math.ceil(columnAt(sheet.right + 1))]
        : [0, width];
      for (let row = from; row < Math.min(height, till); row++) {
        let [size, n] = [1 / own, sheet.near];
        let py = down + (row - down) * size;
        // The ground comes nearer from row to row.
        for (let turn = 0; !i && turn < 4; turn++) {
          n = nearAt(py / height);
          size = 1 / (1 + nearer * n);
          py = down + (row - down) * size;
        }
        py = Math.min(height - 1.001, Math.max(0, py));
        const y0 = Math.floor(py);
        const wave = (py / height) * (160 / (0.3 + n));
        const swell = i
          ? 0
          : height * 0.009 * (0.25 + n) * (Math.sin(wave + 2.3 * time) + Math.sin(0.43 * wave - 1.7 * time));
        for (let column = left; column < Math.min(width, right); column++) {
          const still = across + (column - across) * size + aside * n;
          const isWater = swell && ground[y0 * width + Math.min(width - 1, Math.max(0, Math.round(still)))] === WATER;
          const px = Math.min(width - 1.001, Math.max(0, isWater ? still + swell : still));
          const x0 = Math.floor(px);
          const from = (y0 * width + x0) * 4;
          mixIn(out, (row * width + column) * 3, sheet.data, width, from, px - x0, py - y0, 1);
          if (
            falls &&
            sheet.data[from + 3] &&
            falls[Math.floor((y0 * h) / height) * w + Math.floor((x0 * w) / width)]
          ) {
            // White water, long and fast.
            const foam = 70 * (noise((x0 / width) * 150, (y0 / height) * 7 - time * 5.5, 3) - 0.45);
            for (let c = 0, at = (row * width + column) * 3; c < 3; c++, at++)
              out[at] = Math.min(255, Math.max(0, out[at]! + foam));
          }
          if (light && i && sheet.data[from + 3]) light[row * width + column] = 0;
        }
      }
    }
    if (sheets.length === 1) gains = drawOrb?.(out, light!, { part, time });
    if (isErupting) {
      const size = 1 + nearer * slope;
      const top = down + (CRATER * height - down) * size;
      erupting({ data: out, width, height, left: 0, top: 0 }, across - aside * slope * size, top, time);
    }
    for (; veils < VEILS.length; veils++) veiled(out, width, height, VEILS[veils]!, part);
    // The sun itself is never dark.
    if (gains)
      for (let i = 0, at = 0; at < width * height; at++)
        for (let c = 0; c < 3; c++, i++) out[i] = out[i]! * (light![at] ? 1 : gains[c]!);
    return { ...layer, data: out };
  };
}

type Veil = readonly [behind: number, foot: number, thick: number, speed: number];
/** What stands nearer than that is before it; where it lies, by parts of the height, how thick and how fast it is. */
const VEILS: readonly Veil[] = [
  [0, 0.6, 0.66, 0.5],
  [0.3, 0.7, 0.46, 0.9],
  [0.7, 0.9, 0.24, 1.5],
];
const MIST = [206, 214, 224];

/** Banks of mist, which drift by. */
function veiled(out: Buffer, width: number, height: number, [, foot, thick, speed]: Veil, part: number) {
  const step = 4;
  const columns = Math.ceil(width / step) + 1;
  const shares = new Float32Array(columns);
  for (let row = 0; row < height; row++) {
    const v = row / height;
    const band = Math.exp(-(((v - foot) / (v < foot ? 0.3 : 0.11)) ** 2));
    if (band < 0.02) continue;
    for (let i = 0; i < columns; i++) {
      const u = ((i * step) / height) * 1.3 + part * speed;
      shares[i] = Math.min(0.92, thick * band * (0.35 + 1.1 * fbm(u, v * 5, Math.round(foot * 100), 3)));
    }
    for (let column = 0, to = row * width * 3; column < width; column++) {
      const i = Math.floor(column / step);
      const share = shares[i]! + (shares[i + 1]! - shares[i]!) * ((column % step) / step);
      for (let c = 0; c < 3; c++, to++) out[to] = out[to]! + (MIST[c]! - out[to]!) * share;
    }
  }
}

/** So many pixels beside an edge still have something of its colour. */
const EDGE = 2;
/** So far a thing goes on behind a nearer one, by parts of the width. */
const BEHIND = 0.025;

/** What is hidden by nearer things goes on behind them as it was beside them. */
function sheetOf({ data: picture, width, height }: Layer, level: Uint8Array, own: number, near: number): Sheet {
  const data = new Uint8Array(width * height * 4);
  const sheet: Sheet = { near, data, left: width, right: 0, top: height, low: 0 };
  const [before, isFilled] = [new Int32Array(width), new Uint8Array(width)];
  const isHidden = (row: number, column: number) => {
    const at = row * width + column;
    return (
      level[at]! > own ||
      (column >= EDGE && level[at - EDGE]! > own) ||
      (column < width - EDGE && level[at + EDGE]! > own) ||
      (row >= EDGE && level[at - EDGE * width]! > own) ||
      (row < height - EDGE && level[at + EDGE * width]! > own)
    );
  };
  for (let row = 0; row < height; row++) {
    const start = row * width;
    for (let column = 0, last = -1; column < width; column++) {
      if (!isHidden(row, column)) last = column;
      before[column] = last;
    }
    for (let column = width - 1, next = -1; column >= 0; column--) {
      const last = before[column]!;
      if (last === column) next = column;
      const isNext = last < 0 || (next >= 0 && next - column < column - last);
      const from = start + (isNext ? next : last);
      // A whole row of leaves hides the sky as it is above them.
      const isLost = last < 0 && next < 0;
      const isFar = own > 0 && Math.abs(from - start - column) > BEHIND * width;
      const isThere = isLost ? !own : level[from] === own && !isFar;
      const wasFilled = isFilled[column];
      isFilled[column] = isThere && last !== column ? 1 : 0;
      if (!isThere) continue;
      const to = (start + column) * 4;
      for (let c = 0; c < 3; c++) {
        const above = row ? data[to - width * 4 + c]! : picture[(start + column) * 3 + c]!;
        const beside = isLost ? above : picture[from * 3 + c]!;
        // Nothing small is drawn out to a line.
        data[to + c] = isFilled[column] && wasFilled ? above + (beside - above) * 0.15 : beside;
      }
      data[to + 3] = 255;
      if (column < sheet.left) sheet.left = column;
      if (column > sheet.right) sheet.right = column;
      if (row < sheet.top) sheet.top = row;
      sheet.low = row;
    }
  }
  return sheet;
}
