/*
 * Describes grazing animals as data: body measures, colours, joint lists and optional callbacks
 * that draw what the measures cannot express. Each entry spreads a shared base and then overrides
 * parts of it, so the spread has to come first. The callbacks receive the placed animal, with its
 * hip, shoulder, head position and head radius, and return SVG markup. They work from those values
 * or in head coordinates, so the extras follow the animal's proportions.
 */
import type { Joint } from '../../bodies/limbs';
import { hide } from '../hide';
import type { AnimalKind } from './animalKind';
import {
  coatLineColour,
  drawAntlers,
  drawHorns,
  drawMane,
  drawPatches,
  drawSpots,
  drawStripes,
  drawTusk,
  placeOnAnimalHead,
} from './coatDetails';
import { createArrayOfLength, inkedEllipse, inkedShape, inkLine, interpolate, repeatDrawing } from './drawingKit';
import { placeJointsOnHead } from './heads';
import { drawWing } from './wings';

/**
 * A change here reaches each entry that spreads it, directly or through horse, unless the entry
 * sets its own value.
 */
const hoofed = { long: 140, deep: 46, leg: 104, thick: 11.5, head: 30, hoof: '#2A2028' };
/**
 * Joints are x, y and radius: the tail swells from 9 to 21 and then tapers to 3.
 */
const horseTail: Joint[] = [
  [10, -14, 9],
  [-20, 4, 17],
  [-34, 70, 21],
  [-24, 136, 3],
];
/**
 * The casts are needed because this object is declared apart from the satisfies check. Without
 * them the triples would widen to number[] and the ears to string, and the entries would no longer
 * fit AnimalKind.
 */
const horse = {
  ...hoofed,
  head: 27,
  neck: [62, -92, 22] as [number, number, number],
  nose: [50, 16, 42] as [number, number, number],
  arch: -9,
  ears: 'horse' as const,
  tail: horseTail,
};
/**
 * Gives no neck, head or nose, so an entry built on it has to supply them, as the three users
 * below do.
 */
const heavy = {
  long: 140,
  deep: 66,
  leg: 76,
  thick: 21,
  isHeavy: true,
  tail: [
    [6, 0, 6],
    [-10, 50, 5],
    [-6, 84, 9],
  ] as Joint[],
};
/**
 * Thin down to the third joint, where the radius jumps to 10 for the tuft, then almost a point.
 * Several animals share this one array, so it must not be modified in place.
 */
const tufted: Joint[] = [
  [8, -6, 6],
  [-10, 40, 5],
  [-8, 78, 10],
  [-6, 100, 2],
];

/**
 * The satisfies clause at the end checks each entry against AnimalKind while keeping the exact
 * keys, which a plain type annotation would widen to string.
 */
export const grazingAnimalKinds = {
  elephant: {
    ...heavy,
    coat: '#8E96A8',
    long: 124,
    deep: 70,
    leg: 100,
    thick: 21,
    neck: [86, -34, 46],
    head: 54,
    nose: [12, 22, 34],
    ears: 'big',
    // The trunk's joints are multiples of a head unit. That unit is the head radius, or 0.78 of it
    // for a young animal, so with a radius of 50 the root is 22 thick in an adult and about 17 in
    // a calf. Tusks are left out for the young.
    front: at =>
      hide({
        limbs: [
          {
            joints: placeJointsOnHead(
              at,
              [
                [0.62, 0.36, 0.44],
                [1.2, 1.02, 0.33],
                [1.16, 1.96, 0.25],
                [1.62, 2.36, 0.17],
                [1.86, 2.1, 0.13],
              ],
              at.r * (at.isYoung ? 0.78 : 1),
            ),
          },
        ],
        fill: at.coat,
      }) + (at.isYoung ? '' : drawTusk(at)),
  },
  rhino: {
    ...heavy,
    coat: '#9A9AA4',
    long: 146,
    leg: 56,
    neck: [84, 2, 42],
    head: 42,
    nose: [48, 23, 22],
    ears: 'horse',
    // A young animal gets one small horn and an adult two. The paths are in head coordinates, so
    // placeOnAnimalHead has to wrap them.
    front: at =>
      placeOnAnimalHead(
        at,
        at.isYoung
          ? inkedShape('M42 0C48 -8 52 -14 54 -26C62 -12 62 -2 58 8Z', '#E8E0D0')
          : inkedShape('M56 8C74 -14 84 -30 86 -58C104 -24 100 0 92 18Z', '#E8E0D0') +
              inkedShape('M34 -10C42 -24 46 -30 48 -42C58 -26 58 -12 54 -2Z', '#E8E0D0'),
      ),
  },
  hippo: {
    ...heavy,
    coat: '#9A8296',
    deep: 72,
    leg: 36,
    neck: [84, -6, 48],
    head: 44,
    nose: [40, 38, 16],
    ears: 'round',
    muzzle: '#D0AEB8',
    noseColour: '#7A5A70',
  },
  horse: { ...horse, coat: '#8A5A34', tailColour: coatLineColour, hair: at => drawMane(coatLineColour(at.coat))(at) },
  steed: {
    ...horse,
    coat: '#8A5A34',
    neck: [16, -30, 30],
    head: 14,
    nose: [0, 12, 0],
    ears: 'none',
    tailColour: coatLineColour,
  },
  unicorn: {
    ...horse,
    coat: '#FBF6FF',
    tailColour: '#D89AF0',
    hair: drawMane('#D89AF0'),
    hoof: '#E8C25A',
    front: drawHorns('M2 -38L44 -138L28 -30Z', '#FFD86A'),
  },
  pegasus: {
    ...horse,
    coat: '#FBF6FF',
    tailColour: '#C8D4F0',
    hair: drawMane('#C8D4F0'),
    behind: drawWing('#DCE4F6', false, true),
    front: drawWing('#FFFFFF', false),
  },
  zebra: {
    ...horse,
    coat: '#FBFAF6',
    leg: 92,
    neck: [56, -78, 23],
    nose: [40, 15, 28],
    tail: tufted,
    marks: drawStripes('#221C28', 9, 10),
    stripes: '#221C28',
    hair: drawMane('#221C28'),
  },
  donkey: {
    ...horse,
    coat: '#9A8E8A',
    long: 122,
    leg: 80,
    neck: [52, -64, 22],
    nose: [38, 17, 26],
    ears: 'long',
    tail: tufted,
    muzzle: '#EFE6DC',
    belly: '#DCD2C8',
    hair: drawMane('#4A4044'),
  },
  deer: {
    ...hoofed,
    coat: '#B87844',
    long: 122,
    deep: 39,
    leg: 108,
    thick: 8.5,
    neck: [46, -82, 17],
    head: 26,
    nose: [32, 10, 13],
    ears: 'leaf',
    belly: '#F0DCC0',
    muzzle: '#F0DCC0',
    tail: [
      [4, -4, 9],
      [-12, 14, 8],
    ],
    behind: drawAntlers('stag', true),
    front: drawAntlers('stag'),
  },
  moose: {
    ...hoofed,
    coat: '#6A4A36',
    long: 136,
    deep: 54,
    leg: 112,
    thick: 11,
    neck: [76, -40, 32],
    head: 30,
    nose: [46, 21, 26],
    ears: 'leaf',
    fur: 1,
    muzzle: '#8A6A54',
    socks: '#B8A490',
    noseColour: '#3A2820',
    tail: [
      [4, -4, 9],
      [-8, 14, 7],
    ],
    behind: drawAntlers('moose', true),
    // Three joints hang down from the head, narrowing from 0.34 to 0.03 of the head unit, in the
    // coat colour. The antlers are added after them, and the matching call with true is in behind.
    front: at =>
      hide({
        limbs: [
          {
            joints: placeJointsOnHead(at, [
              [0.1, 0.9, 0.34],
              [0.06, 1.6, 0.24],
              [-0.06, 2.2, 0.03],
            ]),
          },
        ],
        fill: at.coat,
      }) + drawAntlers('moose')(at),
  },
  fawn: {
    ...hoofed,
    coat: '#C8884E',
    long: 92,
    deep: 33,
    leg: 94,
    thick: 7.5,
    neck: [38, -64, 14],
    head: 28,
    nose: [22, 10, 10],
    ears: 'leaf',
    belly: '#F8E8D0',
    tail: [
      [4, -4, 9],
      [-12, 12, 8],
    ],
    marks: drawSpots('#FFF2DC', 5, 16),
  },
  cow: {
    ...hoofed,
    coat: '#FBF8F4',
    deep: 56,
    leg: 72,
    thick: 14,
    neck: [70, -36, 31],
    head: 35,
    nose: [36, 21, 20],
    ears: 'leaf',
    muzzle: '#F2B8B8',
    tail: tufted,
    marks: drawPatches('#2A2430'),
    front: drawHorns('M-14 -34C-24 -60 -8 -78 4 -82C2 -64 10 -50 14 -38Z', '#F2E6CC'),
  },
  bull: {
    ...hoofed,
    coat: '#5A3428',
    long: 146,
    deep: 61,
    leg: 68,
    thick: 15,
    neck: [74, -24, 42],
    head: 37,
    nose: [34, 22, 22],
    ears: 'leaf',
    muzzle: '#8A6050',
    tail: tufted,
    front: drawHorns('M-14 -32C-16 -76 20 -92 52 -86C26 -74 18 -56 20 -36Z', '#F2E6CC'),
  },
  sheep: {
    ...hoofed,
    coat: '#4A4248',
    long: 96,
    deep: 52,
    leg: 50,
    thick: 8.5,
    neck: [66, -34, 24],
    head: 27,
    nose: [22, 12, 14],
    ears: 'leaf',
    // The fleece is one hide made of a thick tube from hip to shoulder, a ring of puffs and a tuft
    // on the head. Sizes scale with the body depth or the head radius, so the wool keeps fitting
    // if those change.
    hair: ({ hip: [hx, hy], shoulder: [sx, sy], deep, x, y, r }) =>
      hide({
        limbs: [
          {
            joints: [
              [hx, hy, deep * 0.9],
              [sx, sy, deep * 0.9],
            ],
          },
          ...createArrayOfLength(13, i => {
            // Dividing by 13, the number of puffs, spaces them evenly and stops one step short of
            // the full turn, so none lands on the first.
            const way = (i / 13) * 2 * Math.PI;
            // Puffs lie on an ellipse around the midpoint of hip and shoulder. With a depth of 52
            // it reaches about 84 units sideways and 41 up or down, and each puff has a radius of
            // about 19.
            return {
              joints: [
                [(hx + sx) / 2 + Math.cos(way) * deep * 1.62, (hy + sy) / 2 + Math.sin(way) * deep * 0.78, deep * 0.36],
              ] as Joint[],
              near: 8,
            };
          }),
          {
            joints: [
              [x - r * 0.5, y - r * 0.75, r * 0.62],
              [x + r * 0.1, y - r * 0.85, r * 0.42],
            ] as Joint[],
          },
        ],
        fill: '#F6F2EA',
        soft: 6,
      }),
  },
  goat: {
    ...hoofed,
    coat: '#D8CCBC',
    long: 104,
    deep: 43,
    leg: 74,
    thick: 9,
    neck: [48, -58, 19],
    head: 28,
    nose: [32, 12, 17],
    ears: 'leaf',
    tail: [
      [6, -10, 9],
      [-12, -26, 4],
    ],
    // drawHorns returns a callback, so it is called with at here to get a string that the beard
    // can be added to. Young goats get no beard.
    front: at =>
      drawHorns('M-12 -32C-30 -84 -70 -92 -92 -74C-60 -76 -34 -56 10 -34Z', '#8A7460')(at) +
      (at.isYoung ? '' : placeOnAnimalHead(at, inkedShape('M44 48L40 92L62 54Z', '#F2EADC'))),
  },
  pig: {
    ...hoofed,
    coat: '#F2A6AE',
    long: 112,
    deep: 58,
    leg: 38,
    thick: 13,
    neck: [64, -8, 46],
    head: 44,
    nose: [28, 20, 12],
    ears: 'leaf',
    hoof: '#7A4A54',
    noseColour: '#C8606E',
    tail: [
      [10, 4, 6],
      [-12, -8, 6],
      [-2, -24, 5],
      [-20, -30, 4],
    ],
  },
  camel: {
    ...hoofed,
    coat: '#C08A50',
    long: 146,
    deep: 45,
    leg: 108,
    thick: 11,
    neck: [98, -104, 14],
    head: 22,
    nose: [36, 11, 9],
    ears: 'round',
    tail: tufted,
    // Each hump is a tube tapering from 34 to 17 and rising from 0.4 to 1.4 times the body depth
    // above the hip, so with a depth of 45 from 18 to 63 units. Both take their height from the
    // hip, which keeps them level even if the shoulder is not. The third limb ties them together
    // along the back.
    behind: ({ hip: [hx, hy], shoulder: [sx], deep, coat }) =>
      hide({
        limbs: [
          {
            joints: [
              [hx + 30, hy - deep * 0.4, 34],
              [hx + 34, hy - deep * 1.4, 17],
            ],
          },
          {
            joints: [
              [sx - 32, hy - deep * 0.4, 34],
              [sx - 28, hy - deep * 1.4, 17],
            ],
          },
          {
            joints: [
              [hx, hy, deep * 0.7],
              [sx, hy, deep * 0.7],
            ],
          },
        ],
        fill: coat,
      }),
  },
  giraffe: {
    ...hoofed,
    coat: '#F2C25A',
    long: 94,
    deep: 38,
    leg: 118,
    thick: 8.5,
    neck: [72, -172, 13],
    head: 21,
    nose: [30, 10, 12],
    ears: 'leaf',
    tail: tufted,
    // Adds a chain of eight patches up the neck to the body spots. They run from 0.1 to 0.87 of
    // the way from shoulder to head across and slightly further in height, shifted 6 units left or
    // right in turn so they do not form a straight line.
    marks: at =>
      drawSpots('#A8602A', 12, 14)(at) +
      repeatDrawing(8, i =>
        inkedEllipse(
          interpolate(at.shoulder[0], at.x - 6, 0.1 + i * 0.11) + (i % 2 ? 6 : -6),
          interpolate(at.shoulder[1], at.y, 0.12 + i * 0.11),
          8,
          10,
          '#A8602A',
          false,
        ),
      ),
    // Both stalks are subpaths of one line in head coordinates, starting near the top of the head
    // and ending at y -66 and -68.
    front: at => placeOnAnimalHead(at, inkLine('M-8 -32L-12 -66M12 -34L12 -68', '#7A4A20', 15)),
  },
} satisfies Record<string, AnimalKind>;
