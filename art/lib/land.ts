/*
 * Draws the ground layers of a landscape (mountains, hills, pines, a city and water) as SVG text.
 * Each exported function starts its own random generator from `seed`, lays out points or boxes in
 * drawing units, and fills them with gradients tied to the same `y` and size. Since y grows
 * downwards, subtracting `rise` or `size` lifts a shape. The order of random draws is part of the
 * result: one extra or moved draw changes the shapes that follow it for the same seed.
 */
import { mix, shade, tintColour } from './colour';
import type { Point } from './path';
import { box, polygon, smooth } from './path';
import { createDrawingRandom } from './random';
import type { LandscapeLayer, PictureSize } from './sky';
import { gradientFillBetween, group, path, stop } from './svg';

/**
 * Builds a jagged skyline by midpoint displacement, starting from five random heights. Each round
 * puts a shifted midpoint between every two neighbours, so the count goes 5, 9, 17, 33, 65, 129. A
 * height is a share of `rise`, but the shifts can push it past 1, so a peak may stand a little
 * above `y - rise`.
 */
function ridge(width: number, y: number, rise: number, seed: number): Point[] {
  const { between } = createDrawingRandom(seed);
  let line: number[] = [between(0.2, 0.8), between(0.3, 1), between(0.1, 0.9), between(0.4, 1), between(0.1, 0.7)];
  // The shift shrinks with each round (0.34, then about 0.18, then 0.09), so early rounds shape
  // the peaks and later ones add small crags.
  for (let step = 0, jitter = 0.34; step < 5; step++, jitter *= 0.52) {
    line = line.flatMap((value, i) => {
      const next = line[i + 1];
      return next === undefined ? [value] : [value, (value + next) / 2 + between(-jitter, jitter)];
    });
  }
  return line.map((value, i): Point => [(i / (line.length - 1)) * width, y - value * rise]);
}

export function drawMountains(
  { width, height }: PictureSize,
  { seed = 1, y = 600, rise = 200, colour = '#3A2480', haze = '#8E63DA' } = {},
): string {
  const line = ridge(width, y, rise, seed);
  const outline = polygon([...line, [width, height], [0, height]]);
  // Puts a shadow facet under each point whose right-hand neighbour is lower, which leaves the
  // left slopes lit. `slice(0, -1)` drops the last point, so `i + 1` is always a valid index.
  const slopes = line
    .slice(0, -1)
    .filter(([, top], i) => line[i + 1]![1] > top)
    .map(([x, top]) => {
      // The facet reaches three quarters of the way to a line just below the foot. With y 600,
      // rise 200 and a point at 450, the drop is (650 - 450) * 0.75 = 150.
      const drop = (y + rise * 0.25 - top) * 0.75;
      return polygon([
        [x, top],
        [x + drop * 0.42, top + drop],
        [x - drop * 0.1, top + drop * 0.8],
      ]);
    })
    .join('');
  const top = y - rise;
  // The facets are clipped to the outline because their lower corners can stick out of it. The
  // last path runs along the skyline and back 1.6 units lower, which makes a thin hazy edge of
  // even height.
  return group(
    {},
    path(outline, {
      fill: gradientFillBetween([tintColour(colour, 0.1), colour, mix(colour, haze, 0.55)], 0, top, 0, y + rise * 0.35),
    }),
    path(slopes, {
      clip: outline,
      fill: gradientFillBetween([stop(0, shade(colour, 0.6), 0.55), stop(1, colour, 0)], 0, top, 0, y + rise * 0.1),
      blur: width / 500,
    }),
    path(polygon([...line, ...[...line].reverse().map(([x, edge]): Point => [x, edge + 1.6])]), {
      fill: tintColour(haze, 0.4),
      opacity: 0.55,
    }),
  );
}

export function drawHills(
  { width, height }: PictureSize,
  { seed = 1, y = 700, rise = 70, colour = '#241455', edge = tintColour(colour, 0.35) } = {},
): string {
  const { between } = createDrawingRandom(seed);
  // The six points run from -40 to `width + 40`, so the ends of the stroked edge lie outside the
  // picture. The fill and the edge share these points and therefore stay aligned.
  const line = Array.from({ length: 6 }, (_, i): Point => [(i / 5) * (width + 80) - 40, y - between(0, rise)]);
  const outline = smooth([...line, [width + 60, height + 40, 0], [-60, height + 40, 0]]);
  return group(
    {},
    path(outline, { fill: gradientFillBetween([colour, shade(colour, 0.55)], 0, y - rise, 0, y + rise * 3) }),
    path(smooth(line, { closed: false }), {
      fill: 'none',
      stroke: edge,
      strokeWidth: width / 260,
      opacity: 0.6,
      blur: width / 500,
    }),
  );
}

/**
 * Traces one tree as a closed outline: top, down the right side, across the foot, and up the left
 * side. `lean` moves the top most and the foot not at all, so the tree bends instead of sliding
 * sideways.
 */
function pine(x: number, foot: number, size: number, lean: number): string {
  const tiers = 5;
  const side = (sign: 1 | -1) =>
    Array.from({ length: tiers }, (_, i): Point[] => {
      // `t` runs from 0.2 to 1 down the tree. For size 100, the first branch tip is 7.6 out and
      // 81.6 above the foot, and the last is 26 out and 8 above it. The second point of each tier
      // lies further in and slightly higher, which cuts the notch between branches.
      const t = (i + 1) / tiers;
      const reach = size * 0.23 * t + size * 0.03;
      const at = foot - size + t * size * 0.92;
      return [
        [x + sign * reach + lean, at, 0.2],
        [x + sign * reach * 0.45 + lean * 0.5, at - size * 0.03, 0.2],
      ];
    });
  const right = side(1).flat();
  // Reversed so that the outline climbs back to the top; in the original order it would cross
  // itself.
  const left = side(-1).flat().reverse();
  return smooth([
    [x + lean * 1.4, foot - size, 0.1],
    ...right,
    [x + size * 0.03, foot, 0],
    [x - size * 0.03, foot, 0],
    ...left,
  ]);
}

export function drawPines(
  { width, height }: PictureSize,
  { seed = 1, y = 800, size = 150, colour = '#1A0F3D', haze = colour, count = 14 }: LandscapeLayer = {},
): string {
  const { between } = createDrawingRandom(seed);
  const trees = Array.from({ length: count }, (_, i) => {
    // Each tree gets its own slot with a random place inside it, so trees spread without large
    // gaps. The slots cover 110% of the width, from -5% to 105%, so the row doesn't stop short of
    // the picture's sides.
    const x = ((i + between(0, 1)) / count) * width * 1.1 - width * 0.05;
    return pine(x, y + between(0, size * 0.12), size * between(0.55, 1.1), between(-3, 3));
  }).join('');
  const fill = gradientFillBetween(
    [mix(colour, haze, 0.15), colour, mix(colour, haze, 0.6)],
    0,
    y - size,
    0,
    y + size * 0.4,
  );
  // The box starts 2 units above `y`, while the trees stand at `y` or lower, so no gap shows
  // between them and the ground.
  return path(trees, { fill }) + path(box(-5, y - 2, width + 10, height - y + 10), { fill });
}

export function drawCity(
  { width, height }: PictureSize,
  {
    seed = 1,
    y = 800,
    rise = 320,
    colour = '#1C1046',
    windows = '#FFCF9E',
    haze = colour,
    count = 13,
    spires = false,
  }: LandscapeLayer & { windows?: string; spires?: boolean } = {},
): string {
  const { between, next } = createDrawingRandom(seed);
  let blocks = '';
  let lights = '';
  const step = width / count;
  const pane = step / 9;
  // Starts one step before the left side and ends one after the last full step, so shifted
  // buildings still cover both sides.
  for (let i = -1; i <= count; i++) {
    const x = i * step + between(-0.2, 0.2) * step;
    const w = step * between(0.75, 1.35);
    // Buildings are tallest in the middle: the factor is 1 at the centre and 0.55 at either side
    // of the picture.
    const middle = 1 - Math.abs(i / count - 0.5) * 0.9;
    const top = y - rise * between(0.28, 1) * middle;
    blocks += box(x, top, w, height - top);
    // With `spires` on, `next()` isn't called here, so the same seed gives a different city in
    // each mode. The roof starts 1 unit below the top of the block to overlap it.
    if (spires || next() > 0.75)
      blocks += polygon([
        [x - (spires ? 2 : 0), top + 1],
        [x + w / 2, top - w * (spires ? 1.5 : 0.7)],
        [x + w + (spires ? 2 : 0), top + 1],
      ]);
    // Windows stop one pane above `y`, although the block itself goes down to the bottom of the
    // picture. About 38% of the places are lit, and each place uses one random draw whether lit or
    // not.
    for (let row = top + pane * 2; row < y - pane; row += pane * 2.6)
      for (let column = x + pane; column < x + w - pane * 1.4; column += pane * 2)
        if (next() > 0.62) lights += box(column, row, pane, pane * 1.4, pane * 0.2);
  }
  // The lights are painted twice, first blurred and faint as a glow, then sharp on top.
  return group(
    {},
    path(blocks, {
      fill: gradientFillBetween(
        [tintColour(colour, 0.08), colour, mix(colour, haze, 0.7)],
        0,
        y - rise,
        0,
        y + rise * 0.1,
      ),
    }),
    path(lights, { fill: windows, opacity: 0.35, blur: pane * 0.9 }),
    path(lights, { fill: windows, opacity: 0.85 }),
  );
}

export function drawWater(
  { width, height }: PictureSize,
  { seed = 1, y = 700, x = width / 2, colour = '#2A1A66', glint = '#F3D6FF' } = {},
): string {
  const { between } = createDrawingRandom(seed);
  let glints = '';
  for (let i = 0; i < 46; i++) {
    // The power crowds the glints near the horizon: halfway through the loop, `t` is about 0.35
    // and not 0.5. Length, sideways spread and thickness all grow with `t`, so glints look larger
    // towards the viewer. Dividing by 600 keeps their proportions at other widths.
    const t = (i / 46) ** 1.5;
    const length = between(8, 46) * (0.5 + t) * (width / 600);
    const at = x + between(-1, 1) * (16 + t * 90) * (width / 600);
    const thick = (0.7 + t * 2) * (width / 600);
    glints += box(at - length / 2, y + 3 + t * (height - y), length, thick, thick / 2);
  }
  return group(
    {},
    path(box(0, y, width, height - y), {
      fill: gradientFillBetween([mix(colour, glint, 0.4), colour, shade(colour, 0.6)], 0, y, 0, height),
    }),
    path(glints, { fill: glint, opacity: 0.6 }),
  );
}
