/*
 * Draws the small symbols that float around the figure to show a mood. Little helpers make one
 * shape at a given place and size, and the table at the end combines them at fixed positions.
 * Those positions use the figure's coordinates, with the face at 0 0, but the figure adds the
 * symbols outside its leaning group, so they stay upright when she leans.
 */
import type { BrushPath } from '../../../art/lib/path';
import { brushStrokePath, circle, type Point, parsePathPoints, smooth, sparkPath } from '../../../art/lib/path';
import { group, path, place } from '../../../art/lib/svg';
import { lumariColours } from './tones';

/**
 * Scales a heart of about unit size around x y. The third number, given for the tip and the notch
 * alone, is passed on unscaled. With y 262 and size 88, the tip lies at 262 + 0.9 * 88 = 341.2.
 */
const heartShape = (x: number, y: number, size: number) =>
  smooth(
    parsePathPoints(
      '0 .9 0, -.55 .42, -.98 -.1, -.82 -.66, -.4 -.78, 0 -.42 0, .4 -.78, .82 -.66, .98 -.1, .55 .42',
    ).map(([px, py, r]): Point => [x + px * size, y + py * size, r]),
  );

type Spots = [x: number, y: number, size: number][];

const sparks = (places: Spots) =>
  path(places.map(([x, y, size]) => sparkPath(x, y, size, 0.22, 0.78)).join(''), { fill: lumariColours.gold });

/**
 * The lighter copy is moved up and right by 16% of the size and clipped to the original, which
 * leaves a darker rim at the lower left. At size 27 the shift is 4.32.
 */
export const heart = (x: number, y: number, size: number) =>
  path(heartShape(x, y, size), { fill: lumariColours.heartShade }) +
  group(
    { clip: heartShape(x, y, size) },
    path(heartShape(x + size * 0.16, y - size * 0.16, size), { fill: lumariColours.heart }),
  );
const hearts = (places: Spots) => places.map(spot => heart(...spot)).join('');

const DROP = 'M0 -15C4 -6 10 -1 10 6C10 12 6 16 0 16C-6 16 -10 12 -10 6C-10 -1 -4 -6 0 -15Z';
/**
 * The clip belongs to the group and the shift to the path inside, so the lighter drop moves while
 * its boundary stays put.
 */
const drop = (x: number, y: number, scale: number) =>
  place(
    path(DROP, { fill: lumariColours.waterShade }) +
      group({ clip: DROP }, path(DROP, { fill: lumariColours.water, transform: 'translate(4 -3)' })),
    { x, y, scale },
  );

/**
 * Joins the strokes into one path, so they share a single fill.
 */
const strokes = (lines: BrushPath[], fill: string) => path(lines.map(brushStrokePath).join(''), { fill });
const puff = (x: number, y: number, scale: number) =>
  place(path(circle(-14, 4, 14, 12) + circle(2, -4, 16, 15) + circle(18, 4, 13, 11), { fill: lumariColours.cream }), {
    x,
    y,
    scale,
  });
const FLAME =
  'M2 -36C4 -20 18 -8 18 8C18 20 10 28 0 28C-10 28 -18 20 -18 8C-18 0 -12 -6 -10 -14C-6 -10 -4 -8 -2 -8C0 -16 -2 -26 2 -36Z';
/**
 * The gold core ends at y 27, just inside the outer flame's 28, so both seem to burn from the same
 * base.
 */
const flame = (x: number, y: number, scale: number) =>
  place(
    path(FLAME, { fill: '#F0643C' }) +
      path('M0 0C6 6 10 10 10 16C10 23 6 27 0 27C-6 27 -10 23 -10 16C-10 10 -4 6 0 0Z', { fill: lumariColours.gold }),
    { x, y, scale },
  );
const note = (x: number, y: number, scale: number) =>
  place(
    path(`${circle(-8, 18, 10, 8)}M-2 18V-22C10 -18 20 -12 18 4C14 -4 8 -8 4 -8V18Z`, { fill: lumariColours.gold }),
    {
      x,
      y,
      scale,
      turn: 10,
    },
  );

/**
 * The entries are functions, so nothing is drawn until a mood asks for it. `satisfies` checks them
 * without losing the exact names, on which `MoodSymbolName` depends.
 */
export const moodSymbolDrawings = {
  sparkles: () =>
    sparks([
      [176, -96, 30],
      [208, -42, 15],
      [150, -150, 14],
    ]),
  glitter: () =>
    sparks([
      [186, -110, 30],
      [222, -60, 15],
      [156, -160, 15],
      [-196, -20, 20],
      [-172, 24, 11],
    ]),
  hearts: () =>
    hearts([
      [194, -96, 27],
      [222, -40, 15],
      [168, -152, 13],
    ]),
  heart: () =>
    hearts([
      [192, -96, 26],
      [222, -138, 13],
    ]),
  question: () =>
    path('M154 -134C152 -180 216 -182 214 -138C212 -112 184 -116 183 -86', {
      fill: 'none',
      stroke: lumariColours.gold,
      strokeWidth: 18,
      strokeLinecap: 'round',
    }) + path(circle(182, -56, 11), { fill: lumariColours.gold }),
  // The strokes narrow from 22 to 10 and from 20 to 9 towards their dots, and lean slightly apart.
  exclamation: () =>
    strokes(
      [
        [
          [166, -172, 22],
          [170, -100, 10],
        ],
        [
          [206, -160, 20],
          [198, -96, 9],
        ],
      ],
      lumariColours.gold,
    ) + path(circle(171, -74, 10) + circle(194, -71, 9.5), { fill: lumariColours.gold }),
  // One bent stroke is repeated at quarter turns around 182 -112. Its point 8 40, for example,
  // becomes -40 8 after 90 degrees and so lands at 142 -104.
  anger: () =>
    [0, 90, 180, 270]
      .map(turn =>
        place(
          strokes(
            [
              [
                [8, 40, 5],
                [12, 13, 12],
                [40, 8, 5],
              ],
            ],
            lumariColours.anger,
          ),
          { x: 182, y: -112, turn },
        ),
      )
      .join(''),
  sweat: () => drop(158, -70, 1.7),
  sweats: () => drop(160, -92, 1.6) + drop(186, -52, 1.1) + drop(-204, 16, 1.2),
  sigh: () => puff(196, 84, 1.1) + puff(232, 58, 0.6),
  steam: () => puff(168, -140, 1.2) + puff(214, -176, 0.7) + puff(-210, -6, 0.9),
  flames: () => flame(-176, -104, 1.1) + flame(-208, -54, 0.7),
  notes: () => note(212, -150, 1.2) + note(232, -88, 0.9),
} satisfies { [name: string]: () => string };

export type MoodSymbolName = keyof typeof moodSymbolDrawings;
