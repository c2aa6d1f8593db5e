import { createArrayOfLength } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import { toLinearColour } from '../../lib/light';
import { paintCity, paintGrove, paintWater } from '../scenery';
import { paintBreakingWaves } from '../scenes/breakers';
import { drawStronghold } from '../scenes/castles';
import { isDaylightPalette, type PlacePaintingContext, paintLamp, paintSceneSky } from '../scenes/sceneSky';
import { paintPines } from '../scenes/vegetation';
import { paintDrawingLitFromPoint } from '../scenes/walls';
import { paintCamp, paintFarm, paintGraveyard, paintHamlet, paintPalms } from './dwellings';
import { paintFootbridge, paintForestEdge, paintGround, paintMaize, paintSurfline } from './grounds';
import {
  paintDistantLandscape,
  paintGorge,
  paintHeadland,
  paintHill,
  paintIsland,
  paintSummit,
  paintWaterfall,
  wall,
} from './heights';
import type { LandscapeParts } from './landscapeParts';
import { grassColour, paintFoam, paintLandMass, paintRiver, path } from './relief';
import { findBuildingSite } from './sites';

const seaTone = ({ p }: PlacePaintingContext, isFrozen?: boolean) =>
  isFrozen
    ? mix('#BCD8EE', p.middle, p.hasStars ? 0.55 : 0.15)
    : mix(mix(p.middle, '#12607E', 0.5), p.sky.at(-1)!, p.hasStars ? 0.22 : 0);

export const composedLandscapes = {
  land(view: PlacePaintingContext) {
    const { c, h, u, p, seed } = view;
    const land: LandscapeParts = p.land ?? { ground: 'grass' };
    const { water: wet, site, built, growth, heights } = land;
    if (land.ground === 'summit' || heights === 'gorge') {
      paintSceneSky(view, 0.7);
      if (land.ground === 'summit') return paintSummit(view);
      paintGorge(view, land.ground === 'bridge');
      if (land.ground === 'bridge') paintFootbridge(view);
      return;
    }
    const isOpen = wet === 'sea' || wet === 'lake';
    const horizon = land.ground === 'rock' ? 0.54 : 0.58;
    paintSceneSky(view, horizon);
    paintDistantLandscape(view, land, horizon);
    const isAshore = (built === 'village' || built === 'city') && !site && isOpen;
    if (heights === 'cliff' || wet === 'waterfall') wall(view, isOpen ? horizon + 0.03 : 0.64);
    if (growth === 'forest' && !isAshore)
      paintPines(p, c, h * (isOpen ? horizon + 0.004 : 0.635), mix(p.middle, p.far, 0.35), {
        size: (isOpen ? 0.08 : 0.11) * u,
        seed,
        count: 26,
      });
    if (built === 'city') skyline(view, isOpen ? 0.695 : 0.64);
    else if (isAshore) waterside(view, horizon + 0.02);
    if (isOpen)
      paintWater(c, h * (isAshore ? 0.695 : horizon + 0.012), seaTone(view, land.isFrozen), {
        ripple: land.isFrozen ? 0.25 : p.isRainy ? 1.8 : 0.9,
        seed,
      });
    if (wet === 'sea' && land.ground !== 'rock' && (p.isRainy || p.isRough)) paintBreakingWaves(view);
    const low = isOpen ? 0.7 : 0.66;
    if (site === 'cliff') {
      const base = paintHeadland(view, low, isOpen);
      if (isOpen) paintFoam(view, base, 0, 1);
    } else if (site === 'isle') paintFoam(view, paintIsland(view), 0, 1);
    else if (site === 'hill') paintHill(view, low);
    if (built === 'village' && (site === 'cliff' || site === 'hill')) terraces(view);
    if (land.hasKeep && site) keep(view, land);
    if (land.ground === 'water') return paintSurfline(view);
    const from = land.ground === 'rock' ? 0.8 : isAshore ? 0.83 : isOpen ? 0.735 : 0.635;
    paintGround(view, land, from);
    if (land.ground === 'corn') return paintMaize(view);
    if (land.hasPath && land.ground !== 'rock') path(view, from);
    if (land.hasKeep && !site) keep(view, land);
    if (wet === 'waterfall') paintWaterfall(view, from);
    if (wet === 'river' || wet === 'stream')
      paintRiver(view, from + 0.012, {
        wide: wet === 'river' ? 0.24 : 0.13,
        isFrozen: land.isFrozen,
        isStony: wet === 'stream',
      });
    if (growth === 'forest' || growth === 'jungle') paintForestEdge(view, from - 0.01, land.ground === 'wood');
    if (built === 'village' && !site && !isOpen) village(view, land, from);
    if (built === 'farm') paintFarm(view, from + 0.02);
    if (built === 'camp')
      for (const [x, y, s] of paintCamp(view, from + 0.03))
        if (!isDaylightPalette(p)) paintLamp(c, x, h * y - 0.05 * s, '#FFA040', 0.05 * s, 0.9);
    if (built === 'graveyard') paintGraveyard(view, from);
    if (growth === 'palms')
      paintPalms(
        view,
        land.ground === 'sand'
          ? [
              [0.1, 0.74, 1.2],
              [0.25, 0.7, 0.75],
              [0.93, 0.73, 1.05],
            ]
          : [[0.08, 0.78, 0.9]],
      );
  },
};

export function paintViewAcrossWater(view: PlacePaintingContext, land: LandscapeParts, horizon: number) {
  const { c, h, u, p, seed } = view;
  paintDistantLandscape(view, land, horizon);
  if (land.heights === 'cliff' || land.ground === 'rock') wall(view, horizon);
  if (land.growth)
    paintPines(p, c, h * (horizon - 0.004), mix(p.middle, p.far, 0.3), { size: 0.08 * u, seed, count: 26 });
  if (land.site === 'cliff') {
    paintHeadland(view, horizon, false);
    if (land.built === 'village') terraces(view);
    if (land.hasKeep) keep(view, land);
  } else if (land.built === 'city') skyline(view, horizon);
  else if (land.built === 'village') paintHamlet(view, [{ y: () => h * (horizon + 0.004), size: 34, at: spread(12) }]);
}

const spread = (count: number, off = 0.5) => createArrayOfLength(count, i => (i + off) / count);

export const farmlandScenes = {
  farmyard: (view: PlacePaintingContext) =>
    composedLandscapes.land({ ...view, p: { ...view.p, land: { ground: 'yard', built: 'farm' } } }),
};

function keep(view: PlacePaintingContext, land: LandscapeParts) {
  const { c, h, u, p, seed } = view;
  const { x, y } = findBuildingSite(land, seed)!;
  const size = (land.site === 'isle' ? 0.44 : 0.56) * u;
  paintDrawingLitFromPoint(
    c,
    drawStronghold(view, x * 1000, h * y * 1000 + 8, size, { hasRock: !land.site, tone: land.tone }),
    p,
    { x: 0.4, y: h * 0.36 },
    p.hasStars ? 0.5 : 0.66,
  );
  if (!isDaylightPalette(p)) paintLamp(c, x, h * y - 0.03 * u, p.glow, 0.005 * u, 0.6);
}

function skyline(view: PlacePaintingContext, foot: number) {
  const { c, h, u, p, seed } = view;
  const lit = p.hasStars ? 0.4 : isDaylightPalette(p) ? 0.12 : 0.26;
  const air = (part: number) => mix(mix('#7E8CA4', p.middle, p.hasStars ? 0.6 : 0.3), p.sky.at(-1)!, part);
  paintCity(c, h * foot, air(0.5), { height: 0.34 * u, seed, count: 17, windows: p.glow, lit, strength: 0.7 });
  paintCity(c, h * foot, air(0.12), { height: 0.24 * u, seed: seed + 5, count: 13, windows: p.glow, lit, strength: 1 });
}

function waterside(view: PlacePaintingContext, from: number) {
  const { c, h, u, p, seed } = view;
  paintGrove(c, h * (from + 0.01), mix(p.middle, p.far, 0.3), { size: 0.07 * u, count: 24, seed, lit: p.key });
  const green = toLinearColour(grassColour(p));
  paintLandMass(
    view,
    () => h * (from + 0.008),
    () => green,
  );
  paintHamlet(view, [
    { y: () => h * 0.655, size: 50, at: spread(9) },
    { y: () => h * 0.69, size: 66, at: spread(7, 0.4) },
  ]);
}

function terraces(view: PlacePaintingContext) {
  const { h, seed } = view;
  const { x, y } = findBuildingSite(view.p.land!, seed)!;
  const around = (wide: number) => spread(6).map(at => x + (at - 0.5) * wide);
  paintHamlet(view, [
    { y: () => h * y + 0.008, size: 32, at: around(0.36) },
    { y: at => h * y + 0.052 + Math.abs(at - x) * 0.06, size: 36, at: around(0.44) },
    { y: at => h * y + 0.1 + Math.abs(at - x) * 0.1, size: 40, at: around(0.5) },
  ]);
}

function village(view: PlacePaintingContext, land: LandscapeParts, from: number) {
  const { c, h, u, p, seed } = view;
  const isDry = land.ground === 'sand';
  if (!isDry)
    paintGrove(c, h * (from + 0.006), mix(p.middle, p.far, 0.3), { size: 0.06 * u, count: 20, seed, lit: p.key });
  paintHamlet(view, [
    { y: () => h * (from + 0.012), size: 58, at: [0.05, 0.17, 0.29, 0.41, 0.53, 0.65, 0.77, 0.9] },
    { y: () => h * (from + 0.045), size: 88, at: [0.02, 0.2, 0.37, 0.66, 0.83, 1] },
    { y: () => h * (from + 0.1), size: 140, at: [0.04, 0.96] },
  ]);
}

export const listThingsShownInLandscape = (land: LandscapeParts): string[] => [
  ...Object.values(land).flatMap(one => SHOWN[String(one)] ?? []),
  ...(land.hasKeep ? ['castle', 'castletower'] : []),
];
const SHOWN: Record<string, string[]> = {
  mountains: ['mountain'],
  hills: ['mountain'],
  hill: ['mountain'],
  cliff: ['rock', 'mountain'],
  gorge: ['river', 'mountain'],
  rock: ['rock'],
  summit: ['rock', 'mountain', 'cloud'],
  sea: ['sea', 'wave'],
  lake: ['lake'],
  river: ['river'],
  stream: ['stream', 'rock'],
  waterfall: ['waterfall'],
  city: ['city', 'skyscraper', 'house'],
  village: ['village', 'house', 'cottage'],
  farm: ['barn', 'house', 'fence'],
  graveyard: ['tombstone', 'baretree'],
  camp: ['tent', 'armytent', 'campfire', 'flag'],
  palms: ['palm'],
  forest: ['forest', 'oak', 'fir'],
  jungle: ['forest', 'oak'],
  isle: ['island', 'isle', 'rock'],
  volcano: ['volcano', 'mountain'],
  iceberg: ['iceberg', 'icecube'],
  bridge: ['bridge', 'ropebridge'],
  corn: ['corn'],
};
