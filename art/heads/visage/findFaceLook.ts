/*
 * Turns the few numbers of a plain face into a full set of look choices, without randomness, so
 * equal faces get equal looks. The hair number picks a style, the style or the lashes pick one of
 * two groups of lists, and sums of the other numbers index those lists. The result is built in
 * layers, where a later layer replaces fields of an earlier one.
 */
import { parseHexColour } from '../../lib/colour';
import type { Face } from '../face';
import type { NoseShapeName } from './faceProportions';
import type { HairstyleName } from './hairstyles';
import type { FaceLook } from './look';

const SORTS: Record<'she' | 'he', { [K in 'shape' | 'nose' | 'eyes' | 'brows' | 'lips']: readonly FaceLook[K][] }> = {
  she: {
    shape: ['heart', 'fair', 'diamond', 'round', 'oval'],
    nose: ['fine', 'snub', 'button', 'straight'],
    eyes: ['large', 'almond', 'round', 'tender', 'siren'],
    brows: ['soft', 'thin', 'plain'],
    lips: ['full', 'plain', 'rich', 'wide'],
  },
  he: {
    shape: ['square', 'noble', 'long', 'lantern', 'oval'],
    nose: ['straight', 'broad', 'hooked', 'roman', 'long', 'snub'],
    eyes: ['plain', 'deep', 'almond', 'round', 'hooded', 'narrow', 'droopy'],
    brows: ['plain', 'thick', 'flat', 'short', 'bushy'],
    lips: ['plain', 'thin', 'wide', 'full'],
  },
};

const LARGE = new Set<NoseShapeName | undefined>(['beak', 'potato']);

const TURNS = [30, 22, 38, 26, 34];

/**
 * The first row that contains the number wins, so keep each number in one row. A number found in
 * no row, such as 1, becomes 'short'.
 */
const HAIR: [HairstyleName, number[]][] = [
  ['bald', [25, 28, 34]],
  ['curls', [5, 9, 20, 22]],
  ['afro', [24]],
  ['coils', [39, 44]],
  ['bob', [10, 23, 37]],
  ['sidebob', [13, 17]],
  ['wavybob', [18, 19]],
  ['fringe', [40, 41]],
  ['long', [16, 21, 32]],
  ['waves', [15, 29, 35]],
  ['up', [14, 38]],
  ['top', [36]],
  ['mohawk', [27]],
  ['buns', [26, 45]],
  ['tail', [31, 33, 42, 46]],
  ['parted', [3, 7, 11]],
  ['mop', [12, 30]],
  ['spikes', [6]],
  ['tousled', [4, 43, 47]],
  ['quiff', [8, 48]],
  ['crop', [2]],
  ['slick', [49]],
  ['receding', [50]],
  ['wisp', [51]],
  ['shag', [52]],
  ['mane', [53]],
  ['twin', [54]],
  ['ropes', [55]],
];

const LONG: HairstyleName[] = ['bob', 'sidebob', 'wavybob', 'fringe', 'long', 'waves', 'up', 'buns', 'tail', 'twin'];

/**
 * An entry replaces only the fields it names: 'old' changes the age and leaves the shape that the
 * numbers chose.
 */
const BUILDS: Partial<Record<NonNullable<Face['build']>, Partial<FaceLook>>> = {
  child: { shape: 'small', nose: 'button', eyes: 'large', brows: 'soft', lips: 'small', age: 0, neck: 0.66 },
  old: { age: 0.9 },
  stout: { shape: 'round', neck: 1.3 },
  strong: { shape: 'square', neck: 1.3 },
  thin: { shape: 'gaunt', neck: 0.72 },
  dwarf: { shape: 'round', nose: 'bulb', brows: 'bushy', neck: 1.34 },
  small: { shape: 'small', nose: 'snub' },
  imp: { shape: 'diamond' },
  hulk: { shape: 'heavy', neck: 1.5 },
};

/**
 * The sum must exceed 540, which is a mean of 180 over three channels.
 */
const isFair = (skin: string) => parseHexColour(skin).reduce((sum, one) => sum + one) > 540;

export function findFaceLook(face: Face): FaceLook {
  const { hair, eyes: eye, brows: brow = 1, nose = 1, head = 1, build, isLively } = face;
  const style = HAIR.find(([, numbers]) => numbers.includes(hair))?.[0] ?? 'short';
  // For a lively face the lashes alone decide; otherwise it takes a style from `LONG` and no
  // beard.
  const isShe = isLively ? Boolean(face.lashes) : LONG.includes(style) && !face.beard;
  const sorts = SORTS[isShe ? 'she' : 'he'];
  // The index is floored and wrapped. With nose 1, eyes 3 and brows 1 the nose sum is 5.5, so
  // index 5 is used in a list of six and index 1 in a list of four. A negative number below the
  // list would yield undefined.
  const of = <T>(list: readonly T[], number: number) => list[Math.floor(number) % list.length]!;
  // The order of the spreads matters: a build's neck replaces 0.78, a plump face's 1.24 replaces
  // both, `face.look` overrides any of these, and braids replace even the hair it asks for.
  return {
    shape: of(sorts.shape, head + eye + brow),
    nose: of(sorts.nose, nose + eye / 2 + brow * 3),
    hair: style === 'coils' && isFair(face.skin) ? 'curls' : style,
    eyes: of(sorts.eyes, eye + brow * 2),
    brows: of(sorts.brows, brow + eye),
    lips: of(sorts.lips, eye / 2 + brow),
    age: 0.1,
    turn: of(TURNS, eye + brow) * (face.markSide === 'left' ? -1 : 1),
    nod: 0,
    ...(isShe && { isLashed: true, neck: 0.78 }),
    ...(face.beard && { beard: face.beard === 1 ? 'long' : 'full' }),
    ...(face.glasses && { glasses: of(['round', 'large', 'half', 'square', 'cat'] as const, face.glasses - 1) }),
    ...(face.glasses === 2 && face.isLively && { isShaded: true }),
    ...(build && BUILDS[build]),
    ...(face.isPlump && { build: { cheeks: 1.2, jaw: 1.3, chin: 1.3 }, neck: 1.24 }),
    ...(LARGE.has(face.look?.nose) && { turn: 46 * (face.markSide === 'left' ? -1 : 1) }),
    ...face.look,
    ...(face.wear?.includes('braids') && { hair: 'plaited' }),
  };
}
