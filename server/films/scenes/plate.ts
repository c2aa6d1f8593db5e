import sharp from 'sharp';
import type { Shape } from '../../drawing/puppets';
import { glow, scattered } from '../effects';
import type { Layer } from '../lens';
import { puff } from '../puffs';
import type { Look } from './angle';
import { panoramaOf } from './panorama';
import { stamp } from './stamp';

/** The place behind everybody: it goes on to both sides, and above it is more sky. */

export interface Piece {
  shape: Shape;
  x: number;
  y: number;
  z: number;
  /** From one of them to the next. */
  every?: number;
}

export interface Plate {
  picture: Uint8Array;
  /** More of the same place, where somebody passes it. */
  others?: readonly Uint8Array[];
  /** What is built on it. */
  pieces: readonly Piece[];
  isIndoors: boolean;
  /** Its lower part is water, which moves. */
  isWet: boolean;
  moon?: Shape;
  /** It fills the sky behind everybody. */
  isMoonHuge?: boolean;
  /** It stands low over the water. */
  hasSun?: boolean;
  /** It comes up behind the window of a spaceship. */
  earth?: Shape;
  /** What trains draw behind them. */
  wagon?: Shape;
  /** Of everybody in the cast, what turns on them. */
  rotors?: readonly (readonly Shape[] | undefined)[];
  isFoggy?: boolean;
  /** All along the skyline. */
  isAblaze?: boolean;
}

/** Whatever is grey below the sky is white. */
export async function snowed(picture: Uint8Array): Promise<Uint8Array> {
  const { data, info } = await sharp(picture).removeAlpha().raw().toBuffer({ resolveWithObject: true });
  const { width, height, channels } = info;
  for (let at = Math.floor(height * 0.5) * width * channels; at < data.length; at += channels) {
    const [r, g, b] = [data[at]!, data[at + 1]!, data[at + 2]!];
    const colour = Math.max(r, g, b) - Math.min(r, g, b);
    const share = 0.86 * Math.max(0, 1 - Math.max(0, colour - 18) / 22);
    const light = Math.min(1, 0.55 + (r + g + b) / 700);
    for (const [c, white] of [236, 242, 252].entries())
      data[at + c] = data[at + c]! + (white * light - data[at + c]!) * share;
  }
  return sharp(data, { raw: { width, height, channels } }).png({ compressionLevel: 1 }).toBuffer();
}

/** As a room is seen where no lamp is lit. */
export const darkened = (picture: Uint8Array) =>
  sharp(picture)
    .removeAlpha()
    .toColourspace('srgb')
    .linear([0.3, 0.34, 0.5], [2, 4, 12])
    .png({ compressionLevel: 1 })
    .toBuffer();

const CLOUDS = 26;
/** How far leaves and clouds are moved, by parts of the picture's width. */
const SWAY = 0.0022;
/** A little beyond its ends a picture goes on as it came. */
const mirrored = (u: number) => {
  const round = u - 2 * Math.floor(u / 2);
  return round > 1 ? 2 - round : round;
};

export async function backdropOf(
  { picture, others, isIndoors, isWet, moon, isMoonHuge, hasSun }: Plate,
  width: number,
  height: number,
) {
  const pixelsOf = (one: Uint8Array) =>
    sharp(one).resize(width, height, { fit: 'cover' }).removeAlpha().toColourspace('srgb').raw().toBuffer();
  const land = others
    ? panoramaOf(await Promise.all([picture, ...others].map(pixelsOf)), width, height)
    : { data: await pixelsOf(picture), width, from: 0 };
  const { data, width: whole } = land;
  const isRound = others !== undefined;
  const ratio = width / height;
  // As it is drawn there: on Mars it isn't blue.
  const top = [0, 1, 2].map(c => {
    let sum = 0;
    for (let at = c; at < whole * 3; at += 3) sum += data[at]!;
    return sum / whole;
  });
  const isBright = top[0]! + top[1]! + top[2]! > 260;

  return (frame: Layer, view: Look & { unit: number; from: number; time: number; total: number }) => {
    const { zoom, unit } = view;
    const across = ((view.x - view.from) * unit) / ratio;
    const raised = view.y * unit;
    const out = frame.data;
    // Clouds drift, and what grows there is never quite still.
    const sway = isIndoors ? 0 : SWAY;
    const bends = Float32Array.from({ length: width * 2 }, (_, i) => {
      const u = (((i >> 1) + 0.5) / width - 0.5) / zoom + across;
      return i % 2 ? Math.cos(u * 17) : Math.sin(u * 17);
    });
    const turns = (2 * Math.PI * Math.max(1, Math.round(view.total / 2.4)) * view.time) / view.total;
    for (let row = 0; row < height; row++) {
      const v = view.row + ((row + 0.5) / height - 0.5) / zoom - raised;
      // Higher up the sky is deeper, and has no end.
      const above = v < 0 && !isIndoors ? Math.min(1, -v / 0.12) : 0;
      const colour = top.map(one => one * (1 - 0.5 * Math.min(1, Math.max(0, -v) / 2.6)));
      if (above === 1) {
        for (let column = 0, to = row * width * 3; column < width; column++)
          for (let c = 0; c < 3; c++) out[to++] = colour[c]!;
        continue;
      }
      const below = Math.abs(v > 1 ? 2 - v : v);
      const py = Math.max(0, Math.min(height - 1.001, below * height - 0.5));
      const swell = isWet && v > 0.6 ? 0.0035 * Math.min(1, (v - 0.6) * 8) * Math.sin(v * 90 + turns) : 0;
      const free = sway * Math.max(0, 1 - Math.abs(v - 0.35) * 2.6);
      const [bent, bowed] = [free * Math.cos(turns - v * 9), free * Math.sin(turns - v * 9)];
      const [y0, fy] = [Math.floor(py), py - Math.floor(py)];
      const y1 = Math.min(height - 1, y0 + 1);
      for (let column = 0, to = row * width * 3; column < width; column++, to += 3) {
        const u =
          0.5 +
          ((column + 0.5) / width - 0.5) / zoom +
          across +
          bent * bends[column * 2]! +
          bowed * bends[column * 2 + 1]!;
        const at = isRound ? (u + swell) * width + land.from : mirrored(u + swell) * width;
        const px = isRound ? at - whole * Math.floor(at / whole) : Math.min(width - 1.001, Math.max(0, at - 0.5));
        const [x0, fx] = [Math.floor(px), px - Math.floor(px)];
        const next = x0 + 1 < whole ? 3 : -3 * x0;
        const [a, b] = [(y0 * whole + x0) * 3, (y1 * whole + x0) * 3];
        for (let c = 0; c < 3; c++) {
          const upper = data[a + c]! + (data[a + next + c]! - data[a + c]!) * fx;
          const lower = data[b + c]! + (data[b + next + c]! - data[b + c]!) * fx;
          const own = upper + (lower - upper) * fy;
          out[to + c] = above ? own + (colour[c]! - own) * above : own;
        }
      }
    }
    if (hasSun) {
      const [x, y, size] = [width * 0.7, height * (0.5 + (0.49 - view.row + raised) * zoom), 0.09 * height * zoom];
      glow(frame, x, y, size * 5, [255, 206, 130], 0.4);
      disc(frame, x, y, size, [255, 244, 214]);
    }
    if (moon) {
      const [part, aside, up] = isMoonHuge ? [0.74, 0.06, 0.36] : [0.3, 0.24, 0.23];
      const size = (part * height) / moon.height;
      const [x, y] = [width * (0.5 + aside * zoom), height * (0.5 + (up - view.row + raised) * zoom)];
      glow(frame, x, y, height * (part + 0.1), [255, 246, 214], 0.45);
      stamp(frame, moon, { x, y, wide: size, high: size, turn: 0, isMirrored: false, seen: 1 });
    }
    if (raised > 0.3 && !isIndoors) cloudsAbove(frame, { ...view, raised, across }, isBright);
  };
}

function disc({ data, width, height }: Layer, x: number, y: number, radius: number, colour: readonly number[]) {
  for (let row = Math.max(0, Math.floor(y - radius)); row < Math.min(height, y + radius); row++)
    for (let column = Math.max(0, Math.floor(x - radius)); column < Math.min(width, x + radius); column++) {
      const cover = Math.min(1, Math.max(0, radius - Math.hypot(column - x, row - y)));
      for (let c = 0, at = (row * width + column) * 3; c < 3; c++, at++)
        data[at] = data[at]! + (colour[c]! - data[at]!) * cover;
    }
}

const STARS = 220;
function starsAbove(
  { data, width, height }: Pick<Layer, 'data' | 'width' | 'height'>,
  { zoom, row, raised, across }: Pick<Look, 'zoom' | 'row'> & { raised: number; across: number },
) {
  for (let i = 0; i < STARS; i++) {
    const x = Math.floor(width * (0.5 + (scattered(i * 1.7) * 1.4 - 0.7 - across * 0.1) * zoom));
    const y = Math.floor(height * (0.5 + (raised - row - 0.1 - 2.8 * scattered(i * 2.3 + 5)) * zoom));
    const size = scattered(i * 3.1) > 0.8 ? 2 : 1;
    for (let py = y; py < y + size; py++)
      for (let px = x; px < x + size; px++)
        if (px >= 0 && py >= 0 && px < width && py < height)
          for (let c = 0, at = (py * width + px) * 3; c < 3; c++, at++) data[at] = data[at]! + (245 - data[at]!) * 0.8;
  }
}

/** What somebody rises through. */
function cloudsAbove(
  { data, width, height }: Layer,
  { zoom, row, raised, across }: Look & { raised: number; across: number },
  isBright: boolean,
) {
  if (!isBright) starsAbove({ data, width, height }, { zoom, row, raised, across });
  const colour = isBright ? [250, 252, 255] : [74, 78, 96];
  for (let i = 0; i < CLOUDS; i++) {
    const v = -0.15 - 0.13 * i;
    const u = scattered(i * 3.7) * 1.5 - 0.25 - across * 0.2;
    for (let k = 0; k < 9; k++) {
      // High in the middle, and flat at both ends.
      const bulge = 1 - Math.abs(k - 4) / 5;
      const radius = height * zoom * (0.035 + 0.06 * bulge + 0.03 * scattered(i * 7 + k));
      const x = width * (0.5 + (u - 0.5 + (k - 4) * 0.03) * zoom);
      const y = height * (0.5 + (v + raised - row) * zoom) - radius * 0.6;
      puff({ data, width, height, left: 0, top: 0 }, x, y, radius, colour, 0.8);
    }
  }
}
