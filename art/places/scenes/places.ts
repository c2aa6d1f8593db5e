import { reduceOutlineWidth } from '../../bodies/limbs';
import { buildings } from '../../creatures/kinds/buildings';
import { drawGraffiti } from '../../creatures/kinds/cornerWalls';
import { INK_COLOUR, transformDrawing } from '../../creatures/kinds/drawingKit';
import { drawPalmTree } from '../../creatures/kinds/palms';
import { boats } from '../../creatures/kinds/vehicles';
import { mix } from '../../lib/colour';
import {
  mixLinearColours as blend,
  dice,
  dimLight,
  fractalNoise,
  type LightCanvas,
  type LinearColour,
  noise,
  smoothstep,
  toLinearColour,
} from '../../lib/light';
import { composedLandscapes, farmlandScenes, paintViewAcrossWater } from '../land';
import { paintHamlet } from '../land/dwellings';
import {
  drawDot,
  paintCity,
  paintClouds,
  paintFog,
  paintGrove,
  paintRidge,
  paintSilhouette,
  paintSky,
  paintStars,
  paintSunOrMoon,
  paintWater,
} from '../scenery';
import { alleyScenes } from './alley';
import { streetScenes } from './avenue';
import { paintBreakingWaves } from './breakers';
import { castleScenes, drawStronghold } from './castles';
import { fantasyCityScenes, paintSeaOfClouds } from './cities';
import { fantasyWorldScenes } from './fantasyWorlds';
import { natureScenes, paintOvergrowth } from './nature';
import { cityQuarterScenes } from './quarters';
import { roomScenes } from './rooms';
import {
  isDaylightPalette,
  type PlacePaintingContext,
  paintNorthernLights,
  paintSceneSky,
  type ScenePalette,
  scenePalettes,
} from './sceneSky';
import { shipScenes } from './shipScenes';
import { shopFrontScenes } from './shopFronts';
import { naturalSpectacleScenes } from './sights';
import { fantasySkylineScenes } from './skylines';
import { streetAndArenaScenes } from './streets';
import { drawTownSight, metropolisScenes } from './towns';
import { transitStopScenes } from './transitStops';
import { paintBareTree, paintFlowers, paintGrass, paintLeafyTree, paintPines } from './vegetation';
import { skyIslandScenes } from './vistas';
import { paintDrawingLitFromPoint } from './walls';
import { wildernessScenes } from './wilds';

function rows(view: PlacePaintingContext, colour: string) {
  const { c, h, u, p, seed } = view;
  paintSceneSky(view, 0.54);
  paintRidge(c, h * 0.55, p.far, { height: 0.12 * u, seed, sharp: 0.1, mist: p.sky.at(-1) });
  paintPines(p, c, h * 0.565, p.near, { size: 0.05 * u, seed, count: 16 });
  const [tone, dark] = [
    toLinearColour(mix(colour, p.shadow, p.hasStars ? 0.6 : 0.12)),
    toLinearColour(mix(colour, p.near, 0.6)),
  ];
  const top = h * 0.56;
  c.paint(
    c.mask((_, y) => smoothstep(top, top + 0.006, y)),
    (x, y) => {
      const near = Math.max(0.004, y - top);
      const furrow = smoothstep(-0.5, 0.7, Math.sin(((x - 0.5) / near) * 4.5 + 1));
      const ears = fractalNoise((x * 16) / (0.12 + near), 4 + near * 30, seed, 4);
      const part = Math.min(1, 0.25 + furrow * 0.55 + ears * 0.45);
      return [0, 1, 2].map(k => (dark[k]! + (tone[k]! - dark[k]!) * part) * (0.85 + near * 0.5)) as [
        number,
        number,
        number,
      ];
    },
  );
}

const fir = (x: number, y: number, tall: number) => {
  const tiers = Array.from({ length: 7 }, (_, i) => {
    const [top, half] = [y - tall + (i * tall) / 8, tall * (0.05 + i * 0.03)];
    return `M${x} ${top}L${x + half} ${top + tall * 0.22}L${x + half * 0.4} ${top + tall * 0.19}H${x - half * 0.4}L${x - half} ${top + tall * 0.22}Z`;
  });
  return `<path d="${tiers.join('')}M${x - tall * 0.02} ${y}V${y - tall * 0.3}h${tall * 0.04}V${y}Z"/>`;
};

const BACKDROPS = ['#E8CDB6', '#B6CCDC', '#C4D2B0', '#EAD7A8', '#E4C0C4', '#C8C0E0', '#AED0CA'];

const places = {
  city(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    const sun = paintSceneSky(view, 0.66);
    const neon = p.hasStars ? ['#FF4A9A', '#4AE0FF', '#B06AFF'] : [];
    paintCity(c, h * 0.68, p.far, { height: 0.42 * u, seed, count: 18, windows: p.glow, lit: 0.2, strength: 0.8 });
    paintFog(c, h * 0.52, h * 0.14, p.sky.at(-1)!, { strength: 0.5 });
    paintCity(c, h * 0.82, p.middle, {
      height: 0.5 * u,
      seed: seed + 9,
      count: 11,
      windows: p.glow,
      lit: 0.34,
      signs: neon,
    });
    if (p.hasStars) paintWater(c, h * 0.84, p.near, { ripple: 0.7, mirror: 0.8 });
    else paintRidge(c, h * 0.86, p.near, { height: 0.02, sharp: 0 });
    c.rays(sun.x, sun.y, toLinearColour(p.sun), 0.4);
  },
  hilltop(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.72);
    paintRidge(c, h * 0.7, p.far, { height: 0.1 * u, seed, sharp: 0.2, mist: p.sky.at(-1) });
    paintRidge(c, h * 0.76, mix(p.far, p.middle, 0.5), {
      height: 0.05 * u,
      seed: seed + 4,
      sharp: 0,
      mist: p.sky.at(-1),
    });
    const green = mix(
      p.middle,
      isDaylightPalette(p) ? '#7EC452' : '#74A446',
      isDaylightPalette(p) ? 0.6 : p.hasStars ? 0.25 : 0.68,
    );
    const [top, tone, edge] = [h * 0.79, toLinearColour(green), toLinearColour(mix(green, p.key, 0.5))];
    const round = (x: number) => top + (x - 0.5) ** 2 * h * 0.62 + (fractalNoise(x * 9, 2, seed, 3) - 0.5) * 0.012;
    c.paint(
      c.mask((x, y) => smoothstep(round(x) - 0.002, round(x) + 0.002, y)),
      (x, y): LinearColour => {
        const deep = smoothstep(0, 0.2, y - round(x));
        const grass = 0.82 + fractalNoise(x * 40, y * 14, seed + 3, 3) * 0.36 - deep * 0.3;
        return [0, 1, 2].map(k => (edge[k]! * (1 - deep) + tone[k]! * deep) * grass) as unknown as LinearColour;
      },
    );
  },
  clifftop(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.6);
    paintRidge(c, h * 0.6, p.far, { height: 0.05 * u, seed, sharp: 0.4 });
    paintWater(c, h * 0.615, mix(p.middle, '#0C5A7A', 0.5), { ripple: p.isRough || p.isRainy ? 1.8 : 0.9, seed });
    if (p.isRough || p.isRainy) paintBreakingWaves(view);
    const side = seed % 2 ? 1 : -1;
    const rock = mix('#8A7E7A', p.middle, p.hasStars ? 0.6 : 0.25);
    const grass = toLinearColour(mix(p.middle, isDaylightPalette(p) ? '#7EB452' : '#5E7A3E', p.hasStars ? 0.3 : 0.55));
    const [stone, dark, key] = [
      toLinearColour(rock),
      toLinearColour(mix(rock, p.shadow, 0.6)),
      toLinearColour(mix(rock, p.key, 0.5)),
    ];
    const top = (x: number) => h * 0.8 + (fractalNoise(x * 5, 1, seed, 3) - 0.5) * 0.03;
    const edge = (y: number) =>
      0.86 - Math.max(0, y - h * 0.8) * 0.55 + (fractalNoise(3, y * 16, seed + 2, 4) - 0.5) * 0.1;
    const at = (x: number) => (side > 0 ? x : 1 - x);
    c.paint(
      c.mask((x, y) => (y > top(x) && at(x) < edge(y) ? 1 : 0)),
      (x, y): LinearColour => {
        const deep = y - top(x);
        const isTurf = deep < 0.03 + fractalNoise(x * 30, 3, seed, 2) * 0.025;
        const crack = smoothstep(0.55, 0.95, 1 - Math.abs(2 * fractalNoise(x * 9, y * 5, seed + 7, 4) - 1));
        const near = smoothstep(0.3, 0, edge(y) - at(x));
        const tone = 0.75 + fractalNoise(x * 22, y * 22, seed + 1, 3) * 0.5;
        return [0, 1, 2].map(k =>
          isTurf
            ? grass[k]! * tone
            : (stone[k]! * (1 - crack * 0.6) + dark[k]! * crack * 0.6 + key[k]! * near * 0.25) * tone * 0.9,
        ) as unknown as LinearColour;
      },
    );
  },
  balcony(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view);
    paintRidge(c, h * 0.6, p.far, { height: 0.26 * u, scale: 1.8, seed, mist: p.sky.at(-1) });
    paintRidge(c, h * 0.7, p.middle, { height: 0.1 * u, seed: seed + 5, sharp: 0.2, mist: p.far });
    paintPines(p, c, h * 0.74, mix(p.near, '#04030C', 0.2), { size: 0.07 * u, seed });
    const H = h * 1000;
    if (p.land?.built) {
      paintDrawingLitFromPoint(c, drawStronghold(view, 770, H * 0.6, 0.5 * u), p, { x: 0.5, y: h * 0.4 }, 0.66);
      paintHamlet(view, [{ y: () => h * 0.625, size: 62, at: [0.04, 0.15, 0.27, 0.39, 0.5, 0.61, 0.73, 0.86, 0.97] }]);
    }
    const [top, low] = [H * 0.62, H * 0.8];
    const post = (x: number) =>
      `<path d="M${x - 12} ${top + 30}h24c-6 30 16 50 16 ${(low - top) * 0.36}s-16 40 -16 ${(low - top) * 0.34}h-24c0 -20 -16 -30 -16 ${-(low - top) * 0.34}s10 -30 16 ${-(low - top) * 0.36}Z" fill="#C8BCB4" stroke="${INK_COLOUR}" stroke-width="4"/>`;
    const slabs = Array.from({ length: 5 }, (_, i) => {
      const part = (i / 5) ** 1.6;
      return `<path d="M-10 ${low + (H - low) * part}H1010" stroke="#7A7074" stroke-width="5"/>`;
    }).join('');
    const stone =
      `<path d="M-10 ${low}H1010V${H + 10}H-10Z" fill="#A89C98"/>` +
      slabs +
      Array.from({ length: 15 }, (_, i) => post(20 + i * 68)).join('') +
      `<path d="M-10 ${top}H1010V${top + 34}H-10ZM-10 ${low - 14}H1010V${low + 14}H-10Z" fill="#DCD0C6" stroke="${INK_COLOUR}" stroke-width="4"/>`;
    paintDrawingLitFromPoint(c, stone, p, { x: 0.5, y: h * 0.5 }, 0.62);
  },
  burningvillage: (view: PlacePaintingContext) =>
    cityQuarterScenes.village({ ...view, p: { ...view.p, isCrowded: true, isBurning: true } }),
  bamboo(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSceneSky(view, 0.8);
    const stems = (count: number, wide: number, tone: string, low: number) =>
      Array.from({ length: count }, (_, i) => {
        const x = ((i + 0.2 + random() * 0.6) / count) * 1000;
        const at = wide > 20 ? (x < 500 ? x * 0.5 : 1000 - (1000 - x) * 0.5) : x;
        const [half, lean] = [(wide / 2) * (0.8 + random() * 0.4) * u, (random() - 0.5) * 40];
        const joints = Array.from({ length: 9 }, (_, n) => {
          const y = low - ((n + random() * 0.2) * low) / 8;
          return `<path d="M${at - half * 1.25 + (lean * (low - y)) / low} ${y}h${half * 2.5}v${half * 0.3}h${-half * 2.5}Z" fill="${mix(tone, '#10200E', 0.4)}"/>`;
        });
        return `<path d="M${at - half} ${low}L${at - half + lean} -20h${half * 2}L${at + half} ${low}Z" fill="${tone}"/>${joints.join('')}`;
      }).join('');
    const green = mix('#7EB84A', p.middle, p.hasStars ? 0.6 : 0.18);
    for (const [i, [count, wide, low]] of (
      [
        [26, 12, 0.62],
        [16, 24, 0.72],
        [8, 46, 0.9],
      ] as const
    ).entries()) {
      paintDrawingLitFromPoint(
        c,
        stems(count, wide, mix(green, p.sky.at(-1)!, 0.6 - i * 0.28), h * 1000 * low),
        p,
        { x: 0.5, y: h * 0.4 },
        0.6,
      );
      if (i < 2) paintFog(c, h * low, h * 0.1, p.sky.at(-1)!, { seed: seed + i, strength: 0.5 });
      if (i === 0) paintGrass({ ...view }, 0.62, mix(green, '#6A5A3A', 0.3));
    }
  },
  mountains(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view);
    const snow = mix(p.key, '#FFFFFF', 0.5);
    paintRidge(c, h * 0.58, p.far, { height: 0.42 * u, scale: 1.6, seed, lit: snow, mist: p.sky.at(-1) });
    paintRidge(c, h * 0.66, p.middle, { height: 0.2 * u, scale: 2.4, seed: seed + 5, mist: p.far });
    paintPines(p, c, h * 0.69, mix(p.middle, p.near, 0.6), { size: 0.07 * u, seed, count: 30 });
    paintWater(c, h * 0.7, mix(p.middle, '#1E7A9A', 0.5), { ripple: 0.5, seed });
    const side = seed % 2 ? 1 : -1;
    const bank = (x: number) => h * (0.93 - 0.11 * Math.abs(x - 0.5) - 0.05 * side * (x - 0.5));
    const dark = toLinearColour(mix(p.near, '#0A1A14', 0.3));
    c.paint(
      c.mask((x, y) => smoothstep(bank(x) - 0.002, bank(x) + 0.003, y)),
      dark,
    );
    const firs = [0.42, 0.34, 0.25, -0.38, -0.46].map((x, i) => {
      const [at, tall] = [0.5 + side * x, (0.3 - (i % 3) * 0.07 + (i > 2 ? -0.08 : 0.06)) * u * 1000];
      return fir(at * 1000, bank(at) * 1000 + 12, tall);
    });
    paintSilhouette(c, firs.join(''), mix(p.near, '#0A1A14', 0.3), { rim: p.key, strength: 0.4 });
  },
  sea(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.58);
    if (p.land) paintViewAcrossWater(view, p.land, 0.595);
    else paintRidge(c, h * 0.585, p.far, { height: 0.05 * u, seed, sharp: 0.4 });
    paintWater(c, h * 0.6, mix(p.middle, '#0C5A7A', 0.5), { ripple: p.isRough || p.isRainy ? 2 : 1.3, seed });
    if (p.isRainy || p.isRough) paintBreakingWaves(view);
    paintRidge(c, h * 0.99, p.near, { height: 0.07 * u, seed: seed + 2, scale: 3 });
  },
  desert(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    const sun = paintSceneSky(view, 0.58);
    const sand = mix('#EBB56C', p.middle, p.hasStars ? 0.6 : 0.14);
    const [bright, dark] = [toLinearColour(mix(sand, p.key, 0.35)), toLinearColour(mix(sand, p.shadow, 0.42))];
    const way = sun.x > 0.5 ? 1 : -1;
    paintRidge(c, h * 0.585, mix(sand, p.far, 0.6), {
      height: 0.07 * u,
      seed,
      sharp: 0.4,
      scale: 2,
      mist: p.sky.at(-1),
    });
    for (const [i, [y, high, long]] of (
      [
        [0.63, 0.07, 2.6],
        [0.72, 0.11, 1.7],
        [0.86, 0.12, 1.1],
      ] as const
    ).entries()) {
      const wave = (x: number) => Math.sin((x * long + seed * 0.23 + i * 0.37) * Math.PI * 1.3);
      const top = (x: number) => h * y - high * u * (0.5 + 0.5 * wave(x)) ** 1.4;
      c.paint(
        c.mask((x, v) => smoothstep(top(x) - 0.001, top(x) + 0.002, v)),
        (x, v): LinearColour => {
          const down = (v - top(x)) / (high * u);
          const edge =
            Math.sin(
              (x + way * down * 0.16) * long * Math.PI * 1.3 + (seed * 0.23 + i * 0.37) * Math.PI * 1.3 + way * 1.2,
            ) +
            down * 0.3;
          const ripples = Math.sin(v * (620 - i * 190) + fractalNoise(x * 7, v * 9, seed, 2) * 16) * 0.05;
          const part =
            smoothstep(-0.12, 0.16, edge) * 0.8 + 0.1 + ripples + (fractalNoise(x * 30, v * 60, seed, 2) - 0.5) * 0.1;
          return blend(dark, bright, part);
        },
      );
    }
  },
  space(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSky(c, ['#03040E', '#0B0F2C', '#05060F'], h);
    paintStars(c, { count: 700, to: h * 1.4, seed });
    paintClouds(c, mix(p.sky[1]!, '#8A4AE0', 0.5), { seed, cover: 0.42, strength: 0.7, flat: 1, scale: 2 });
    if (p.isOverEarth) return earthrise(view);
    paintClouds(c, mix(p.key, '#4AC0FF', 0.5), { seed: seed + 5, cover: 0.3, strength: 0.45, flat: 1, scale: 2.6 });
    if (p.isMoonless) return;
    const x = 0.25 + random() * 0.5;
    const size = (0.2 + random() * 0.1) * u;
    paintSunOrMoon(c, x, h * 0.34, size, mix(p.far, p.sky.at(-1)!, 0.6), {
      phase: 0.5,
      craters: 0.4,
      strength: 1.1,
      glow: 0.5,
    });
    const ring = c.mask((a, b) => {
      const [dx, dy] = [a - x, (b - h * 0.34) * 3.6 + (a - x) * 0.9];
      const far = Math.hypot(dx, dy) / size;
      const isBehind = Math.hypot(a - x, b - h * 0.34) < size && dy < 0;
      return isBehind
        ? 0
        : smoothstep(1.35, 1.45, far) * (1 - smoothstep(1.9, 2.05, far)) * (0.5 + 0.5 * Math.sin(far * 40));
    });
    c.shine(ring, toLinearColour(p.key), 0.8);
  },
  temple(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    const sun = paintSceneSky(view);
    paintRidge(c, h * 0.6, p.far, { height: 0.24 * u, seed, scale: 2.2, mist: p.sky.at(-1) });
    const x = sun.x > 0.5 ? 0.3 : 0.7;
    const leaves = mix(p.isAutumn ? '#D8502A' : '#F0A0BC', p.near, p.hasStars ? 0.6 : 0.08);
    paintGrove(c, h * 0.67, p.isAutumn ? mix('#E0922E', p.far, 0.35) : mix(p.middle, p.far, 0.4), {
      size: 0.09 * u,
      count: 34,
      seed,
      lit: p.key,
    });
    paintLeafyTree(view, x > 0.5 ? 0.5 : 0.52, h * 0.705, 0.26 * u, leaves);
    paintGrass(view, 0.69, mix(p.middle, '#7EA852', isDaylightPalette(p) ? 0.6 : 0.3));
    const high = 1.5 * u;
    const houses =
      transformDrawing(reduceOutlineWidth(buildings.temple(), 0.6), x * 1000, h * 735 - 150 * high, high) +
      transformDrawing(reduceOutlineWidth(buildings.torii(), 0.6), (1 - x) * 1000, h * 850 - 150 * 1.05 * u, 1.05 * u);
    paintDrawingLitFromPoint(c, houses, p, { x: 0.5, y: h * 0.45 }, 0.66);
    paintLeafyTree(view, x > 0.5 ? 0.02 : 0.98, h * 0.9, 0.62 * u, leaves);
  },
  cave(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSky(c, ['#07070F', mix(p.middle, '#142A3E', 0.5), '#05050C'], h);
    const x = 0.3 + random() * 0.4;
    c.shine(
      c.mask((a, b) => smoothstep(0.55, 0, Math.hypot(a - x, (b - h * 0.46) * 0.8))),
      toLinearColour(mix(p.far, p.key, 0.3)),
      0.5,
    );
    const rock = c.mask((a, b) => {
      const roof = h * (0.1 + 0.3 * fractalNoise(a * 3.2, 1, seed, 5)) + Math.abs(a - x) ** 2 * h * 0.9;
      const floor = h * (0.9 - 0.26 * fractalNoise(a * 3, 7, seed + 4, 5)) - Math.abs(a - x) ** 2 * h * 0.7;
      return Math.max(smoothstep(roof + 0.008, roof, b), smoothstep(floor, floor + 0.008, b));
    });
    const [stone, wet] = [toLinearColour(mix(p.near, '#1A1C2C', 0.5)), toLinearColour(mix(p.far, '#6A7A9A', 0.4))];
    c.paint(rock, (a, b): LinearColour => {
      const edges = 1 - Math.abs(2 * fractalNoise(a * 7 + b, b * 8, seed + 6, 4) - 1);
      const near = smoothstep(0.8, 0.15, Math.hypot(a - x, (b - h * 0.46) * 0.8));
      const part = smoothstep(0.62, 1, edges) * near * 0.15 + near * 0.14;
      return blend(stone, wet, part);
    });
    if (p.hasPond) paintWater(c, h * 0.74, mix('#1E8AA8', p.near, 0.35), { ripple: 0.5, mirror: 0.9, seed });
    const crystals = ['#6AE0FF', '#B08AFF', '#7AF0D0'].map((tone, i) => {
      const cluster = [0.1 + i * 0.06, 0.86 - i * 0.05, 0.4 + random() * 0.2][i]!;
      return Array.from({ length: 6 }, (_, n) => {
        const size = (70 + random() * 190) * u;
        const turn = (n - 2.5) * 15 + random() * 8;
        const [w, s] = [size * 0.13, size * 0.8];
        const face = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
        return `<g transform="translate(${cluster * 1000 + (n - 2.5) * 24 * u} ${h * (900 + i * 30) + random() * 20}) rotate(${turn})">${face(
          `M${-w} 20L${-w * 1.1} ${-s}L0 ${-size}L${w * 1.1} ${-s}L${w} 20Z`,
          mix(tone, p.near, 0.2),
        )}${face(`M${-w * 0.2} 20L${-w * 0.25} ${-s * 0.94}L0 ${-size}L${-w * 1.1} ${-s}L${-w} 20Z`, mix(tone, '#FFFFFF', 0.4))}${face(
          `M${w * 0.45} 20L${w * 0.5} ${-s * 0.95}L0 ${-size}L${w * 1.1} ${-s}L${w} 20Z`,
          mix(tone, '#1A1440', 0.5),
        )}</g>`;
      }).join('');
    });
    const { colour, mask } = c.drawing(crystals.join(''));
    c.shine(c.blur(mask, 0.035), toLinearColour('#7ACBFF'), 0.55);
    c.paint(mask, (a, b): LinearColour => {
      const i = c.pixelAt(a, b) * 3;
      return [colour[i]!, colour[i + 1]!, colour[i + 2]!];
    });
  },
  meadow(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.58);
    const green = mix(
      p.middle,
      isDaylightPalette(p) ? '#7EC452' : '#74A446',
      isDaylightPalette(p) ? 0.62 : p.hasStars ? 0.3 : 0.7,
    );
    paintRidge(c, h * 0.58, p.far, { height: 0.14 * u, seed, sharp: 0.1, mist: p.sky.at(-1) });
    paintRidge(c, h * 0.63, mix(p.far, green, 0.5), {
      height: 0.07 * u,
      seed: seed + 4,
      sharp: 0,
      mist: p.sky.at(-1),
      mistHeight: 0.12,
    });
    paintGrove(c, h * 0.655, mix(p.middle, p.far, 0.3), { size: 0.05 * u, count: 30, seed: seed + 2, lit: p.key });
    paintGrass(view, 0.66, green);
    const side = seed % 2 ? 1 : -1;
    const leaves = p.isAutumn ? mix('#E0832A', p.near, p.hasStars ? 0.6 : 0.1) : mix(green, '#3E7A34', 0.45);
    for (const [x, y, size] of [
      [0.3, 0.69, 0.16],
      [0.42, 0.72, 0.3],
      [0.52, 0.79, 0.56],
    ] as const)
      paintLeafyTree(view, 0.5 + side * x, h * y, size * u, leaves);
    paintFlowers(
      view,
      0.74,
      ['#FFF2F8', '#F08AB8', '#F2D25A', '#B89AF8'].map(tone => mix(tone, p.near, isDaylightPalette(p) ? 0.04 : 0.4)),
      isDaylightPalette(p) ? 150 : 80,
    );
  },
  underwater(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSky(c, ['#C8F6FF', '#3AB4CC', '#0C5A80', '#04202E'], h);
    c.shine(
      c.mask(
        (x, y) =>
          smoothstep(0.52, 0.8, fractalNoise(((x - 0.5) / (0.35 + y * 0.7)) * 3 + seed, y * 0.7, 5, 3)) *
          Math.exp(-y * 1.6),
      ),
      toLinearColour('#D8FBFF'),
      1,
    );
    paintRidge(c, h * 0.84, '#0C4458', { height: 0.14 * u, seed, scale: 3 });
    for (const tone of ['#F0705A', '#E85A9A', '#F2B04A']) {
      let coral = '';
      for (let i = 0; i < 4; i++) {
        const [x, size] = [random() * 1000, (90 + random() * 120) * u];
        for (let arm = -2; arm <= 2; arm++)
          coral += `<path d="M${x} ${h * 980}C${x} ${h * 980 - size * 0.5} ${x + arm * size * 0.2} ${h * 980 - size * 0.5} ${x + arm * size * 0.27} ${h * 980 - size * (1 - Math.abs(arm) * 0.13)}" fill="none" stroke="#000" stroke-width="${size * 0.12}" stroke-linecap="round"/>`;
      }
      paintSilhouette(c, coral, mix(tone, '#04384E', 0.35), { rim: '#D8FBFF', strength: 0.4 });
    }
    for (let i = 0; i < 40; i++)
      drawDot(c, random(), random() * h, 0.002 + random() ** 3 * 0.01, toLinearColour(p.key), 0.5);
  },
  stage(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    const cloth = mix('#A81A30', p.shadow, 0.2);
    paintSky(c, ['#12060E', mix(cloth, '#12060E', 0.5), '#1A0812'], h);
    c.paint(
      c.mask(a => 0.4 + 0.4 * Math.sin(a * 90 + Math.sin(a * 13 + seed) * 3)),
      toLinearColour(cloth),
      0.9,
    );
    for (const [x, lean] of [
      [0.2, 0.18],
      [0.5, 0],
      [0.82, -0.18],
    ] as const)
      c.shine(
        c.mask((a, b) => smoothstep(0.05 + b * 0.17, 0, Math.abs(a - x - lean * b)) * Math.exp(-b * 0.9)),
        toLinearColour(p.glow),
        0.9,
      );
    paintSilhouette(c, `<path d="M-10 ${h * 850}H1010V${h * 1010}H-10Z"/>`, '#2A1410', { rim: p.glow, from: [0, -1] });
  },
  ruins(view: PlacePaintingContext) {
    const { c, h, u, p, random, seed } = view;
    paintSceneSky(view);
    paintRidge(c, h * 0.62, p.far, { height: 0.12 * u, seed, mist: p.sky.at(-1) });
    let stones = '';
    for (let i = 0; i < 4; i++) {
      const [x, wide, tall] = [
        (0.08 + i * 0.29 + random() * 0.1) * 1000,
        34 + random() * 26,
        (130 + random() * 210) * u,
      ];
      stones += `<path d="M${x} ${h * 800}v${-tall}l${wide * 0.4} ${-random() * 40}l${wide * 0.6} ${random() * 50}v${tall}ZM${x - 8} ${h * 800}v-26h${wide + 16}v26Z"/>`;
    }
    paintSilhouette(c, stones, mix(p.middle, p.far, 0.35), { rim: p.key, from: [0.5, -0.6], strength: 0.7 });
    paintFog(c, h * 0.68, h * 0.16, p.far, { seed });
    paintGrass(view, 0.78, mix(p.middle, '#5A7248', p.hasStars ? 0.2 : 0.45));
    const graves = Array.from({ length: 7 }, (_, i) => {
      const near = (i + random() * 0.6) / 7;
      const [x, y, s] = [((i * 0.37 + seed * 0.11 + 0.08) % 1) * 1000, h * (815 + near * 150), (46 + near * 74) * u];
      const cross = `M${-s * 0.04} ${-s * 1.02}h${s * 0.08}v${s * 0.18}h${s * 0.16}v${s * 0.08}h${-s * 0.16}v${s * 0.32}h${-s * 0.08}v${-s * 0.32}h${-s * 0.16}v${-s * 0.08}h${s * 0.16}Z`;
      return `<g transform="translate(${x} ${y}) rotate(${random() * 12 - 6})"><path d="M${-s * 0.42} 6V${-s * 0.86}C${-s * 0.42} ${-s * 1.36} ${s * 0.42} ${-s * 1.36} ${s * 0.42} ${-s * 0.86}V6Z" fill="#9AA0A8" stroke="${INK_COLOUR}" stroke-width="4"/><path d="M${s * 0.2} 4V${-s * 0.9}C${s * 0.2} ${-s * 1.1} ${s * 0.1} ${-s * 1.2} 0 ${-s * 1.23}C${s * 0.3} ${-s * 1.22} ${s * 0.42} ${-s * 1.1} ${s * 0.42} ${-s * 0.86}V4Z" fill="#7A808C"/><path d="${cross}" fill="#6A7080"/></g>`;
    });
    paintDrawingLitFromPoint(c, graves.join(''), p, { x: 0.5, y: h * 0.5 }, 0.5);
    paintBareTree(view, random() > 0.5 ? 0.12 : 0.9, h * 0.86, 0.62 * u, mix(p.near, '#1A1620', 0.5));
  },
  clouds(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 1.25);
    for (const [i, tone] of [0.35, 0.6, 0.85].entries())
      paintClouds(c, mix(p.sky.at(-1)!, '#FFFFFF', tone), {
        seed: seed + i * 7,
        from: h * (0.55 + i * 0.14),
        to: h * 1.4,
        cover: 0.6 + i * 0.12,
        strength: 0.5,
        flat: 2.6,
        scale: 2.4 / u,
      });
  },
  tableabove({ c, h, p, seed }: PlacePaintingContext) {
    const wood = toLinearColour(mix('#B87A46', p.shadow, 0.1));
    c.paint(null, (x, y): LinearColour => {
      const plank = Math.floor(x * 6);
      const seam = smoothstep(0.03, 0.012, Math.abs(((x * 6) % 1) - 0.5) > 0.485 ? 0 : 1);
      const grain = 0.74 + fractalNoise(x * 46 + plank * 9, y * 2.6, seed + plank, 4) * 0.5 - seam * 0.4;
      const near = 1.1 - Math.hypot(x - 0.4, (y - h * 0.4) * 0.8) * 0.5;
      return dimLight(wood, grain * near);
    });
  },
  tabletop(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    const warm = (one: string) => mix(one, '#C87A42', 0.42);
    paintSky(c, [warm(p.near), warm(p.middle), warm(p.far)], h * 0.7);
    for (let i = 0; i < 9; i++) {
      const [x, y] = [(i * 0.618 + seed * 0.13) % 1, h * (0.08 + ((i * 0.37) % 0.5))];
      drawDot(c, x, y, 0.03 + ((i * 7) % 5) * 0.008, toLinearColour(mix(p.glow, '#FFFFFF', 0.2)), 0.3);
    }
    const top = h * 0.66;
    const wood = toLinearColour(mix('#B87A46', p.shadow, 0.14));
    c.paint(
      c.mask((_, y) => smoothstep(top - 0.003, top + 0.003, y)),
      (x, y) => {
        const near = (y - top) / Math.max(0.05, h - top);
        const across = (x - 0.5) / (0.6 + near * 0.9);
        const seam = smoothstep(0.03, 0, Math.abs(((across * 3.2 + 9) % 1) - 0.5) - 0.47) * 0.5;
        const grain = 0.7 + fractalNoise(across * 26, near * 2.2, seed, 4) * 0.5 - seam * 0.4;
        return wood.map(one => one * grain * (1.15 - near * 0.35)) as [number, number, number];
      },
    );
    c.shine(
      c.mask((_, y) => Math.exp(-(((y - top - 0.006) / 0.008) ** 2))),
      toLinearColour(p.key),
      0.4,
    );
  },
  road(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.6);
    paintRidge(c, h * 0.6, p.far, { height: 0.2 * u, seed, mist: p.sky.at(-1) });
    paintRidge(c, h * 0.66, mix(p.middle, '#6AA85A', 0.3), { height: 0.05 * u, seed: seed + 3, sharp: 0, lit: p.key });
    paintPines(p, c, h * 0.68, p.near, { size: 0.09 * u, seed, count: 16 });
    c.paint(
      c.mask((_, y) => smoothstep(h * 0.68, h * 0.69, y)),
      toLinearColour(mix(p.middle, '#7AA85A', 0.35)),
    );
    const [top, low] = [h * 0.74, h * 0.97];
    c.paint(
      c.mask((_, y) => smoothstep(top, top + 0.004, y) * smoothstep(low, low - 0.004, y)),
      toLinearColour(mix('#5A5C68', p.near, 0.25)),
    );
    c.paint(
      c.mask((x, y) => (Math.abs(y - (top + low) / 2) < 0.005 && (x * 7 + seed * 0.1) % 1 < 0.55 ? 0.9 : 0)),
      toLinearColour(mix('#FFF6E0', p.near, 0.15)),
    );
    c.paint(
      c.mask((_, y) => (Math.abs(y - top) < 0.005 || Math.abs(y - low) < 0.005 ? 0.8 : 0)),
      toLinearColour(mix('#E8E4DC', p.near, 0.2)),
    );
  },
  wheatfield: (view: PlacePaintingContext) => rows(view, '#E8B84A'),
  lavenderfield: (view: PlacePaintingContext) => rows(view, '#8A5AD0'),
  fishingvillage(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    cityQuarterScenes.village({ ...view, h: h * 0.84 });
    paintWater(c, h * 0.73, mix(p.middle, '#1E6A8A', 0.4), { ripple: 0.8, seed });
    c.paint(
      c.shape(
        `<path d="M-10 ${h * 722}H1010V${h * 734}H-10Z"/>${[0.1, 0.3, 0.52, 0.74, 0.92].map(x => `<path d="M${x * 1000} ${h * 722}h${12 * u}v${50 * u}h${-12 * u}Z"/>`).join('')}`,
      ),
      toLinearColour(mix(p.near, '#4A2E22', 0.4)),
    );
  },
  harbour(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.54);
    paintRidge(c, h * 0.55, p.far, { height: 0.1 * u, seed, sharp: 0.1, mist: p.sky.at(-1) });
    paintWater(c, h * 0.55, mix(p.middle, '#1E6A8A', 0.4), { ripple: 0.7, seed });
    const fleet = [
      transformDrawing(boats.sailboat('#F4F2F8'), 170, h * 560, 0.62 * u),
      transformDrawing(boats.sailboat('#3A7AB8'), 820, h * 570, 0.7 * u),
      transformDrawing(boats.rowboat(), 480, h * 690, 0.5 * u),
    ];
    if (p.town)
      paintDrawingLitFromPoint(
        c,
        drawTownSight(p.town, (p.free ?? 0.8) * 1000, h * 556, 0.8 * u),
        p,
        { x: 0.6, y: h * 0.36 },
        0.66,
      );
    paintDrawingLitFromPoint(c, fleet.join(''), p, { x: 0.5, y: h * 0.3 });
    const planks = Array.from(
      { length: 12 },
      (_, i) => `M${i * 91} ${h * 815}L${500 + (i * 91 - 500) * 1.5} ${h * 1010}`,
    );
    const posts = [90, 500, 910].map(x => `M${x - 22} ${h * 822}v${-64 * u}h44v${64 * u}Z`).join('');
    paintDrawingLitFromPoint(
      c,
      `<path d="M-10 ${h * 810}H1010V${h * 1010}H-10Z" fill="#A87A52"/><path d="${planks.join('')}" stroke="#5A3A28" stroke-width="4"/><path d="${posts}" fill="#5A3A28" stroke="#0A0613" stroke-width="5"/>`,
      p,
      { x: 0.5, y: h * 0.6 },
    );
  },
  rooftop(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.7);
    const lit = p.hasStars ? 0.5 : 0.2;
    const isOld = p.land?.built === 'village';
    if (!isOld) paintCity(c, h * 0.76, p.far, { height: 0.3 * u, seed, count: 16, windows: p.glow, lit });
    if (p.town)
      paintDrawingLitFromPoint(
        c,
        drawTownSight(p.town, (p.free ?? 0.8) * 1000, h * 790, 1.4 * u),
        p,
        { x: 0.6, y: h * 0.4 },
        p.hasStars ? 0.5 : 0.7,
      );
    if (isOld)
      paintHamlet(view, [
        { y: () => h * 0.7, size: 74, at: [0.03, 0.15, 0.27, 0.4, 0.52, 0.64, 0.77, 0.9] },
        { y: () => h * 0.76, size: 104, at: [0.08, 0.26, 0.45, 0.63, 0.82, 0.99] },
      ]);
    else paintCity(c, h * 0.8, p.middle, { height: 0.15 * u, seed: seed + 4, count: 11, windows: p.glow, lit });
    const roof = `<path d="M-10 ${h * 780}H1010V${h * 1010}H-10Z" fill="#8A7A70"/><path d="M-10 ${h * 735}H1010V${h * 790}H-10Z" fill="#B89A84" stroke="#0A0613" stroke-width="5"/><path d="M80 ${h * 740}v${-150 * u}h100v${150 * u}ZM70 ${h * 740 - 150 * u}h120v${-24 * u}h-120Z" fill="#A8604A" stroke="#0A0613" stroke-width="5"/>`;
    paintDrawingLitFromPoint(c, roof, p, { x: 0.6, y: h * 0.5 });
  },
  forestpath(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    natureScenes.forest(view);
    const way = c.shape(
      `<path d="M250 ${h * 1010}C420 ${h * 900} 620 ${h * 850} 520 ${h * 770}C470 ${h * 730} 480 ${h * 690} 500 ${h * 660}h22C520 ${h * 700} 540 ${h * 730} 610 ${h * 770}C760 ${h * 850} 700 ${h * 930} 740 ${h * 1010}Z"/>`,
    );
    const earth = toLinearColour(mix(p.isAutumn ? '#E0A85A' : '#C8A87A', p.near, p.hasStars ? 0.6 : 0.2));
    c.paint(
      way,
      (x, y) => earth.map(one => one * (0.7 + fractalNoise(x * 24, y * 50, seed, 3) * 0.5)) as [number, number, number],
    );
  },
  sunkentown(view: PlacePaintingContext) {
    const { c, h, u, p } = view;
    places.underwater(view);
    const houses = [0.14, 0.4, 0.64, 0.88].map((x, i) =>
      transformDrawing(
        (i % 2 ? buildings.house : buildings.cottage)(),
        x * 1000,
        h * (790 + (i % 3) * 30),
        (0.72 + (i % 3) * 0.1) * u,
      ),
    );
    paintDrawingLitFromPoint(c, houses.join(''), { ...p, key: '#8AD8E8', shadow: '#1E5A7A' }, { x: 0.5, y: 0.1 });
    c.paint(null, toLinearColour('#1E7A9A'), 0.34);
  },
  shipdeck(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    paintSceneSky(view, 0.54);
    paintWater(c, h * 0.54, mix(p.middle, '#0C4A6A', 0.5), { ripple: 1.7, seed });
    const H = h * 1000;
    const wood = '#A8703E';
    const posts = Array.from(
      { length: 11 },
      (_, i) =>
        `<path d="M${i * 100 - 8} ${H * 0.56}h16v${H * 0.14}h-16Z" fill="#7A4A2A" stroke="${INK_COLOUR}" stroke-width="4"/>`,
    );
    const planks = Array.from({ length: 13 }, (_, i) => {
      const x = (i - 6) * 90;
      return `<path d="M${500 + x} ${H * 0.69}L${500 + x * 2.3} ${H + 10}" stroke="#5A3420" stroke-width="5"/>`;
    });
    paintDrawingLitFromPoint(
      c,
      `<path d="M-10 ${H * 0.69}H1010V${H + 10}H-10Z" fill="${wood}"/>${planks.join('')}${posts.join('')}<path d="M-10 ${H * 0.545}H1010v${H * 0.025}H-10ZM-10 ${H * 0.68}H1010v${H * 0.03}H-10Z" fill="#8A5430" stroke="${INK_COLOUR}" stroke-width="4"/>` +
        `<path d="M150 -10V${H * 0.74}" stroke="${INK_COLOUR}" stroke-width="54"/><path d="M150 -10V${H * 0.74}" stroke="#8A5A34" stroke-width="42"/>` +
        `<path d="M170 -10L420 ${H * 0.55}M130 -10L-10 ${H * 0.4}M240 ${H * 0.155}H90M300 ${H * 0.29}H60M356 ${H * 0.42}H30" stroke="#E8D2A8" stroke-width="6"/>` +
        `<path d="M200 -10C420 ${H * 0.06} 760 ${H * 0.05} 1010 -10Z" fill="#F4ECDC" stroke="${INK_COLOUR}" stroke-width="5"/>`,
      p,
      { x: 0.5, y: h * 0.4 },
      0.55,
    );
  },
  mossbed({ c, h, p, seed }: PlacePaintingContext) {
    paintSky(c, [mix('#1E3A24', p.near, 0.3), mix('#4A7A3E', p.middle, 0.3), mix('#8AB85A', p.key, 0.2)], h * 0.7);
    for (let i = 0; i < 12; i++)
      drawDot(
        c,
        (i * 0.618 + seed * 0.13) % 1,
        h * (0.06 + ((i * 0.37) % 0.5)),
        0.03 + ((i * 7) % 5) * 0.008,
        toLinearColour('#E8F2A0'),
        0.25,
      );
    const top = (x: number) => h * 0.62 - fractalNoise(x * 5, 2, seed, 5) * 0.12;
    c.paint(
      c.mask((x, y) => smoothstep(top(x), top(x) + 0.01, y)),
      (x, y) => {
        const tuft =
          fractalNoise(x * 26, y * 34, seed, 5) * 1.1 + fractalNoise(x * 90, y * 110, seed + 3, 2) * 0.5 - 0.2;
        return toLinearColour('#6A9A3A').map(one => one * (0.25 + tuft * 1.1)) as [number, number, number];
      },
    );
  },
  shopfront(view: PlacePaintingContext) {
    const { c, h, p } = view;
    const H = h * 1000;
    const house = (x: number, y: number, s: number) =>
      `<g transform="translate(${x} ${y}) scale(${s})"><path d="M-50 0V-56L0 -106L50 -56V0Z" fill="#B8703A" stroke="${INK_COLOUR}" stroke-width="6"/><path d="M-64 -50L0 -116L64 -50" fill="none" stroke="#FFFFFF" stroke-width="13" stroke-linecap="round" stroke-linejoin="round"/><path d="M-14 0V-34H14V0Z" fill="#FFF6E8"/><circle cx="-30" cy="-30" r="7" fill="#E0405A"/><circle cx="30" cy="-30" r="7" fill="#4AA852"/></g>`;
    const cake = (x: number, y: number, tone: string) =>
      `<path d="M${x - 40} ${y}v-44h80v44Z" fill="#F2CE94" stroke="${INK_COLOUR}" stroke-width="5"/><path d="M${x - 42} ${y - 40}q0 -24 42 -24q42 0 42 24q-14 22 -28 2q-14 22 -28 0q-14 20 -28 -2Z" fill="${tone}" stroke="${INK_COLOUR}" stroke-width="5"/><circle cx="${x}" cy="${y - 70}" r="9" fill="#D8344E"/>`;
    const loaf = (x: number, y: number) =>
      `<path d="M${x - 48} ${y}q-8 -50 48 -50q56 0 48 50Z" fill="#D8934A" stroke="${INK_COLOUR}" stroke-width="5"/><path d="M${x - 22} ${y - 38}l10 22M${x} ${y - 42}l8 24M${x + 22} ${y - 38}l6 20" stroke="#FFE9C0" stroke-width="6"/>`;
    const rows = [0.4, 0.56].map(
      (y, row) =>
        `${[220, 330, 440, 560, 670, 780]
          .map((x, i) =>
            (i + row) % 3 === 0
              ? house(x, H * y, 0.9)
              : (i + row) % 3 === 1
                ? cake(x, H * y, ['#F07AB0', '#FFFFFF', '#8A5430'][(i + row) % 3]!)
                : loaf(x, H * y),
          )
          .join(
            '',
          )}<path d="M140 ${H * y}H860v${H * 0.012}H140Z" fill="#8A5430" stroke="${INK_COLOUR}" stroke-width="4"/>`,
    );
    const awning = Array.from(
      { length: 10 },
      (_, i) =>
        `<path d="M${100 + i * 80} ${H * 0.1}h80v${H * 0.1}q-40 36 -80 0Z" fill="${i % 2 ? '#FFF4E0' : '#C8344A'}" stroke="${INK_COLOUR}" stroke-width="4"/>`,
    );
    paintDrawingLitFromPoint(
      c,
      `<path d="M-10 -10H1010V${H * 0.84}H-10Z" fill="#5A6A8A"/><path d="M-10 ${H * 0.8}H1010V${H + 10}H-10Z" fill="#A8A8B8"/><path d="M110 ${H * 0.14}H890V${H * 0.66}H110Z" fill="#4A2A22" stroke="${INK_COLOUR}" stroke-width="6"/><path d="M136 ${H * 0.16}H864V${H * 0.64}H136Z" fill="#FFD88A"/>${rows.join('')}<path d="M500 ${H * 0.16}V${H * 0.64}" stroke="#4A2A22" stroke-width="14"/><path d="M180 ${H * 0.6}L330 ${H * 0.24}h50L230 ${H * 0.6}Z" fill="#FFFFFF" opacity="0.25"/>${awning.join('')}`,
      p,
      { x: 0.5, y: h * 0.4 },
      0.3,
    );
    const pane = c.shape(`<path d="M136 ${H * 0.2}H864V${H * 0.64}H136Z"/>`);
    c.shine(c.blur(pane, 0.08), toLinearColour('#FFB860'), 0.35);
  },
  market(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.6);
    const H = h * 1000;
    const tones = ['#D8342E', '#F2A02E', '#F2C23A', '#8A5A34', '#4AA852', '#B8503E', '#E87A2E', '#7A4AD0'];
    const heap = (x: number, y: number, s: number, tone: string) =>
      `<path d="M${x - 34 * s} ${y}Q${x - 10 * s} ${y - 46 * s} ${x} ${y - 52 * s}Q${x + 10 * s} ${y - 46 * s} ${x + 34 * s} ${y}Z" fill="${tone}" stroke="${INK_COLOUR}" stroke-width="4"/><path d="M${x - 38 * s} ${y}h${76 * s}l${-10 * s} ${24 * s}h${-56 * s}Z" fill="#C89A5A" stroke="${INK_COLOUR}" stroke-width="4"/>`;
    const stall = (x: number, i: number) => {
      const [wide, top, low] = [310, H * 0.36, H * 0.7];
      const cloth = [
        ['#D8342E', '#FFF4E0'],
        ['#2FA8A0', '#FFF4E0'],
        ['#F2A02E', '#FFF4E0'],
      ][i % 3]!;
      const stripes = Array.from(
        { length: 8 },
        (_, k) =>
          `<path d="M${x + 20 + (k * (wide - 40)) / 8} ${top - 44}h${(wide - 40) / 8}L${x + ((k + 1) * wide) / 8} ${top + 40}q${-wide / 16} 26 ${-wide / 8} 0Z" fill="${cloth[k % 2]}" stroke="${INK_COLOUR}" stroke-width="3"/>`,
      );
      const goods = Array.from({ length: 4 }, (_, k) =>
        heap(x + 44 + k * 74, H * 0.6, 0.95, tones[(k + i * 3 + seed) % 8]!),
      );
      return `<path d="M${x + 14} ${top}V${low}M${x + wide - 14} ${top}V${low}" stroke="${INK_COLOUR}" stroke-width="14"/><path d="M${x + 10} ${top}H${x + wide - 10}V${H * 0.6}H${x + 10}Z" fill="#4A2A2299"/>${goods.join('')}<path d="M${x} ${H * 0.62}h${wide}v${H * 0.1}h${-wide}Z" fill="#9A6238" stroke="${INK_COLOUR}" stroke-width="4"/>${stripes.join('')}`;
    };
    const houses = [0, 1, 2, 3, 4, 5]
      .map(i => {
        const top = H * (0.2 + ((i * 7 + seed) % 5) * 0.035);
        return `<path d="M${i * 172 - 14} ${top}h176V${H * 0.7}h-176Z" fill="${['#E8C08A', '#D89A62', '#F2D8A8'][i % 3]}" stroke="${INK_COLOUR}" stroke-width="3"/><path d="M${i * 172 + 40} ${top + 90}v-40q20 -24 40 0v40Z" fill="#5A3A4A"/>`;
      })
      .join('');
    const front = Array.from({ length: 7 }, (_, i) =>
      heap(70 + i * 145, H * 0.97, 1.5 * Math.max(0.7, u), tones[(i * 3 + seed) % 8]!),
    );
    paintDrawingLitFromPoint(
      c,
      `${houses}<path d="M-10 ${H * 0.68}H1010V${H + 10}H-10Z" fill="#E0B47A"/>${[12, 345, 678].map(stall).join('')}${front.join('')}`,
      p,
      { x: 0.5, y: h * 0.45 },
      0.6,
    );
  },
  alp(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.6);
    const snow = mix(p.key, '#FFFFFF', 0.5);
    paintRidge(c, h * 0.56, p.far, { height: 0.42 * u, scale: 1.6, seed, lit: snow, mist: p.sky.at(-1) });
    paintRidge(c, h * 0.64, p.middle, { height: 0.16 * u, scale: 2.4, seed: seed + 5, mist: p.far });
    paintPines(p, c, h * 0.7, mix(p.near, '#0A2A2A', 0.3), { size: 0.12 * u, seed, count: 20 });
    paintGrass(view, 0.72, mix(p.middle, '#7EB04E', isDaylightPalette(p) ? 0.6 : p.hasStars ? 0.3 : 0.66));
    paintFlowers(view, 0.78, ['#FFFFFF', '#F2D25A', '#C8A8F0'], 90);
  },
  savanna(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.62);
    const grass = mix('#D8A84A', p.middle, p.hasStars ? 0.65 : 0.18);
    paintRidge(c, h * 0.62, p.far, { height: 0.08 * u, seed, sharp: 0.1, mist: p.sky.at(-1) });
    c.paint(
      c.mask((_, y) => smoothstep(h * 0.62, h * 0.63, y)),
      toLinearColour(mix(grass, p.far, 0.3)),
    );
    for (const [x, y, size] of [
      [0.13, 0.67, 0.26],
      [0.88, 0.65, 0.2],
      [0.62, 0.635, 0.1],
    ] as const) {
      const [X, Y, S] = [x * 1000, y * h * 1000, size * u * 1000];
      paintSilhouette(
        c,
        `<path d="M${X - S * 0.04} ${Y}L${X - S * 0.02} ${Y - S * 0.6}L${X - S * 0.3} ${Y - S * 0.8}H${X + S * 0.3}L${X + S * 0.02} ${Y - S * 0.6}L${X + S * 0.04} ${Y}Z"/><ellipse cx="${X}" cy="${Y - S * 0.84}" rx="${S * 0.5}" ry="${S * 0.13}"/><ellipse cx="${X + S * 0.1}" cy="${Y - S * 0.94}" rx="${S * 0.3}" ry="${S * 0.1}"/>`,
        mix(p.near, '#3A4A2A', 0.3),
        { rim: p.key, strength: 0.6 },
      );
    }
    paintRidge(c, h * 0.75, grass, { height: 0.04 * u, seed: seed + 4, sharp: 0 });
    paintRidge(c, h * 0.96, mix(grass, p.near, 0.4), { height: 0.06 * u, seed: seed + 8, scale: 16 });
  },
  beach(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.56);
    paintWater(c, h * 0.56, mix(p.middle, '#1E9AB0', 0.6), { ripple: 0.9, seed });
    const sand = mix('#F2D8A0', p.shadow, p.hasStars ? 0.6 : 0.12);
    const shore = (x: number) => h * 0.72 + 0.02 * Math.sin(x * 7 + seed) + 0.012 * Math.sin(x * 17 + seed * 2);
    c.paint(
      c.mask((x, y) => smoothstep(shore(x) - 0.012, shore(x) - 0.008, y)),
      toLinearColour('#FFFFFF'),
      0.8,
    );
    c.paint(
      c.mask((x, y) => smoothstep(shore(x), shore(x) + 0.006, y)),
      (x, y) =>
        toLinearColour(sand).map(one => one * (0.86 + fractalNoise(x * 30, y * 60, seed, 3) * 0.26)) as [
          number,
          number,
          number,
        ],
    );
    c.paint(
      c.mask((x, y) => smoothstep(shore(x), shore(x) + 0.004, y) * smoothstep(shore(x) + 0.05, shore(x) + 0.02, y)),
      toLinearColour(mix(sand, p.sky.at(-1)!, 0.35), 0.74),
      0.6,
    );
    for (const [far, strength] of [
      [0.05, 0.5],
      [0.095, 0.3],
    ] as const)
      c.paint(
        c.mask((x, y) => {
          const away = Math.abs(y - shore(x) + far + (fractalNoise(x * 5, far * 90, seed, 2) - 0.5) * 0.03);
          return smoothstep(0.005, 0.001, away) * smoothstep(0.3, 0.5, fractalNoise(x * 7, far * 70, seed + 2, 2));
        }),
        toLinearColour('#FFFFFF'),
        strength,
      );
    const side = seed % 2 ? 1 : -1;
    const leaf = mix('#3E9A52', p.near, p.hasStars ? 0.6 : 0.12);
    const palm = (x: number, y: number, tall: number, lean: number) =>
      transformDrawing(
        drawPalmTree(tall * u, lean, { leaf, bark: mix('#A07850', p.near, p.hasStars ? 0.5 : 0.1) }),
        x,
        h * y,
      );
    paintDrawingLitFromPoint(
      c,
      palm(500 + side * 355, 800, 380, -side * 0.1) + palm(500 + side * 440, 860, 620, -side * 0.24),
      p,
      { x: 0.5, y: h * 0.4 },
      0.7,
    );
  },
  coast(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.56);
    paintWater(c, h * 0.56, mix(p.middle, '#0C4A6A', 0.55), { ripple: 1.8, seed });
    const rock = mix(p.near, '#3A3E4E', 0.45);
    if (p.isRainy || p.isRough) paintBreakingWaves(view);
    paintRidge(c, h * 0.79, '#E8F2FA', { height: 0.1 * u, seed: seed + 6, scale: 4, sharp: 0.7 });
    paintRidge(c, h * 0.81, rock, { height: 0.1 * u, seed: seed + 6, scale: 4, sharp: 0.7, lit: p.key });
  },
  lake(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.56);
    if (p.land) paintViewAcrossWater(view, p.land, 0.58);
    else {
      paintRidge(c, h * 0.57, p.far, { height: 0.2 * u, seed, mist: p.sky.at(-1) });
      paintRidge(c, h * 0.585, p.middle, { height: 0.05 * u, seed: seed + 4, sharp: 0.2 });
    }
    paintWater(c, h * 0.58, mix(p.middle, '#1E7A9A', 0.5), { ripple: 0.9, seed });
  },
  waterfall(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSceneSky(view, 0.4);
    paintRidge(c, h * 0.36, mix(p.far, '#5A8A6A', 0.4), { height: 0.16 * u, seed, mist: p.sky.at(-1) });
    paintPines(p, c, h * 0.3, mix(p.middle, '#2E6A42', 0.6), { size: 0.13 * u, seed, count: 18 });
    const dark = p.hasStars ? 0.7 : 0.1;
    const [bright, deep] = [
      toLinearColour(mix('#8E8A80', p.near, dark)),
      toLinearColour(mix('#4A4C50', p.near, dark + 0.1)),
    ];
    const brow = (x: number) => h * 0.3 + (fractalNoise(x * 5, 2, seed, 3) - 0.5) * 0.1 - Math.abs(x - 0.5) * 0.16;
    c.paint(
      c.mask((x, y) => smoothstep(brow(x), brow(x) + 0.008, y)),
      (x, y): LinearColour => {
        const stone = fractalNoise(x * 14, y * 5, seed + 3, 4);
        return [0, 1, 2].map(
          k => deep[k]! + (bright[k]! - deep[k]!) * smoothstep(0.3, 0.75, stone),
        ) as unknown as LinearColour;
      },
    );
    const half = (y: number) => 0.1 + (y / h - 0.3) * 0.09 + (fractalNoise(3, y * 12, seed, 2) - 0.5) * 0.02;
    const [white, blue] = [
      toLinearColour(mix('#FFFFFF', p.key, 0.2), p.hasStars ? 0.5 : 1),
      toLinearColour(mix('#7AB8D8', p.middle, dark)),
    ];
    const fall = c.mask((x, y) => (y > h * 0.29 ? smoothstep(half(y), half(y) - 0.012, Math.abs(x - 0.5)) : 0));
    c.paint(fall, (x, y): LinearColour => {
      const foam = smoothstep(0.36, 0.64, fractalNoise(x * 46, y * 2.4, seed + 5, 3));
      return blend(blue, white, foam);
    });
    c.poured(fall);
    paintWater(c, h * 0.74, mix('#2E8AA0', p.middle, dark + 0.1), { ripple: 0.9, seed });
    paintFog(c, h * 0.73, h * 0.07, mix('#FFFFFF', p.key, 0.2), { seed, strength: 0.8 });
    paintGrass(view, 0.86, mix(p.middle, '#5A9A48', p.hasStars ? 0.25 : 0.5));
    if (p.isLush) paintOvergrowth(view);
    else {
      const leaves = p.isAutumn ? '#E0832A' : mix(p.middle, '#4E9440', p.hasStars ? 0.3 : 0.7);
      paintLeafyTree(view, 0.05, h * 0.9, 0.52 * u, leaves);
      paintLeafyTree(view, 0.97, h * 0.87, 0.42 * u, leaves);
    }
  },
  shore(view: PlacePaintingContext) {
    const { p } = view;
    places.lake(view);
    paintGrass(view, 0.79, mix(p.middle, '#74A84E', p.hasStars ? 0.4 : 0.68));
  },
  night(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    const dark = p.hasStars ? p : scenePalettes.night;
    paintSky(c, dark.sky, h);
    paintStars(c, { to: h * 1.1, seed, count: 500 });
    paintRidge(c, h * 0.88, dark.middle, { height: 0.12 * u, seed, sharp: 0.2 });
    paintPines(p, c, h * 0.95, dark.near, { size: 0.12 * u, seed });
  },
  aurora(view: PlacePaintingContext) {
    const { c, h, u, seed } = view;
    const p = scenePalettes.night;
    paintSky(c, p.sky, h * 0.8);
    paintStars(c, { to: h * 0.7, seed });
    paintNorthernLights(c, h, seed);
    paintRidge(c, h * 0.74, p.middle, { height: 0.2 * u, seed });
    paintPines(p, c, h * 0.82, p.near, { size: 0.12 * u, seed });
    paintRidge(c, h * 0.86, mix('#C8D8F4', p.middle, 0.45), { height: 0.04 * u, seed: seed + 3, sharp: 0 });
  },
  moonscape({ c, h, u, seed }: PlacePaintingContext) {
    paintSky(c, ['#03040E', '#0B0F2C', '#151A3A'], h * 0.66);
    paintStars(c, { count: 500, to: h * 0.7, seed });
    paintSunOrMoon(c, seed % 2 ? 0.24 : 0.76, h * 0.2, 0.09 * u, '#5A9AE8', {
      craters: 0.5,
      strength: 1.2,
      glow: 0.5,
    });
    paintRidge(c, h * 0.66, '#5A5C6E', { height: 0.12 * u, seed });
    paintRidge(c, h * 0.74, '#9A9AA8', { height: 0.04 * u, seed: seed + 3, sharp: 0 });
    for (const [x, y, r] of [
      [0.16, 0.8, 0.08],
      [0.8, 0.78, 0.06],
      [0.9, 0.92, 0.12],
      [0.36, 0.93, 0.07],
    ] as const) {
      c.paint(
        c.mask((a, b) => smoothstep(1, 0.8, Math.hypot((a - x) / r, (b - h * y) / (r * 0.26)))),
        toLinearColour('#5E5E70'),
      );
      c.shine(
        c.mask(
          (a, b) =>
            Math.exp(-(((Math.hypot((a - x) / r, (b - h * y) / (r * 0.26)) - 1) / 0.12) ** 2)) * (b > h * y ? 1 : 0.2),
        ),
        toLinearColour('#FFFFFF'),
        0.35,
      );
    }
  },
  mars(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    paintSky(c, ['#4A2228', '#B8603E', '#F2B88A'], h * 0.62);
    if (p.hasStars) paintStars(c, { to: h * 0.4, seed });
    paintSunOrMoon(c, 0.74, h * 0.18, 0.035 * u, '#FFF0DC', { glow: 0.7 });
    paintRidge(c, h * 0.62, '#9A4A34', { height: 0.22 * u, seed, mist: '#E89A6A', scale: 1.6 });
    paintRidge(c, h * 0.72, '#B85A3A', { height: 0.08 * u, seed: seed + 3, sharp: 0.2 });
    paintRidge(c, h * 0.86, '#8A3E2A', { height: 0.05 * u, seed: seed + 6, sharp: 0 });
  },
  wall({ c, h, p, seed }: PlacePaintingContext) {
    const [brick, mortar] = [
      toLinearColour(mix(p.accent ?? '#B8604A', p.shadow, p.hasStars ? 0.55 : 0.14)),
      toLinearColour(mix('#D8C8B8', p.shadow, p.hasStars ? 0.6 : 0.2)),
    ];
    const low = h * 0.8;
    c.paint(null, (x, y) => {
      const row = Math.floor(y / 0.042);
      const [u, v] = [(x / 0.105 + (row % 2) / 2) % 1, (y / 0.042) % 1];
      const isMortar = u < 0.05 || v < 0.11;
      const tone = 0.8 + noise(Math.floor(x / 0.105 + (row % 2) / 2) * 3.1, row * 2.7, seed) * 0.35;
      const near = 1.15 - Math.hypot(x - 0.5, (y - h * 0.4) * 0.8) * 0.7;
      return (isMortar ? mortar : brick).map(one => one * (isMortar ? 0.9 : tone) * near) as [number, number, number];
    });
    c.paint(
      c.mask((_, y) => smoothstep(low, low + 0.004, y)),
      toLinearColour(mix('#8A8A94', p.shadow, 0.2)),
    );
    c.paint(
      c.mask((x, y) => (y > low && (x * 4 + (y - low) * (x - 0.5) * -9) % 1 < 0.02 ? 0.6 : 0)),
      toLinearColour(mix('#5A5A66', p.near, 0.2)),
    );
    if (p.isSprayed)
      paintDrawingLitFromPoint(c, transformDrawing(drawGraffiti(), 500, h * 330, 1.62), p, { x: 0.5, y: h * 0.3 }, 0.7);
  },
  ...roomScenes,
  ...streetAndArenaScenes,
  ...transitStopScenes,
  ...streetScenes,
  ...alleyScenes,
  ...fantasyCityScenes,
  ...fantasySkylineScenes,
  ...metropolisScenes,
  ...skyIslandScenes,
  ...shopFrontScenes,
  ...naturalSpectacleScenes,
  ...cityQuarterScenes,
  ...fantasyWorldScenes,
  ...natureScenes,
  ...castleScenes,
  ...wildernessScenes,
  ...shipScenes,
  ...composedLandscapes,
  ...farmlandScenes,
  studio({ c, h, p, random, seed }: PlacePaintingContext) {
    const wall = toLinearColour(p.accent ?? BACKDROPS[seed % BACKDROPS.length]!);
    const [x, low] = [0.42 + random() * 0.16, h * 0.78];
    const [key, shadow] = [toLinearColour(p.key), toLinearColour(p.shadow)];
    c.paint(null, (u, v): LinearColour => {
      const lamp = smoothstep(0.95, 0, Math.hypot((u - x) * 0.9, v - h * 0.4));
      const floor = smoothstep(low - 0.06, low + 0.05, v);
      const near = smoothstep(0.62, 0, Math.hypot((u - x) * 0.8, (v - h * 0.92) * 2.2));
      const tone =
        0.34 + lamp * 0.62 - floor * 0.13 + floor * near * 0.3 + (fractalNoise(u * 3, v * 3, seed, 3) - 0.5) * 0.05;
      return wall.map((one, i) => one * tone * (0.42 + 0.58 * key[i]! + 0.2 * shadow[i]!)) as LinearColour;
    });
  },
};
export type PlaceName = keyof typeof places;

export const setting = (c: LightCanvas, name: PlaceName, p: ScenePalette, seed: number) => {
  const u = c.width > c.height ? 0.62 : 1;
  const view: PlacePaintingContext = { c, h: c.depth, u, p, seed: seed % 97, random: dice(seed) };
  places[name](view);
  if (p.isWatched) watchers(view);
  if (p.hasBeams) beams(view);
  if (p.isFestive) fairylights(view);
  if (p.isFlooded) flood(view, Object.hasOwn(roomScenes, name) ? 0.8 : 0.72);
  if (Object.hasOwn(roomScenes, name)) {
    if (p.isMessy) mess(view);
    return;
  }
  if (p.isLofty) paintSeaOfClouds(view, [0.76, 0.85, 0.94]);
  if (
    p.isHaunted &&
    !/^(?:stage|hall|throneroom|ballroom|cave|underwater|space|clouds|studio|shipdeck|rooftop|alley|balcony|market)$/.test(
      name,
    )
  )
    gloom(view);
};

function earthrise({ c, h, seed }: PlacePaintingContext) {
  const [x, y, r] = [0.46, h * 0.72 + 0.92, 0.92];
  const far = (a: number, b: number) => Math.hypot(a - x, b - y);
  c.shine(
    c.mask((a, b) => Math.exp(-Math.max(0, far(a, b) - r) * 26)),
    toLinearColour('#4A9AFF'),
    0.55,
  );
  const [sea, land, sand, cloud] = ['#1E5AA8', '#4E8E4A', '#B8A06A', '#F4F8FF'].map(tone => toLinearColour(tone)) as [
    LinearColour,
    LinearColour,
    LinearColour,
    LinearColour,
  ];
  c.paint(
    c.mask((a, b) => smoothstep(r + 0.002, r - 0.002, far(a, b))),
    (a, b): LinearColour => {
      const out = far(a, b) / r;
      const [u, v] = [(a - x) / Math.max(0.3, 1.3 - out), (b - y) / Math.max(0.3, 1.5 - out)];
      const ground = fractalNoise(u * 2.4 + 3, v * 2.4, seed + 2, 5);
      const dry = fractalNoise(u * 5, v * 5, seed + 5, 3);
      const whole = blend(sea, blend(land, sand, smoothstep(0.45, 0.62, dry)), smoothstep(0.5, 0.53, ground));
      const sky = smoothstep(0.5, 0.68, fractalNoise(u * 3.4 + 9, v * 6.5, seed + 8, 5));
      const lit = (0.5 + 0.75 * smoothstep(0.6, 1, out)) * (0.75 + 0.4 * (1 - a));
      return dimLight(blend(whole, cloud, sky * 0.85), lit);
    },
  );
}

function watchers({ c, h, u, p, seed }: PlacePaintingContext) {
  const tones = p.eyes ? [p.eyes, p.eyes, p.eyes] : ['#FFD23A', '#FF5A3A', '#B8FF5A'];
  for (let i = 0; i < 9; i++) {
    const x = i % 2 ? 0.04 + ((i * 0.137) % 0.26) : 0.96 - ((i * 0.149) % 0.26);
    const y = h * (0.4 + ((i * 0.618 + seed * 0.07) % 1) * 0.24);
    const size = (0.009 + (i % 3) * 0.003) * u;
    const tone = toLinearColour(tones[(i + seed) % 3]!);
    for (const side of [-1, 1]) {
      drawDot(c, x + side * size * 1.7, y, size * 3, tone, 0.35);
      drawDot(c, x + side * size * 1.7, y, size, tone, 3);
    }
    c.paint(
      c.shape(
        [-1, 1]
          .map(
            side =>
              `<ellipse cx="${(x + side * size * 1.7) * 1000}" cy="${y * 1000}" rx="${size * 190}" ry="${size * 760}"/>`,
          )
          .join(''),
      ),
      [0.01, 0.01, 0.01],
    );
  }
}

function fairylights({ c, h, p, seed }: PlacePaintingContext) {
  for (const [row, y] of [0.13, 0.2].entries())
    for (let i = 0; i <= 30; i++) {
      const x = i / 30;
      const sag = Math.abs(Math.sin(x * Math.PI * (2 + row))) * 0.06;
      drawDot(c, x, h * y + sag, 0.0052, toLinearColour(['#FFD88A', '#FFC0A0', '#FFF0C0'][(i + seed) % 3]!), 2.4);
      drawDot(c, x, h * y + sag, 0.03, toLinearColour('#FFB860'), p.hasStars ? 0.16 : 0.1);
    }
}

function beams({ c, h, p, seed }: PlacePaintingContext) {
  const x = seed % 2 ? 0.84 : 0.16;
  const bands = c.mask((a, b) => {
    const turn = Math.atan2(a - x, b + h * 0.12);
    const band = smoothstep(0.46, 0.72, fractalNoise(turn * 7 + 3, 1, seed, 2));
    return band * smoothstep(h * 1.02, h * 0.2, b) * smoothstep(1.2, 0.2, Math.abs(turn + (x - 0.5) * 1.3));
  });
  c.shine(c.blur(bands, 0.006), toLinearColour(p.key), 0.55);
}

function mess({ c, h, p, random, seed }: PlacePaintingContext) {
  const tones = ['#C8503A', '#3A6A9A', '#E8C25A', '#4A8A5A', '#8A5AA8', '#F4F0E8'];
  const heaps = Array.from({ length: 26 }, (_, i) => {
    const near = random();
    const [x, y, s] = [60 + random() * 880, h * (690 + near * 290), 26 + near * 46];
    const tone = tones[(i + seed) % 6]!;
    const turn = random() * 60 - 30;
    const drawing =
      i % 3 === 0
        ? `<path d="M${-s} 0C${-s * 0.9} ${-s * 0.6} ${-s * 0.3} ${-s * 0.3} ${-s * 0.1} ${-s * 0.6}C${s * 0.3} ${-s * 0.8} ${s * 0.5} ${-s * 0.2} ${s} ${-s * 0.1}C${s * 0.8} ${s * 0.3} ${-s * 0.7} ${s * 0.3} ${-s} 0Z" fill="${tone}"/>`
        : i % 3 === 1
          ? `<path d="M${-s * 0.6} 0L${-s * 0.3} ${-s * 0.4}H${s * 0.6}L${s * 0.4} 0Z" fill="${tone}"/><path d="M${-s * 0.6} 0H${s * 0.4}v${s * 0.12}H${-s * 0.6}Z" fill="#FFF8EC"/>`
          : `<path d="M${-s * 0.4} ${-s * 0.1}L${s * 0.1} ${-s * 0.36}L${s * 0.5} ${-s * 0.06}L0 ${s * 0.2}Z" fill="#FBF8F0"/>`;
    return { y, drawing: `<g transform="translate(${x} ${y}) rotate(${turn})">${drawing}</g>` };
  }).toSorted((a, b) => a.y - b.y);
  paintDrawingLitFromPoint(
    c,
    heaps.map(({ drawing }) => drawing).join(''),
    { ...p, isOvergrown: false },
    { x: 0.5, y: h * 0.6 },
    0.6,
  );
}

function gloom(view: PlacePaintingContext) {
  const { c, h, u, p, seed } = view;
  const bark = mix(p.near, '#0A0814', 0.5);
  paintBareTree(view, 0.05, h * 0.9, 0.62 * u, bark);
  paintBareTree({ ...view, seed: seed + 9 }, 0.96, h * 0.84, 0.46 * u, bark);
  paintFog(c, h * 0.84, h * 0.12, mix(p.sky.at(-1)!, '#A8C0B8', 0.4), { seed, strength: 0.5 });
}

function flood({ c, h, p, seed }: PlacePaintingContext, line: number) {
  paintWater(c, h * line, mix(mix(p.middle, '#2E6A7A', 0.5), '#6A6250', 0.2), { ripple: 0.8, mirror: 0.85, seed });
}
