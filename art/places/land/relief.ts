/*
 * Paints the natural shapes of a landscape: land masses, stone, mountains, paths, rivers, foam and
 * shadows. Positions use x from 0 to 1 across the picture and y downwards to h, so a smaller y is
 * higher up. Most painters build a mask that says where to paint, then give a colour or a function
 * that is asked per pixel. Colours are mixed from the scene's palette first and turned into linear
 * ones before the pixel work. Each call paints over what is there, so distant things have to come
 * first.
 */
import { mix } from '../../lib/colour';
import {
  mixLinearColours as blend,
  clamp,
  fractalNoise,
  type LinearColour,
  smoothstep,
  toLinearColour,
} from '../../lib/light';
import { isDaylightPalette, type PlacePaintingContext, type ScenePalette } from '../scenes/sceneSky';
import { findBuildingSite } from './sites';

export type TerrainOutline = (x: number) => number;
/**
 * deep is the distance below the top outline, which lets a tone treat the upper edge differently
 * from the body.
 */
type Tone = (x: number, y: number, deep: number) => LinearColour;

/**
 * Snow takes precedence over autumn, and both over the daylight and night greens.
 */
export const grassColour = (p: ScenePalette) =>
  p.isSnowy
    ? mix('#F4F7FF', p.shadow, p.hasStars ? 0.5 : 0.16)
    : p.isAutumn
      ? mix(p.middle, '#B08A3E', p.hasStars ? 0.25 : 0.5)
      : mix(
          p.middle,
          isDaylightPalette(p) ? '#7EB452' : '#6E8A42',
          isDaylightPalette(p) ? 0.6 : p.hasStars ? 0.28 : 0.62,
        );

/**
 * Fills the area between two outlines and returns the mask for further use. The default lower
 * outline of 9 lies far below the picture, so the land runs down to the bottom edge.
 */
export function paintLandMass(
  { c }: PlacePaintingContext,
  top: TerrainOutline,
  tone: Tone,
  low: TerrainOutline = () => 9,
) {
  const { width } = c;
  // Each outline is evaluated once per pixel column, at its centre, instead of for every pixel.
  // The additional entry keeps x = 1 inside the array.
  const lines = [top, low].map(line => Float32Array.from({ length: width + 1 }, (_, i) => line((i + 0.5) / width)));
  const at = (line: number, x: number) => lines[line]![Math.floor(x * width)]!;
  const mask = c.mask((x, y) => {
    const deep = y - at(0, x);
    // The early return skips pixels above the land; the two ramps soften the upper and lower
    // edges.
    return deep < -0.002 ? 0 : smoothstep(-0.002, 0.002, deep) * smoothstep(0.003, -0.003, y - at(1, x));
  });
  c.paint(mask, (x, y) => tone(x, y, y - at(0, x)));
  return mask;
}

/**
 * The colours are worked out once here, and the returned function only picks between them. A
 * larger far mixes more of the last sky colour into the stone, like haze.
 */
export function createStoneTexture(
  { p, seed }: PlacePaintingContext,
  far = 0,
  { isBare = false, hue = '#94867C' } = {},
): Tone {
  const air = (tone: string) => toLinearColour(mix(tone, p.sky.at(-1)!, far));
  const base = mix(hue, p.far, p.hasStars ? 0.62 : 0.16);
  const [bright, dark, grass] = [
    air(mix(base, p.key, 0.42)),
    air(mix(base, mix('#3A3240', p.near, 0.3), 0.62)),
    air(grassColour(p)),
  ];
  return (x, y, deep) => {
    // The grass cap has an uneven lower edge. For noise between 0 and 1 it is 0.01 to 0.036 thick.
    if (!isBare && deep < 0.01 + fractalNoise(x * 34, 2, seed, 2) * 0.026) return grass;
    const face = fractalNoise(x * 21 + y * 2, y * 4.6, seed + 3, 5);
    // Folding the noise around 0.5 turns its middle value into thin lines: 0.5 gives 1, while 0.3
    // gives only 0.6.
    const crack = 1 - Math.abs(2 * fractalNoise(x * 16 + 4, y * 4, seed + 7, 4) - 1);
    // A bright face reaches 0.98, and a full crack lowers it to 0.28. On a dark face a crack would
    // give -0.62, which is why the result is clamped.
    const part = smoothstep(0.42, 0.55, face) * 0.9 - smoothstep(0.93, 0.985, crack) * 0.7 + 0.08;
    return blend(dark, bright, clamp(part));
  };
}

/**
 * Snow lies above an uneven line, bare rock follows, and below it the rock blends into green over
 * a tenth of the height. The same fold noise decides the lit and shaded sides in all zones, so
 * ridges continue across them.
 */
function alpine({ h, p, seed }: PlacePaintingContext, far: number, snowline: number): Tone {
  const air = (tone: string) => toLinearColour(mix(tone, p.sky.at(-1)!, far));
  const rock = mix('#7E7A86', p.far, p.hasStars ? 0.6 : 0.35);
  const [snow, shade] = [air(mix('#FFFFFF', p.key, p.hasStars ? 0.5 : 0.25)), air(mix('#A8B8DC', p.shadow, 0.3))];
  const [bright, dark] = [air(rock), air(mix(rock, p.near, 0.5))];
  const [wood, lit] = [air(mix(grassColour(p), p.near, 0.45)), air(mix(grassColour(p), p.far, 0.25))];
  return (x, y, deep) => {
    const fold = fractalNoise(x * 9 + deep * 3, y * 3.4, seed + 5, 5);
    const side = smoothstep(0.42, 0.56, fold);
    const line = h * snowline + (fractalNoise(x * 16, y * 6, seed + 9, 3) - 0.5) * 0.24;
    if (y < line - 0.02)
      return side < 0.5 ? blend(shade, dark, smoothstep(0.4, 0.3, fold) * 0.6) : blend(shade, snow, side);
    const low = smoothstep(line, line + h * 0.1, y);
    return blend(blend(dark, bright, side), blend(wood, lit, side), low);
  };
}

/**
 * Paints three pairs of slopes from far to near, each over the one before. Nearer slopes are
 * higher but reach less far inwards, which leaves a gap in the middle: the last pair is open from
 * about x = 0.36 to 0.66.
 */
export function paintSlopes(view: PlacePaintingContext, foot: number, { high = 0.4, snowline = 0.4 } = {}) {
  const { h, u, seed } = view;
  for (const [i, [reach, part, far]] of (
    [
      [0.62, 0.62, 0.55],
      [0.56, 0.86, 0.32],
      [0.42, 1.06, 0.1],
    ] as const
  ).entries()) {
    // The height is greatest at the picture's side and zero from reach onwards. Math.max is needed
    // because a negative number to the power of 0.8 would be NaN.
    const rise = (d: number, k: number) =>
      Math.max(0, 1 - d / reach) ** 0.8 *
      (0.82 + fractalNoise(d * 5 + k, i, seed + k, 5) * 0.42) *
      high *
      part *
      u *
      1.2;
    const top: TerrainOutline = x =>
      h * (foot - 0.02 + i * 0.014) - Math.max(rise(x + i * 0.03, 1), rise(1 - x + ((i + 1) % 2) * 0.08, 7));
    paintLandMass(view, top, alpine(view, far, snowline), () => h * (foot + 0.08));
  }
}

/**
 * Gives the centre line and half width of a winding river at any y. With wide 0.2 and u 1, the
 * half width grows from 0.02 at the far end to 0.22 at the bottom. from must stay below 1, as the
 * length of the course is a divisor.
 */
const courseOf = ({ h, u }: PlacePaintingContext, from: number, wide: number, begins = 0.53) => {
  const part = (y: number) => clamp((y - h * from) / (h * (1 - from)));
  return {
    middle: (y: number) => {
      const near = part(y);
      return begins + (0.87 - begins) * near ** 0.9 + Math.sin(near * 8.5 + 0.6) * 0.07 * (0.3 + near);
    },
    half: (y: number) => wide * (0.1 + part(y) ** 1.5) * (0.6 + u * 0.4),
  };
};

export function path(view: PlacePaintingContext, from: number) {
  const { c, h, p, seed } = view;
  // The path starts at the building if there is a place for one. Without land, grass is assumed;
  // on water or a bridge no site exists, so it starts in the middle.
  const { x, y } = findBuildingSite(p.land ?? { ground: 'grass' }, seed) ?? { x: 0.5, y: from };
  // Keeps the start just below the horizon and no lower than 0.73, so that some length of path
  // remains.
  const end = Math.max(from + 0.004, Math.min(y, 0.73));
  const earth = toLinearColour(
    mix(mix(p.isSnowy ? '#C4CCDE' : '#CDAE80', p.middle, 0.15), p.near, p.hasStars ? 0.5 : 0.1),
  );
  // Negative on the path and positive beside it, with noise to roughen the edge. Here u is the
  // horizontal position, not the scale from the view. The half width widens from 0.008 to 0.158
  // towards the viewer.
  const off = (u: number, v: number) => {
    const part = clamp((v - h * end) / (h * (1 - end)));
    const middle = x + (0.46 - x) * part ** 0.8 + Math.sin(part * 6.5) * 0.07 * part;
    return (
      Math.abs(u - middle) -
      (0.008 + part ** 1.4 * 0.15) +
      (fractalNoise(u * 24, v * 40, seed, 2) - 0.5) * 0.02 * (0.3 + part)
    );
  };
  c.paint(
    c.mask((u, v) => (v < h * end ? 0 : smoothstep(0.004, -0.008, off(u, v)))),
    (u, v): LinearColour =>
      earth.map(one => one * (0.78 + fractalNoise(u * 30, v * 60, seed, 3) * 0.42)) as LinearColour,
    0.92,
  );
}

/**
 * Paints the earth of the banks first, then narrower water over it, and stones last if wanted.
 * Another order would cover the banks or the stones.
 */
export function paintRiver(
  view: PlacePaintingContext,
  from: number,
  {
    wide = 0.2,
    isFrozen = false,
    isStony = false,
    begins: start,
  }: { wide?: number; isFrozen?: boolean; isStony?: boolean; begins?: number } = {},
) {
  const { c, h, p, seed } = view;
  const { middle, half } = courseOf(view, from, wide, start);
  const dark = p.hasStars ? 0.45 : 0.08;
  const [deep, shine] = isFrozen
    ? [
        toLinearColour(mix(p.isSnowy ? '#3A8AC0' : '#A8CCE8', p.middle, dark + 0.1)),
        toLinearColour(mix(p.isSnowy ? '#A8DCF4' : '#F0F8FF', p.sky.at(-1)!, 0.3)),
      ]
    : [
        toLinearColour(mix(mix('#2E7A98', p.middle, 0.35), p.near, dark)),
        toLinearColour(mix(p.sky.at(-1)!, '#FFFFFF', 0.15)),
      ];
  const earth = toLinearColour(mix(mix(p.isSnowy ? '#C8D4E8' : '#8E7654', p.middle, 0.25), p.near, dark));
  // Measured in half widths: -1 at the centre and 0 at the water's edge. Banks fade out between
  // 0.1 and 0.2, so they widen along with the river.
  const off = (x: number, y: number) => {
    const wide = half(y);
    return (Math.abs(x - middle(y)) - wide) / wide + (fractalNoise(x * 26, y * 40, seed, 2) - 0.5) * 0.24;
  };
  const begins = (y: number) => smoothstep(h * from, h * from + 0.01, y);
  c.paint(
    c.mask((x, y) => (y < h * from ? 0 : begins(y) * smoothstep(0.2, 0.1, off(x, y)))),
    earth,
  );
  c.paint(
    c.mask((x, y) => (y < h * from ? 0 : begins(y) * smoothstep(0.02, -0.03, off(x, y)))),
    (x, y): LinearColour => {
      // Dividing by this makes the pattern finer towards the horizon. At the far end it is 0.12,
      // which keeps the divisor above zero.
      const near = 0.12 + (y / h - from);
      const streak = isFrozen
        ? smoothstep(0.86, 0.98, 1 - Math.abs(2 * fractalNoise((x * 2.4) / near, 2.6 / near, seed + 2, 3) - 1))
        : smoothstep(0.46, 0.72, fractalNoise((x * 1.6) / near, 7 / near, seed + 2, 3));
      return blend(deep, shine, isFrozen ? 0.3 + streak * 0.7 : streak * 0.75 + 0.12);
    },
  );
  if (!isStony) return;
  // Stones alternate between both banks by formula, without the seed, and their spacing widens
  // towards the viewer.
  const stones = Array.from({ length: 26 }, (_, i) => {
    const y = h * (from + 0.04 + (i / 26) ** 1.2 * (0.96 - from));
    const wide = half(y);
    const x = middle(y) + wide * (i % 2 ? 1.02 : -1.02) + wide * 0.5 * Math.sin(i * 5.1);
    // The shape is written in units of a thousandth of the width, hence the factor of 1000.
    const s = wide * (0.16 + ((i * 7) % 5) * 0.04) * 1000;
    return `<ellipse cx="${(x * 1000).toFixed(0)}" cy="${(y * 1000).toFixed(0)}" rx="${s.toFixed(1)}" ry="${(s * 0.56).toFixed(1)}"/>`;
  }).join('');
  const mask = c.shape(stones);
  c.paint(mask, toLinearColour(mix(mix('#8E8A88', p.middle, 0.3), p.near, dark)));
  c.shine(c.rim(mask, 0.3, -1, 0.005), toLinearColour(p.key), 0.35);
}

/**
 * Here from and to are limits along x, unlike the from of path and paintRiver, which is a share of
 * the height.
 */
export function paintFoam(
  { c, p, seed }: PlacePaintingContext,
  line: TerrainOutline,
  from: number,
  to: number,
  strength = 0.85,
) {
  c.paint(
    c.mask((x, y) => {
      if (x < from || x > to) return 0;
      // Counts in steps of 0.012 from the line. Beyond 3 steps the foam would be about 1 percent
      // strong, so it is cut off there.
      const off = (y - line(x)) / 0.012;
      return off < -1 || off > 3
        ? 0
        : Math.exp(-off * off * 0.5) * smoothstep(0.34, 0.6, fractalNoise(x * 40, y * 60, seed + 8, 3));
    }),
    toLinearColour(mix('#FFFFFF', p.key, 0.15), p.hasStars ? 0.4 : 1),
    strength,
  );
}

/**
 * Darkest right at the line, at 0.72, and down to about 0.26 after 7 percent of the height.
 * isThere scales it per x, so 0 leaves a stretch unshaded.
 */
export function paintShadowBelowLine(
  { c, h, p }: PlacePaintingContext,
  line: TerrainOutline,
  isThere: (x: number) => number,
) {
  c.paint(
    c.mask((x, y) => {
      const down = y - line(x);
      return down < 0 ? 0 : isThere(x) * Math.exp(-down / (h * 0.07)) * 0.72;
    }),
    toLinearColour(mix(p.near, '#0E2A3A', 0.5)),
  );
}
