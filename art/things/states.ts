/*
 * Changes the look of a thing already painted on a canvas by writing over its pixels within the
 * thing's mask. paintThingState runs the effects in a fixed order: those that remove pieces come
 * before the surface effects, which then work on the smaller mask that is left. Gaps are filled
 * from a copy of the picture without the thing, so ruin and bites are skipped when that copy is
 * not given. Mask bounds are in pixels, paint and mask callbacks use picture widths on both axes,
 * and drawn shapes use 1000 units per picture width.
 */
import {
  dice,
  dimLight,
  fractalNoise,
  type LightCanvas,
  type LinearColour,
  noise,
  type PixelMask,
  smoothstep,
  toLinearColour,
} from '../lib/light';
import { findMaskBounds } from './bounds';
import { paintFire, paintRocketLaunch } from './fires';

/**
 * The flags can be combined. paintThingState does not read isTorn: holes come from paintTornHoles,
 * which needs a separate mask for the cloth.
 */
export interface ThingState {
  isOvergrown?: boolean;
  isBurning?: boolean;
  isRuined?: boolean;
  isSnowy?: boolean;
  isCracked?: boolean;
  isTorn?: boolean;
  isHaunted?: boolean;
  isLaunched?: boolean;
  /** Vertical position of the ground from which it has taken off, in picture widths. */
  launchPad?: number;
  hasBeams?: boolean;
  isBroken?: boolean;
  isRusty?: boolean;
  isMossy?: boolean;
  isAged?: boolean;
  isMessy?: boolean;
  isLofty?: boolean;
  isFestive?: boolean;
  isMartial?: boolean;
  isFlooded?: boolean;
  isBloody?: boolean;
  isEaten?: boolean;
  isGrim?: boolean;
  isOverEarth?: boolean;
  isWatched?: boolean;
  eyes?: string;
  isSprayed?: boolean;
  isMechanical?: boolean;
}

/**
 * Light colours as hex strings; they are converted to linear colours before they scale a paint.
 */
interface Hour {
  key: string;
  shadow: string;
}
type Bounds = ReturnType<typeof findMaskBounds>;

/**
 * Draws a flat-coloured picture and tints it with the light of the scene. Each channel is
 * multiplied by 0.24 plus shares of key and shadow light, so with both white the factor is 0.96,
 * and with both black 0.24 of the colour remains.
 */
function painted(canvas: LightCanvas, drawing: string, { key, shadow }: Hour) {
  const { colour, mask } = canvas.drawing(drawing);
  const [sun, shade] = [toLinearColour(key), toLinearColour(shadow)];
  canvas.paint(mask, (x, y): LinearColour => {
    const i = canvas.pixelAt(x, y) * 3;
    return [0, 1, 2].map(k => colour[i + k]! * (0.24 + sun[k]! * 0.5 + shade[k]! * 0.22)) as unknown as LinearColour;
  });
  return mask;
}

const GREENS = ['#173E22', '#1F5229', '#2A6A32', '#3C8039', '#5E9E46'];

/**
 * Scatters leaves on a jittered grid and keeps those where noise makes a strand. They are
 * collected first and painted as one drawing, so that they can be sorted by depth.
 */
function ivy(canvas: LightCanvas, mask: PixelMask, lit: Hour, seed = 3) {
  const { width, height } = canvas;
  const { left, top, right, low } = findMaskBounds(canvas, mask);
  const size = Math.max(right - left, (low - top) * 0.8);
  if (size < 12) return;
  const random = dice(seed + 5);
  // Leaf size follows the thing within limits: a thing half the picture wide gives 0.5 * 0.02 =
  // 0.01, so 10 drawing units. The lower limit also keeps the grid step above zero.
  const leaf = Math.min(0.013, Math.max(0.005, (size / width) * 0.02)) * 1000;
  // A mask that fills nearly the whole picture is treated as a room, whose middle is kept clearer
  // of leaves.
  const isRoom = right - left > width * 0.98 && low - top > height * 0.9;
  const step = (leaf / 1000) * width * 0.72;
  const leaves: [depth: number, drawing: string][] = [];
  for (let y = top; y <= low; y += step)
    for (let x = left; x <= right; x += step) {
      const [px, py] = [Math.round(x + (random() - 0.5) * step * 1.6), Math.round(y + (random() - 0.5) * step * 1.6)];
      if (px < 0 || py < 0 || px >= width || py >= height || mask[py * width + px]! < 0.5) continue;
      const down = (py - top) / (low - top || 1);
      // Looks 5% of the size higher up: when that pixel is outside the thing, this point is close
      // below an upper edge and more likely to get a leaf.
      const above = Math.max(0, py - Math.round(size * 0.05)) * width + px;
      const isHanging = mask[above]! < 0.5;
      // The noise changes faster across than down, which stretches the patches into hanging
      // strands.
      const strands = fractalNoise((px / size) * 9, (py / size) * 2.2, seed, 3);
      const middle = isRoom ? 0.2 * Math.exp(-(((px / width - 0.5) / 0.26) ** 2)) : 0;
      // Lower points get more leaves. With strands 0.5 and down 0.5 the sum is 0.62, so no leaf;
      // below an upper edge it is 0.74, and the leaf stays.
      if (strands + down * 0.24 + (isHanging ? 0.12 : 0) - middle < 0.68) continue;
      const near = random();
      const s = leaf * (0.6 + random() * 0.7);
      const [a, b] = [(px / width) * 1000, (py / width) * 1000];
      // The same random depth picks the tone and the painting order, so nearer leaves tend to be
      // lighter and cover the darker ones.
      const tone = GREENS[Math.min(4, Math.floor(near * 3.4 + strands * 2))]!;
      leaves.push([
        near,
        `<path transform="translate(${a.toFixed(1)} ${b.toFixed(1)}) rotate(${Math.floor(random() * 140 - 70)}) scale(${(s / 10).toFixed(2)})" d="M0 -9C7 -7 9 2 0 10C-9 2 -7 -7 0 -9Z" fill="${tone}"/>`,
      ]);
    }
  painted(
    canvas,
    leaves
      .toSorted((a, b) => a[0] - b[0])
      .map(([, drawing]) => drawing)
      .join(''),
    lit,
  );
}

/**
 * Lays a cover on the upper edges of a thing, white for snow or green for moss. It goes down each
 * pixel column and counts the distance from the last upper edge, so ledges further down are
 * covered as well as the top.
 */
export function paintSnowOn(canvas: LightCanvas, mask: PixelMask, lit: Hour, seed = 3, isMoss = false) {
  const { width, height } = canvas;
  const { left, top, right, low } = findMaskBounds(canvas, mask);
  const size = Math.min(right - left, low - top);
  if (size < 8) return;
  const cover = new Float32Array(mask.length);
  for (let x = left; x <= right; x++) {
    const deep =
      Math.max(2, Math.min(size, width * 0.5) * 0.05) * (0.6 + fractalNoise((x / width) * 22, 1, seed, 2) * 1.1);
    // The huge number means that no upper edge has been met, which makes the cover zero.
    let since = 1e9;
    // Starts at row 1 at the earliest, because the test for an edge reads the pixel above.
    for (let y = Math.max(1, top); y <= Math.min(height - 1, low); y++) {
      const i = y * width + x;
      const isTop = mask[i]! > 0.5 && mask[i - width]! <= 0.5;
      // An edge with more of the thing seven rows higher, two columns to either side, counts as
      // sheltered and gets no cover. Rows above the picture read as undefined and count as empty.
      if (isTop) since = [-2, 2].some(side => (mask[i - width * 7 + side] ?? 0) > 0.5) ? 1e9 : 0;
      if (mask[i]! > 0.5) {
        // The edges of the step are reversed, so the cover is full down to deep - 1 pixels and
        // gone from deep + 1.
        cover[i] = smoothstep(deep + 1, deep - 1, since);
        since++;
      } else since = 1e9;
    }
  }
  const up = Math.max(1, Math.round(size * 0.012));
  const heap = new Float32Array(mask.length);
  // Copies the cover upwards by a few pixels, so that it rises above the outline instead of lying
  // wholly inside it. For a size of 200 pixels this is 2 pixels.
  for (let i = 0; i < heap.length; i++) heap[i] = Math.max(cover[i]!, cover[i + up * width] ?? 0);
  const soft = canvas.blur(heap, 0.002);
  const key = toLinearColour(lit.key);
  if (isMoss) {
    const patches = canvas.mask((x, y) => smoothstep(0.52, 0.62, fractalNoise(x * 22, y * 30, seed + 5, 4)) * 0.8);
    // Moss also grows in patches away from the edges; multiplying by the mask keeps these patches
    // on the thing.
    for (let i = 0; i < soft.length; i++) soft[i] = Math.max(soft[i]!, patches[i]! * mask[i]!);
    const moss = toLinearColour('#5E8E34');
    canvas.paint(
      soft,
      (x, y): LinearColour => {
        const tone = 0.7 + fractalNoise(x * 90, y * 90, seed, 3) * 0.7;
        return moss.map((one, k) => one * tone * (0.3 + key[k]! * 0.6)) as LinearColour;
      },
      0.95,
    );
    return;
  }
  canvas.paint(soft, toLinearColour('#F2F6FF').map((one, k) => one * (0.4 + key[k]! * 0.75)) as LinearColour, 0.96);
}

/** `before` is the picture without the thing, which is visible in the gaps. */
function breakOffPieces(canvas: LightCanvas, mask: PixelMask, before: Float32Array, seed = 3): PixelMask {
  // The top is cut in nine vertical parts, each with its own depth, measured from the highest
  // point of the thing in that part. The removed pixels are replaced in the canvas itself, and the
  // remaining mask is returned as a new array.
  const { width, data } = canvas;
  const { left, top, right, low } = findMaskBounds(canvas, mask);
  const [wide, high] = [right - left || 1, low - top || 1];
  const gone = new Float32Array(mask.length);
  const lumps = 9;
  // One more entry than there are parts, because the rightmost column gives exactly index 9.
  const tops = new Array<number>(lumps + 1).fill(low);
  for (let x = left; x <= right; x++)
    for (let y = top, i = Math.floor(((x - left) / wide) * lumps); y < tops[i]!; y++)
      if (mask[y * width + x]! > 0.5) tops[i] = y;
  for (let x = left; x <= right; x++) {
    const part = ((x - left) / wide) * lumps;
    const lump = Math.floor(part);
    // A result of zero or less leaves the part whole. Noise of 0.5 gives 0.23, so a part 100
    // pixels high loses about 23 pixels plus the jagged edge.
    const lost = noise(lump * 3.7, 2, seed) * 0.62 - 0.08;
    const jag = (noise(Math.floor(part * 3.4) * 1.9, 5, seed) * 0.16 + fractalNoise(part * 4, 3, seed, 4) * 0.1) * high;
    const line = lost > 0 ? tops[lump]! + (low - tops[lump]!) * lost + jag * 0.7 : top;
    for (let y = top; y < Math.min(line, low); y++) {
      const i = y * width + x;
      // Even faint edge pixels go completely, as they would otherwise remain as a thin outline
      // around the gap.
      gone[i] = mask[i]! > 0.01 ? 1 : 0;
    }
  }
  const rest = new Float32Array(mask.length);
  for (let i = 0; i < mask.length; i++) {
    if (gone[i]) for (let k = i * 3; k < i * 3 + 3; k++) data[k] = data[k]! + (before[k]! - data[k]!) * gone[i]!;
    rest[i] = gone[i] ? 0 : mask[i]!;
  }
  // The rim is taken from the remaining mask, so the dark tone follows the broken outline.
  const thick = canvas.rim(rest, 0, -1, Math.min(0.012, (wide / width) * 0.035));
  canvas.paint(thick, toLinearColour('#3A3236'), 0.55);
  return rest;
}

/** `before` is the picture without the thing, which is visible through the holes. */
export function paintTornHoles(
  canvas: LightCanvas,
  mask: PixelMask,
  cloth: PixelMask,
  before: Float32Array,
  seed = 3,
): PixelMask {
  const { width, data } = canvas;
  const { left, top, right, low } = findMaskBounds(canvas, cloth);
  const size = Math.max(right - left, low - top, 1);
  // A copy, so the mask of the caller stays as it was.
  const rest = mask.slice();
  for (let x = left; x <= right; x++) {
    let down = 0;
    // Length of the torn fringe in this column. For a size of 100, noise of 0.5 gives 100 * 0.34 *
    // 0.23, about 7.8, so the lowest 7 pixels go; noise below about 0.38 leaves the hem whole.
    const strip = size * 0.34 * Math.max(0, fractalNoise(((x - left) / size) * 20, 1, seed, 3) * 1.9 - 0.72);
    for (let y = low; y >= top; y--) {
      const i = y * width + x;
      if (cloth[i]! < 0.5) {
        // Counting starts again after a gap, so each piece of cloth in the column gets its own
        // frayed lower edge.
        down = 0;
        continue;
      }
      down++;
      const hole = fractalNoise(((x - left) / size) * 11, ((y - top) / size) * 8, seed + 4, 3);
      // Above the fringe, only spots with strong noise become holes.
      if (down > strip && hole < 0.66) continue;
      for (let k = i * 3; k < i * 3 + 3; k++) data[k] = before[k]!;
      rest[i] = 0;
    }
  }
  return rest;
}

/**
 * Takes a round bite near the upper right corner and leaves a pale band with a dark line along it.
 * The wider shapes are painted first and the bite itself is then filled with the background, so
 * only their outer bands remain.
 */
function biteOffPiece(canvas: LightCanvas, mask: PixelMask, before: Float32Array): PixelMask {
  const { width, data } = canvas;
  const { left, top, right, low } = findMaskBounds(canvas, mask);
  const size = Math.min(right - left, low - top, 1e4) / width;
  const [x0, y0] = [right / width - size * 0.06, top / width + size * 0.26];
  const teeth = (more: number) =>
    canvas.mask((x, y) => {
      const turn = Math.atan2(y - y0, x - x0);
      // The sine makes eight shallow arcs in a full turn, which gives the edge its tooth marks;
      // more widens the whole shape for the bands.
      const far = size * (0.4 + Math.abs(Math.sin(turn * 4)) * 0.07 + more);
      return smoothstep(far + 0.001, far - 0.001, Math.hypot(x - x0, y - y0));
    });
  const gone = teeth(0);
  const inside = teeth(0.05);
  const ink = teeth(0.012);
  const on = (shape: PixelMask) => shape.map((value, i) => value * mask[i]!) as PixelMask;
  canvas.paint(on(inside), toLinearColour('#F6E6C0'), 0.75);
  canvas.paint(on(ink), toLinearColour('#1A1018'), 0.85);
  for (let i = 0; i < mask.length; i++)
    for (let k = i * 3; k < i * 3 + 3; k++) data[k] = data[k]! + (before[k]! - data[k]!) * gone[i]!;
  return mask.map((value, i) => value * (1 - gone[i]!)) as PixelMask;
}

/**
 * Draws nine bent arms from a point near the middle and joins them with two uneven rings. The
 * lines are multiplied by the mask, so arms that run past the thing are cut off at its outline.
 */
export function paintCracks(canvas: LightCanvas, mask: PixelMask, seed = 3) {
  const { width } = canvas;
  const { left, top, right, low }: Bounds = findMaskBounds(canvas, mask);
  const random = dice(seed + 21);
  const [wide, high] = [(right - left) / width, (low - top) / width];
  const size = Math.min(wide, high) * 1000;
  const [x, y] = [
    (left / width + wide * (0.5 + (random() - 0.5) * 0.3)) * 1000,
    (top / width + high * (0.4 + random() * 0.2)) * 1000,
  ];
  const arms = Array.from({ length: 9 }, (_, i) => {
    const turn = (i / 9) * 6.283 + random() * 0.5;
    let [px, py, d] = [x, y, `M${x} ${y}`];
    for (let step = 1; step < 6; step++) {
      const bend = turn + (random() - 0.5) * 0.9;
      [px, py] = [px + Math.cos(bend) * size * 0.14, py + Math.sin(bend) * size * 0.14];
      d += `L${px.toFixed(1)} ${py.toFixed(1)}`;
      // The relative line moves the pen to the end of a side crack, so the path has to return to
      // the arm before it continues.
      if (step === 2 || step === 3)
        d += `l${Math.cos(bend + 0.9) * size * 0.09} ${Math.sin(bend + 0.9) * size * 0.09}M${px} ${py}`;
    }
    return d;
  });
  const web = [0.1, 0.2].map(r =>
    Array.from({ length: 10 }, (_, i) => {
      // Ten points with a ninth of a turn between them bring the last one back to the direction of
      // the first, which closes the ring apart from the uneven radius.
      const turn = (i / 9) * 6.283;
      const far = size * r * (0.8 + random() * 0.5);
      return `${i ? 'L' : 'M'}${x + Math.cos(turn) * far} ${y + Math.sin(turn) * far}`;
    }).join(''),
  );
  const lines = (tone: string, dx: number, thick: number) => {
    const drawn = canvas.shape(
      `<g transform="translate(${dx} ${dx})" fill="none" stroke="#000" stroke-linejoin="round" stroke-width="${thick}"><path d="${arms.join('')}"/><path d="${web.join('')}" stroke-width="${thick * 0.6}"/></g>`,
    );
    for (let i = 0; i < drawn.length; i++) drawn[i] = drawn[i]! * mask[i]!;
    canvas.paint(drawn, toLinearColour(tone), 0.9);
  };
  // The white lines go first and slightly offset, so they show as a lit edge beside the dark ones.
  lines('#FFFFFF', size * 0.007, size * 0.013);
  lines('#1E1A26', 0, size * 0.012);
}

function rusty(canvas: LightCanvas, mask: PixelMask, seed: number) {
  const { left, right, top, low } = findMaskBounds(canvas, mask);
  // At least one pixel, because the noise coordinates are divided by it. Dividing by the size
  // keeps the number of patches similar on small and large things.
  const size = Math.max(right - left, low - top, 1) / canvas.width;
  const patches = canvas.mask((x, y) =>
    smoothstep(0.46, 0.6, fractalNoise((x / size) * 9, (y / size) * 4.5, seed + 6, 5)),
  );
  const rust = toLinearColour('#A8582A');
  const on = patches.map((value, i) => value * mask[i]!) as PixelMask;
  canvas.paint(on, (x, y) => dimLight(rust, 0.5 + fractalNoise((x / size) * 30, (y / size) * 20, seed, 3) * 0.7), 0.8);
}

function bloodied(canvas: LightCanvas, mask: PixelMask, seed: number) {
  const { left, right, top, low } = findMaskBounds(canvas, mask);
  const { width } = canvas;
  const size = Math.max(right - left, low - top, 1) / width;
  const [x0, y0] = [left / width, top / width];
  // A thing wider than it is tall is stained from its right end, otherwise from the top.
  const isLying = right - left > low - top;
  const stains = canvas.mask((x, y) => {
    const along = isLying ? (right / width - x) / size : (y - y0) / size;
    const across = isLying ? (y - y0) / size : (x - x0) / size;
    // The stain is full up to about a third of the size, plus up to 0.3 by noise: with noise of
    // 0.5 its edge lies at 0.34 + 0.15 = 0.49.
    return smoothstep(0.02, -0.02, along - 0.34 - fractalNoise(across * 26, 2, seed + 8, 2) * 0.3);
  });
  const blood = toLinearColour('#A0101E');
  canvas.paint(
    stains.map((value, i) => value * mask[i]!),
    (x, y) => dimLight(blood, 0.75 + fractalNoise((x / size) * 12, (y / size) * 12, seed, 2) * 0.5),
    0.88,
  );
  const random = dice(seed + 3);
  const drops = Array.from({ length: 9 }, (_, i) => {
    const x =
      (isLying
        ? right / width - size * (0.05 + random() * 0.5)
        : (left + right) / 2 / width + (random() - 0.5) * size * 0.9) * 1000;
    // The first drop is the large pool and the other eight are splashes, all flattened to 0.3 of
    // their width to lie on the ground.
    const r = size * (i ? 10 + random() * 22 : 70);
    return `<ellipse cx="${x.toFixed(1)}" cy="${((low / width) * 1000 + size * (i ? random() * 40 - 6 : 8)).toFixed(1)}" rx="${r.toFixed(1)}" ry="${(r * 0.3).toFixed(1)}"/>`;
  });
  const pool = canvas.shape(drops.join(''));
  canvas.paint(
    pool.map((value, i) => value * (1 - mask[i]!)),
    blood,
    0.85,
  );
}

/**
 * Stains, dust and scratches are each clipped to the mask and painted with low strength, so the
 * thing's own colours show through.
 */
function tarnished(canvas: LightCanvas, mask: PixelMask, seed: number) {
  const { width } = canvas;
  const { left, right, top, low } = findMaskBounds(canvas, mask);
  const size = Math.max(right - left, low - top, 1) / width;
  const on = (shape: PixelMask) => shape.map((value, i) => value * mask[i]!) as PixelMask;
  const stains = canvas.mask((x, y) =>
    smoothstep(0.42, 0.62, fractalNoise((x / size) * 9, (y / size) * 9, seed + 3, 5)),
  );
  canvas.paint(on(stains), toLinearColour('#4A3420'), 0.34);
  const dust = canvas.mask((x, y) => smoothstep(0.5, 0.7, fractalNoise((x / size) * 11, (y / size) * 8, seed + 9, 4)));
  canvas.paint(on(dust), toLinearColour('#B8AC92'), 0.18);
  const random = dice(seed + 31);
  const scratches = Array.from({ length: 13 }, () => {
    const [x, y] = [(left + random() * (right - left)) / width, (top + random() * (low - top)) / width];
    const [dx, dy] = [(random() - 0.3) * size * 0.2, (random() - 0.5) * size * 0.16];
    return `M${x * 1000} ${y * 1000}l${dx * 1000} ${dy * 1000}`;
  });
  const lines = canvas.shape(
    `<path d="${scratches.join('')}" fill="none" stroke="#000" stroke-width="${size * 5}" stroke-linecap="round"/>`,
  );
  canvas.paint(on(lines), toLinearColour('#2E2014'), 0.5);
}

/**
 * Changes the canvas in place and returns the mask that the thing covers afterwards, which callers
 * need when pieces have gone or flames have been added.
 */
export function paintThingState(
  canvas: LightCanvas,
  mask: PixelMask,
  state: ThingState,
  lit: Hour,
  { before, seed = 3 }: { before?: Float32Array; seed?: number } = {},
): PixelMask {
  let whole = mask;
  if (state.isLaunched) paintRocketLaunch(canvas, mask, seed, state.launchPad);
  // Broken pieces go before any surface effect, otherwise rust or snow would be painted on parts
  // that then vanish and would not follow the new edge.
  if (state.isRuined && before) whole = breakOffPieces(canvas, whole, before, seed);
  if (state.isEaten && before) whole = biteOffPiece(canvas, whole, before);
  if (state.isRusty) rusty(canvas, whole, seed);
  if (state.isAged) tarnished(canvas, whole, seed);
  if (state.isCracked) paintCracks(canvas, whole, seed);
  if (state.isBloody) bloodied(canvas, whole, seed);
  // Plants, moss and snow come after rust, cracks and blood, so they lie on top of them.
  if (state.isOvergrown) ivy(canvas, whole, lit, seed);
  if (state.isMossy) paintSnowOn(canvas, whole, lit, seed, true);
  if (state.isSnowy) paintSnowOn(canvas, whole, lit, seed);
  // Flames reach beyond the thing, so their mask is joined to it.
  return state.isBurning ? canvas.united([whole, paintFire(canvas, whole, seed)]) : whole;
}
