/*
 * Describes hairstyles as data: a hairline around the head, thicknesses at crown, sides and back,
 * and switches that the drawing code reads. Two builders supply the hairline outside the face, one
 * rising over the ears and one hanging beside the cheeks, and a third adds defaults. Angles and
 * heights are those of the head model, and thicknesses are fractions of half a head's width. The
 * keys of the table also serve as the type of valid style names.
 */
import { parsePathPoints } from '../../lib/path';
import type { HeadSurfacePoint } from './headModel';

export type HairTexture = 'smooth' | 'waves' | 'curls' | 'coils' | 'spikes' | 'tufts';
export type HairKnotName =
  'bun' | 'topknot' | 'buns' | 'tail' | 'plait' | 'mohawk' | 'puffs' | 'plaits' | 'tails' | 'ropes';

export interface HairstyleShape {
  /** Hairline: degrees around the head (0 is the middle of the face), and heights from the crown to the chin. */
  line: readonly HeadSurfacePoint[];
  /**
   * Lifts the top of the hair by this amount and adds smaller shares of it to the front, sides and
   * back, fading out towards the eyes.
   */
  crown: number;
  /**
   * Extra width on each side. A negative value, as in `bald`, pulls the surface inside the head.
   */
  sides: number;
  behind: number;
  /**
   * Height at which the hair behind the head ends. It also selects the drawing: below 0.7 the hair
   * narrows and has no frayed ends, and from 1.5 on it gets separate side locks.
   */
  fall: number;
  /**
   * Extra width per unit of height below the eyes: 0.12 adds 0.06 at height 0.5 and 0.12 at height
   * 1. It also deepens the back.
   */
  flare: number;
  edge: HairTexture;
  knots?: readonly HairKnotName[];
  flow?: 'down' | 'back' | 'side';
  part?: number;
  /** Single locks from root to tip, written as "angle height distance thickness, …". */
  strands?: readonly string[];
  flying?: readonly string[];
  /**
   * Depth of the locks along the forehead. A value of 0.09 gives about 33 drawing units before
   * each lock's own factor; without it, styles with knots get a nearly even edge.
   */
  ragged?: number;
  /**
   * Suppresses the cap in front, while hair low at the back can remain. That is how `wisp` keeps a
   * rim of tufts.
   */
  isBald?: boolean;
  /**
   * Draws the cap as one flat tone mixed from hair and skin, without strands or locks.
   */
  isStubble?: boolean;
}

const at = (places: string) => parsePathPoints(places).map(([angle, height]): HeadSurfacePoint => [angle, height]);
/**
 * Hairline of short hair. It dips to `burns` in front of each ear, rises to -0.18 above it and
 * falls to 0.6 at the nape. A lower sideburn needs a larger `burns`, as heights grow downwards.
 * The angles in `front` should ascend and stay between -66 and 66 to fit the fixed points.
 */
const short = (front: string, burns = 0.14): HeadSurfacePoint[] => [
  [-180, 0.6],
  [-118, 0.5],
  [-104, 0.02],
  [-92, -0.18],
  [-84, burns],
  [-72, burns - 0.03],
  [-66, -0.2],
  ...at(front),
  [66, -0.2],
  [72, burns - 0.03],
  [84, burns],
  [92, -0.18],
  [104, 0.02],
  [118, 0.5],
  [180, 0.6],
];
/**
 * Hairline of hair that hangs beside the face down to `low`. The angle steps back from -58 to -60
 * so that the inner edge curves around the cheek; the right side mirrors it. Angles in `front`
 * belong between -60 and 60.
 */
const curtain = (low: number, front: string): HeadSurfacePoint[] => [
  [-180, low],
  [-66, low],
  [-58, low - 0.3],
  [-60, 0],
  ...at(front),
  [60, 0],
  [58, low - 0.3],
  [66, low],
  [180, low],
];
/**
 * Options in `more` are spread last, so they replace the defaults. A style that sets no fall
 * therefore counts as short.
 */
const hair = (
  line: HeadSurfacePoint[],
  [crown, sides, behind]: readonly [number, number, number],
  more: Partial<HairstyleShape> = {},
): HairstyleShape => ({
  line,
  crown,
  sides,
  behind,
  fall: 0.55,
  flare: 0,
  edge: 'smooth',
  ...more,
});

/**
 * Each front hairline is a list of "angle height" pairs from left to right, and a height nearer
 * -1.25 exposes more forehead: `receding` reaches -1.02 at 46 degrees, while `mop` hangs to -0.2
 * at 50. A single point at -1.2 moves the line almost to the crown, as the bald styles do. `veil`
 * passes a complete line instead of using a builder, so it has to include both ends at -180 and
 * 180. The `satisfies` check keeps the exact keys, which the name type needs.
 */
export const styles = {
  bald: hair(short('0 -1.2'), [0, -0.02, -0.02], { fall: 0.3, isBald: true }),
  crop: hair(short('-56 -0.56, -30 -0.66, 0 -0.68, 30 -0.66, 56 -0.56'), [0.05, 0.02, 0.06], { isStubble: true }),
  short: hair(short('-52 -0.5, -30 -0.74, -16 -0.82, 10 -0.72, 40 -0.66, 54 -0.52'), [0.19, 0.06, 0.08], {
    flow: 'side',
    part: -16,
  }),
  parted: hair(short('-56 -0.46, -34 -0.76, -26 -0.88, 0 -0.7, 34 -0.58, 56 -0.44'), [0.18, 0.06, 0.06], {
    flow: 'side',
    part: -26,
  }),
  slick: hair(short('-60 -0.5, -44 -0.82, -22 -0.78, 0 -0.7, 22 -0.78, 44 -0.82, 60 -0.5'), [0.1, 0.02, 0.06], {
    flow: 'back',
  }),
  receding: hair(short('-62 -0.6, -46 -1.02, -20 -0.92, 0 -0.78, 20 -0.92, 46 -1.02, 62 -0.6'), [0.06, 0.06, 0.06], {
    flow: 'back',
  }),
  quiff: hair(short('-54 -0.54, -30 -0.76, 10 -0.8, 40 -0.72, 54 -0.54'), [0.3, 0.02, 0.06], {
    edge: 'waves',
    flow: 'back',
  }),
  mop: hair(short('-50 -0.2, -26 -0.34, 0 -0.4, 26 -0.3, 50 -0.2'), [0.24, 0.16, 0.14], {
    edge: 'tufts',
    ragged: 0.09,
  }),
  tousled: hair(short('-52 -0.4, -24 -0.52, 8 -0.6, 38 -0.44, 54 -0.36'), [0.22, 0.1, 0.06], {
    edge: 'tufts',
    ragged: 0.07,
    flow: 'side',
    part: -10,
  }),
  spikes: hair(short('-52 -0.5, -26 -0.64, 0 -0.62, 26 -0.64, 54 -0.5'), [0.34, 0.06, 0.06], {
    edge: 'spikes',
    ragged: 0.04,
  }),
  curls: hair(short('-52 -0.4, -30 -0.54, 0 -0.56, 30 -0.54, 52 -0.4', -0.08), [0.24, 0.18, 0.16], {
    edge: 'curls',
    ragged: 0.05,
  }),
  afro: hair(short('-58 -0.4, -34 -0.62, 0 -0.66, 34 -0.62, 58 -0.4'), [0.48, 0.44, 0.36], {
    fall: 0.6,
    edge: 'coils',
  }),
  coils: hair(short('-56 -0.5, -34 -0.62, 0 -0.64, 34 -0.62, 56 -0.5'), [0.16, 0.08, 0.06], { edge: 'coils' }),
  bob: hair(curtain(0.84, '-50 -0.3, 0 -0.34, 50 -0.3'), [0.13, 0.12, 0.1], { fall: 0.86, flare: 0.06 }),
  sidebob: hair(curtain(0.78, '-56 -0.4, -30 -0.86, 0 -0.62, 40 -0.3'), [0.15, 0.13, 0.1], {
    fall: 0.8,
    flare: 0.1,
    flow: 'side',
    part: -30,
  }),
  wavybob: hair(curtain(0.8, '-52 -0.5, -8 -0.82, 8 -0.84, 52 -0.5'), [0.18, 0.2, 0.14], {
    fall: 0.9,
    flare: 0.14,
    edge: 'waves',
    flow: 'side',
    part: 0,
  }),
  shag: hair(curtain(0.72, '-50 -0.2, -10 -0.34, 20 -0.4, 50 -0.16'), [0.2, 0.16, 0.12], {
    fall: 0.95,
    flare: 0.1,
    edge: 'tufts',
    ragged: 0.1,
    flow: 'side',
    part: -8,
  }),
  long: hair(curtain(1.5, '-52 -0.5, -8 -0.86, 8 -0.88, 52 -0.5'), [0.13, 0.1, 0.1], {
    fall: 2.1,
    flare: 0.12,
    flow: 'side',
    part: 0,
  }),
  waves: hair(curtain(1.2, '-54 -0.5, -34 -0.84, 0 -0.7, 40 -0.46'), [0.2, 0.22, 0.16], {
    fall: 1.9,
    flare: 0.22,
    edge: 'waves',
    flow: 'side',
    part: -34,
  }),
  mane: hair(curtain(0.9, '-54 -0.44, -20 -0.7, 0 -0.72, 40 -0.5'), [0.34, 0.42, 0.3], {
    fall: 1.6,
    flare: 0.24,
    edge: 'curls',
    flow: 'side',
    part: -10,
  }),
  fringe: hair(curtain(1.4, '-52 -0.24, 0 -0.28, 52 -0.24'), [0.12, 0.08, 0.1], { fall: 2, flare: 0.04 }),
  veil: hair(
    at('-180 1.5, -66 1.5, -58 1.2, -60 0, -54 -0.5, -40 -0.9, -16 -0.6, 4 -0.1, 16 0.36, 30 0.9, 40 1.5, 180 1.5'),
    [0.12, 0.1, 0.1],
    { fall: 2, flare: 0.06, flow: 'side', part: -40 },
  ),
  swept: hair(short('-60 -0.5, -44 -0.8, -22 -0.76, 0 -0.64, 22 -0.76, 44 -0.8, 60 -0.5'), [0.1, 0.05, 0.1], {
    fall: 1.5,
    flare: 0.06,
    flow: 'back',
  }),
  up: hair(short('-56 -0.5, -34 -0.74, 0 -0.76, 34 -0.74, 56 -0.5', -0.12), [0.12, 0.04, 0.06], {
    knots: ['bun'],
    flow: 'back',
  }),
  top: hair(short('-56 -0.54, -34 -0.74, 0 -0.72, 34 -0.74, 56 -0.54', -0.12), [0.08, 0.02, 0.06], {
    knots: ['topknot'],
    flow: 'back',
  }),
  tail: hair(short('-56 -0.5, -34 -0.72, 0 -0.76, 34 -0.72, 56 -0.5', -0.12), [0.1, 0.03, 0.06], {
    knots: ['tail'],
    flow: 'back',
  }),
  buns: hair(short('-56 -0.46, -20 -0.72, 0 -0.84, 20 -0.72, 56 -0.46', -0.12), [0.08, 0.03, 0.06], {
    knots: ['buns'],
    flow: 'back',
  }),
  plait: hair(short('-56 -0.5, -34 -0.76, 0 -0.8, 34 -0.76, 56 -0.5', -0.12), [0.1, 0.04, 0.06], {
    knots: ['plait'],
    flow: 'back',
  }),
  plaited: hair(curtain(0.26, '-56 -0.44, -34 -0.7, 4 -0.92, 30 -0.74, 56 -0.44'), [0.1, 0.05, 0.06], {
    fall: 0.56,
    knots: ['plaits'],
    flow: 'side',
    part: 4,
  }),
  ropes: hair(curtain(0.7, '-56 -0.5, -30 -0.7, 0 -0.74, 30 -0.7, 56 -0.5'), [0.14, 0.1, 0.1], {
    fall: 0.9,
    knots: ['ropes'],
  }),
  scarf: hair(curtain(0.9, '-58 -0.5, -36 -0.78, 0 -0.84, 36 -0.78, 58 -0.5'), [0.1, 0.15, 0.14], { fall: 1.1 }),
  twin: hair(short('-52 -0.26, -24 -0.34, 0 -0.38, 26 -0.34, 52 -0.26', -0.12), [0.13, 0.05, 0.06], {
    knots: ['tails'],
  }),
  puffs: hair(short('-56 -0.46, -24 -0.7, 0 -0.78, 24 -0.7, 56 -0.46', -0.12), [0.06, 0.03, 0.06], {
    edge: 'coils',
    knots: ['puffs'],
    flow: 'back',
  }),
  mohawk: hair(short('-56 -0.54, -34 -0.62, 0 -0.66, 34 -0.62, 56 -0.54'), [0.02, 0.01, 0.06], {
    isStubble: true,
    knots: ['mohawk'],
  }),
  wisp: hair(short('0 -1.2'), [0, 0.14, 0.1], { fall: 0.5, edge: 'tufts', isBald: true }),
} satisfies Record<string, HairstyleShape>;
export type HairstyleName = keyof typeof styles;
