/*
 * Draws the parts of a sky and its atmosphere as separate SVG strings, which the caller stacks
 * from back to front. The functions don't depend on each other; what they share is the picture
 * size, the colours of an hour and the helpers for paths and gradients. Those that scatter things
 * create their own random source from `seed`, so a picture looks the same each time it is drawn.
 * Many sizes are given for a width of 600 and scaled from there.
 */
import { colourWithOpacity, mix, shade, tintColour } from './colour';
import { box, circle, polygon, sparkPath } from './path';
import { createDrawingRandom } from './random';
import { gradientFillBetween, group, linearGradientFill, path, radialGradientFill, stop } from './svg';

export type PictureSize = { width: number; height: number };

/** Layer of a landscape: `y` is its base line, `rise` its height. */
export type LandscapeLayer = {
  seed?: number;
  y?: number;
  rise?: number;
  colour?: string;
  haze?: string;
  count?: number;
  size?: number;
  opacity?: number;
};

/**
 * `sky` runs from the top down to the horizon and needs at least two colours.
 */
export type SkyColours = { sky: string[]; sun: string; land: string; haze: string };

/**
 * `satisfies` checks each entry but keeps the exact keys, so a misspelt hour fails to compile.
 */
export const hours = {
  midnight: { sky: ['#0B0720', '#1D1150', '#3F2391', '#7A4BC9'], sun: '#E6DBFF', land: '#140C33', haze: '#7C55D6' },
  dusk: { sky: ['#1B1047', '#4A2289', '#B04AA0', '#FF9E9E'], sun: '#FFD9C2', land: '#1E0F40', haze: '#F08DB4' },
  dawn: { sky: ['#2B2170', '#6A55C0', '#D99AD8', '#FFD9C9'], sun: '#FFF1DA', land: '#2A1B5C', haze: '#EFB7DC' },
  ember: { sky: ['#16081F', '#48102F', '#A62A3C', '#FF8A4A'], sun: '#FFD08A', land: '#1D0A1C', haze: '#E8603E' },
  ocean: { sky: ['#071235', '#123272', '#2C78B8', '#8FE0E6'], sun: '#E4FBFF', land: '#0B1A40', haze: '#5EB6D8' },
  forest: { sky: ['#06141F', '#0F3A3F', '#2B7F68', '#B8EBA4'], sun: '#F4FFD0', land: '#07181D', haze: '#63B892' },
  frost: { sky: ['#141B4A', '#3E5AA8', '#93B7EA', '#F0F4FF'], sun: '#FFFFFF', land: '#1E2A62', haze: '#BBD0F5' },
  neon: { sky: ['#0A0624', '#2A0F63', '#8A1FB5', '#FF4FB4'], sun: '#8FF2FF', land: '#0E0729', haze: '#D93FC4' },
  gold: { sky: ['#2A1440', '#7A3465', '#E08A5C', '#FFE2A0'], sun: '#FFF3C9', land: '#2B1330', haze: '#F3B070' },
} satisfies Record<string, SkyColours>;

export function drawSky({ width, height }: PictureSize, hour: SkyColours, { horizon = 0.7 } = {}): string {
  const last = hour.sky.at(-1)!;
  // Spreads the colours from the top to the horizon: four colours with a horizon of 0.7 lie at 0,
  // 0.23, 0.47 and 0.7. Below that, the last one blends halfway into the land colour.
  const stops = hour.sky.map((colour, i) => stop((i / (hour.sky.length - 1)) * horizon, colour));
  return path(box(0, 0, width, height), { fill: linearGradientFill([...stops, stop(1, mix(last, hour.land, 0.5))]) });
}

export function drawStars(
  { width, height }: PictureSize,
  { seed = 1, count = 90, colour = '#FFFFFF', below = 0.6 } = {},
): string {
  const { between, next } = createDrawingRandom(seed);
  // All dots share one path and all sparks another, so the halo is applied once instead of per
  // star.
  let dots = '';
  let sparks = '';
  for (let i = 0; i < count; i++) {
    const x = between(0, width);
    // The power crowds the stars towards the top: a random 0.5 becomes 0.33.
    const depth = next() ** 1.6;
    const y = depth * height * below;
    const size = between(0.5, 1.5) * (width / 600);
    // About 6 in 100 stars become sparks, seven times as large as their dot would be.
    if (next() > 0.94) sparks += sparkPath(x, y, size * 7, 0.14, 0.7);
    else dots += circle(x, y, size);
  }
  return group(
    {},
    path(dots, { fill: colour, opacity: 0.7 }),
    path(sparks, { fill: colour, halo: colour, haloSize: 3 }),
  );
}

/** `crescent` runs from 0 (full) to 1 (thin). */
export function drawSunOrMoon(
  x: number,
  y: number,
  r: number,
  { colour = '#F4ECFF', glow = colour, crescent = 0 }: { colour?: string; glow?: string; crescent?: number } = {},
): string {
  // Disc that is cut out of the moon. Its centre moves from 1.9 radii away at crescent 0 to 0.55
  // at 1, so more of the moon disappears.
  const bite = circle(x + r * (1.9 - crescent * 1.35), y - r * 0.22, r * 1.02);
  // White area of the mask, where the moon stays visible; the black bite on top of it hides the
  // rest. A full disc needs no mask.
  const all = box(x - 3 * r, y - 3 * r, 6 * r, 6 * r);
  return group(
    {},
    path(circle(x, y, r * 4.5), {
      fill: radialGradientFill(
        [stop(0, glow, 0.55), stop(0.22, glow, 0.32), stop(0.55, glow, 0.1), stop(1, glow, 0)],
        x,
        y,
        r * 4.5,
      ),
    }),
    path(circle(x, y, r), {
      fill: radialGradientFill(
        [tintColour(colour, 0.7), stop(0.7, colour), stop(1, mix(colour, glow, 0.5))],
        x - r * 0.25,
        y - r * 0.25,
        r * 1.4,
      ),
      mask: crescent ? path(all, { fill: '#fff' }) + path(bite, { fill: '#000' }) : undefined,
    }),
  );
}

export function drawClouds(
  { width }: PictureSize,
  { seed = 1, y = 200, colour = '#C9A8F0', shadow = shade(colour, 0.5), count = 4, size = 1, opacity = 0.8 } = {},
): string {
  const { between } = createDrawingRandom(seed);
  const unit = (width / 600) * size;
  const heaps = Array.from({ length: count }, (_, i) => {
    // Each cloud has its own share of the width, so they can't all gather in one place: the first
    // of four is centred between 2.5% and 22.5%.
    const cx = ((i + between(0.1, 0.9)) / count) * width;
    const cy = y + between(-40, 40) * unit;
    const length = between(90, 190) * unit;
    let puffs = '';
    for (let k = 0; k < 9; k++) {
      const t = k / 8;
      // The sine makes the puffs in the middle the largest, while those at both ends shrink to 7
      // units.
      const r = Math.sin(t * Math.PI) * between(16, 42) * unit + 7 * unit;
      // Larger puffs are lifted further, so the cloud bulges upwards more than downwards. `length`
      // is half the distance between the outermost puffs.
      puffs += circle(cx + (t - 0.5) * length * 2, cy - r * 0.35, r * 1.25, r * 0.8);
    }
    return group(
      { blur: 2.2 * unit },
      path(puffs, {
        fill: gradientFillBetween(
          [tintColour(colour, 0.5), colour, stop(1, shadow, 0.1)],
          0,
          cy - 46 * unit,
          0,
          cy + 30 * unit,
        ),
      }),
    );
  });
  return group({ opacity }, ...heaps);
}

export function drawMist(
  { width }: PictureSize,
  { y = 700, depth = 120, colour = '#B98DF2', opacity = 0.5 } = {},
): string {
  // `y` is the middle of the band, which fades out over `depth` on either side: the defaults cover
  // 580 to 820 without a visible edge.
  return path(box(0, y - depth, width, depth * 2), {
    fill: linearGradientFill([stop(0, colour, 0), stop(0.5, colour, opacity), stop(1, colour, 0)]),
  });
}

export function drawRays(
  x: number,
  y: number,
  length: number,
  { seed = 1, colour = '#FFE3F0', count = 9, opacity = 0.28, from = 40, to = 140 } = {},
): string {
  const { between } = createDrawingRandom(seed);
  const fans = Array.from({ length: count }, () => {
    // Degrees count clockwise from the right because y grows downwards, so the default range of 40
    // to 140 fans out below the source.
    const angle = (between(from, to) * Math.PI) / 180;
    const spread = between(0.015, 0.06);
    return polygon([
      [x, y],
      [x + Math.cos(angle - spread) * length, y + Math.sin(angle - spread) * length],
      [x + Math.cos(angle + spread) * length, y + Math.sin(angle + spread) * length],
    ]);
  }).join('');
  // The gradient reaches zero at `length`, exactly where the corners of the rays lie, so their
  // ends don't show.
  return path(fans, {
    fill: radialGradientFill([stop(0, colour, opacity), stop(1, colour, 0)], x, y, length),
    blur: length / 160,
    blend: 'screen',
  });
}

export function drawFloatingDust(
  { width, height }: PictureSize,
  { seed = 1, count = 40, colour = '#FFD6EC', from = 0.2, to = 1, size = 1 } = {},
): string {
  const { between, next } = createDrawingRandom(seed);
  const unit = (width / 600) * size;
  let near = '';
  let far = '';
  for (let i = 0; i < count; i++) {
    // `from` and `to` are shares of the picture's height, measured from the top.
    const dot = circle(between(0, width), between(from, to) * height, between(0.8, 2.6) * unit);
    // About three in ten specks count as near and get a lighter colour and a halo.
    if (next() > 0.7) near += dot;
    else far += dot;
  }
  return group(
    {},
    path(far, { fill: colour, opacity: 0.6 }),
    path(near, { fill: tintColour(colour, 0.5), halo: colour, haloSize: 4 * unit }),
  );
}

export function drawVignette(
  { width, height }: PictureSize,
  { colour = '#0B0619', foot = 0.55, edge = 0.45 } = {},
): string {
  // Two layers: one darkens towards the corners, the other towards the bottom. At 600 by 800 the
  // first has a radius of 560 and stays clear up to 280 from its centre, which lies slightly above
  // the middle.
  return (
    path(box(0, 0, width, height), {
      fill: radialGradientFill(
        [stop(0.5, colour, 0), stop(1, colour, edge)],
        width / 2,
        height * 0.42,
        Math.hypot(width, height) * 0.56,
      ),
    }) +
    path(box(0, height * 0.55, width, height * 0.45), {
      fill: linearGradientFill([colourWithOpacity(colour, 0), colourWithOpacity(colour, foot)]),
    })
  );
}
