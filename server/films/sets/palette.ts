import { mix } from '../../../assets/src/lib/colour';
import { chance } from '../../../assets/src/lib/random';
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

interface Scheme {
  sky: readonly [string, string, string];
  glow: string;
  accent: string;
  dark: string;
  /** Every colour goes so far towards this one. */
  tint: readonly [string, number];
  /** On people; their faces have to stay readable. */
  air: string;
  edges: number;
}

const scheme = (
  sky: string,
  glow: string,
  accent: string,
  dark: string,
  tint: readonly [string, number],
  air: string,
  edges = 0.4,
): Scheme => ({ sky: sky.split(' ') as unknown as Scheme['sky'], glow, accent, dark, tint, air, edges });

/** Several for each hour, so that two films don't look the same; a mood may ask for one of its own. */
const HOURS: Readonly<Record<Hour, readonly Scheme[]>> = {
  dawn: [
    scheme('#3E6C9E #E79A98 #FFE0B0', '#FFF1C8', '#E8574E', '#2B2346', ['#8C6A96', 0.3], '#FFE6DC'),
    scheme('#4A5FA8 #C58BC0 #FFD2B8', '#FFEBD0', '#F2784B', '#272049', ['#7A68A8', 0.32], '#FBE2E6'),
  ],
  day: [
    scheme('#1F8FB5 #6CC7CF #F4EFC8', '#FFF6D2', '#F0532D', '#12384A', ['#2F8A94', 0.12], '#FFFBF0', 0.3),
    scheme('#3D9BDC #93D0EE #FBF3D8', '#FFF8DC', '#F7B02C', '#17325C', ['#3E7FB0', 0.12], '#FFFBF2', 0.3),
    scheme('#F2A93B #F8C765 #FFF0C0', '#FFFBE6', '#D6402B', '#4A2436', ['#C98A3E', 0.2], '#FFF4DC', 0.3),
  ],
  dusk: [
    scheme('#3A1D5E #C93F62 #FFB057', '#FFE39A', '#FF6A3D', '#1E1136', ['#7A2F5E', 0.38], '#FFD2B4', 0.46),
    scheme('#123A5C #D9654E #FFC56B', '#FFE7A8', '#F2503B', '#101F38', ['#3E3E66', 0.4], '#FFD6B0', 0.46),
    scheme('#5A2A4E #E8663C #FFCF5E', '#FFEFB0', '#E03A3A', '#2A1230', ['#8C3A3E', 0.38], '#FFD0A8', 0.46),
  ],
  night: [
    scheme('#070B26 #17286A #3F62B8', '#FFE08A', '#FFB52E', '#050816', ['#14225C', 0.62], '#A9B6F2', 0.55),
    scheme('#04141F #0D3D52 #2E8590', '#FFDF8E', '#FF8A3C', '#030D15', ['#0C3344', 0.62], '#A4CBDD', 0.55),
    scheme('#120A2E #39206E #8348A6', '#FFDC94', '#FF6F91', '#0B061C', ['#2A1858', 0.6], '#BDACF0', 0.55),
  ],
};

/** By day the weather takes the sky away; at other hours it only darkens it. */
const WEATHERS: Readonly<Partial<Record<Weather, Partial<Record<Hour, Scheme>>>>> = {
  rain: {
    day: scheme('#2B4B60 #55808F #A9C4BE', '#F3E7B4', '#F2B134', '#12232F', ['#33566A', 0.42], '#D6E4E8', 0.46),
    night: scheme('#060D1C #12304C #2F6C86', '#FFCF78', '#FF4F6D', '#040914', ['#0F2A44', 0.6], '#A6C0E0', 0.55),
  },
  storm: {
    day: scheme('#141C2B #33485A #7E9A94', '#F4EDC0', '#E8452F', '#0A1019', ['#23364A', 0.52], '#BDCCD6', 0.55),
    night: scheme('#05070F #151F38 #3C5470', '#E8F0FF', '#FF5A3C', '#03050A', ['#111B30', 0.64], '#A3B2D2', 0.6),
  },
  snow: {
    day: scheme('#5E86B4 #A9C8E0 #EEF4F6', '#FFF8E6', '#D93A3A', '#1E3352', ['#6F92BC', 0.3], '#EAF1FC', 0.3),
    night: scheme('#0A1738 #234A86 #7FA6D6', '#FFE29A', '#F24A3D', '#081126', ['#1E3C74', 0.55], '#B4C6F4', 0.5),
  },
  fog: {
    day: scheme('#7C9698 #AFC2BC #E2E6D6', '#FFFBE8', '#C8442F', '#24363A', ['#7F9896', 0.45], '#E6ECE6', 0.36),
    night: scheme('#0B1620 #294450 #6E9096', '#FFE3A0', '#F0863C', '#070F16', ['#1C3440', 0.6], '#B2C8CC', 0.55),
  },
};

const MOODS: readonly [RegExp, Partial<Record<Hour, Scheme>>][] = [
  [
    /\b(?:haunted|spooky|creepy|eerie|horror|zombies?|witch\w*|cursed|toxic|alien|swamp)\b/i,
    { night: scheme('#06140F #14443A #5E9A62', '#E8F59A', '#C6F03E', '#030C09', ['#0E3A30', 0.62], '#B2D8BC', 0.6) },
  ],
  [
    /\b(?:burning|blazing|lava|volcan\w+|hell|inferno|on fire|flames?|demon\w*)\b/i,
    {
      night: scheme('#14060C #5E1420 #E8552A', '#FFD45E', '#FF7A1E', '#0C0408', ['#4A1020', 0.55], '#FFB494', 0.6),
      day: scheme('#2A0E18 #9C2C24 #FF9A3C', '#FFE07A', '#FF7A1E', '#16060E', ['#6A1E22', 0.42], '#FFC8A4', 0.55),
    },
  ],
  [
    /\b(?:kiss\w*|romantic|in love|lovers?|wedding|proposes?)\b/i,
    { dusk: scheme('#4E2A74 #E0628A #FFC08A', '#FFEBC0', '#FF4F78', '#24123E', ['#8C3E7A', 0.34], '#FFD8CC', 0.44) },
  ],
];

export function paletteOf({ told, hour = 'dusk', weather, seed }: Where): Palette {
  const { next, pick } = chance(seed * 7 + 3);
  const side = next() < 0.5 ? 'left' : 'right';
  const usual = hour === 'dawn' || hour === 'dusk' ? undefined : hour;
  const { sky, glow, accent, dark, tint, air, edges } =
    MOODS.find(([words, schemes]) => schemes[hour] && words.test(told))?.[1][hour] ??
    (weather && WEATHERS[weather]?.[usual ?? 'day']) ??
    pick(HOURS[hour]);
  const far = mix(sky[1], sky[2], 0.7);
  return {
    hour,
    weather,
    sky,
    air: far,
    glow,
    accent,
    dark,
    side,
    tone: (colour, distance = 0) => mix(mix(colour, ...tint), far, distance * (weather === 'fog' ? 1 : 0.76)),
    light: { air, edges, rim: { colour: glow, side } },
  };
}
