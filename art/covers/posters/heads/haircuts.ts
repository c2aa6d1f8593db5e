/*
 * Holds the measurements of every hairstyle as plain data, which the drawing code in hair.ts turns
 * into shapes. Point lists are strings of x, y and an optional rounding, separated by commas; a
 * rounding of 0 is used at spike tips and partings. Hairlines run from positive to negative x,
 * because the drawing code appends them to an outer edge that runs the other way. Two helper
 * functions add the ends of a hairline to its front part, and two base cuts are spread into
 * related styles, where later keys replace the base's values.
 */
import type { HairstyleName } from '../../../heads/visage/hairstyles';

export type FlatHairKnotName = 'bun' | 'topknot' | 'buns' | 'puffs' | 'tail' | 'tails' | 'plait' | 'plaits' | 'mohawk';

export interface FlatHaircut {
  /**
   * Height added over the crown: the middle of the outer edge is at -1.25 - high, so 0.2 puts it
   * at -1.45.
   */
  high: number;
  /**
   * Added to the sides of the outer edge, which start from 1.02 just above eye level. It also
   * widens the hair behind the head.
   */
  wide: number;
  /**
   * Height where the outer edge ends, positive below the eyes. The flare of the ends changes at
   * 0.5 and at 1.5, so crossing either alters more than the length.
   */
  low: number;
  /** Hairline from one side of the face to the other: x = 1 is the edge of the face, y = 0 is at the eyes. */
  line: string;
  /**
   * Target length of one curl in drawing units. Up to 110 the curls shape the hairline too; above
   * that they leave it smooth.
   */
  curl?: number;
  /**
   * The height that the hair behind the head reaches, and its extra width there. Without it, a cut
   * that is not bald gets no mass behind the head.
   */
  falls?: readonly [low: number, spread: number];
  isLong?: boolean;
  knots?: readonly FlatHairKnotName[];
  /**
   * Each string becomes a separate open stroke over the hair.
   */
  combed?: readonly string[];
  /**
   * Mixes some skin colour into the hair and leaves out the two-tone shading.
   */
  isShorn?: boolean;
  /**
   * No front piece is drawn, so line may be empty. A width above 0 still gives side tufts, which
   * is what sets wisp apart from bald.
   */
  isBald?: boolean;
  /**
   * Replaces the outer edge computed from high, wide and low. It has to run from negative to
   * positive x over the crown, or it would not join up with the hairline.
   */
  outer?: string;
}

/**
 * The front points must be ordered from positive to negative x to fit between the two ends, which
 * sit just below the eyes at y = 0.1.
 */
const cropped = (front: string) => `0.93 0.1 0, 0.92 -0.28, ${front}, -0.92 -0.28, -0.93 0.1 0`;
const curtain = (low: number, front: string) => {
  // Long hair gets an extra point on each side, so its inner edge moves in from 0.87 at y = 0.5 to
  // 0.7 at 1.4 and 0.56 at the end. Shorter hair ends at 0.82: a low of 0.94 starts the list with
  // 0.82 0.94 0.3.
  const [right, left] =
    low > 1.5 ? [`0.56 ${low} 0.3, 0.7 1.4`, `-0.7 1.4, -0.56 ${low} 0.3`] : [`0.82 ${low} 0.3`, `-0.82 ${low} 0.3`];
  return `${right}, 0.87 0.5, ${front}, -0.87 0.5, ${left}`;
};

/**
 * The smallest y is the highest point, so the parting is the one at x = 0, where the hairline
 * rises to -0.94.
 */
const MIDDLE_PARTING = '0.84 -0.26, 0.5 -0.64, 0 -0.94 0, -0.5 -0.64, -0.84 -0.26';
/**
 * Here the hairline peaks at x = -0.34, which puts the parting off centre.
 */
const SIDE_PARTING = '0.86 -0.18, 0.42 -0.5, -0.34 -0.92 0, -0.68 -0.56, -0.86 -0.18';
const HIGH = '0.74 -0.54, 0.4 -0.74, 0 -0.78, -0.4 -0.74, -0.74 -0.54';
/**
 * Strokes start just above the HIGH hairline and close in on each other towards the crown.
 */
const BACK = ['0 -0.86, 0 -1.04, 0 -1.22', '-0.5 -0.8, -0.38 -1, -0.14 -1.2', '0.5 -0.8, 0.38 -1, 0.14 -1.2'];
const COMBED_ASIDE = ['-0.2 -1.08, 0.36 -0.8, 0.84 -0.36', '-0.46 -0.98, -0.8 -0.66, -0.98 -0.2'];
const STRAIGHT_DOWN = ['-0.3 -0.5, -0.3 -0.84, -0.2 -1.14', '0.3 -0.5, 0.3 -0.84, 0.2 -1.14'];
const PARTED = ['0 -0.94, 0 -1.1, 0 -1.24'];

const up: FlatHaircut = { high: 0.08, wide: 0.03, low: 0.04, line: cropped(HIGH), combed: BACK };
/**
 * The outer edge ends at 2.3, the hairline at 2.2 and the mass behind at 1.9. They are separate
 * numbers, so a style that changes the length has to adjust all three.
 */
const long: FlatHaircut = {
  high: 0.08,
  wide: 0.1,
  low: 2.3,
  line: curtain(2.2, MIDDLE_PARTING),
  falls: [1.9, 0.1],
  isLong: true,
  combed: ['0.1 -1.1, 0.6 -0.8, 0.94 -0.3', '-0.1 -1.1, -0.6 -0.8, -0.94 -0.3'],
};

/**
 * A spread copies all base values first, so an entry has to override what it does not want: waves
 * keeps the low of 2.3 from long but brings its own hairline, and swept keeps the short sides of
 * up and adds a fall to 1.6 behind the head. Hairlines must stay clear of the eyes at about y = 0;
 * the tests sample the drawn hair at the eye, nose and mouth positions of the faces they cover.
 */
export const flatHaircuts: Record<HairstyleName, FlatHaircut> = {
  bald: { high: 0, wide: 0, low: 0, line: '', isBald: true },
  crop: {
    high: 0.02,
    wide: 0.01,
    low: 0.04,
    line: cropped('0.72 -0.56, 0.36 -0.66, -0.36 -0.66, -0.72 -0.56'),
    isShorn: true,
  },
  short: {
    high: 0.14,
    wide: 0.05,
    low: 0.06,
    line: cropped('0.74 -0.5, 0.2 -0.62, -0.44 -0.84 0, -0.76 -0.5'),
    combed: ['-0.3 -1.02, 0.16 -0.86, 0.62 -0.66'],
  },
  parted: {
    high: 0.12,
    wide: 0.04,
    low: 0.06,
    line: cropped('0.76 -0.44, 0.3 -0.54, -0.4 -0.9 0, -0.76 -0.46'),
    combed: ['-0.26 -1.04, 0.2 -0.82, 0.66 -0.6'],
  },
  slick: { ...up, high: 0.06, line: cropped('0.8 -0.6, 0.5 -0.9, 0 -0.7 0.4, -0.5 -0.9, -0.8 -0.6') },
  receding: {
    high: 0.04,
    wide: 0.05,
    low: 0.08,
    line: cropped('0.84 -0.56, 0.56 -0.9, 0.2 -0.86, 0 -0.76, -0.2 -0.86, -0.56 -0.9, -0.84 -0.56'),
  },
  quiff: {
    high: 0,
    wide: 0.02,
    low: 0.06,
    outer:
      '-1 0.06 0, -1.03 -0.4, -0.94 -0.9, -0.6 -1.3, 0 -1.6, 0.7 -1.66, 1.06 -1.3, 0.98 -0.86, 1.03 -0.4, 1 0.06 0',
    line: cropped('0.78 -0.6, 0.5 -0.8, 0 -0.76, -0.5 -0.72, -0.78 -0.5'),
    combed: ['-0.3 -0.86, -0.1 -1.2, 0.5 -1.36', '0.16 -0.86, 0.3 -1.06, 0.7 -1.14'],
  },
  mop: {
    high: 0.2,
    wide: 0.14,
    low: 0.12,
    line: cropped('0.84 -0.2 0.3, 0.5 -0.42, 0.3 -0.26 0.2, -0.1 -0.48, -0.3 -0.28 0.2, -0.84 -0.24'),
    combed: ['-0.1 -0.56, -0.02 -0.86, -0.14 -1.14'],
  },
  tousled: {
    high: 0,
    wide: 0.06,
    low: 0.06,
    outer:
      '-1 0.06 0, -1.08 -0.5, -1.2 -0.84 0, -0.94 -1.02, -0.9 -1.36 0, -0.5 -1.3, -0.2 -1.56 0, 0.1 -1.36, 0.5 -1.5 0, 0.7 -1.22, 1.1 -1.14 0, 1.02 -0.76, 1.08 -0.4, 1 0.06 0',
    line: cropped('0.82 -0.36, 0.5 -0.56, 0.24 -0.38 0, -0.1 -0.62, -0.4 -0.44 0, -0.82 -0.44'),
  },
  spikes: {
    high: 0,
    wide: 0.04,
    low: 0.06,
    outer:
      '-1 0.06 0, -1.04 -0.4, -1.34 -0.84 0, -0.94 -0.94 0.3, -0.96 -1.5 0, -0.44 -1.24 0.3, -0.12 -1.74 0, 0.16 -1.26 0.3, 0.72 -1.6 0, 0.78 -1.04 0.3, 1.26 -1.04 0, 1.04 -0.4, 1 0.06 0',
    line: cropped('0.8 -0.5, 0.4 -0.6, 0 -0.6, -0.4 -0.6, -0.8 -0.5'),
  },
  curls: {
    high: 0.2,
    wide: 0.16,
    low: 0.02,
    line: cropped('0.8 -0.42, 0.4 -0.6, 0 -0.62, -0.4 -0.6, -0.8 -0.42'),
    curl: 96,
  },
  afro: {
    high: 0.46,
    wide: 0.46,
    low: 0.3,
    line: '0.92 0.3 0, 0.96 -0.2, 0.74 -0.52, 0.36 -0.68, -0.36 -0.68, -0.74 -0.52, -0.96 -0.2, -0.92 0.3 0',
    curl: 84,
  },
  coils: { high: 0.14, wide: 0.08, low: 0.04, line: cropped('0.78 -0.5, 0.4 -0.62, -0.4 -0.62, -0.78 -0.5'), curl: 56 },
  bob: {
    high: 0.1,
    wide: 0.14,
    low: 0.94,
    line: curtain(0.94, '0.86 -0.34 0.3, 0.4 -0.41, -0.4 -0.41, -0.86 -0.34 0.3'),
    falls: [0.94, 0],
    combed: STRAIGHT_DOWN,
  },
  sidebob: {
    high: 0.12,
    wide: 0.16,
    low: 0.84,
    line: curtain(0.84, SIDE_PARTING),
    falls: [0.84, 0.04],
    combed: COMBED_ASIDE,
  },
  wavybob: {
    high: 0.16,
    wide: 0.2,
    low: 0.86,
    line: curtain(0.86, MIDDLE_PARTING),
    falls: [0.9, 0.06],
    curl: 190,
    combed: ['0.1 -1.12, 0.6 -0.82, 0.94 -0.36', '-0.1 -1.12, -0.6 -0.82, -0.94 -0.36'],
  },
  shag: {
    high: 0.16,
    wide: 0.18,
    low: 0.9,
    line: curtain(0.9, '0.86 -0.2 0, 0.5 -0.44, 0.2 -0.28 0, -0.16 -0.5, -0.44 -0.3 0, -0.86 -0.24'),
    falls: [1.1, 0.08],
    combed: ['-0.1 -0.6, 0 -0.9, -0.08 -1.2'],
  },
  long,
  waves: {
    ...long,
    high: 0.14,
    wide: 0.18,
    line: curtain(2.2, SIDE_PARTING),
    falls: [1.9, 0.16],
    curl: 200,
    combed: COMBED_ASIDE,
  },
  mane: {
    high: 0.28,
    wide: 0.4,
    low: 0.9,
    line: curtain(0.9, '0.86 -0.3, 0.5 -0.56, 0 -0.66, -0.5 -0.56, -0.86 -0.3'),
    falls: [1.3, 0.1],
    curl: 128,
  },
  fringe: {
    ...long,
    line: curtain(2.2, '0.86 -0.36 0.2, 0.4 -0.41, -0.4 -0.41, -0.86 -0.36 0.2'),
    combed: STRAIGHT_DOWN,
  },
  veil: {
    ...long,
    line: curtain(2.2, SIDE_PARTING),
    combed: COMBED_ASIDE,
  },
  swept: {
    ...up,
    high: 0.12,
    wide: 0.08,
    falls: [1.6, 0.1],
    line: cropped('0.8 -0.56, 0.5 -0.82, 0 -0.7 0.4, -0.5 -0.82, -0.8 -0.56'),
  },
  up: { ...up, high: 0.14, knots: ['bun'] },
  top: { ...up, knots: ['topknot'] },
  tail: { ...up, knots: ['tail'] },
  buns: { ...up, line: cropped(MIDDLE_PARTING), knots: ['buns'], combed: PARTED },
  plait: { ...up, knots: ['plait'] },
  plaited: {
    ...up,
    wide: 0.06,
    line: cropped(MIDDLE_PARTING),
    knots: ['plaits'],
    combed: PARTED,
  },
  ropes: {
    ...long,
    high: 0.1,
    line: curtain(2.2, '0.86 -0.4, 0.5 -0.66, 0 -0.72, -0.5 -0.66, -0.86 -0.4'),
    combed: BACK,
  },
  scarf: {
    high: 0.08,
    wide: 0.12,
    low: 1.06,
    line: curtain(1.06, '0.84 -0.44, 0.46 -0.74, 0 -0.82, -0.46 -0.74, -0.84 -0.44'),
    falls: [1.2, 0],
    combed: ['0.5 -0.86, 0.7 -0.7, 0.96 -0.1', '-0.5 -0.86, -0.7 -0.7, -0.96 -0.1'],
  },
  twin: {
    ...up,
    high: 0.12,
    wide: 0.04,
    line: cropped('0.86 -0.28 0.3, 0.4 -0.36, -0.4 -0.36, -0.86 -0.28 0.3'),
    knots: ['tails'],
    combed: ['0 -0.44, 0 -0.8, 0 -1.2'],
  },
  puffs: { ...up, line: cropped(MIDDLE_PARTING), knots: ['puffs'], combed: PARTED },
  mohawk: {
    high: 0.01,
    wide: 0,
    low: 0.02,
    line: cropped('0.76 -0.56, 0.36 -0.64, -0.36 -0.64, -0.76 -0.56'),
    isShorn: true,
    knots: ['mohawk'],
  },
  wisp: { high: 0, wide: 0.2, low: 0, line: '', isBald: true },
};
