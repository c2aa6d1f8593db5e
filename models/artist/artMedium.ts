/*
 * Turns a finished picture into an imitation of an art medium, such as watercolour, clay or a
 * photo. Apart from 'pixels', which works on the encoded picture directly, a medium gets a reduced
 * copy as a raster of floats, computes a new raster from it and is scaled back to the requested
 * size. The media alternate between filters of sharp, which need a round trip through bytes, and
 * formulas for single pixels that compare the filtered copies at the same index. Therefore the
 * copies within one medium must keep the same width and height. Smooth noise and a shared grain
 * table supply the irregularities.
 */
import sharp from 'sharp';
import { clamp, dice, fractalNoise, smoothstep } from '../../art/lib/light';

type Medium =
  | 'watercolour'
  | 'painting'
  | 'ink'
  | 'sketch'
  | 'crayon'
  | 'papercut'
  | 'clay'
  | 'poster'
  | 'comic'
  | 'anime'
  | 'pixels'
  | 'photo';

/**
 * Rows run from the top, with red, green and blue next to each other. The pixel at x, y starts at
 * `(y * width + x) * 3`, and 1 is full brightness.
 */
interface Raster {
  width: number;
  height: number;
  data: Float32Array;
}

/**
 * The picture must already have the given width and height, because they are stored without being
 * compared with the buffer. Removing alpha and converting to sRGB gives the three channels that
 * the index arithmetic relies on.
 */
async function rasterOf(picture: sharp.Sharp, width: number, height: number): Promise<Raster> {
  const raw = await picture.removeAlpha().toColourspace('srgb').raw().toBuffer();
  const data = new Float32Array(raw.length);
  for (let i = 0; i < raw.length; i++) data[i] = raw[i]! / 255;
  return { width, height, data };
}

function pictureOf({ width, height, data }: Raster) {
  // The clamped array rounds and limits values, so a medium may overshoot: 1.06 becomes 270.3 and
  // is stored as 255 instead of wrapping round to a dark tone.
  const bytes = new Uint8ClampedArray(data.length);
  for (let i = 0; i < data.length; i++) bytes[i] = data[i]! * 255;
  return sharp(Buffer.from(bytes.buffer), { raw: { width, height, channels: 3 } });
}

/**
 * `by` must not change the size of the picture, because the old width and height are attached to
 * the result.
 */
const filtered = (raster: Raster, by: (picture: sharp.Sharp) => sharp.Sharp) =>
  rasterOf(by(pictureOf(raster)), raster.width, raster.height);

const greyAt = (data: Float32Array, i: number) => data[i]! * 0.3 + data[i + 1]! * 0.59 + data[i + 2]! * 0.11;

/**
 * `paint` gets the index of the red value and a position in picture widths. It may read neighbours
 * from the source, because results go into a separate array.
 */
function mapPixels(
  { width, height, data }: Raster,
  paint: (i: number, u: number, v: number) => readonly [number, number, number],
): Raster {
  const result = new Float32Array(data.length);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const i = (y * width + x) * 3;
      // Both coordinates are divided by the width, so that distances are equal in both directions.
      // In a picture of 800 by 600, `v` ends just below 0.75, which is why margins at the bottom
      // are measured from `height / width`.
      const tone = paint(i, x / width, y / width);
      result[i] = tone[0];
      result[i + 1] = tone[1];
      result[i + 2] = tone[2];
    }
  return { width, height, data: result };
}

const PAPER = [0.985, 0.97, 0.935] as const;
type Tone = readonly [number, number, number];
const between = (a: Tone | number[], b: Tone | number[], part: number): Tone =>
  [0, 1, 2].map(k => a[k]! + (b[k]! - a[k]!) * part) as unknown as Tone;

/** A higher `scale` gives smaller spots. */
function createSmoothNoise(width: number, height: number, scale: number, seed: number, octaves: number) {
  // The noise is computed on a coarse grid and interpolated, which saves work. With width 820,
  // scale 9 and 4 octaves, 820 / 144 gives a grid step of 5 pixels; finer noise gets a smaller
  // step, but at least 1.
  const step = clamp(Math.floor(width / (scale * 2 ** octaves)), 1, 12);
  // The two extra columns and rows leave room for the neighbours to the right and below, which the
  // interpolation reads.
  const [across, down] = [Math.ceil(width / step) + 2, Math.ceil(height / step) + 2];
  const known = new Float32Array(across * down);
  for (let y = 0; y < down; y++)
    for (let x = 0; x < across; x++)
      known[y * across + x] = fractalNoise((x * step * scale) / width, (y * step * scale) / width, seed, octaves);
  return (u: number, v: number) => {
    // The limit `across - 2` keeps `ix + 1` inside the row, even for positions outside the
    // picture.
    const x = clamp((u * width) / step, 0, across - 2);
    const y = clamp((v * width) / step, 0, down - 2);
    const ix = Math.floor(x);
    const iy = Math.floor(y);
    const i = iy * across + ix;
    const top = known[i]! + (known[i + 1]! - known[i]!) * (x - ix);
    const low = known[i + across]! + (known[i + across + 1]! - known[i + across]!) * (x - ix);
    return top + (low - top) * (y - iy);
  };
}

const TILE = 128;
/**
 * Filled once when the module loads and then shared by the media that use `grain`.
 */
const tooth = (() => {
  const random = dice(17);
  return Float32Array.from({ length: TILE * TILE }, random);
})();
/**
 * Takes the index of a red value, not a pixel number. `size` is the width of a grain in pixels,
 * and the pattern repeats after 128 grains. With width 820, the pixel at x 5, y 3 has index 7395
 * and reads column 2, row 1 of the table.
 */
const grain = (i: number, width: number, size = 2) => {
  const at = i / 3;
  const x = Math.floor((at % width) / size) % TILE;
  const y = Math.floor(at / width / size) % TILE;
  return tooth[y * TILE + x]!;
};

/**
 * Gives 1 on the painted part of the sheet and 0 in the margin. Noise shifts the distance to the
 * nearest edge before the narrow threshold is applied, so the border looks torn; `rough` is the
 * strength of that shift.
 */
const sheetOf = ({ width, height }: Raster, margin: number, rough: number) => {
  const torn = createSmoothNoise(width, height, 9, 21, 4);
  return (u: number, v: number) => {
    const edge = Math.min(u, 1 - u, v, height / width - v);
    return smoothstep(margin - 0.006, margin + 0.006, edge + (torn(u, v) - 0.5) * rough);
  };
};

/**
 * Replaces dark pixels with the brightest colour sampled nearby, so that outlines are filled from
 * the areas beside them. A reach of 6 gives a step of 3, and thus 25 samples. Large dark areas
 * stay dark inside, because their samples are dark too.
 */
async function withoutLines(raster: Raster, reach: number): Promise<Raster> {
  const { width, height, data } = raster;
  const result = Float32Array.from(data);
  const step = Math.max(1, Math.round(reach / 2));
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const i = (y * width + x) * 3;
      const own = greyAt(data, i);
      if (own > 0.2) continue;
      let [best, at] = [own, i];
      for (let dy = -reach; dy <= reach; dy += step)
        for (let dx = -reach; dx <= reach; dx += step) {
          const [a, b] = [x + dx, y + dy];
          if (a < 0 || b < 0 || a >= width || b >= height) continue;
          const j = (b * width + a) * 3;
          const grey = greyAt(data, j);
          // Nearly white neighbours are passed over, or outlines beside a white area would turn
          // into white seams. Reading from `data` rather than `result` keeps filled pixels from
          // spreading further.
          if (grey > best && grey < 0.9) [best, at] = [grey, j];
        }
      for (let k = 0; k < 3; k++) result[i + k] = data[at + k]!;
    }
  return { width, height, data: result };
}

async function watercolour(raster: Raster): Promise<Raster> {
  const { width, height } = raster;
  const wash = await filtered(await withoutLines(raster, Math.round(width / 150)), one =>
    one.median(9).modulate({ saturation: 1.25 }),
  );
  const wet = await filtered(wash, one => one.blur(width / 110));
  const cover = sheetOf(raster, 0.05, 0.05);
  const [across, down, pools] = [
    createSmoothNoise(width, height, 6, 3, 3),
    createSmoothNoise(width, height, 6, 8, 3),
    createSmoothNoise(width, height, 4, 5, 4),
  ];
  return mapPixels(wash, (i, u, v) => {
    const [bx, by] = [(across(u, v) - 0.5) * 0.02, (down(u, v) - 0.5) * 0.02];
    // The colour is fetched from a slightly shifted place, so that washes don't follow the drawing
    // exactly. The pencil below uses the unshifted index and stays in position.
    const x = clamp(Math.round((u + bx) * width), 0, width - 1);
    const y = clamp(Math.round((v + by) * width), 0, height - 1);
    const j = (y * width + x) * 3;
    // The sharp and the blurred wash differ mostly near borders between tones, where pigment
    // gathers into a darker rim. A difference of 0.1 adds 0.24, and the limit 0.3 is reached at
    // 0.125.
    const rim = clamp(Math.abs(greyAt(wash.data, j) - greyAt(wet.data, j)) * 2.4, 0, 0.3);
    const pool = 0.72 + pools(u, v) * 0.5;
    const rough = (grain(i, width) - 0.5) * 0.08;
    const seen = cover(u, v);
    // Where the original is darker than the wash, the median has removed a fine detail, which
    // returns here as a pencil line.
    const fine = smoothstep(0.06, 0.26, greyAt(wash.data, i) - greyAt(raster.data, i));
    const pencil = Math.max(smoothstep(0.3, 0.04, greyAt(raster.data, i)) * 0.42, fine * 0.7);
    const own = [0, 1, 2].map(k => {
      const mix = wash.data[j + k]! * 0.55 + wet.data[j + k]! * 0.45;
      // Pigment darkens the paper instead of replacing it, so white areas show bare paper. A mix
      // of 0.5 with pool 0.97, without rim or roughness, gives 0.417, and red becomes 0.985 *
      // 0.583 = 0.574.
      const pigment = (1 - mix) * pool * 0.86 + rim + rough;
      return PAPER[k]! * (1 - clamp(pigment, 0, 0.92) * seen) * (1 - pencil * seen * (1 - k * 0.16));
    });
    return own as unknown as Tone;
  });
}

async function oil(raster: Raster, swirl: boolean): Promise<Raster> {
  const { width, height } = raster;
  const plain = await filtered(raster, one => one.median(5).modulate({ saturation: swirl ? 1.5 : 1.3 }));
  const soft = await filtered(plain, one => one.blur(width / 160));
  const broad = await filtered(plain, one => one.blur(width / 60));
  const random = dice(7);
  const result = Float32Array.from(soft.data);
  const relief = new Float32Array(width * height).fill(0.5);
  const air = createSmoothNoise(width, height, swirl ? 2.6 : 1.6, 9, 2);
  const at = (x: number, y: number) =>
    greyAt(broad.data, (clamp(Math.round(y), 0, height - 1) * width + clamp(Math.round(x), 0, width - 1)) * 3);
  // Stroke size, number of attempts and least detail. Large strokes come first and smaller ones
  // cover them, but just where the picture differs enough from its broad blur. The first round has
  // threshold 0 and skips nothing, so it lays the ground.
  for (const [size, count, least] of [
    [width / 22, 2600, 0],
    [width / 38, 6500, 0.012],
    [width / 74, 18000, 0.03],
    [width / 150, 42000, 0.045],
    [width / 260, 60000, 0.07],
  ] as const) {
    for (let n = 0; n < count; n++) {
      const [x, y] = [random() * width, random() * height];
      const i = (Math.floor(y) * width + Math.floor(x)) * 3;
      const seen = Math.abs(greyAt(plain.data, i) - greyAt(broad.data, i));
      if (seen < least) continue;
      const [gx, gy] = [at(x + 5, y) - at(x - 5, y), at(x, y + 5) - at(x, y - 5)];
      // Strokes run at right angles to the change in brightness, and so along the edges of shapes.
      // Where the tone is almost even, the gradient has no useful direction and smooth noise
      // chooses one.
      const way =
        Math.hypot(gx, gy) > 0.007
          ? Math.atan2(gy, gx) + Math.PI / 2
          : (air(x / width, y / width) - 0.5) * (swirl ? 12 : 3.4) + 0.3;
      const light = 0.93 + random() * 0.14;
      // The three finer rounds take their colour from the sharper copy, the two broad ones from
      // the blurred copy.
      const from = least > 0.02 ? plain.data : soft.data;
      const tone = [0, 1, 2].map(k => clamp(from[i + k]! * light + (random() - 0.5) * (swirl ? 0.09 : 0.05), 0, 1));
      const long = size * (swirl ? 2.8 : 2.2) * (0.7 + random() * 0.6);
      const wide = size * 0.3;
      const step = Math.max(1, wide * 0.3);
      // Starts half a length back, so that the middle of a straight stroke lies on the chosen
      // point.
      let [px, py, turn] = [x - Math.cos(way) * long * 0.5, y - Math.sin(way) * long * 0.5, way];
      for (let s = 0; s < long; s += step) {
        if (swirl) turn += 0.014;
        px += Math.cos(turn) * step;
        py += Math.sin(turn) * step;
        const part = s / long;
        // The brush starts at about 0.45 of its full width, reaches it after 9% of the stroke and
        // narrows to 0.6 of it at the end.
        const half = wide * Math.sqrt(Math.min(1, part * 9 + 0.2)) * (1 - Math.max(0, part - 0.75) * 1.6);
        for (let w = -half; w <= half; w++) {
          const [a, b] = [Math.round(px - Math.sin(turn) * w), Math.round(py + Math.cos(turn) * w)];
          if (a < 0 || b < 0 || a >= width || b >= height) continue;
          const j = b * width + a;
          const hair = Math.sin((w / wide) * 9 + n);
          for (let k = 0; k < 3; k++) result[j * 3 + k] = tone[k]! * (1 + hair * 0.025);
          // Records the thickness of the paint: a ridge along the middle, streaks of hair and a
          // thicker start. Later strokes overwrite it together with the colour, so that the relief
          // matches the visible stroke.
          relief[j] = 0.5 + (1 - Math.abs(w / half)) * 0.3 + hair * 0.16 + (part < 0.12 ? 0.2 : 0);
        }
      }
    }
  }
  const [weave, down] = [createSmoothNoise(width, height, 150, 4, 1), Math.max(1, Math.round(width / 600))];
  return mapPixels({ width, height, data: result }, (i, u, v) => {
    const j = i / 3;
    // Compares the thickness with that of a pixel further up and to the left, as if light came
    // from there. Above the first row the index is negative, and the fallback makes the difference
    // 0.
    const thick = relief[j]! - (relief[j - (width + 1) * down] ?? relief[j]!);
    const lit = clamp(thick * 0.13, -0.05, 0.06) + (weave(u, v) - 0.5) * 0.02;
    return [0, 1, 2].map(k => clamp(result[i + k]! + lit, 0, 1)) as unknown as Tone;
  });
}

async function hatched(raster: Raster, isPencil: boolean): Promise<Raster> {
  const { width, height } = raster;
  const plain = await filtered(raster, one => one.median(5));
  const soft = await filtered(plain, one => one.blur(width / 260));
  const wide = await filtered(plain, one => one.blur(width / 30));
  const cover = sheetOf(raster, 0.06, 0.14);
  const bends = createSmoothNoise(width, height, 12, 4, 2);
  const pressed = createSmoothNoise(width, height, 5, 12, 2);
  const tone: Tone = isPencil ? [0.2, 0.2, 0.23] : [0.06, 0.05, 0.08];
  const reach = Math.max(1, Math.round(width / (isPencil ? 620 : 460)));
  // Takes the strongest change in a single colour channel, so that a border between two colours of
  // equal grey still gets a line.
  const edgeAt = (i: number) => {
    let max = 0;
    for (let k = 0; k < 3; k++) {
      const at = (j: number) => soft.data[clamp(i + j * 3, 0, soft.data.length - 3) + k]!;
      max = Math.max(max, Math.hypot(at(reach) - at(-reach), at(reach * width) - at(-reach * width)));
    }
    return max;
  };
  return mapPixels(raster, (i, u, v) => {
    const grey = greyAt(soft.data, i);
    // Dark surroundings raise the tone: a wide blur of 0.4 adds 0.12. This leaves some differences
    // visible in a dark picture instead of hatching it solidly.
    const own = clamp(grey + (1 - greyAt(wide.data, i)) * 0.2, 0, 1);
    const bend = (bends(u, v) - 0.5) * 0.012;
    // Draws parallel lines at angle `way`, `gap` apart, with `part` as their share of the gap. The
    // double remainder keeps the fraction positive for negative positions. Even with `part` 0 a
    // faint line remains, so the callers multiply by a factor that fades it out.
    const stroke = (way: number, gap: number, part: number) => {
      const at = ((u + bend) * Math.cos(way) + (v + bend) * Math.sin(way)) / gap;
      return smoothstep(1 - part - 0.14, 1 - part + 0.14, Math.abs((((at % 1) + 1) % 1) - 0.5) * 2);
    };
    const line =
      smoothstep(isPencil ? 0.035 : 0.05, isPencil ? 0.15 : 0.18, edgeAt(i)) *
      (0.8 + pressed(u, v) * 0.4) *
      smoothstep(0.01, 0.03, Math.min(u, 1 - u, v, height / width - v));
    const gap = isPencil ? 0.0052 : 0.0076;
    // Darker tones get more directions: the first hatching starts below 0.8, the second below 0.5
    // and the third below 0.26. The strongest one counts, so crossings don't become darker.
    const shadow =
      Math.max(
        stroke(0.8, gap, 0.5 * smoothstep(0.76, 0.3, own)) * smoothstep(0.8, 0.6, own),
        stroke(2.3, gap, 0.5 * smoothstep(0.5, 0.15, own)) * smoothstep(0.5, 0.4, own),
        stroke(0.1, gap, 0.6) * smoothstep(0.26, 0.16, own),
      ) * (isPencil ? 0.62 : 0.92);
    const rubbed = isPencil ? (1 - own) * 0.34 : 0;
    const rough = isPencil ? 0.7 + grain(i, width, 1) * 0.5 : 1;
    // Outlines aren't limited by the torn cover, so they may run past the shading into the margin.
    const dark = clamp(Math.max(line * (isPencil ? 0.9 : 1), (shadow + rubbed) * cover(u, v)) * rough, 0, 1);
    return between(PAPER, tone, dark);
  });
}

async function crayon(raster: Raster): Promise<Raster> {
  const { width, height } = raster;
  const plain = await filtered(raster, one => one.median(7).modulate({ saturation: 1.7, brightness: 1.08 }));
  const [across, down] = [createSmoothNoise(width, height, 7, 2, 2), createSmoothNoise(width, height, 7, 6, 2)];
  return mapPixels(plain, (i, u, v) => {
    const [dx, dy] = [(across(u, v) - 0.5) * 0.034, (down(u, v) - 0.5) * 0.034];
    const x = clamp(Math.round((u + dx) * width), 0, width - 1);
    const y = clamp(Math.round((v + dy) * width), 0, height - 1);
    const j = (y * width + x) * 3;
    const own = [plain.data[j]!, plain.data[j + 1]!, plain.data[j + 2]!];
    const grey = greyAt(plain.data, j);
    const colour = Math.max(...own) - Math.min(...own);
    // The direction depends on red minus blue in coarse steps, so that an area of one colour is
    // filled in one direction. Red 0.7 and blue 0.2 give 0.6 + 2 * 0.5 = 1.6 radians.
    const way = 0.6 + Math.round((own[0]! - own[2]!) * 4) * 0.5;
    const at = (u + dy * 0.5) * Math.cos(way) + (v - dx * 0.5) * Math.sin(way);
    const strokes = 0.5 + 0.5 * Math.sin(at * 560);
    const paper = grain(i, width, 2) * 0.5 + grain(i, width, 5) * 0.5;
    const pressed = grey < 0.2 ? 1.25 : 0.42 + colour * 0.75 + (1 - grey) * 0.3;
    // Wax sticks where pressure and stroke outweigh the paper grain. With strokes and paper at
    // 0.5, white has pressure 0.42 and reaches 0.27, which leaves bare paper, while a dark tone
    // with 1.25 reaches 0.785 and covers fully.
    const wax = smoothstep(0.3, 0.62, pressed * 0.62 + strokes * 0.26 - paper * 0.4 + 0.08);
    const tone = grey < 0.2 ? [0.14, 0.12, 0.2] : own.map(value => clamp((value - 0.5) * 1.25 + 0.54, 0, 1));
    return between(PAPER, tone, wax * 0.94);
  });
}

/**
 * Encodes to a PNG with a small palette and decodes it again. Without dithering, areas stay even;
 * the median before it removes specks that would become separate patches.
 */
const reduceToFlatColours = (raster: Raster, colours: number) =>
  filtered(raster, one => one.median(7)).then(async soft => {
    const flat = await pictureOf(soft)
      .png({ palette: true, colours, dither: 0, effort: 1, compressionLevel: 1 })
      .toBuffer();
    return rasterOf(sharp(flat), raster.width, raster.height);
  });

async function papercut(raster: Raster): Promise<Raster> {
  const { width, height } = raster;
  const broad = await filtered(raster, one => one.blur(1).median(7).normalise());
  const flat = await reduceToFlatColours(broad, 8);
  // Darker sheets count as nearer to the viewer: grey 0.3 gives depth 0.7.
  const depth = mapPixels(flat, i => {
    const near = 1 - greyAt(flat.data, i);
    return [near, near, near];
  });
  const high = height / width;
  const off = Math.round(width / 110);
  const shadows = mapPixels(depth, i => {
    const j = i - (off * width + off) * 3;
    const k = i - (off * 2 * width + off) * 3;
    // A pixel lies in shadow if the sheet up and to the left of it is nearer. The second sample,
    // twice as far up, counts for 0.6, so it needs a difference above 0.1 instead of 0.06. Above
    // the picture the depth is 0, which casts no shadow.
    const step = Math.max((depth.data[j] ?? 0) - depth.data[i]!, ((depth.data[k] ?? 0) - depth.data[i]!) * 0.6);
    const dark = step > 0.06 ? 1 : 0;
    return [dark, dark, dark];
  });
  const soft = await filtered(shadows, one => one.blur(width / 190));
  const fibres = createSmoothNoise(width, height, 30, 2, 2);
  return mapPixels(flat, (i, u, v) => {
    const fibre = 0.97 + grain(i, width) * 0.05 + (fibres(u, v) - 0.5) * 0.05;
    // A sheet that is nearer than the one two pixels up and to the left gets a light cut edge
    // there.
    const up = depth.data[i]! - (depth.data[i - (width + 1) * 3 * 2] ?? depth.data[i]!);
    const cut = up > 0.04 ? 0.12 : 0;
    const frame = smoothstep(0.034, 0.036, Math.min(u, 1 - u, v, high - v));
    const own = [0, 1, 2].map(k => clamp(flat.data[i + k]! * fibre * (1 - soft.data[i]! * 0.52) + cut, 0, 1));
    return between([0.96, 0.95, 0.92], own, frame);
  });
}

async function clay(raster: Raster): Promise<Raster> {
  const { width, height } = raster;
  const [thumbs, dents] = [createSmoothNoise(width, height, 5, 3, 2), createSmoothNoise(width, height, 22, 7, 3)];
  const bare = await withoutLines(raster, Math.round(width / 90));
  const plain = await filtered(bare, one => one.median(9).modulate({ saturation: 1.15 }));
  const round = await filtered(plain, one => one.blur(width / 95));
  const off = Math.round(width / 130);
  return mapPixels(plain, (i, u, v) => {
    // Measures how much the blurred colour at another place differs from this pixel. Inside an
    // even area both sides give the same value and cancel out; near the upper left border of a
    // shape the first is larger, which lightens it, and the opposite border darkens. Absolute
    // differences make this work on light and dark backgrounds alike.
    const difference = (j: number) =>
      Math.abs((round.data[j] ?? 0) - plain.data[i]!) +
      Math.abs((round.data[j + 1] ?? 0) - plain.data[i + 1]!) +
      Math.abs((round.data[j + 2] ?? 0) - plain.data[i + 2]!);
    const lit = clamp(
      (difference(i - (off * width + off) * 3) - difference(i + (off * width + off) * 3)) * 0.32,
      -0.3,
      0.3,
    );
    const prints = Math.sin(thumbs(u, v) * 60 + u * 90) * 0.012 + (dents(u, v) - 0.5) * 0.12;
    return [0, 1, 2].map(k => clamp(plain.data[i + k]! * (1 + prints) + lit, 0, 1)) as unknown as Tone;
  });
}

async function poster(raster: Raster): Promise<Raster> {
  const { width, height } = raster;
  const flat = await reduceToFlatColours(raster, 10);
  const high = height / width;
  return mapPixels(flat, (i, u, v) => {
    const inner = smoothstep(0.046, 0.048, Math.min(u, 1 - u, v, high - v));
    // A thin printed line inside the margin, from 0.0332 to 0.0388 of the width, which ends before
    // the picture begins at 0.046.
    const line = Math.abs(Math.min(u, 1 - u, v, high - v) - 0.036) < 0.0028 ? 1 : 0;
    const own = [0, 1, 2].map(k => {
      // Yellows the colours and lifts black: white becomes 1, 0.99 and 0.85 after clamping, and
      // black 0.05, 0.04 and 0.03.
      const aged = flat.data[i + k]! * [1.02, 0.95, 0.82][k]! + [0.05, 0.04, 0.03][k]!;
      return clamp(aged + (grain(i, width) - 0.5) * 0.05, 0, 1);
    });
    return between(between([0.95, 0.9, 0.78], [0.24, 0.18, 0.2], line), own, inner);
  });
}

async function comic(raster: Raster): Promise<Raster> {
  const { width, height } = raster;
  const soft = await filtered(raster, one => one.median(7).modulate({ saturation: 1.4, brightness: 1.05 }));
  const flat = mapPixels(soft, i => {
    // The lower limit prevents a division by zero in black areas.
    const grey = Math.max(0.02, greyAt(soft.data, i));
    // Rounds brightness to sixths, and the channels are then scaled by one common factor, which
    // keeps the hue until clamping. Grey 0.5 gives step 0.517 and a factor of about 1.02.
    const step = (Math.round(grey * 6) + 0.1) / 6;
    return [0, 1, 2].map(k => clamp((soft.data[i + k]! * (0.35 * grey + 0.65 * step)) / grey, 0, 1)) as unknown as Tone;
  });
  const fine = raster;
  const high = height / width;
  return mapPixels(flat, (i, u, v) => {
    const grey = greyAt(flat.data, i);
    const [a, b] = [(u + v) * 92, (u - v) * 92];
    // Distance to the centre of a cell in a grid turned by 45 degrees. Dots grow as the tone
    // darkens, from nothing at grey 0.85 to a radius of 0.46 at 0.2.
    const dot = Math.hypot((((a % 1) + 1) % 1) - 0.5, (((b % 1) + 1) % 1) - 0.5);
    const dark = dot < 0.46 * smoothstep(0.85, 0.2, grey) ? 0.78 : 1.06;
    const line = smoothstep(0.26, 0.13, greyAt(fine.data, i));
    const edge = Math.min(u, 1 - u, v, high - v);
    const own = [0, 1, 2].map(k => clamp(flat.data[i + k]! * dark * (1 - line), 0, 1));
    return edge < 0.024 ? [1, 1, 1] : edge < 0.033 ? [0.03, 0.02, 0.05] : (own as unknown as Tone);
  });
}

async function anime(raster: Raster): Promise<Raster> {
  const { width, height } = raster;
  const soft = await filtered(raster, one => one.median(5).modulate({ saturation: 1.28 }));
  const glow = await filtered(soft, one => one.blur(width / 26));
  const high = height / width;
  return mapPixels(soft, (i, _u, v) => {
    const grey = Math.max(0.02, greyAt(soft.data, i));
    const at = (j: number) => greyAt(soft.data, clamp(j, 0, soft.data.length - 3));
    const edge = Math.abs(at(i + 3) - at(i - 3)) + Math.abs(at(i + width * 3) - at(i - width * 3));
    const fine = smoothstep(0.05, 0.22, greyAt(soft.data, i) - greyAt(raster.data, i));
    const line = Math.max(smoothstep(0.16, 0.42, edge) * 0.62, fine * 0.8);
    // Five levels of brightness with short soft transitions: grey 0.45 falls to 0.4, while 0.5
    // lies in the middle of a transition and stays 0.5.
    const step = (Math.floor(grey * 5) + smoothstep(0.35, 0.65, (grey * 5) % 1)) / 5;
    const spill = smoothstep(0.55, 1, greyAt(glow.data, i)) * 0.1;
    const air = (1 - v / high) * 0.05;
    return [0, 1, 2].map(k => {
      const own = (soft.data[i + k]! * (0.45 * grey + 0.55 * step)) / grey;
      // Shadows are tinted blue, and the air adds more blue towards the top of the picture.
      const cool = own + (1 - own) * [0.02, 0.03, 0.08][k]! * (1 - grey) + air * [0.1, 0.5, 1][k]!;
      return clamp((cool + glow.data[i + k]! * spill) * 0.95 * (1 - line) + line * [0.16, 0.1, 0.16][k]!, 0, 1);
    }) as unknown as Tone;
  });
}

async function photographed(raster: Raster): Promise<Raster> {
  const { width, height } = raster;
  const bare = await filtered(await withoutLines(raster, Math.max(2, Math.round(width / 130))), one => one.median(5));
  const round = await filtered(bare, one => one.blur(width / 46));
  const fine = await filtered(raster, one => one.blur(0.7));
  const [skin, dust] = [createSmoothNoise(width, height, 26, 3, 3), createSmoothNoise(width, height, 5, 12, 2)];
  const high = height / width;
  const off = Math.round(width / 60);
  return mapPixels(bare, (i, u, v) => {
    const soft = (j: number) => greyAt(round.data, clamp(j, 0, round.data.length - 3));
    const own = greyAt(bare.data, i);
    // Compares the blurred brightness on both sides along a diagonal, which models flat areas as
    // if they were round. The limits keep strong edges from glowing.
    const form = clamp((soft(i + (off * width + off) * 3) - soft(i - (off * width + off) * 3)) * 0.34, -0.14, 0.14);
    const hollow = clamp((own - soft(i)) * 0.3, -0.08, 0.08);
    const texture = (skin(u, v) - 0.5) * 0.05 + (dust(u, v) - 0.5) * 0.07 + (grain(i, width, 1) - 0.5) * 0.045;
    // Darkens towards the corners. In a corner the distance is 0.82, which gives 0.62 and takes
    // away about 21% of the brightness.
    const away = smoothstep(0.5, 1.05, Math.hypot((u - 0.5) * 1.3, (v - high * 0.5) / high));
    return [0, 1, 2].map(k => {
      const mixed = bare.data[i + k]! * 0.7 + fine.data[i + k]! * 0.3;
      const muted = mixed * 0.8 + (own * 0.7 + greyAt(fine.data, i) * 0.3) * 0.2;
      const tone = clamp((muted + form + hollow) * (1 + texture) * (1 - away * 0.34), 0, 1);
      // Mixes in an S-shaped curve for contrast and warms the rest slightly. Before the tint, a
      // tone of 0.25 falls to about 0.21.
      return tone * tone * (3 - 2 * tone) * 0.45 + tone * 0.55 * [1.02, 0.99, 0.95][k]!;
    }) as unknown as Tone;
  });
}

const ACROSS = 112;

async function pixels(plain: Buffer, width: number, height: number) {
  // 112 columns make the blocks; 800 by 600 becomes 112 by 84. Enlarging with 'nearest' keeps
  // their borders hard and adds no colours to the palette.
  const small = await sharp(plain)
    .resize(ACROSS, Math.max(1, Math.round((ACROSS * height) / width)), { fit: 'fill' })
    .modulate({ saturation: 1.3 })
    .sharpen({ sigma: 0.7 })
    .png({ palette: true, colours: 28, dither: 0 })
    .toBuffer();
  return sharp(small).toColourspace('srgb').resize(width, height, { kernel: 'nearest', fit: 'fill' });
}

export async function applyArtMedium(
  plain: Buffer,
  medium: Medium,
  { width, height, isSwirling = false }: { width: number; height: number; isSwirling?: boolean },
): Promise<sharp.Sharp> {
  if (medium === 'pixels') return pixels(plain, width, height);
  // The longer side is limited to 820 pixels, which bounds the work per pixel, and smaller
  // pictures aren't enlarged here. 1640 by 1230 is processed as 820 by 615.
  const part = Math.min(1, 820 / Math.max(width, height));
  const [across, down] = [Math.max(16, Math.round(width * part)), Math.max(16, Math.round(height * part))];
  const raster = await rasterOf(sharp(plain).resize(across, down, { fit: 'fill' }), across, down);
  // Functions rather than results, so that just the chosen medium is computed.
  const ways: Record<Exclude<Medium, 'pixels'>, () => Promise<Raster>> = {
    watercolour: () => watercolour(raster),
    painting: () => oil(raster, isSwirling),
    ink: () => hatched(raster, false),
    sketch: () => hatched(raster, true),
    crayon: () => crayon(raster),
    papercut: () => papercut(raster),
    clay: () => clay(raster),
    poster: () => poster(raster),
    comic: () => comic(raster),
    anime: () => anime(raster),
    photo: () => photographed(raster),
  };
  // Encoding first starts a fresh pipeline for the final resize. The caller gets a sharp object
  // that it still has to render.
  const made = await pictureOf(await ways[medium]())
    .png({ compressionLevel: 1 })
    .toBuffer();
  return sharp(made).resize(width, height, { fit: 'fill' });
}
