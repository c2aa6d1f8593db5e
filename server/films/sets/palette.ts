import { mix, rgb } from '../../../art/lib/colour';
import { chance } from '../../../art/lib/random';
import { HOURS, MILD, MOODS, type Scheme, WEATHERS } from './schemes';
import type { Hour, Light, Weather, Where } from './set';

/**
 * The colours of a place: one strong colour, its own dark and its own light, and air that takes everything far away along with it.
 * Whatever is drawn there goes through `tone`, so that nothing keeps a colour that the place doesn't have.
 */
export interface Palette {
  hour: Hour;
  weather?: Weather;
  /** From the top of the sky to the horizon. */
  sky: readonly [string, string, string];
  /** What lies between near and far, and where the light is. */
  air: string;
  /** Sun, moon, lamps and lit windows. */
  glow: string;
  /** The strong colour of the film: a flag, a door, flowers. */
  accent: string;
  /** What stands before everybody, and what has no light at all. */
  dark: string;
  /** From which side it comes. */
  side: 'left' | 'right';
  /** How something of that colour looks there; `far` is 0 where people stand, and 1 where only air is left. */
  tone: (colour: string, far?: number) => string;
  light: Light;
}

function schemeFor({ told, place = '', company, hour = 'dusk', weather, seed }: Where): Scheme {
  const { pick } = chance(seed * 7 + 3);
  const text = `${told} ${place} ${company.join(' ')}`;
  // Rain in a wood is rain first: no sun shines through the leaves.
  const isWet = weather !== undefined && weather !== 'snow' && weather in WEATHERS;
  const mood = MOODS.find(([words, hours]) => hours.includes(hour) && words.test(text) && !(isWet && MILD.has(words)));
  if (mood) return pick(mood[2]);
  const [day, night] = (weather && WEATHERS[weather]) ?? [];
  return pick((hour === 'night' ? night : day) ?? HOURS[hour]);
}

/** How bright a colour is, from 0 to 1. */
const brightness = (colour: string) => {
  const [r, g, b] = rgb(colour);
  return (0.3 * r + 0.59 * g + 0.11 * b) / 255;
};

/** Mixtures of two hues lose their strength; here they get it back. */
function vivid(colour: string, more = 1.34) {
  const own = rgb(colour);
  const grey = 255 * brightness(colour);
  const channel = (value: number) =>
    Math.round(Math.min(255, Math.max(0, grey + (value - grey) * more)))
      .toString(16)
      .padStart(2, '0');
  return `#${own.map(channel).join('')}`;
}

export function paletteOf(where: Where): Palette {
  const { hour = 'dusk', weather, seed } = where;
  const side = chance(seed * 13 + 5).next() < 0.5 ? 'left' : 'right';
  const { sky, tones, glow, accent, pull, air: light, edges } = schemeFor(where);
  const [dark, strong, bright] = tones;
  const air = vivid(mix(sky[1], sky[2], 0.55));
  const known = new Map<string, string>();
  /** The same colour in the few that the film has: as bright as it was. */
  const pulled = (colour: string) => {
    const part = brightness(colour) * (hour === 'night' ? 0.8 : 1.04);
    const own = part < 0.5 ? mix(dark, strong, part * 2) : mix(strong, bright, Math.min(1, part * 2 - 1));
    return vivid(mix(colour, own, pull));
  };
  return {
    hour,
    weather,
    sky,
    air,
    glow,
    accent,
    dark,
    side,
    tone(colour, far = 0) {
      const own = known.get(colour) ?? pulled(colour);
      known.set(colour, own);
      return far ? mix(own, air, far * (weather === 'fog' ? 0.94 : 0.72)) : own;
    },
    light: { air: light, edges, rim: { colour: glow, side } },
  };
}
