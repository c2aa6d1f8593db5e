import type { Spot } from './solid';

export type Edge = 'smooth' | 'waves' | 'curls' | 'coils' | 'spikes' | 'tufts';
export type Knot = 'bun' | 'topknot' | 'buns' | 'tail' | 'plait' | 'plaits' | 'mohawk' | 'quiff' | 'puffs' | 'pencil';

export interface Style {
  /** Where hair begins: degrees around the head (0 is the middle of the face), and heights from the crown to the chin. */
  line: readonly Spot[];
  /** How thick it lies on the crown, at the sides and behind. */
  crown: number;
  sides: number;
  behind: number;
  /** How low it falls behind, and how far it spreads there. */
  fall: number;
  flare: number;
  edge: Edge;
  knots?: readonly Knot[];
  /** How ragged a fringe is. */
  ragged?: number;
  /** Nothing on top. */
  isBald?: boolean;
  /** So short that skin shows through. */
  isStubble?: boolean;
}

/** Around the ears and down to the neck, from one temple to the other; `at` is how high the forehead is. */
const short = (...front: Spot[]): Spot[] => [
  [-180, 0.6],
  [-118, 0.5],
  [-104, 0.02],
  [-92, -0.18],
  [-84, 0.16],
  [-72, 0.12],
  [-66, -0.2],
  ...front,
  [66, -0.2],
  [72, 0.12],
  [84, 0.16],
  [92, -0.18],
  [104, 0.02],
  [118, 0.5],
  [180, 0.6],
];
/** Over the ears, down to `low`. */
const curtain = (low: number, ...front: Spot[]): Spot[] => [
  [-180, low],
  [-66, low],
  [-58, low - 0.3],
  [-60, 0],
  ...front,
  [60, 0],
  [58, low - 0.3],
  [66, low],
  [180, low],
];
const base = { crown: 0.1, sides: 0.06, behind: 0.06, fall: 0.55, flare: 0, edge: 'smooth' as Edge };

export const styles = {
  bald: { ...base, crown: 0, sides: -0.02, behind: -0.02, fall: 0.3, line: short([0, -1.2]), isBald: true },
  crop: { ...base, crown: 0.05, sides: 0.02, line: short([-56, -0.56], [-30, -0.66], [0, -0.68], [30, -0.66], [56, -0.56]), isStubble: true },
  short: { ...base, line: short([-52, -0.5], [-30, -0.6], [10, -0.66], [40, -0.62], [54, -0.5]) },
  parted: { ...base, crown: 0.15, line: short([-56, -0.42], [-34, -0.72], [-26, -0.84], [0, -0.66], [34, -0.5], [56, -0.36]) },
  slick: { ...base, crown: 0.07, sides: 0.02, line: short([-60, -0.5], [-44, -0.8], [-22, -0.74], [0, -0.64], [22, -0.74], [44, -0.8], [60, -0.5]) },
  receding: { ...base, crown: 0.06, line: short([-62, -0.6], [-46, -1.02], [-20, -0.92], [0, -0.78], [20, -0.92], [46, -1.02], [62, -0.6]) },
  quiff: { ...base, crown: 0.24, sides: 0.02, line: short([-54, -0.54], [-30, -0.66], [10, -0.7], [40, -0.62], [54, -0.52]), edge: 'waves' },
  mop: { ...base, crown: 0.24, sides: 0.16, behind: 0.14, line: short([-50, -0.2], [-26, -0.34], [0, -0.4], [26, -0.3], [50, -0.2]), edge: 'tufts', ragged: 0.09 },
  tousled: { ...base, crown: 0.22, sides: 0.1, line: short([-52, -0.4], [-24, -0.52], [8, -0.6], [38, -0.44], [54, -0.36]), edge: 'spikes', ragged: 0.07 },
  spikes: { ...base, crown: 0.34, sides: 0.06, line: short([-52, -0.5], [-26, -0.64], [0, -0.62], [26, -0.64], [54, -0.5]), edge: 'spikes', ragged: 0.04 },
  curls: { ...base, crown: 0.24, sides: 0.18, behind: 0.16, line: short([-52, -0.4], [-30, -0.54], [0, -0.56], [30, -0.54], [52, -0.4]), edge: 'curls', ragged: 0.05 },
  afro: { ...base, crown: 0.48, sides: 0.44, behind: 0.36, fall: 0.6, line: short([-58, -0.4], [-34, -0.62], [0, -0.66], [34, -0.62], [58, -0.4]), edge: 'coils' },
  coils: { ...base, crown: 0.16, sides: 0.08, line: short([-56, -0.5], [-34, -0.62], [0, -0.64], [34, -0.62], [56, -0.5]), edge: 'coils' },
  flat: { ...base, crown: 0.22, sides: 0, line: short([-56, -0.58], [-36, -0.64], [0, -0.66], [36, -0.64], [56, -0.58]) },
  bob: { ...base, crown: 0.13, sides: 0.12, behind: 0.1, fall: 0.86, flare: 0.06, line: curtain(0.84, [-50, -0.3], [0, -0.34], [50, -0.3]) },
  sidebob: { ...base, crown: 0.15, sides: 0.13, behind: 0.1, fall: 0.8, flare: 0.1, line: curtain(0.78, [-56, -0.4], [-30, -0.86], [0, -0.62], [40, -0.3]) },
  wavybob: { ...base, crown: 0.18, sides: 0.2, behind: 0.14, fall: 0.9, flare: 0.14, edge: 'waves', line: curtain(0.8, [-52, -0.5], [-8, -0.82], [8, -0.84], [52, -0.5]) },
  shag: { ...base, crown: 0.2, sides: 0.16, behind: 0.12, fall: 0.95, flare: 0.1, edge: 'tufts', ragged: 0.1, line: curtain(0.72, [-50, -0.2], [-10, -0.34], [20, -0.4], [50, -0.16]) },
  long: { ...base, crown: 0.13, sides: 0.1, behind: 0.1, fall: 2.1, flare: 0.12, line: curtain(1.5, [-52, -0.5], [-8, -0.86], [8, -0.88], [52, -0.5]) },
  waves: { ...base, crown: 0.2, sides: 0.22, behind: 0.16, fall: 1.9, flare: 0.22, edge: 'waves', line: curtain(1.2, [-54, -0.5], [-34, -0.84], [0, -0.7], [40, -0.46]) },
  mane: { ...base, crown: 0.34, sides: 0.42, behind: 0.3, fall: 1.6, flare: 0.24, edge: 'curls', line: curtain(0.9, [-54, -0.44], [-20, -0.7], [0, -0.72], [40, -0.5]) },
  fringe: { ...base, crown: 0.12, sides: 0.08, behind: 0.1, fall: 2, flare: 0.04, line: curtain(1.4, [-52, -0.24], [0, -0.28], [52, -0.24]) },
  veil: { ...base, crown: 0.12, sides: 0.1, behind: 0.1, fall: 2, flare: 0.06, line: [[-180, 1.5], [-66, 1.5], [-58, 1.2], [-60, 0], [-54, -0.5], [-40, -0.9], [-16, -0.6], [4, -0.1], [16, 0.36], [30, 0.9], [40, 1.5], [180, 1.5]] },
  swept: { ...base, crown: 0.1, sides: 0.05, behind: 0.1, fall: 1.5, flare: 0.06, line: short([-60, -0.5], [-44, -0.8], [-22, -0.76], [0, -0.64], [22, -0.76], [44, -0.8], [60, -0.5]) },
  up: { ...base, crown: 0.12, sides: 0.04, line: short([-56, -0.5], [-34, -0.74], [0, -0.76], [34, -0.74], [56, -0.5]), knots: ['bun'] },
  top: { ...base, crown: 0.08, sides: 0.02, line: short([-56, -0.54], [-34, -0.74], [0, -0.72], [34, -0.74], [56, -0.54]), knots: ['topknot'] },
  tail: { ...base, crown: 0.1, sides: 0.03, line: short([-56, -0.5], [-34, -0.72], [0, -0.76], [34, -0.72], [56, -0.5]), knots: ['tail'] },
  buns: { ...base, crown: 0.08, sides: 0.03, line: short([-56, -0.46], [-20, -0.72], [0, -0.84], [20, -0.72], [56, -0.46]), knots: ['buns'] },
  plaits: { ...base, crown: 0.1, sides: 0.06, line: short([-56, -0.3], [-20, -0.5], [0, -0.44], [30, -0.38], [56, -0.28]), ragged: 0.05, knots: ['plaits'] },
  plait: { ...base, crown: 0.1, sides: 0.04, line: short([-56, -0.5], [-34, -0.76], [0, -0.8], [34, -0.76], [56, -0.5]), knots: ['plait'] },
  puffs: { ...base, crown: 0.06, sides: 0.03, line: short([-56, -0.46], [-24, -0.7], [0, -0.78], [24, -0.7], [56, -0.46]), edge: 'coils', knots: ['puffs'] },
  mohawk: { ...base, crown: 0.02, sides: 0.01, line: short([-56, -0.54], [-34, -0.62], [0, -0.66], [34, -0.62], [56, -0.54]), isStubble: true, knots: ['mohawk'] },
  wisp: { ...base, crown: 0, sides: 0.14, behind: 0.1, fall: 0.5, line: short([0, -1.2]), edge: 'tufts', isBald: true },
} satisfies Record<string, Style>;
export type StyleName = keyof typeof styles;
