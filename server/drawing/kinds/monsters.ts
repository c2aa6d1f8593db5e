import { hide } from '../../../assets/src/world/hide';
import type { Beast } from './beasts';
import { between, eyeAt, horns, onHead, spots } from './hair';
import { placedAt } from './heads';
import { darker, INK, type Joint, line, plain, solid, times } from './strokes';
import { wing } from './wings';

/** Scales, beaks and wings on four legs. */
const lion = { long: 150, deep: 44, leg: 84, thick: 15 };

const HORN = 'M-18 -28C-50 -50 -72 -62 -96 -58C-70 -36 -46 -20 -26 -8Z';
const dragon = {
  ...lion,
  coat: '#3E9A5A',
  long: 122,
  deep: 50,
  leg: 70,
  thick: 16,
  neck: [86, -116, 20],
  head: 32,
  nose: [44, 14, 12],
  ears: 'none',
  iris: '#FFD84A',
  belly: '#F2DC94',
  tail: [
    [34, 6, 38],
    [-36, 40, 24],
    [-110, 52, 15],
    [-166, 4, 9],
    [-206, -34, 2],
  ],
  behind: at => wing(undefined, true, true)(at),
  hair: at =>
    hide({
      limbs: Array.from({ length: 7 }, (_, i) => {
        const part = i / 6;
        const [px, py] = [
          between(at.shoulder[0] - at.deep * 0.5, at.x - at.r * 0.72, part) - Math.sin(part * 3.1) * 4,
          between(at.shoulder[1] - at.deep * 0.72, at.y - at.r * 0.45, part),
        ];
        return {
          joints: [
            [px + 6, py + 4, 9],
            [px - 16, py - 16, 1],
          ] as Joint[],
        };
      }),
      fill: '#F2B84A',
      soft: 2,
    }),
  front: at => horns(HORN, '#F2E2B0')(at) + wing(undefined, true)(at),
} satisfies Beast;

export const monsters = {
  /** The body of a lion, the head and the wings of an eagle. */
  griffin: {
    ...lion,
    coat: '#D8A04A',
    neck: [54, -62, 30],
    head: 36,
    nose: [6, 14, 8],
    ears: 'point',
    tail: [
      [0, 4, 9],
      [-48, 64, 8],
      [-98, 62, 9],
      [-124, 24, 18],
      [-130, 2, 2],
    ],
    behind: wing('#B08050', false, true),
    front: at =>
      hide({
        limbs: [
          { joints: placedAt(at, [[0, 0, 1.05]]) },
          {
            joints: placedAt(at, [
              [-0.2, 0.5, 0.9],
              ...(at.isCurled
                ? []
                : [
                    [-0.7, 1.5, 0.8],
                    [-0.6, 2.2, 0.1],
                  ]),
            ]),
          },
        ],
        fill: '#FBF4E6',
      }) +
      onHead(
        at,
        solid('M18 -18C60 -24 84 4 72 40C58 22 44 18 20 22Z', '#F2B03A') +
          eyeAt(at, 13, -9, 8) +
          line('M2 -22L26 -13', INK, 6),
      ) +
      wing('#C08E52', false)(at),
  },
  dinosaur: {
    ...lion,
    isHeavy: true,
    coat: '#5AA86A',
    long: 120,
    deep: 60,
    leg: 62,
    thick: 20,
    neck: [96, -124, 18],
    head: 27,
    nose: [30, 14, 9],
    ears: 'none',
    tail: [
      [30, 20, 44],
      [-50, 34, 26],
      [-130, 70, 13],
      [-196, 56, 3],
    ],
    marks: spots('#3A7A4E', 8, 12),
  },
  crocodile: {
    ...lion,
    coat: '#5A8A4A',
    long: 150,
    deep: 32,
    leg: 16,
    thick: 12,
    neck: [50, 0, 24],
    head: 25,
    nose: [92, 11, 9],
    ears: 'none',
    iris: '#F2D84A',
    tail: [
      [24, 14, 27],
      [-60, 24, 18],
      [-130, 32, 10],
      [-190, 22, 2],
    ],
    behind: ({ hip: [hx, hy], deep }) =>
      times(12, i => plain(`M${hx - 74 + i * 22} ${hy - deep * (i > 2 ? 0.7 : 0.4)}l10 -22l12 22Z`, '#3E6A34')),
    front: at => onHead(at, plain(`M44 30${times(7, () => 'l7 10l7 -10')}Z`, '#FFFFFF')),
  },
  dragon,
  lizard: {
    ...lion,
    coat: '#6AB04A',
    long: 120,
    deep: 26,
    leg: 18,
    thick: 8,
    neck: [46, -6, 20],
    head: 24,
    nose: [18, 11, 6],
    ears: 'none',
    iris: '#F2C84A',
    belly: '#E8EEB0',
    tail: [
      [20, 10, 20],
      [-60, 24, 13],
      [-130, 10, 7],
      [-176, -34, 2],
    ],
    marks: spots('#4A8A34', 6, 14),
  },
  hydra: { ...dragon, coat: '#4A7A8A', others: 2, behind: undefined, front: horns(HORN, '#F2E2B0') },
  cerberus: {
    ...lion,
    coat: '#4A4450',
    long: 140,
    neck: [56, -50, 32],
    head: 37,
    nose: [32, 16, 8],
    ears: 'point',
    iris: '#F2503A',
    others: 2,
    tail: [
      [0, 4, 12],
      [-46, 44, 10],
      [-90, 20, 4],
    ],
  },
} satisfies Record<string, Beast>;
void darker;
