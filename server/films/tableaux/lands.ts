/*
 * Builds the scenery other pictures stand in, as strings of SVG. A caller first turns the told
 * words into an Hour with hourOf, then passes that palette's colours to the hills, grass and
 * houses. Dust and smoke take a part from 0 to 1 and give an empty string outside it, so a caller
 * can add them unconditionally. Larger y is lower throughout, and shapes run past the frame's
 * sides to leave no bare edge.
 */
import { points, smooth } from '../../../assets/src/lib/path';
import { disc, fill, many, rect, shine, sway, times } from './kit';

/** The land around what a tableau shows. */

/** What hour it is there, and how the land lies in it. */
export interface Hour {
  sky: string[];
  far: string;
  land: string;
  near: string;
  blade: string;
  sun: string;
  haze: string;
}
export const HOURS = {
  dawn: {
    sky: ['#3D4A78', '#8E7FA6', '#F2B58C', '#FFE0B0'],
    far: '#8A86A6',
    land: '#5D7A68',
    near: '#38564A',
    blade: '#24403A',
    sun: '#FFF0C4',
    haze: '#FFD9B0',
  },
  sunset: {
    sky: ['#4A2E63', '#B34E62', '#F58A4E', '#FFCB74'],
    far: '#8A4A66',
    land: '#6B4A4E',
    near: '#45303E',
    blade: '#2C1F2E',
    sun: '#FFE39A',
    haze: '#FFB070',
  },
  day: {
    sky: ['#4E9BD0', '#9CCFE8', '#DDF0F0'],
    far: '#8FB4B8',
    land: '#7FA85E',
    near: '#54843F',
    blade: '#3A6530',
    sun: '#FFFBE0',
    haze: '#E8F6F4',
  },
  night: {
    sky: ['#080C22', '#141E44', '#2B3A68'],
    far: '#1E2A4E',
    land: '#17283A',
    near: '#0E1A28',
    blade: '#08111C',
    sun: '#D8E4FF',
    haze: '#4A5E90',
  },
  fog: {
    sky: ['#8C9CA8', '#B4C0C6', '#D8DEDC'],
    far: '#A8B4B8',
    land: '#7E9088',
    near: '#566A62',
    blade: '#3E524C',
    sun: '#F4F4EA',
    haze: '#DDE4E2',
  },
} satisfies Record<string, Hour>;
/**
 * The first match wins, so the order is the rule: "foggy night" gives night, while "foggy morning"
 * is kept from dawn and falls to fog. The patterns are case-sensitive and expect lower case.
 */
export const hourOf = (told: string, usual: keyof typeof HOURS): Hour =>
  HOURS[
    /\b(?:night|midnight|moon|stars|dark)\b/.test(told)
      ? 'night'
      : /\b(?:sunset|dusk|evening)\b/.test(told)
        ? 'sunset'
        : /\b(?:sunrise|dawn|morning)\b/.test(told) && !/\bfog|\bmist/.test(told)
          ? 'dawn'
          : /\bfog|\bmist/.test(told)
            ? 'fog'
            : /\b(?:day|noon|summer|sunny)\b/.test(told)
              ? 'day'
              : usual
  ];

/**
 * The seed moves two crests in opposite ways: 0 puts them at y - 60 and y - 46, 2 at y - 78 and y
 * - 22.
 */
export const hills = (y: number, colour: string, seed = 0) =>
  fill(
    smooth(
      points(
        `-1300 ${y} .3, -820 ${y - 60 - seed * 9}, -420 ${y + 10}, 60 ${y - 46 + seed * 12}, 520 ${y + 14}, 900 ${y - 40}, 1300 ${y} .3, 1300 1300 0, -1300 1300 0`,
      ),
    ),
    colour,
  );
/** Blades that lean with the wind. */
export const grass = (y: number, count: number, high: number, colour: string, time: number, seed = 5) =>
  many(count, seed, ({ between }, i) => {
    const [x, up] = [-1000 + (i * 2000) / count + between(-14, 14), high * between(0.5, 1.2)];
    // The phase i / 17 lets the wind pass along the row. Only the tip gets the lean; the root
    // stays put.
    const lean = 14 * sway(time, 2, i / 17) + between(-16, 16);
    return fill(
      `M${x - 6} ${y + 40}Q${x} ${y - up * 0.5} ${x + lean} ${y - up}Q${x + 6} ${y - up * 0.4} ${x + 7} ${y + 40}Z`,
      colour,
    );
  });
export const dust = (part: number, seed: number, x: number, y: number, wide: number, fallen: number, colour: string) =>
  part <= 0 || part >= 1
    ? ''
    : many(34, seed, ({ between }) => {
        // Specks have their own pace: at part 0.5 they are between 0.4 and 0.8 through. Squaring
        // this below makes the fall speed up.
        const own = Math.min(1, part * between(0.8, 1.6));
        return disc(
          x + between(-wide, wide),
          y + fallen * own * own + between(0, 40),
          between(3, 12),
          colour,
          undefined,
          {
            opacity: (1 - own) * 0.9,
          },
        );
      });
export const cloud = (x: number, y: number, size: number, part: number, colour: string) =>
  part <= 0 || part >= 1
    ? ''
    : many(16, 3, ({ between }) =>
        shine(
          x + between(-1, 1) * size * (0.6 + part),
          y - between(0, 0.5) * size * part,
          size * between(0.25, 0.6),
          colour,
          0.6 * (1 - part),
        ),
      );
/** Houses side by side that stand behind `y`, with some of their windows lit. */
export const blocks = (
  y: number,
  {
    wide = 208,
    high = 250,
    more = 190,
    tones = ['#1C2448', '#232C54'],
    panes: [across, down] = [2, 2],
    lit = '#F0B060',
    dark = '#18204A',
    every = 3,
  } = {},
) => {
  const count = Math.ceil(2300 / wide);
  // Panes and gaps are equally wide, with a gap at both ends: two across make five strips, 41.6
  // each for a width of 208.
  const pane = wide / (across * 2 + 1);
  return times(count, i => {
    // The remainder varies the roofs without chance: with 190, houses 0 to 3 gain 0, 97, 4 and
    // 101. Keep `more` above 0, since a remainder by 0 is NaN.
    const [x, top] = [(i - count / 2) * (wide + 6), y - high - ((i * 97) % more)];
    return (
      rect(x, top, wide, y - top + 40, tones[i % tones.length]!) +
      times(across * down, j =>
        rect(
          x + pane * (1 + 2 * (j % across)),
          top + pane * (1 + 2.4 * Math.floor(j / across)),
          pane,
          pane * 1.4,
          (i * 3 + j * 5) % every ? dark : lit,
          3,
        ),
      )
    );
  });
};
