/*
 * Gives finished frames the look of a medium by changing their bytes in place, three to a pixel
 * and row by row. Each texture is made in two steps: the outer function takes the size and
 * prepares what depends on it alone, and the inner one is then called for every frame. texturedAs
 * chooses the texture, and its result should be kept as long as the size stays the same. Puppets
 * have no texture, as their look comes from holding frames.
 */
import { scattered } from './effects';
import type { Medium } from './medium';

/** What a film is made in is seen on every frame: grain, lines of a tape, strokes of a brush. */

/** What stays the same all through a film is worked out once. */
type Texture = (width: number, height: number) => (frame: Buffer, time: number) => void;

/** So many frames are one picture where somebody moves puppets for each. */
export const heldFor = (medium: Medium | undefined) => (medium === 'puppets' ? 2 : 1);

/**
 * Takes the offset of a pixel's first byte, not its number. The weights add up to 1, so the result
 * stays within 0 to 255.
 */
const lightOf = (data: Uint8Array, at: number) => 0.3 * data[at]! + 0.59 * data[at + 1]! + 0.11 * data[at + 2]!;

/** Grain, a light that is never steady, dust, and now and then a scratch. */
const film: Texture = (width, height) => (frame, time) => {
  // Grain, light and dust change twelve times per unit of time; frames within one tick get the
  // same ones.
  const tick = Math.floor(time * 12);
  const light = 0.95 + 0.09 * scattered(tick * 3.7);
  let noise = (tick * 7919 + 1) | 0;
  for (let at = 0; at < frame.length; at += 3) {
    noise = (noise * 1103515245 + 12345) & 0x7fffffff;
    // Five bits of the noise, moved to -15 to 16. All three channels get the same value, so the
    // grain is grey and doesn't tint the picture.
    const grain = ((noise >> 12) & 31) - 15;
    for (let c = 0; c < 3; c++) frame[at + c] = Math.min(255, Math.max(0, frame[at + c]! * light + grain));
  }
  // Without the check on x, a speck at the right edge would go on at the left of the next row.
  const paint = (x: number, y: number, value: number, share: number) => {
    if (x < 0 || y < 0 || x >= width || y >= height) return;
    for (let c = 0, at = (y * width + x) * 3; c < 3; c++) frame[at + c] = frame[at + c]! * (1 - share) + value * share;
  };
  for (let i = 0; i < 2; i++) {
    // A scratch keeps its place for a third of a unit of time and only trembles by the tick; the
    // 17 keeps the two from moving as one.
    const slow = Math.floor(time * 3) + i * 17;
    if (scattered(slow * 5.1) < 0.4) continue;
    const x = Math.floor(width * scattered(slow * 2.3) + 2 * scattered(tick + i));
    for (let y = 0; y < height; y++) paint(x, y, 235, 0.35);
  }
  for (let i = 0; i < 6; i++) {
    const [x, y] = [Math.floor(width * scattered(tick * 9.1 + i)), Math.floor(height * scattered(tick * 4.3 + i * 7))];
    const size = Math.ceil((height / 240) * (1 + 2 * scattered(tick + i * 3)));
    for (let dy = 0; dy < size; dy++) for (let dx = 0; dx < size; dx++) paint(x + dx, y + dy, i % 2 ? 20 : 240, 0.7);
  }
};

/** Lines, colours that run to the side, and a band of noise that goes down. */
const tape: Texture = (width, height) => (frame, time) => {
  const run = Math.max(2, Math.round(width / 220));
  const band = ((time * 0.27) % 1) * height;
  const thick = Math.max(2, Math.round(height / 240));
  for (let row = 0; row < height; row++) {
    const start = row * width * 3;
    const isBand = Math.abs(row - band) < height * 0.018;
    const shift = isBand ? Math.round(run * 5 * scattered(row + Math.floor(time * 20))) : 0;
    const dark = Math.floor(row / thick) % 2 ? 0.82 : 1;
    // The row is copied because the red of each pixel comes from further left, where the frame has
    // already been overwritten.
    const line = Buffer.from(frame.subarray(start, start + width * 3));
    const at = (x: number, c: number) => line[Math.min(width - 1, Math.max(0, x + shift)) * 3 + c]!;
    for (let column = 0; column < width; column++) {
      const to = start + column * 3;
      const snow = isBand && scattered(column * 0.37 + row + time) > 0.82 ? 90 : 0;
      // Red is read from the left and blue from the right, so colours part at edges. The small
      // sums added keep black from being quite black.
      frame[to] = Math.min(255, at(column - run, 0) * dark * 0.96 + 8 + snow);
      frame[to + 1] = Math.min(255, at(column, 1) * dark + 6 + snow);
      frame[to + 2] = Math.min(255, at(column + run, 2) * dark + 12 + snow);
    }
  }
};

const PIXELS = 96;
/** Blocks of few colours. */
const pixels: Texture = (width, height) => frame => {
  const size = Math.max(2, Math.round(height / PIXELS));
  for (let top = 0; top < height; top += size)
    for (let left = 0; left < width; left += size) {
      const [low, right] = [Math.min(height, top + size), Math.min(width, left + size)];
      // The middle is clamped for blocks cut off at the edge. It still lies inside its own block,
      // so no block takes its colour from one already painted.
      const middle = (Math.min(height - 1, top + (size >> 1)) * width + Math.min(width - 1, left + (size >> 1))) * 3;
      // Leaves seven levels from 0 to 252: 100 becomes 84.
      const colour = [0, 1, 2].map(c => Math.min(255, Math.round(frame[middle + c]! / 42) * 42));
      for (let row = top; row < low; row++)
        for (let column = left, at = (row * width + left) * 3; column < right; column++)
          for (let c = 0; c < 3; c++) frame[at++] = colour[c]!;
    }
};

/**
 * Both from and spans are offsets in bytes, already multiplied by three, so that painting needs no
 * further reckoning.
 */
interface Stroke {
  /** Where its colour comes from. */
  from: number;
  tone: number;
  /** Where it begins and ends in each row. */
  spans: readonly number[];
}

/**
 * Lays one slanted ellipse in each cell of a grid. Its half length is 1.7 steps, so strokes reach
 * over their neighbours and leave few gaps; at a height of 1100 the step is 10 and the half length
 * 17.
 */
function strokesOn(width: number, height: number) {
  const strokes: Stroke[] = [];
  const step = Math.max(3, Math.round(height / 110));
  const [long, wide] = [step * 1.7, step * 0.62];
  let i = 0;
  for (let top = 0; top < height; top += step)
    for (let left = 0; left < width; left += step) {
      i++;
      const [x, y] = [left + step * scattered(i * 1.3), top + step * scattered(i * 2.9)];
      // The angle depends on a patch of 9 by 7 cells, not on the single stroke, so neighbours run
      // the same way.
      const turn =
        Math.PI * (0.18 + 0.5 * scattered(Math.floor(left / (step * 9)) * 3.1 + Math.floor(top / (step * 7))));
      const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
      const spans: number[] = [];
      for (let row = Math.max(0, Math.floor(y - long)); row <= Math.min(height - 1, y + long); row++) {
        const isCovered = (column: number) => {
          const [dx, dy] = [column - x, row - y];
          return ((dx * cos + dy * sin) / long) ** 2 + ((dy * cos - dx * sin) / wide) ** 2 <= 1;
        };
        const end = Math.min(width - 1, x + long);
        // An ellipse covers one unbroken run in a row, so its first column and the one after its
        // last describe it. Rows that it misses add nothing, which keeps spans in pairs.
        let first = Math.max(0, Math.floor(x - long));
        while (first <= end && !isCovered(first)) first++;
        let after = first;
        while (after <= end && isCovered(after)) after++;
        if (after > first) spans.push((row * width + first) * 3, (row * width + after) * 3);
      }
      const from = (Math.min(height - 1, Math.round(y)) * width + Math.min(width - 1, Math.round(x))) * 3;
      strokes.push({ from, tone: 0.93 + 0.14 * scattered(i * 4.7), spans });
    }
  return strokes;
}

/** Strokes that stay where they are on the paper, each in the colour that is there. */
const paint: Texture = (width, height) => {
  const strokes = strokesOn(width, height);
  return frame => {
    // Strokes overlap, so their colours come from a copy; otherwise a later stroke would pick up
    // the paint of an earlier one.
    const given = Buffer.from(frame);
    for (const { from, tone, spans } of strokes)
      for (let span = 0; span < spans.length; span += 2)
        for (let at = spans[span]!; at < spans[span + 1]!; at += 3)
          for (let c = 0; c < 3; c++)
            frame[at + c] = Math.min(255, frame[at + c]! * 0.25 + given[from + c]! * tone * 0.75 + 5);
  };
};

/** Lines where colours end, and hatching where it is dark, on paper. */
const pencil: Texture = (width, height) => {
  // Made once per size, so the paper stays still while the hatching moves.
  const paper = Float64Array.from({ length: width * height }, (_, i) => 246 - 8 * scattered(i * 0.77));
  const gap = Math.max(4, Math.round(height / 100));
  return (frame, time) => {
    const light = new Float32Array(width * height);
    for (let i = 0; i < light.length; i++) light[i] = lightOf(frame, i * 3);
    // It is drawn anew some times a second.
    const shift = Math.floor(time * 6) % 3;
    for (let row = 0, i = 0; row < height; row++)
      for (let column = 0; column < width; column++, i++) {
        // Compares with the pixel two further on. At the right and lower edge a pixel is compared
        // with itself, which gives no line.
        const right = column + 2 < width ? i + 2 : i;
        const below = row + 2 < height ? i + 2 * width : i;
        const edge = Math.abs(light[i]! - light[right]!) + Math.abs(light[i]! - light[below]!);
        // The darker the pixel, the wider the slanted line: with a gap of 10, light 0 hatches 5 of
        // 10 pixels, light 95 hatches 3, and from 190 on there is none.
        const isHatched = (column + row + shift) % gap < gap * 0.42 * (1 - light[i]! / 190);
        const left = paper[i]! - Math.min(200, edge * 2.6) - (isHatched ? 70 : 0);
        for (let c = 0; c < 3; c++) frame[i * 3 + c] = Math.max(34, left - c * 5);
      }
  };
};

/** Few flat colours, and dots where it is darker. */
const print: Texture = (width, height) => {
  const size = Math.max(4, Math.round(height / 90));
  /** How far each pixel is from the middle of its dot. */
  const far = Float64Array.from({ length: width * height }, (_, i) => {
    const [column, row] = [i % width, Math.floor(i / width)];
    // Every second column of dots is moved down by half a dot, so that they don't stand in a plain
    // grid.
    const down = (row + (Math.floor(column / size) % 2) * (size >> 1)) % size;
    return Math.hypot((column % size) / size - 0.5, down / size - 0.5);
  });
  return frame => {
    for (let i = 0, at = 0; i < far.length; i++) {
      // Has to be read before the loop below, which overwrites this pixel and moves on. Dots grow
      // as it gets darker: black reaches 0.62 from the middle, white has none.
      const isDot = far[i]! < 0.62 * (1 - lightOf(frame, at) / 255);
      for (let c = 0; c < 3; c++, at++) {
        // Six levels, 51 apart: 100 becomes 102, which is stored as 75 in a dot and 116 beside it.
        const flat = Math.round(frame[at]! / 51) * 51;
        frame[at] = Math.min(255, isDot ? flat * 0.74 : flat * 1.08 + 6);
      }
    }
  };
};

/** Light spreads softly from all that is bright. */
const anime: Texture = (width, height) => frame => {
  // The glow is worked out on a picture an eighth as wide and high, which makes the blur cheap and
  // wide.
  const part = 8;
  const [w, h] = [Math.ceil(width / part), Math.ceil(height / part)];
  let soft = new Float32Array(w * h * 3);
  for (let row = 0; row < h; row++)
    for (let column = 0; column < w; column++) {
      const from = (Math.min(height - 1, row * part + 4) * width + Math.min(width - 1, column * part + 4)) * 3;
      // Light up to 130 gives no glow and 255 gives all of it; 180 gives 0.4.
      const bright = Math.max(0, lightOf(frame, from) - 130) / 125;
      for (let c = 0; c < 3; c++) soft[(row * w + column) * 3 + c] = frame[from + c]! * bright;
    }
  // Averages along the rows and down the columns in turn, then again with a wider reach. Each pass
  // reads the last result and writes to a new array, so it never mixes old and new values.
  for (const [dx, dy] of [
    [1, 0],
    [0, 1],
    [2, 0],
    [0, 2],
  ] as const) {
    const [given, next] = [soft, new Float32Array(soft.length)];
    const at = (x: number, y: number, c: number) =>
      given[(Math.min(h - 1, Math.max(0, y)) * w + Math.min(w - 1, Math.max(0, x))) * 3 + c]!;
    for (let row = 0; row < h; row++)
      for (let column = 0; column < w; column++)
        for (let c = 0; c < 3; c++)
          next[(row * w + column) * 3 + c] =
            (at(column - dx, row - dy, c) + at(column, row, c) + at(column + dx, row + dy, c)) / 3;
    soft = next;
  }
  for (let row = 0, at = 0; row < height; row++)
    for (let column = 0; column < width; column++) {
      // The half puts each small pixel at the middle of its cell: column 4 falls on 0 and column
      // 12 on 1. Between them the four nearest are blended, so no blocks show.
      const [x, y] = [Math.max(0, column / part - 0.5), Math.max(0, row / part - 0.5)];
      const [left, top] = [Math.floor(x), Math.floor(y)];
      const [right, low] = [Math.min(w - 1, left + 1), Math.min(h - 1, top + 1)];
      for (let c = 0; c < 3; c++, at++) {
        const upper = soft[(top * w + left) * 3 + c]! * (1 - x + left) + soft[(top * w + right) * 3 + c]! * (x - left);
        const lower = soft[(low * w + left) * 3 + c]! * (1 - x + left) + soft[(low * w + right) * 3 + c]! * (x - left);
        const near = upper * (1 - y + top) + lower * (y - top);
        // Only ever brightens, and can't pass 255: a value of 100 with a glow of 200 becomes 151,
        // and without glow it stays 100.
        frame[at] = 255 - ((255 - frame[at]!) * (255 - 0.42 * near)) / 255;
      }
    }
};

/**
 * The type asks for an entry for each medium, so one without a texture has to say so.
 */
const TEXTURES: Readonly<Record<Medium, Texture | undefined>> = {
  film,
  tape,
  pixels,
  paint,
  pencil,
  print,
  anime,
  puppets: undefined,
};

/**
 * Gives undefined without a medium and for puppets, so the caller has to be ready to leave the
 * frame as it is.
 */
export const texturedAs = (medium: Medium | undefined, width: number, height: number) =>
  medium && TEXTURES[medium]?.(width, height);
