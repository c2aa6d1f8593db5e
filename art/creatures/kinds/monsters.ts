/*
 * Describes monsters as sets of body measurements, colours and drawing callbacks that shared
 * animal code can pose and paint. The entries start from common lion proportions, and later keys
 * replace earlier ones, so the spread has to stay first. Callbacks such as marks, hair, behind and
 * front receive the posed animal and return drawings fitted to its actual joints. The dragon
 * stands apart because another entry reuses it.
 */
import { hide } from '../hide';
import type { AnimalKind, PosedAnimal } from './animalKind';
import { drawAnimalEye, drawHorns, drawSpots, placeOnAnimalHead } from './coatDetails';
import {
  createArrayOfLength,
  flatShape,
  INK_COLOUR,
  inkedShape,
  inkLine,
  interpolate,
  repeatDrawing,
  transformDrawing,
} from './drawingKit';
import { placeJointsOnHead } from './heads';
import { drawWing } from './wings';

const lion = { long: 150, deep: 44, leg: 84, thick: 15 };

export const HORN_PATH = 'M-18 -28C-50 -50 -72 -62 -96 -58C-70 -36 -46 -20 -26 -8Z';
/**
 * Takes a colour and returns the callback, which draws curved scale lines from the throat along
 * the belly to the hip.
 */
const plates =
  (colour: string) =>
  ({ x, y, r, shoulder: [sx, sy], hip: [hx, hy], deep }: PosedAnimal) => {
    // Offsets scale with the head radius r and the body depth, so the line keeps to the underside
    // of animals of other sizes.
    const way = [
      [x + r * 0.2, y + r * 1.1],
      [(x + sx) / 2 + deep * 0.5, (y + sy) / 2 + deep * 0.2],
      [sx + deep * 0.8, sy + deep * 0.4],
      [sx - deep * 0.1, sy + deep * 1.05],
      [hx + deep * 0.9, hy + deep * 0.9],
    ] as const;
    return repeatDrawing(4, leg => {
      const [[ax, ay], [bx, by]] = [way[leg]!, way[leg + 1]!];
      // Falling back to 1 avoids a division by zero when two points of the line coincide.
      const long = Math.hypot(bx - ax, by - ay) || 1;
      // This is the direction of the stretch turned by a quarter and cut to half the depth, so
      // each scale line crosses the belly instead of following it.
      const [ox, oy] = [((by - ay) / long) * deep * 0.5, (-(bx - ax) / long) * deep * 0.5];
      return repeatDrawing(4, i => {
        // i / 4 stops at three quarters, so the point shared by two stretches is not drawn twice.
        const [px, py] = [interpolate(ax, bx, i / 4), interpolate(ay, by, i / 4)];
        return inkLine(
          `M${px - ox} ${py - oy}Q${px + (bx - ax) * 0.06} ${py + (by - ay) * 0.06} ${px + ox} ${py + oy}`,
          colour,
          4,
        );
      });
    });
  };

const thorns =
  (colour: string) =>
  ({ x, y, r, shoulder: [sx, sy], hip: [hx, hy], deep, tail = [], isCurled }: PosedAnimal) => {
    // The line runs from the back of the head over neck, shoulder and hip to the tail. A curled
    // animal stops at the shoulder. The tail's first and last joints are left out; the tip gets a
    // shape of its own.
    const way = [
      [x - r * 0.72, y - r * 0.5],
      [interpolate(x, sx, 0.5) - deep * 0.2, interpolate(y, sy, 0.5) - deep * 0.24],
      [sx - deep * 0.5, sy - deep * 0.74],
      ...(isCurled ? [] : [[hx, hy - deep * 0.82], ...tail.slice(1, -1).map(([tx, ty, tr]) => [tx, ty - tr * 0.8])]),
    ] as [number, number][];
    const places = way.slice(1).flatMap(([bx, by], i) => {
      const [ax, ay] = way[i]!;
      // One spine per 23 units or so: a stretch of 100 gives 4. The minimum of 1 keeps a spine on
      // very short stretches.
      const count = Math.max(1, Math.round(Math.hypot(bx - ax, by - ay) / 23));
      return createArrayOfLength(
        count,
        k => [interpolate(ax, bx, k / count), interpolate(ay, by, k / count), Math.atan2(by - ay, bx - ax)] as const,
      );
    });
    const spines = places
      .map(([px, py, turn], i) => {
        // Sizes swell along the back and fall off at both ends, between 0.7 and 1.3. With three
        // places the factors are about 1.12, 1.3 and 1.12.
        const size = 0.7 + Math.sin(((i + 1) / (places.length + 1)) * Math.PI) * 0.6;
        // The spine is drawn pointing down. The line runs from head to tail, leftwards, so turning
        // the shape to follow it flips the point upwards. The angle is converted from radians to
        // degrees.
        return transformDrawing(
          inkedShape('M-11 -5C-8 8 -2 20 12 24C10 12 12 2 11 -5Z', colour),
          px,
          py,
          size,
          (turn * 180) / Math.PI,
        );
      })
      .join('');
    // The last two joints give the direction of the spade. With fewer than two joints, or a curled
    // body, the tip is an empty string.
    const [before, end] = tail.slice(-2);
    const tip =
      end && before && !isCurled
        ? transformDrawing(
            inkedShape('M-10 -4C4 -30 20 -30 26 -26L64 0L26 26C20 30 4 30 -10 4Z', colour),
            end[0],
            end[1],
            1,
            (Math.atan2(end[1] - before[1], end[0] - before[0]) * 180) / Math.PI,
          )
        : '';
    return spines + tip;
  };

/**
 * The hydra spreads this whole object and replaces only coat, others, arch, behind and front. Any
 * other change here, to the spines or tail for instance, alters both animals.
 */
const dragon = {
  ...lion,
  coat: '#3E9A5A',
  long: 132,
  deep: 48,
  leg: 74,
  thick: 16,
  neck: [92, -126, 21],
  arch: 16,
  head: 32,
  nose: [54, 13, 8],
  ears: 'none',
  iris: '#FFD84A',
  isScaly: true,
  belly: '#F2DC94',
  marks: plates('#C8A45A'),
  tail: [
    [34, 6, 38],
    [-36, 40, 24],
    [-110, 52, 15],
    [-166, 4, 9],
    [-206, -34, 4],
  ],
  behind: drawWing(undefined, true, true),
  hair: thorns('#F2B84A'),
  // Horns, jaw spike and near wing are painted in that order, so the wing may cover the other two.
  front: at =>
    drawHorns(HORN_PATH, '#F2E2B0')(at) +
    placeOnAnimalHead(at, inkedShape('M-22 18C-44 24 -60 22 -74 10C-56 40 -34 42 -12 32Z', '#F2E2B0')) +
    drawWing(undefined, true)(at),
} satisfies AnimalKind;

export const monsters = {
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
    behind: drawWing('#B08050', false, true),
    // The pale head and neck cover goes first, then beak, eye and brow, then the wing. When
    // curled, the neck cover keeps just its first joint and drops the two that reach further down.
    front: at =>
      hide({
        limbs: [
          { joints: placeJointsOnHead(at, [[0, 0, 1.05]]) },
          {
            joints: placeJointsOnHead(at, [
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
      placeOnAnimalHead(
        at,
        inkedShape('M18 -18C60 -24 84 4 72 40C58 22 44 18 20 22Z', '#F2B03A') +
          drawAnimalEye(at, 13, -9, 8) +
          inkLine('M2 -22L26 -13', INK_COLOUR, 6),
      ) +
      drawWing('#C08E52', false)(at),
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
    isScaly: true,
    tail: [
      [30, 20, 44],
      [-50, 34, 26],
      [-130, 70, 13],
      [-196, 56, 3],
    ],
    marks: drawSpots('#3A7A4E', 8, 12),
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
    isScaly: true,
    isStiff: true,
    tail: [
      [24, 14, 27],
      [-60, 24, 18],
      [-130, 32, 10],
      [-190, 22, 2],
    ],
    // Twelve ridges, 22 units apart, start 74 to the left of the hip. The first three sit lower,
    // at 0.4 of the depth instead of 0.7, where the body narrows into the tail: for a depth of 32
    // that is 12.8 against 22.4 above the hip.
    behind: ({ hip: [hx, hy], deep }) =>
      repeatDrawing(12, i =>
        flatShape(`M${hx - 74 + i * 22} ${hy - deep * (i > 2 ? 0.7 : 0.4)}l10 -22l12 22Z`, '#3E6A34'),
      ),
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
    marks: drawSpots('#4A8A34', 6, 14),
  },
  hydra: { ...dragon, coat: '#4A7A8A', others: 2, arch: 0, behind: undefined, front: drawHorns(HORN_PATH, '#F2E2B0') },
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
} satisfies Record<string, AnimalKind>;
