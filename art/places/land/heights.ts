import { mix } from '../../lib/colour';
import {
  mixLinearColours as blend,
  fractalNoise,
  type LinearColour,
  smoothstep,
  toLinearColour,
} from '../../lib/light';
import { drawDot, paintFog, paintRidge } from '../scenery';
import { paintSeaOfClouds } from '../scenes/cities';
import type { PlacePaintingContext } from '../scenes/sceneSky';
import type { LandscapeParts } from './landscapeParts';
import {
  createStoneTexture,
  grassColour,
  paintLandMass,
  paintRiver,
  paintShadowBelowLine,
  paintSlopes,
  type TerrainOutline,
} from './relief';
import { findBuildingSite, mirrorForCompositionSide } from './sites';

export function paintDistantLandscape(view: PlacePaintingContext, land: LandscapeParts, foot: number) {
  const { c, h, u, p, seed } = view;
  const { heights, isBetween, ground, water: wet } = land;
  if (heights === 'mountains' && isBetween) return paintSlopes(view, foot);
  if (heights === 'volcano') return volcano(view, foot);
  if (heights === 'iceberg') return iceberg(view, foot);
  if (heights === 'mountains') {
    const snow = mix(p.key, '#FFFFFF', 0.5);
    paintRidge(c, h * foot, p.far, { height: 0.4 * u, scale: 1.6, seed, lit: snow, mist: p.sky.at(-1) });
    paintRidge(c, h * (foot + 0.015), mix(p.far, p.middle, 0.5), {
      height: 0.14 * u,
      seed: seed + 3,
      sharp: 0.3,
      mist: p.sky.at(-1),
    });
    return;
  }
  const soft = ground === 'sand' && wet !== 'sea' ? mix('#EBB56C', p.far, 0.5) : p.far;
  paintRidge(c, h * foot, soft, {
    height: (heights === 'hills' ? 0.2 : wet === 'sea' ? 0.05 : 0.12) * u,
    seed,
    sharp: 0.2,
    mist: p.sky.at(-1),
  });
  if (heights === 'hills')
    paintRidge(c, h * (foot + 0.01), mix(grassColour(p), p.far, 0.5), {
      height: 0.13 * u,
      seed: seed + 4,
      sharp: 0,
      mist: p.sky.at(-1),
      mistHeight: 0.12,
    });
}

function iceberg(view: PlacePaintingContext, foot: number) {
  const { h, u, p, seed } = view;
  const middle = mirrorForCompositionSide(view, 0.6);
  const top: TerrainOutline = x => {
    const off = Math.abs(x - middle) / (0.34 + (x > middle ? 0.06 : 0));
    const steps = Math.round((fractalNoise(x * 7, 3, seed, 2) - 0.5) * 9) / 9;
    return h * foot - Math.max(0, 1 - off ** 2.2) * 0.44 * u * (0.8 + steps * 0.7) + (off > 1 ? 1 : 0);
  };
  const dark = p.hasStars ? 0.5 : 0.06;
  const [white, blue] = [toLinearColour(mix('#FBFEFF', p.near, dark)), toLinearColour(mix('#6EB4D8', p.near, dark))];
  paintLandMass(
    view,
    top,
    (x, y): LinearColour => blend(blue, white, smoothstep(0.4, 0.54, fractalNoise(x * 11 + y * 5, y * 4, seed + 3, 4))),
    () => h * (foot + 0.006),
  );
}

function volcano(view: PlacePaintingContext, foot: number) {
  const { c, h, u, p, seed } = view;
  paintRidge(c, h * foot, p.far, { height: 0.08 * u, seed, sharp: 0.2, mist: p.sky.at(-1) });
  const middle = mirrorForCompositionSide(view, 0.62);
  const peak = h * foot - 0.42 * u;
  const top: TerrainOutline = x => {
    const off = Math.abs(x - middle) / u;
    return (
      (off < 0.05 ? peak + 0.012 : peak + (off - 0.05) ** 0.85 * 0.92 * u) +
      (fractalNoise(x * 15, 2, seed, 4) - 0.5) * 0.022
    );
  };
  for (let i = 0; i < 9; i++)
    drawDot(
      c,
      middle + (i * 0.016 + Math.sin(i * 2.1) * 0.016) * u,
      peak - (0.02 + i * 0.03) * u,
      (0.022 + i * 0.008) * u,
      toLinearColour('#C8B4B0'),
      p.hasStars ? 0.16 : 0.3,
    );
  paintLandMass(view, top, createStoneTexture(view, 0.2, { isBare: true, hue: '#6E5A5E' }), () => h * (foot + 0.02));
  const fire = c.shape(
    `<path d="M${(middle - 0.03 * u) * 1000} ${peak * 1000 + 8}q${22 * u} ${90 * u} ${4 * u} ${150 * u}q${30 * u} ${-70 * u} ${26 * u} ${-150 * u}q${20 * u} ${60 * u} ${44 * u} ${110 * u}q${-6 * u} ${-70 * u} ${-20 * u} ${-112 * u}Z"/>`,
  );
  c.shine(c.blur(fire, 0.03), toLinearColour('#FF7A1E'), p.hasStars ? 1 : 0.5);
  c.paint(fire, toLinearColour('#FFA040', 1.3));
}

export function wall(view: PlacePaintingContext, foot: number) {
  const { h, u, seed } = view;
  const top: TerrainOutline = x => {
    const at = mirrorForCompositionSide(view, x);
    return h * foot - (0.12 + 0.5 * smoothstep(0.2, 0.72, at) + (fractalNoise(x * 6, 3, seed, 4) - 0.5) * 0.16) * u;
  };
  paintLandMass(view, top, createStoneTexture(view, 0.18), () => h * (foot + 0.01));
}

export function paintWaterfall(view: PlacePaintingContext, foot: number) {
  const { c, h, u, p, seed } = view;
  const middle = mirrorForCompositionSide(view, 0.66);
  const low = h * (foot + 0.015);
  paintRiver({ ...view, seed: 1 }, foot + 0.005, { wide: 0.2, isStony: true, begins: middle });
  const half = (y: number) => (0.045 + 0.02 * (y / low)) * u + (fractalNoise(3, y * 14, seed, 2) - 0.5) * 0.014;
  const top = low - 0.5 * u;
  const [white, blue] = [
    toLinearColour(mix('#FFFFFF', p.key, 0.2), p.hasStars ? 0.5 : 1),
    toLinearColour(mix('#7AB8D8', p.middle, p.hasStars ? 0.6 : 0.1)),
  ];
  const fall = c.mask((x, y) => (y < top || y > low ? 0 : smoothstep(0, -0.01, Math.abs(x - middle) - half(y))));
  c.paint(
    fall,
    (x, y): LinearColour => blend(blue, white, smoothstep(0.34, 0.62, fractalNoise(x * 52, y * 2.6, seed + 5, 3))),
  );
  c.poured(fall);
  paintFog(c, low - 0.04, h * 0.05, mix('#FFFFFF', p.key, 0.2), { seed, strength: 0.7 });
}

export function paintHeadland(view: PlacePaintingContext, low: number, isWet: boolean) {
  const { h, seed } = view;
  const { y } = findBuildingSite({ ground: 'grass', site: 'cliff' }, seed)!;
  const top: TerrainOutline = x => {
    const at = mirrorForCompositionSide(view, x);
    const fall = smoothstep(0.47, 0.36, at);
    return h * (y + fall * 0.4) - fall * fall * 0.02 + (fractalNoise(x * 9, 1, seed, 3) - 0.5) * 0.014 * (1 + fall * 5);
  };
  const base: TerrainOutline = x => h * low + (fractalNoise(x * 12, 5, seed, 3) - 0.5) * 0.03;
  if (isWet) paintShadowBelowLine(view, base, x => smoothstep(0.36, 0.46, mirrorForCompositionSide(view, x)));
  paintLandMass(view, top, createStoneTexture(view, 0.06), base);
  return base;
}

export function paintHill(view: PlacePaintingContext, low: number) {
  const { c, h, u, p, seed } = view;
  const { x: middle, y } = findBuildingSite({ ground: 'grass', site: 'hill' }, seed)!;
  const green = grassColour(p);
  const isCraggy = p.land?.isCraggy;
  const [top, tone, edge] = [
    (x: number) =>
      h * low -
      h * (low - y) * Math.exp(-(((x - middle) / 0.33) ** 4)) +
      (fractalNoise(x * 8, 2, seed, 3) - 0.5) * 0.012,
    toLinearColour(mix(green, p.near, 0.2)),
    toLinearColour(mix(green, p.key, 0.35)),
  ];
  if (isCraggy) {
    const peak: TerrainOutline = at =>
      top(at) + (fractalNoise(at * 11, 6, seed, 4) - 0.5) * 0.05 * smoothstep(0.12, 0.24, Math.abs(at - middle));
    paintLandMass(view, peak, createStoneTexture(view, 0.04));
    return;
  }
  paintLandMass(view, top, (x, v, deep): LinearColour => {
    const part = smoothstep(0, 0.22, deep) * 0.8 + (fractalNoise(x * 22, v * 12, seed + 3, 3) - 0.5) * 0.4;
    return blend(edge, tone, part);
  });
  const [X, from, to] = [middle * 1000, h * y * 1000, h * low * 1000];
  const way = c.shape(
    `<path d="M${X - 8} ${from + 6}C${X + 90 * u} ${from + (to - from) * 0.3} ${X - 150 * u} ${from + (to - from) * 0.5} ${X - 40 * u} ${from + (to - from) * 0.75}T${X - 30 * u} ${to + 10}h${64 * u}C${X + 60 * u} ${from + (to - from) * 0.8} ${X - 60 * u} ${from + (to - from) * 0.66} ${X - 60 * u} ${from + (to - from) * 0.55}S${X + 130 * u} ${from + (to - from) * 0.3} ${X + 8} ${from + 6}Z"/>`,
  );
  c.paint(
    c.blur(way, 0.003),
    toLinearColour(mix(p.isSnowy ? '#D0D8E8' : '#CDB48A', p.near, p.hasStars ? 0.5 : 0.12)),
    0.75,
  );
}

export function paintIsland(view: PlacePaintingContext) {
  const { h, seed } = view;
  const { x: middle, y } = findBuildingSite({ ground: 'water', site: 'isle' }, seed)!;
  const low = 0.7;
  const top: TerrainOutline = x => {
    const off = Math.abs(x - middle) / 0.31;
    return h * (y + (low + 0.02 - y) * off ** 3.4) + (fractalNoise(x * 13, 4, seed, 4) - 0.5) * 0.03;
  };
  const base: TerrainOutline = x => h * low + (fractalNoise(x * 14, 5, seed, 3) - 0.5) * 0.02;
  paintShadowBelowLine(view, base, x => smoothstep(0.3, 0.2, Math.abs(x - middle)));
  paintLandMass(view, top, createStoneTexture(view, 0.04), base);
  return base;
}

export function paintGorge(view: PlacePaintingContext, isBridged: boolean) {
  const { c, h, p, seed } = view;
  paintSlopes(view, 0.6, { high: 0.24, snowline: 0.3 });
  const haze = mix(p.sky.at(-1)!, p.far, 0.3);
  paintLandMass(
    view,
    () => h * 0.6,
    () => toLinearColour(haze),
  );

  paintFog(c, h * 0.62, h * 0.3, p.sky.at(-1)!, { seed, strength: 0.7 });
  const walls = [
    [0.56, 0.44, 0.62],
    [0.61, 0.35, 0.42],
    [0.67, 0.27, 0.2],
    [isBridged ? 0.86 : 0.74, 0.15, 0],
  ] as const;
  for (const [i, [y, reach, far]] of walls.entries()) {
    const rock = createStoneTexture(view, far);
    const top = (x: number) => h * y + (fractalNoise(x * 9, i, seed, 3) - 0.5) * 0.03;
    c.paint(
      c.mask((x, v) => {
        if (v < top(x)) return 0;
        const [at, way] = x < 0.5 ? [x, 1] : [1 - x, 2];
        const edge = reach + (v - h * y) * 0.16 + (fractalNoise(way * 5 + i, v * 9, seed + 2, 4) - 0.5) * 0.1;
        return smoothstep(0.002, -0.002, at - edge);
      }),
      (x, v) => rock(x, v, v - top(x)),
    );
    if (i < 3) paintFog(c, h * (y + 0.16), h * 0.2, p.sky.at(-1)!, { seed: seed + i, strength: 0.3 });
  }
}

export function paintSummit(view: PlacePaintingContext) {
  const { c, h, u, p, seed } = view;
  paintRidge(c, h * 0.66, p.far, {
    height: 0.22 * u,
    scale: 2.2,
    seed,
    lit: mix(p.key, '#FFFFFF', 0.5),
    mist: p.sky.at(-1),
  });
  paintSeaOfClouds(view, [0.66, 0.73]);
  paintRidge(c, h * 0.79, mix(p.far, p.middle, 0.5), {
    height: 0.12 * u,
    scale: 3,
    seed: seed + 5,
    lit: mix(p.key, '#FFFFFF', 0.4),
    mist: p.sky.at(-1),
  });
  paintSeaOfClouds({ ...view, seed: seed + 2 }, [0.82]);
  const top: TerrainOutline = x =>
    h * 0.84 + Math.max(0, Math.abs(x - 0.5) - 0.3) * 0.6 + (fractalNoise(x * 8, 2, seed, 4) - 0.5) * 0.035;
  const rock = createStoneTexture(view, 0, { isBare: !p.isSnowy, hue: '#9A949A' });
  paintLandMass(view, top, rock);
}
