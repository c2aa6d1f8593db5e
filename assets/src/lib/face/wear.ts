import { dim, light, mix, shade } from '../colour';
import type { Point } from '../path';
import { circle, points, smooth, spark, stroke } from '../path';
import { chance } from '../random';
import { beam, group, lamp, path } from '../svg';

/** What a face may carry besides its features. It is drawn where the eyes are at 0 0 and the chin at 112. */
export type Wear =
  | 'glasses'
  | 'eyepatch'
  | 'scar'
  | 'freckles'
  | 'circlet'
  | 'crown'
  | 'horns'
  | 'cat ears'
  | 'elf ears'
  | 'earrings'
  | 'beard'
  | 'stubble'
  | 'moustache'
  | 'flower'
  | 'headset'
  | 'mask'
  | 'runes'
  | 'halo';

export type Tones = { skin: string; hair: string; trim: string };
type Piece = { back?: (tones: Tones) => string; face?: (tones: Tones) => string; top?: (tones: Tones) => string };

const sides = [-1, 1] as const;
const on = (side: number, text: string): Point[] => points(text).map(([x, y, round]): Point => [x * side, y, round]);
const metal = (trim: string, x0: number, y0: number, x1: number, y1: number) =>
  beam([light(trim, 0.65), trim, shade(trim, 0.4), light(trim, 0.2)], x0, y0, x1, y1);

const jawHair =
  '-82 10 .3, -80 46, -62 86, -34 118, 0 130, 34 118, 62 86, 80 46, 82 10 .3, 70 44, 50 58, 26 60 .6, 14 88, 0 92, -14 88, -26 60 .6, -50 58, -70 44';

function hairs(text: string, hair: string, seed: number, count: number, length: number): string {
  const { between } = chance(seed);
  const shape = smooth(points(text));
  const strands = (number: number) =>
    Array.from({ length: number }, () => {
      const [x, y] = [between(-84, 84), between(20, 118)];
      return stroke([
        [x, y, 0.5],
        [x * 1.02, y + length * 0.5, 2.4],
        [x * 0.98, y + length, 0.4],
      ]);
    }).join('');
  return group(
    {},
    path(shape, { fill: beam([light(hair, 0.1), hair, shade(hair, 0.35)], -60, 20, 50, 130) }),
    group(
      { clip: shape },
      path(strands(count), { fill: shade(hair, 0.5), opacity: 0.6 }),
      path(strands(count >> 1), { fill: light(hair, 0.4), opacity: 0.45 }),
    ),
  );
}

const pieces: { [name in Wear]: Piece } = {
  glasses: {
    face: ({ trim }) =>
      group(
        {},
        ...sides.map(side =>
          path(circle(side * 39, 9, 29, 25), {
            fill: beam(['rgba(255,255,255,0.28)', 'rgba(255,255,255,0.04)'], side * 39 - 20, -12, side * 39 + 14, 26),
            stroke: metal(trim, -60, -20, 60, 40),
            strokeWidth: 3.2,
          }),
        ),
        path('M-10 6Q0 -1 10 6M-68 4L-84 0M68 4L84 0', { fill: 'none', stroke: trim, strokeWidth: 3 }),
      ),
  },
  eyepatch: {
    face: ({ trim }) =>
      group(
        {},
        path('M-88 -34L94 -8', { stroke: '#17102B', strokeWidth: 4.5 }),
        path(smooth(points('14 -16, 42 -22, 68 -10, 64 20, 42 34, 20 20')), {
          fill: beam(['#3A2E58', '#17102B'], 20, -20, 60, 30),
          stroke: trim,
          strokeWidth: 1.6,
        }),
      ),
  },
  scar: {
    face: ({ skin }) =>
      group(
        {},
        path(
          stroke([
            [-58, -40, 0.8],
            [-46, 0, 3.4],
            [-42, 46, 0.8],
          ]),
          { fill: mix(skin, '#C23A5C', 0.5), opacity: 0.85 },
        ),
        path(
          stroke([
            [-55, -30, 0.4],
            [-44, 4, 1.2],
            [-41, 36, 0.4],
          ]),
          { fill: light(skin, 0.6) },
        ),
      ),
  },
  freckles: {
    face: ({ skin }) => {
      const { between } = chance(5);
      const dots = Array.from({ length: 26 }, (_, i) =>
        circle(sides[i % 2]! * between(14, 60), between(28, 50), between(0.9, 1.9)),
      ).join('');
      return path(dots, { fill: dim(mix(skin, '#A8542E', 0.5), 0.2), opacity: 0.6 });
    },
  },
  circlet: {
    top: ({ trim }) =>
      group(
        {},
        path(smooth(points('-92 -52, -50 -74, 0 -66 .4, 50 -74, 92 -52'), { closed: false }), {
          fill: 'none',
          stroke: metal(trim, -90, -80, 90, -40),
          strokeWidth: 5,
        }),
        path(smooth(points('0 -88 0, 9 -70, 0 -46 0, -9 -70')), {
          fill: beam(['#FFFFFF', '#C98BFF', '#6A1DCE'], -6, -84, 6, -48),
          stroke: trim,
          strokeWidth: 1.6,
          halo: '#C98BFF',
          haloSize: 3,
        }),
      ),
  },
  crown: {
    top: ({ trim }) =>
      group(
        {},
        path(
          smooth(
            points(
              '-72 -104 .2, -84 -164 0, -52 -134 .2, -34 -178 0, -12 -140 .2, 0 -190 0, 12 -140 .2, 34 -178 0, 52 -134 .2, 84 -164 0, 72 -104 .2, 0 -120',
            ),
          ),
          { fill: metal(trim, -70, -180, 70, -100), stroke: shade(trim, 0.45), strokeWidth: 1.4 },
        ),
        ...[
          [-84, -166],
          [-34, -180],
          [0, -192],
          [34, -180],
          [84, -166],
        ].map(([x, y]) =>
          path(circle(x!, y!, 5.5), { fill: lamp(['#FFFFFF', '#FF9DB8', '#C02BA2'], x! - 2, y! - 2, 8) }),
        ),
        ...[-40, 0, 40].map(x =>
          path(spark(x, -126 + Math.abs(x) * 0.16, 9, 0.4, 0.8), { fill: '#FFFFFF', opacity: 0.9 }),
        ),
      ),
  },
  horns: {
    top: ({ trim }) =>
      group(
        {},
        ...sides.map(side =>
          path(smooth(on(side, '34 -118 .3, 72 -152, 98 -192, 92 -238 0, 124 -194, 112 -140, 72 -100 .3')), {
            fill: beam([light(trim, 0.4), mix(trim, '#3A2450', 0.5), '#1E1030'], side * 95, -230, side * 50, -100),
            stroke: '#1E1030',
            strokeWidth: 1.4,
          }),
        ),
      ),
  },
  'cat ears': {
    top: ({ hair }) =>
      group(
        {},
        ...sides.flatMap(side => [
          path(smooth(on(side, '30 -118 .3, 52 -166, 84 -194 .1, 96 -142, 92 -84 .3')), {
            fill: beam([light(hair, 0.2), hair, shade(hair, 0.35)], side * 80, -190, side * 50, -90),
            stroke: shade(hair, 0.6),
            strokeWidth: 1.2,
          }),
          path(smooth(on(side, '50 -122 .3, 62 -152, 80 -176 .1, 86 -140, 80 -104 .3')), {
            fill: beam(['#FFD0DC', '#E8709A'], side * 80, -176, side * 66, -108),
          }),
        ]),
      ),
  },
  'elf ears': {
    back: ({ skin }) =>
      group(
        {},
        ...sides.map(side =>
          path(smooth(on(side, '74 34 .4, 92 6, 146 -40 .05, 128 6, 98 40')), {
            fill: beam([light(skin, 0.15), mix(skin, '#F08095', 0.3), dim(skin, 0.3)], side * 140, -36, side * 80, 34),
            stroke: dim(skin, 0.5),
            strokeWidth: 1.2,
          }),
        ),
      ),
  },
  earrings: {
    top: ({ trim }) =>
      group(
        {},
        ...sides.map(
          side =>
            path(circle(side * 86, 44, 4), { fill: trim }) +
            path(spark(side * 86, 64, 14, 0.3, 0.6), { fill: light(trim, 0.5), halo: trim, haloSize: 2 }),
        ),
      ),
  },
  beard: {
    face: ({ hair }) =>
      hairs(jawHair, hair, 8, 90, 22) +
      hairs('-34 62 .3, -16 50, 0 54, 16 50, 34 62 .3, 18 62, 0 60, -18 62', hair, 9, 24, 8),
  },
  stubble: { face: ({ hair }) => path(smooth(points(jawHair)), { fill: shade(hair, 0.2), opacity: 0.24, blur: 4 }) },
  moustache: {
    face: ({ hair }) => hairs('-42 66 0, -20 50, 0 54, 20 50, 42 66 0, 20 66, 0 62, -20 66', hair, 4, 40, 10),
  },
  flower: {
    top: ({ trim }) =>
      group(
        { transform: 'translate(-80 -66)' },
        ...[0, 72, 144, 216, 288].map(turn =>
          path(smooth(points('0 0 0, 15 -12, 12 -32, 0 -36, -12 -32, -15 -12')), {
            transform: `rotate(${turn})`,
            fill: beam(['#FFFFFF', '#FFB8D4', '#E8559A'], 0, -36, 0, 0),
            stroke: '#C23A80',
            strokeWidth: 0.7,
          }),
        ),
        path(circle(0, 0, 8), { fill: lamp(['#FFFFFF', trim, shade(trim, 0.3)], -2, -3, 11) }),
      ),
  },
  headset: {
    top: ({ trim }) =>
      group(
        {},
        path(smooth(points('-94 0, -104 -60, -72 -136, 0 -158, 72 -136, 104 -60, 94 0'), { closed: false }), {
          fill: 'none',
          stroke: beam(['#4A3E78', '#191030'], -90, -150, 90, 0),
          strokeWidth: 13,
        }),
        ...sides.map(side =>
          path(smooth(on(side, '78 -22, 104 -28, 114 8, 102 40, 78 34')), {
            fill: beam(['#5A4C90', '#191030'], side * 80, -24, side * 110, 40),
            stroke: trim,
            strokeWidth: 3,
            halo: trim,
            haloSize: 4,
          }),
        ),
        path('M-94 34Q-84 84 -34 86', { fill: 'none', stroke: '#2A2048', strokeWidth: 5 }),
        path(circle(-32, 86, 7), { fill: trim, halo: trim, haloSize: 4 }),
      ),
  },
  mask: {
    face: ({ trim }) =>
      path(
        `${smooth(points('-88 -10 .3, -60 -34, -22 -26, 0 -14, 22 -26, 60 -34, 88 -10 .3, 76 30, 42 40, 12 22 .5, 0 18, -12 22 .5, -42 40, -76 30'))}${circle(-39, 8, 25, 16)}${circle(39, 8, 25, 16)}`,
        { fill: beam(['#4A2F8E', '#1A0F3D'], -60, -30, 60, 40), fillRule: 'evenodd', stroke: trim, strokeWidth: 2.4 },
      ),
  },
  runes: {
    face: () =>
      group(
        { halo: '#7FF0FF', haloSize: 3 },
        path('M-66 26v20l10 -8M-54 50v14M66 26v20l-10 -8M54 50v14M0 -74v16M-8 -66l8 -8l8 8', {
          fill: 'none',
          stroke: '#C9FBFF',
          strokeWidth: 2.6,
          strokeLinecap: 'round',
          strokeLinejoin: 'round',
        }),
      ),
  },
  halo: {
    back: () =>
      path(circle(0, -52, 148), {
        fill: 'none',
        stroke: beam(['#FFF6D8', '#FFD08A', '#FF9DB8'], -140, -190, 140, 90),
        strokeWidth: 5,
        halo: '#FFD08A',
        haloSize: 9,
      }),
  },
};

/** The worn things that lie behind the head, on the face, and over the hair. */
export const worn = (list: Wear[], tones: Tones) => {
  const layer = (name: keyof Piece) => list.map(item => pieces[item][name]?.(tones) ?? '').join('');
  return { back: layer('back'), face: layer('face'), top: layer('top') };
};
