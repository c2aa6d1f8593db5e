/*
 * Cuts the main subject out of a picture and returns it as WebP with a transparent background, or
 * null when nothing stands out. A small copy is searched first: a plain backdrop is simply flooded
 * from the border, while other pictures get distances from the border that are weighed against
 * colour counts over several rounds. The rough mask is then aligned with a larger copy, scaled to
 * full size and joined to the colours as alpha. Masks hold one number per pixel in row order, so a
 * mask only fits pixels of the same width and height.
 */
import sharp from 'sharp';
import { clamp, LightCanvas, type PixelMask, smoothstep } from '../../art/lib/light';

/** The subject is searched in a small copy; its edge is then refined in the full picture. */
const SEARCH_WIDTH = 160;
/** A very tall picture would fill the memory. */
const limitSize = (width: number) => ({ width, height: 4 * width, fit: 'inside' }) as const;
const BINS = 14;
const ROUNDS = 6;

/** Returns null if no subject is recognizable. */
export async function removeBackground(file: Buffer): Promise<Buffer | null> {
  // Encoded once after turning by the orientation tag, so that the size in the metadata agrees
  // with the copies made below.
  const upright = await sharp(file).rotate().toColourspace('srgb').png().toBuffer();
  const { width, height, hasAlpha } = await sharp(upright).metadata();
  const small = await sharp(upright)
    .resize(limitSize(SEARCH_WIDTH))
    .flatten({ background: '#808080' })
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const mask = findSubjectProbability(small.data, small.info.width, small.info.height);
  if (!mask) return null;
  const guide = Math.min(width, 640);
  const large = await sharp(upright)
    .resize(limitSize(guide))
    .flatten({ background: '#808080' })
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const edge = await followEdges(mask, small.info, large.data, large.info);
  const alpha = await sharp(edge, { raw: { width: large.info.width, height: large.info.height, channels: 1 } })
    .resize(width, height, { fit: 'fill' })
    .toColourspace('b-w')
    .raw()
    .toBuffer();
  if (hasAlpha) {
    const before = await sharp(upright).extractChannel('alpha').raw().toBuffer();
    // What was transparent before stays so, even where the search counts it as subject: 255 found
    // and 0 before gives 0.
    for (let i = 0; i < alpha.length; i++) alpha[i] = Math.min(alpha[i]!, before[i]!);
  }
  const colours = await sharp(upright).removeAlpha().raw().toBuffer({ resolveWithObject: true });
  return sharp(colours.data, { raw: { width, height, channels: colours.info.channels } })
    .joinChannel(alpha, { raw: { width, height, channels: 1 } })
    .webp({ quality: 86 })
    .toBuffer();
}

/** As a share of the largest distance. */
const MAX_BACKGROUND_DISTANCE = 0.4;
const quantile = (values: PixelMask, part: number) => values.slice().sort()[Math.floor(values.length * part)]!;

/** If the colours inside and outside the subject are more similar, the picture has no recognizable subject. */
const MAX_COLOUR_SIMILARITY = 0.86;

/**
 * The probability is high if there are edges between a pixel and the picture's border, and if its colour is rare there.
 * Returns null if no subject is recognizable.
 */
function findSubjectProbability(pixels: Buffer, width: number, height: number): PixelMask | null {
  const canvas = new LightCanvas(width, height);
  const h = canvas.depth;
  const bins = canvas
    .mask(() => 0)
    .map((_, i) => {
      // Dividing by 256 keeps the brightest value in the last level: 255 / 256 * 14 is 13.9, so
      // 13.
      const [r, g, b] = [0, 1, 2].map(c => Math.floor((pixels[i * 3 + c]! / 256) * BINS)) as [number, number, number];
      return (r * BINS + g) * BINS + b;
    });
  // People often touch the lower edge of a picture, so only the other three edges count as background.
  const edge = canvas.mask((x, y) => (Math.min(x, 1 - x, y, h - y) < 0.03 ? 1 : 0));
  const upper = canvas.mask((x, y) => {
    const side = Math.min(x, 1 - x);
    return (side < 0.03 && y < h * 0.7) || (y < 0.03 && side < 0.25) ? 1 : 0;
  });
  // A plain backdrop settles the matter either way: if what stands before it is too small or too
  // large, the answer is null and the slower search isn't tried.
  const plain = beforePlain(pixels, edge, width);
  if (plain) return standsOut(plain) ? keepLargestArea(plain, width, height) : null;
  const fromUpper = measureDistances(upper, pixels, width, height);
  const far = quantile(fromUpper, 0.97);
  // A border pixel outside `upper` may show the subject, so it counts as background only if it is
  // easy to reach from there. The 97th percentile serves as the largest distance, so that a few
  // outliers don't move the threshold.
  const behind = upper.map((value, i) => (value || (edge[i] && fromUpper[i]! < far * MAX_BACKGROUND_DISTANCE) ? 1 : 0));
  const toBehind = measureDistances(behind, pixels, width, height);
  const farthest = quantile(toBehind, 0.97);
  const surely = toBehind.map((value, i) =>
    !behind[i] && (value > farthest * 0.62 || (edge[i] && value > farthest * MAX_BACKGROUND_DISTANCE)) ? 1 : 0,
  );
  const toBefore = measureDistances(surely, pixels, width, height);
  // Weighs the distance to the background against that to the sure subject: 3 and 1 give 0.75. The
  // clamp stays clear of 0 and 1, so that colour can still change the verdict.
  const between = toBehind.map((far, i) => clamp(far / (far + toBefore[i]! + 1e-6), 0.02, 0.98));
  let mask = between;
  for (let round = 0; round < ROUNDS; round++) {
    const [front, back] = [
      counted(bins, mask),
      counted(
        bins,
        mask.map(value => 1 - value),
      ),
    ];
    const fronts = mask.reduce((sum, value) => sum + value, 1e-6);
    const backs = mask.length - fronts + 1e-6;
    const [likelyFront, likelyBack] = [spread(front), spread(back)];
    const seen = mask.map((_, i) => {
      // Dividing by the totals keeps a large background from outweighing a small subject, and the
      // 0.5 keeps an unseen colour from ruling a side out. At 0.75 the squares stand 9 to 1, so
      // because of the root a colour must be 81 times more common behind to draw level.
      const f = Math.sqrt((likelyFront[bins[i]!]! + 0.5) / fronts) * between[i]! ** 2;
      const b = Math.sqrt((likelyBack[bins[i]!]! + 0.5) / backs) * (1 - between[i]!) ** 2;
      return behind[i] ? 0.02 : f / (f + b + 1e-9);
    });
    // Blurring lets neighbours agree, and the curve pushes values below 0.2 to 0 and above 0.8 to
    // 1 before the next round counts them.
    mask = canvas.blur(seen, 0.008).map(value => smoothstep(0.2, 0.8, value));
  }
  const found = keepLargestArea(mask, width, height);
  return standsOut(found) && measureColourSimilarity(bins, found) < MAX_COLOUR_SIMILARITY ? found : null;
}

/**
 * The mean of the mask is the subject's share of the picture. An empty mask fails here too, which
 * turns a search without any area into null.
 */
const standsOut = (mask: PixelMask) => {
  const size = mask.reduce((sum, value) => sum + value, 0) / mask.length;
  return size > 0.01 && size < 0.92;
};

function counted(bins: PixelMask, weights: PixelMask) {
  const counts = new Float32Array(BINS ** 3);
  for (let i = 0; i < bins.length; i++) counts[bins[i]!]! += weights[i]!;
  return counts;
}

function measureColourSimilarity(bins: PixelMask, mask: PixelMask) {
  const [front, back] = [
    spread(counted(bins, mask)),
    spread(
      counted(
        bins,
        mask.map(value => 1 - value),
      ),
    ),
  ];
  const [fronts, backs] = [front, back].map(counts => counts.reduce((sum, value) => sum + value, 1e-6)) as [
    number,
    number,
  ];
  // Gives about 1 when both sides have the same colours in the same shares, and 0 when they have
  // none in common. Spreading can lose weight at the ends of the range, so the totals are taken
  // after it.
  return front.reduce((sum, value, i) => sum + Math.sqrt((value / fronts) * (back[i]! / backs)), 0);
}

/** Steps across an edge count more than steps within one colour. */
function measureDistances(seeds: PixelMask, pixels: Buffer, width: number, height: number): PixelMask {
  const far = seeds.map(value => (value ? 0 : 1e6));
  const step = (i: number, k: number) => {
    const apart = [0, 1, 2].reduce((sum, c) => sum + Math.abs(pixels[i * 3 + c]! - pixels[k * 3 + c]!), 0) / 765;
    // Small differences count little, so that gradual changes of light are not treated as edges.
    return 0.003 + apart ** 2 / (apart + 0.02);
  };
  const look = (i: number, x: number, y: number, dx: number, dy: number) => {
    if (x + dx < 0 || x + dx >= width || y + dy < 0 || y + dy >= height) return;
    const k = i + dy * width + dx;
    far[i] = Math.min(far[i]!, far[k]! + step(i, k));
  };
  // Each pass looks at neighbours it has already visited, so a distance can cross the picture in
  // one sweep; odd passes run from the last pixel back. Winding paths need several passes, and six
  // are made without checking whether anything still changes.
  for (let pass = 0; pass < 6; pass++) {
    const turn = pass % 2 ? -1 : 1;
    for (let n = 0; n < far.length; n++) {
      const i = turn > 0 ? n : far.length - 1 - n;
      const [x, y] = [i % width, Math.floor(i / width)];
      look(i, x, y, -turn, 0);
      look(i, x, y, 0, -turn);
      look(i, x, y, turn, -turn);
      look(i, x, y, -turn, -turn);
    }
  }
  return far;
}

/**
 * Each bin keeps half and gets a quarter from either side, along one channel after another, so
 * that similar shades support each other. A lone count of 8 shrinks to 4, 2 and then 1 in its own
 * bin.
 */
function spread(counts: Float32Array): Float32Array {
  let result = counts;
  for (const step of [1, BINS, BINS * BINS]) {
    const from = result;
    result = from.map((value, i) => value * 0.5 + ((from[i - step] ?? 0) + (from[i + step] ?? 0)) * 0.25);
  }
  return result;
}

/**
 * Joins pixels by their sides, not their corners. The -1 stops a step from wrapping into the next
 * row, and the test for undefined is needed because 0 is a valid pixel.
 */
function flooded(isIn: (i: number) => boolean, starts: Iterable<number>, width: number, size: number) {
  const found = new Set<number>();
  const queue = [...starts].filter(isIn);
  for (const start of queue) found.add(start);
  for (let at = queue.pop(); at !== undefined; at = queue.pop()) {
    const x = at % width;
    for (const next of [x > 0 ? at - 1 : -1, x < width - 1 ? at + 1 : -1, at - width, at + width]) {
      if (next < 0 || next >= size || found.has(next) || !isIn(next)) continue;
      found.add(next);
      queue.push(next);
    }
  }
  return found;
}

function beforePlain(pixels: Buffer, border: PixelMask, width: number): PixelMask | null {
  const edge = [...border.keys()].filter(i => border[i]);
  const tone = [0, 1, 2].map(c => edge.map(i => pixels[i * 3 + c]!).sort((a, b) => a - b)[edge.length >> 1]!);
  const isTone = (i: number) => Math.hypot(...tone.map((one, c) => pixels[i * 3 + c]! - one)) < 30;
  if (edge.filter(isTone).length < edge.length * 0.93) return null;
  // Only tone connected to the border is outside, so a patch of the same colour enclosed by the
  // subject stays.
  const outside = flooded(isTone, edge, width, border.length);
  return border.map((_, i) => (outside.has(i) ? 0 : 1));
}

function keepLargestArea(mask: PixelMask, width: number, height: number): PixelMask {
  const flood = (isIn: (i: number) => boolean, starts: Iterable<number>) => flooded(isIn, starts, width, mask.length);
  let best = new Set<number>();
  const seen = new Set<number>();
  for (let i = 0; i < mask.length; i++) {
    if (mask[i]! <= 0.5 || seen.has(i)) continue;
    const part = flood(k => mask[k]! > 0.5, [i]);
    for (const k of part) seen.add(k);
    if (part.size > best.size) best = part;
  }
  const edges = Array.from({ length: width }, (_, x) => x).concat(
    Array.from({ length: height }, (_, y) => [y * width, y * width + width - 1]).flat(),
  );
  // Floods all but the largest area from the top row and both sides; what the flood can't reach
  // becomes 1, which fills holes. The bottom row is no start, so a gap open only there is filled
  // as well.
  const outside = flood(i => !best.has(i), edges);
  return mask.map((_, i) => (outside.has(i) ? 0 : 1));
}

/** Guided filter: aligns a rough mask with the edges of the picture. */
async function followEdges(
  mask: PixelMask,
  small: { width: number; height: number },
  pixels: Buffer,
  { width, height }: { width: number; height: number },
): Promise<Buffer> {
  const rough = Buffer.from(mask.map(value => Math.round(value * 255)));
  const grown = await sharp(rough, { raw: { width: small.width, height: small.height, channels: 1 } })
    .resize(width, height, { fit: 'fill', kernel: 'cubic' })
    .toColourspace('b-w')
    .raw()
    .toBuffer();
  const canvas = new LightCanvas(width, height);
  const p = Float32Array.from(grown, value => value / 255);
  const guide = p.map((_, i) => (pixels[i * 3]! * 0.3 + pixels[i * 3 + 1]! * 0.59 + pixels[i * 3 + 2]! * 0.11) / 255);
  const near = (values: PixelMask) => canvas.blur(values, 0.008);
  const [meanI, meanP] = [near(guide), near(p)];
  const meanIP = near(guide.map((value, i) => value * p[i]!));
  const meanII = near(guide.map(value => value * value));
  // Where the guide is flat, its variance is near 0 and the constant takes over: a goes to 0 and
  // the local mean of the mask remains. Across an edge a grows, and the mask follows the
  // brightness.
  const a = p.map((_, i) => (meanIP[i]! - meanI[i]! * meanP[i]!) / (meanII[i]! - meanI[i]! ** 2 + 0.0008));
  const b = p.map((_, i) => meanP[i]! - a[i]! * meanI[i]!);
  const [meanA, meanB] = [near(a), near(b)];
  return Buffer.from(guide.map((value, i) => Math.round(smoothstep(0.3, 0.75, meanA[i]! * value + meanB[i]!) * 255)));
}
