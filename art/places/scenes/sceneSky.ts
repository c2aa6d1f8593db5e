/*
 * Holds the colour palettes that the scenes share and paints the sky that many of them start from.
 * A palette is picked by time of day and seed, may be tinted or given snow as a copy, and then
 * travels inside the painting context. paintSceneSky reads its flags to decide on stars, clouds,
 * northern lights and sun or moon, and returns the light's position as x in picture widths and y
 * in the same unit. Scenes call it first, because what they paint later has to lie over the sky.
 */
import { mix } from '../../lib/colour';
import { type LightCanvas, noise, smoothstep, toLinearColour } from '../../lib/light';
import type { ThingState } from '../../things/states';
import type { LandscapeParts } from '../land/landscapeParts';
import { drawDot, type paintAirParticles, paintClouds, paintSky, paintStars, paintSunOrMoon } from '../scenery';
import type { TownName } from './townSights';

export interface ScenePalette extends ThingState {
  /**
   * Runs from the top of the sky to the horizon and must not be empty: the first colour identifies
   * daylight, and the last one is used for clouds and haze.
   */
  sky: string[];
  far: string;
  middle: string;
  near: string;
  key: string;
  shadow: string;
  glow: string;
  sun: string;
  hasStars?: boolean;
  isRainy?: boolean;
  isMoonlit?: boolean;
  hasAurora?: boolean;
  isCrowded?: boolean;
  wares?: string;
  hasPond?: boolean;
  isLush?: boolean;
  /**
   * Values above 1 replace the single sun or moon with a fixed group, which holds at most four.
   */
  orbs?: number;
  isMoonless?: boolean;
  isBehindAll?: boolean;
  isBare?: boolean;
  isAutumn?: boolean;
  isFlat?: boolean;
  isFridgeOpen?: boolean;
  isCleared?: boolean;
  isRough?: boolean;
  furniture?: string;
  accent?: string;
  walls?: string;
  outlook?: WindowOutlook;
  land?: LandscapeParts;
  town?: TownName;
  sight?: string;
  /** Called when the canvas contains only the sky. */
  afterSky?: (canvas: LightCanvas) => void;
  /** Horizontal position where no people stand, in picture widths. */
  free?: number;
}

export const scenePalettes = {
  day: {
    sky: ['#2F7CC4', '#74BEE6', '#E2F2F4'],
    far: '#7FA8C0',
    middle: '#4E8A68',
    near: '#2C5A44',
    key: '#FFF0D0',
    shadow: '#5A86B8',
    glow: '#FFE0A0',
    sun: '#FFF6DC',
  },
  dawn: {
    sky: ['#3E4E92', '#B084AC', '#FFC2A4', '#FFE8CC'],
    far: '#8E7EA4',
    middle: '#5C5E74',
    near: '#2E3048',
    key: '#FFDCC4',
    shadow: '#6A5AA0',
    glow: '#FFD08A',
    sun: '#FFF2DC',
  },
  dusk: {
    sky: ['#3C3866', '#85607C', '#EA9468', '#FFDDAA'],
    far: '#86586C',
    middle: '#544046',
    near: '#2A1C2C',
    key: '#FFB878',
    shadow: '#5E2E74',
    glow: '#FFC070',
    sun: '#FFEAB8',
  },
  night: {
    sky: ['#070B24', '#16265E', '#3A4E96', '#6A7CB8'],
    far: '#2C3C7C',
    middle: '#182250',
    near: '#0B102C',
    key: '#C4D4FF',
    shadow: '#2E3E94',
    glow: '#FFC46A',
    sun: '#EEF2FF',
    hasStars: true,
  },
  grey: {
    sky: ['#1E2836', '#465466', '#8494A0'],
    far: '#66788A',
    middle: '#3A4858',
    near: '#1E2834',
    key: '#E4EEF8',
    shadow: '#506884',
    glow: '#FFD08A',
    sun: '#D8E2EA',
  },
} satisfies Record<string, ScenePalette>;
export type TimeOfDayName = keyof typeof scenePalettes;

const others: Partial<Record<TimeOfDayName, ScenePalette[]>> = {
  dawn: [
    {
      sky: ['#5E90BC', '#A8CCD4', '#F6E2B4', '#FFF2D8'],
      far: '#94ACB0',
      middle: '#587A60',
      near: '#2C463A',
      key: '#FFEBC0',
      shadow: '#6488A4',
      glow: '#FFD08A',
      sun: '#FFF8E0',
    },
  ],
  dusk: [
    {
      sky: ['#2C5080', '#7E98AC', '#F4BC6C', '#FFE8AC'],
      far: '#8A7C70',
      middle: '#5C5A38',
      near: '#2A2A1A',
      key: '#FFCC80',
      shadow: '#5A5272',
      glow: '#FFC070',
      sun: '#FFF2C4',
    },
    {
      sky: ['#1E3A66', '#5A78AC', '#EE9C9C', '#FFD8BC'],
      far: '#6E7498',
      middle: '#3C5468',
      near: '#182A3C',
      key: '#FFC4A4',
      shadow: '#44549A',
      glow: '#FFC070',
      sun: '#FFEAD0',
    },
  ],
};

export function chooseScenePalette(hour: TimeOfDayName, seed: number): ScenePalette {
  // The standard palette is appended last, so the list is never empty. Twelve neighbouring seeds
  // share a palette: at dusk, seeds 0 to 11 give the first alternative, 12 to 23 the second, 24 to
  // 35 the standard one, and 36 starts again. The seed must not be negative, or the index falls
  // outside the list.
  const all: ScenePalette[] = [...(others[hour] ?? []), scenePalettes[hour]];
  return all[Math.floor(seed / 12) % all.length]!;
}

export type WeatherName = Parameters<typeof paintAirParticles>[1] | 'fog';

/**
 * Lower sky colours are tinted more strongly: with the default amount the shares are 0.42, 0.48,
 * 0.54 and 0.60. Near land gets 0.252 and the key light 0.21, while glow and sun keep their
 * colours. The original palette is left unchanged.
 */
export function tintPalette(palette: ScenePalette, colour: string, amount = 0.42): ScenePalette {
  const tint = (one: string, by = amount) => mix(one, mix(one, colour, 0.85), by);
  return {
    ...palette,
    sky: palette.sky.map((one, i) => tint(one, amount + i * 0.06)),
    far: tint(palette.far),
    middle: tint(palette.middle),
    near: tint(palette.near, amount * 0.6),
    key: tint(palette.key, amount * 0.5),
    shadow: tint(palette.shadow),
  };
}

/**
 * Leaves the sky colours alone, so a snowy day palette still counts as daylight.
 */
export const addSnowToPalette = (palette: ScenePalette): ScenePalette => ({
  ...palette,
  far: mix(palette.far, '#F2F6FF', 0.3),
  middle: mix(palette.middle, '#E4ECFA', 0.42),
  near: mix(palette.near, '#C8D4EC', 0.34),
});

export interface PlacePaintingContext {
  c: LightCanvas;
  /** Height of the picture, in picture widths. */
  h: number;
  /** Scale of things in the picture. */
  u: number;
  p: ScenePalette;
  random: () => number;
  seed: number;
}

/**
 * Paints a faint halo five times as wide as the lamp, then a small bright core over it; a size of
 * 0.02 gives a halo of 0.1.
 */
export const paintLamp = (c: LightCanvas, x: number, y: number, colour: string, size = 0.02, strength = 1) => {
  drawDot(c, x, y, size * 5, toLinearColour(colour), 0.35 * strength);
  drawDot(c, x, y, size, toLinearColour(colour), 2.4 * strength);
};

export function paintNorthernLights(c: LightCanvas, h: number, seed: number) {
  for (const [i, tone] of ['#4AF0A0', '#5AD8F0', '#B07AF0'].entries())
    c.shine(
      c.mask((x, y) => {
        // The wavy lower hem of one curtain. Light fades in quickly around it and dies away
        // upwards, and the noise ignores y, which makes the streaks vertical.
        const fold = h * (0.3 + i * 0.05) + 0.09 * Math.sin(x * 5 + seed + i * 2) + 0.05 * Math.sin(x * 13 + i);
        const up = fold - y;
        return up < -0.02
          ? 0
          : smoothstep(-0.02, 0.03, up) * Math.exp(-up * 5.5) * (0.5 + noise(x * 34, i, seed) * 0.7);
      }),
      toLinearColour(tone),
      0.8,
    );
}

const BEHIND = { y: 0.42, size: 0.34 };

export function paintSceneSky(view: PlacePaintingContext, horizon?: number) {
  const spot = paintSkyWithOrbs(view, horizon);
  view.p.afterSky?.(view.c);
  return spot;
}

/**
 * Takes four random numbers whatever the flags say: cloud cover, then x, height and size of the
 * light. Keep the count and order, or everything painted later from the same generator changes
 * too.
 */
function paintSkyWithOrbs({ c, h, u, p, random, seed }: PlacePaintingContext, horizon = 0.62) {
  paintSky(c, p.sky, h * horizon);
  if (p.hasStars && !p.isRainy) paintStars(c, { to: h * horizon * 0.8, seed });
  const cover = (p.isRainy ? 0.6 : 0.32) + random() * 0.2;
  if (!p.isFlat) paintClouds(c, p.sky.at(-1)!, { seed, from: 0, to: h * horizon, cover, strength: 0.4, flat: 3 });
  if (p.hasAurora) paintNorthernLights(c, h, seed);
  const spot = { x: 0.2 + random() * 0.6, up: random() * 0.1, size: 0.06 + random() * 0.05 };
  const x = p.isBehindAll ? 0.5 : spot.x;
  // Under stars the light hangs 0.16 to 0.26 of the height from the top; otherwise it sits 0.1 to
  // 0.2 above the horizon.
  const y = h * (p.isBehindAll ? BEHIND.y : p.hasStars ? 0.16 + spot.up : horizon - 0.2 + spot.up);
  const size = p.isBehindAll ? BEHIND.size : spot.size * (p.isMoonlit && p.hasStars ? 2 : 1);
  const { orbs = 1 } = p;
  if (orbs > 1) {
    const spots = [
      [0.27, 0.2, 1.5],
      [0.76, 0.13, 0.85],
      [0.58, 0.3, 0.5],
      [0.9, 0.34, 0.36],
    ] as const;
    const tones = p.hasStars
      ? ['#EEF2FF', '#F2C8A8', '#A8D8F0', '#E8B8D8']
      : ['#FFF2C8', '#FFC890', '#FFE8E0', '#FFD0A0'];
    // The first orb is the largest, and its position is returned as the light of the scene. This
    // branch leaves before the rain and moonless checks, so those flags do not hide the group.
    for (const [i, [at, up, by]] of spots.slice(0, orbs).entries())
      paintSunOrMoon(c, at, h * up, 0.085 * by * u, tones[i]!, {
        craters: p.hasStars ? 0.5 : 0,
        glow: p.hasStars ? 0.4 : 0.6,
        strength: p.hasStars ? 0.95 : 1.6,
      });
    return { x: spots[0][0], y: h * spots[0][1] };
  }
  // Daylight shows no disc, only a broad glow from just above the top edge. The returned y is
  // still the height worked out above, even when nothing was painted there.
  if (isDaylightPalette(p)) drawDot(c, x, -0.02, 0.3 * u, toLinearColour(p.sun), 0.5);
  else if (!p.isRainy && !p.isMoonless)
    paintSunOrMoon(c, x, y, size * 0.78 * u, p.sun, {
      craters: p.hasStars ? 0.5 : 0,
      glow: p.hasStars ? 0.42 : 0.65,
      strength: p.hasStars ? 0.95 : 1.7,
    });
  return { x, y };
}

/**
 * Compares only the first sky colour, so copies count as daylight as long as that string is
 * untouched.
 */
export const isDaylightPalette = (p: ScenePalette) => p.sky[0] === scenePalettes.day.sky[0];

export type WindowOutlook =
  'garden' | 'sea' | 'harbour' | 'mountains' | 'city' | 'forest' | 'desert' | 'lake' | 'village' | 'space';
