/*
 * Describes small, round-bodied animals as plain data for the code that poses and draws them. Each
 * kind spreads a common set of body measurements and then replaces what differs, so the spread has
 * to stay first. Features that numbers cannot express are functions: they receive the posed animal
 * and return a drawing that follows its hips, shoulders or head.
 */
import type { Joint } from '../../bodies/limbs';
import { hide } from '../hide';
import type { AnimalKind } from './animalKind';
import { placeOnAnimalHead } from './coatDetails';
import { createArrayOfLength, flatShape, inkedEllipse } from './drawingKit';

/**
 * Changing a number here alters every kind below that does not set its own. The mouse, for
 * example, keeps long 64 but replaces deep, leg and thick.
 */
const small = { long: 64, deep: 46, leg: 26, thick: 11 };

/**
 * Using satisfies checks each entry against AnimalKind while keeping the exact keys in the type.
 * Tail entries are x, y and radius, so the squirrel's tail swells from 15 to 39 before ending in a
 * tip of 6.
 */
export const smallAnimalKinds = {
  rabbit: {
    ...small,
    coat: '#D8C4B0',
    neck: [30, -40, 27],
    head: 33,
    nose: [8, 14, 9],
    ears: 'long',
    muzzle: '#FFFFFF',
    belly: '#FFF8F0',
    noseColour: '#D8808A',
    tail: [
      [-2, 20, 17],
      [-10, 18, 16],
    ],
    tailColour: '#FFFFFF',
  },
  mouse: {
    ...small,
    coat: '#A8A4B0',
    deep: 40,
    leg: 14,
    thick: 7,
    neck: [40, -6, 28],
    head: 31,
    nose: [26, 7.5, 10],
    ears: 'round',
    noseColour: '#E88A94',
    tail: [
      [6, 40, 6],
      [-50, 50, 4.5],
      [-96, 20, 3.5],
      [-136, 34, 2],
    ],
    tailColour: '#D8A8A8',
  },
  hamster: {
    ...small,
    coat: '#E8B070',
    deep: 52,
    leg: 8,
    thick: 8,
    neck: [30, -12, 38],
    head: 40,
    nose: [4, 14, 10],
    ears: 'round',
    muzzle: '#FFF8EC',
    belly: '#FFF8EC',
    noseColour: '#D8808A',
  },
  squirrel: {
    ...small,
    coat: '#C8622E',
    deep: 39,
    neck: [36, -40, 21],
    head: 30,
    nose: [14, 9.5, 9],
    ears: 'point',
    muzzle: '#FFF0DC',
    belly: '#FFF0DC',
    tail: [
      [10, 44, 15],
      [-40, 16, 32],
      [-54, -52, 39],
      [-18, -112, 30],
      [-50, -134, 6],
    ],
  },
  hedgehog: {
    ...small,
    coat: '#E0B888',
    long: 76,
    deep: 42,
    leg: 12,
    thick: 8,
    neck: [46, 8, 28],
    head: 27,
    nose: [28, 7, 9],
    ears: 'round',
    // Lays one thick shape along the back and rings it with 26 spikes, all passed to a single hide
    // call so they share one fill.
    hair: ({ hip: [hx, hy], shoulder: [sx], deep }) =>
      hide({
        limbs: [
          {
            joints: [
              [hx, hy - 4, deep * 0.95],
              [sx - 8, hy - 4, deep * 0.8],
            ],
          },
          ...createArrayOfLength(26, i => {
            // The angle sweeps from -0.25 to -3.45 radians, from just above the right side, over
            // the top, to slightly below the left. Dividing by 25 lets the last of the 26 spikes
            // reach the end of that sweep.
            const way = -0.25 - (i / 25) * 3.2;
            const [dx, dy] = [Math.cos(way), Math.sin(way)];
            // Alternating lengths make the edge ragged. Each spike tapers from radius 9 to 1 and
            // is stretched more sideways than upwards, to suit a long body.
            const far = i % 2 ? 1.25 : 1.48;
            const [cx, cy] = [(hx + sx) / 2 - 2, hy];
            return {
              joints: [
                [cx + dx * deep * 1.2, cy + dy * deep * 0.7, 9],
                [cx + dx * deep * far * 1.3, cy + dy * deep * far, 1],
              ] as Joint[],
              near: i % 3 ? 0 : 6,
            };
          }),
        ],
        fill: '#6A4C3C',
        soft: 3,
      }),
  },
  beaver: {
    ...small,
    coat: '#8A5A38',
    long: 86,
    neck: [38, -14, 33],
    head: 35,
    nose: [14, 13, 11],
    ears: 'round',
    muzzle: '#E8CCA8',
    tail: [
      [10, 50, 12],
      [-50, 62, 26],
      [-110, 64, 20],
    ],
    tailColour: '#4A3428',
    // The teeth are drawn for a skull of radius 40. At radius 35 they shrink by 0.875, from 12
    // wide to 10.5.
    front: at => placeOnAnimalHead(at, flatShape('M34 32h12v17h-12Z', '#FFFFFF')),
  },
  capybara: {
    ...small,
    coat: '#A87848',
    long: 104,
    deep: 62,
    leg: 34,
    thick: 13,
    neck: [44, -30, 35],
    head: 35,
    nose: [19, 11, 25],
    ears: 'round',
    muzzle: '#8A5E38',
    noseColour: '#4A3428',
  },
  sloth: {
    ...small,
    coat: '#A8947A',
    long: 90,
    leg: 40,
    thick: 15,
    neck: [44, -20, 31],
    head: 38,
    nose: [10, 13, 9],
    ears: 'none',
    muzzle: '#F2E4CC',
  },
  koala: {
    ...small,
    coat: '#9AA0AE',
    long: 50,
    deep: 56,
    leg: 24,
    thick: 15,
    neck: [30, -58, 36],
    head: 48,
    nose: [12, 16, 9],
    ears: 'none',
    // The ears are drawn here because the kind asks for 'none'. They use at.coat, so they follow a
    // changed coat colour. With no iris set, 'none' does not make the koala count as scaly in
    // coil.ts.
    behind: at =>
      placeOnAnimalHead(at, inkedEllipse(-34, -24, 22, 22, at.coat) + inkedEllipse(26, -30, 18, 18, at.coat)),
    front: at => placeOnAnimalHead(at, inkedEllipse(36, 12, 11, 16, '#2A2430', false)),
  },
} satisfies Record<string, AnimalKind>;
