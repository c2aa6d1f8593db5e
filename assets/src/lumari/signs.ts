/*
 * Draws the small signs of a mood as SVG text, at fixed places around a head whose middle is 0,0.
 * Helpers make the shapes that recur, and the table below sets their places and sizes. `lumari`
 * calls the entries by name and adds the results after her figure, outside its tilt, so signs lie
 * on top and stay upright when she leans.
 */
import { heartShape } from '../lib/face/eye';
import type { Point, Spine } from '../lib/path';
import { circle, points, smooth, spark, stroke } from '../lib/path';
import { beam, group, lamp, path } from '../lib/svg';

/** Small things that hang in the air around her. The head reaches from -100 to 100 across and from -143 up to 105. */
const glowing = (drawing: string, colour: string) => group({ halo: colour, haloSize: 4 }, drawing);

/**
 * Gradient and highlight grow with the heart. One of size 20 at 126,-92 has its highlight at
 * 117.6,-99.2, with radii 4 and 2.6. The halo is put once around the whole group.
 */
const hearts = (places: [number, number, number][]) =>
  glowing(
    places
      .map(
        ([x, y, size]) =>
          path(heartShape(x, y, size), {
            fill: beam(['#FFC4D8', '#FF5C9A', '#D21F86'], x - size, y - size, x + size, y + size),
          }) + path(circle(x - size * 0.42, y - size * 0.36, size * 0.2, size * 0.13), { fill: '#fff', opacity: 0.85 }),
      )
      .join(''),
    '#FF5C9A',
  );

/**
 * The sparks themselves stay white; `colour` goes to the halo alone.
 */
const sparks = (places: [number, number, number][], colour = '#FFE3B0') =>
  glowing(places.map(([x, y, size]) => path(spark(x, y, size, 0.2, 0.75), { fill: '#FFFFFF' })).join(''), colour);

/**
 * The outline is written for size 1 around 0,0, then scaled and moved; the third value of a point
 * is not scaled. At y -58 and size 14 the drop reaches from -76.2 to -43.3.
 */
const drop = (x: number, y: number, size: number) =>
  path(
    smooth(
      points('0 -1.3 0, .62 -.1, .7 .5, 0 1.05, -.7 .5, -.62 -.1').map(
        ([px, py, r]): Point => [x + px * size, y + py * size, r],
      ),
    ),
    {
      fill: beam(['#FFFFFF', '#A9DCFF', '#5C8FF0'], x - size, y - size, x + size, y + size),
      stroke: '#4A6FD8',
      strokeWidth: 0.8,
    },
  );

/**
 * The gradient has one fixed span for all the lines, chosen for the upper right; lines placed
 * elsewhere would need another. The second colour is also the outline.
 */
const marks = (lines: Spine[], colours: [string, string], colour: string) =>
  glowing(
    lines
      .map(line => path(stroke(line), { fill: beam(colours, 100, -180, 140, -90), stroke: colours[1], strokeWidth: 1 }))
      .join(''),
    colour,
  );

/**
 * Entries are functions, so a sign is drawn when it is asked for, and none takes arguments.
 */
export const signs = {
  sparkles: () =>
    sparks([
      [122, -92, 20],
      [146, -44, 10],
      [104, -136, 11],
      [-118, 40, 12],
      [-134, 78, 7],
    ]),
  glitter: () =>
    sparks(
      [
        [126, -104, 24],
        [152, -58, 12],
        [-60, -168, 10],
        [148, 20, 13],
        [-132, 66, 15],
        [106, -150, 12],
      ],
      '#FF9DDC',
    ),
  hearts: () =>
    hearts([
      [126, -92, 20],
      [150, -42, 11],
      [-126, 62, 13],
      [104, -140, 9],
    ]),
  heart: () =>
    hearts([
      [128, -86, 15],
      [146, -118, 8],
    ]),
  // The dot is joined to the hook in one path, so one gradient runs through both.
  question: () =>
    glowing(
      path(
        stroke([
          [106, -128, 9],
          [116, -152, 12],
          [140, -154, 13],
          [148, -132, 13],
          [130, -114, 12],
          [127, -96, 8],
        ]) + circle(126, -78, 6.5),
        { fill: beam(['#FFFFFF', '#D9B8FF', '#A46BEF'], 110, -156, 140, -70) },
      ),
      '#A46BEF',
    ),
  // The strokes narrow downwards, and their dots are a path of their own with a flat fill.
  exclamation: () =>
    marks(
      [
        [
          [118, -156, 15],
          [121, -108, 7],
        ],
        [
          [146, -146, 13],
          [140, -104, 6],
        ],
      ],
      ['#FFF3C9', '#FFA24D'],
      '#FF9D4D',
    ) + glowing(path(circle(122, -90, 6) + circle(137, -88, 5.4), { fill: '#FFB565' }), '#FF9D4D'),
  // One bent stroke, drawn four times in quarter turns around 118,-104.
  anger: () =>
    glowing(
      path(
        [0, 90, 180, 270]
          .map(turn => {
            const t = (turn * Math.PI) / 180;
            // Turns a point around the centre of the sign. At 90 degrees, 6,26 lands on 92,-98.
            const at = (x: number, y: number): [number, number] => [
              118 + x * Math.cos(t) - y * Math.sin(t),
              -104 + x * Math.sin(t) + y * Math.cos(t),
            ];
            // Widths stay outside the turn: thick at the bend, thin at both ends.
            return stroke([
              [...at(6, 26), 2],
              [...at(8, 9), 7.5],
              [...at(26, 6), 2],
            ]);
          })
          .join(''),
        { fill: beam(['#FF8A8A', '#F0285E'], 96, -126, 140, -82) },
      ),
      '#F0285E',
    ),
  sweat: () => drop(98, -58, 14),
  sweats: () => drop(104, -66, 14) + drop(122, -34, 9) + drop(-108, -60, 9),
  tears: () => drop(-58, 54, 8) + drop(61, 66, 9.5),
  // Every second line hangs lower: its middle by 10 and its end by 14.
  gloom: () =>
    path(
      [-34, -14, 6, 26, 46]
        .map((x, i) =>
          stroke([
            [x, -86, 0.8],
            [x, -66 + (i % 2) * 10, 2.6],
            [x, -48 + (i % 2) * 14, 0.5],
          ]),
        )
        .join(''),
      { fill: '#4A3BA8', opacity: 0.6 },
    ),
  sigh: () =>
    group(
      { opacity: 0.85 },
      path(circle(96, 96, 13, 10) + circle(112, 88, 15, 12) + circle(128, 96, 12, 9), {
        fill: lamp(['#FFFFFF', '#CDBBF0'], 108, 86, 30),
      }),
    ),
  // Two clouds of three puffs, with the same offsets and radii in both.
  steam: () =>
    path(
      [
        [-70, -150],
        [64, -156],
      ]
        .map(([x, y]) => circle(x!, y!, 15, 12) + circle(x! + 16, y! - 12, 12, 10) + circle(x! - 13, y! - 10, 10, 8))
        .join(''),
      { fill: beam(['#FFFFFF', '#FFC4D8'], 0, -172, 0, -136), opacity: 0.9 },
    ),
  // The third number scales the outline and the gradient together, so small flames also go from
  // yellow at the tip to red at the foot. At size 1.15 and y 0, the colours run from -39.1 to
  // 25.3.
  flames: () =>
    glowing(
      [
        [-120, 20, 1],
        [124, 0, 1.15],
        [-132, -40, 0.6],
        [140, -62, 0.7],
      ]
        .map(([x, y, size]) =>
          path(
            smooth(
              points('2 -34 .3, 10 -12, 16 6, 8 20, -8 20, -16 6, -9 -6 .4, -4 2 .4').map(
                ([px, py, r]): Point => [x! + px * size!, y! + py * size!, r],
              ),
            ),
            { fill: beam(['#FFE27A', '#FF8A4D', '#F2386B'], x!, y! - 34 * size!, x!, y! + 22 * size!) },
          ),
        )
        .join(''),
      '#FF6A3D',
    ),
  // Head, stem and flag grow with the third number, but the flag's last width stays 1 and the
  // gradient keeps its span of 36.
  notes: () =>
    glowing(
      [
        [124, -96, 1],
        [150, -50, 0.7],
      ]
        .map(([x, y, size]) =>
          path(
            circle(x! - 7 * size!, y! + 14 * size!, 7.5 * size!, 5.5 * size!) +
              stroke([
                [x! - 1 * size!, y! + 14 * size!, 3 * size!],
                [x! - 1 * size!, y! - 16 * size!, 3 * size!],
                [x! + 4 * size!, y! - 12 * size!, 5 * size!],
                [x! + 13 * size!, y! + 1 * size!, 1],
              ]),
            { fill: beam(['#FFFFFF', '#FFB4DC'], x!, y! - 16, x!, y! + 20) },
          ),
        )
        .join(''),
      '#FF86C8',
    ),
} satisfies { [name: string]: () => string };

/**
 * Follows the keys of the table, so a mood can't name a sign that has no drawing.
 */
export type Sign = keyof typeof signs;
