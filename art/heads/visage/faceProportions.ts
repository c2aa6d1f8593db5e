/** In all proportions, 1 is average. */
export interface FaceProportions {
  skull: number;
  cheeks: number;
  jaw: number;
  chin: number;
  long: number;
  brow: number;
  /**
   * Centres on 0 rather than 1: the table below runs from -0.02 to 0.14.
   */
  jut: number;
  /**
   * This and the next three may be missing, so a reader needs a fallback value for each.
   */
  bone?: number;
  /**
   * May be negative: round has -0.7 and gaunt has 2.
   */
  hollow?: number;
  jowl?: number;
  high?: number;
  nose: {
    root: number;
    /**
     * Positive for a raised bridge such as beak at 0.16, negative for a dip such as snub at -0.07,
     * and 0 for a straight line.
     */
    out: number;
    hump: number;
    tip: number;
    wide: number;
    wings: number;
  };
  /** Degrees: 0 faces the viewer, 90 looks to the right. */
  turn: number;
  nod: number;
}

/**
 * Leaves out what a face shape does not decide, so an entry that sets brow, nose, turn or nod is
 * rejected by the compiler.
 */
type Shape = Omit<FaceProportions, 'brow' | 'nose' | 'turn' | 'nod'>;

/**
 * Using satisfies checks the entries yet keeps their keys as literal types, from which
 * FaceShapeName is derived; a Record annotation would widen it to string. Only heavy sets high,
 * and no entry sets jowl.
 */
export const faceShapes = {
  oval: { skull: 0.98, cheeks: 1, jaw: 0.98, chin: 0.95, long: 1.03, jut: 0.04, bone: 1, hollow: 0.5 },
  round: { skull: 1.02, cheeks: 1.16, jaw: 1.2, chin: 1.3, long: 0.88, jut: 0, bone: 0.6, hollow: -0.7 },
  square: { skull: 0.98, cheeks: 1, jaw: 1.2, chin: 1.55, long: 1, jut: 0.07, bone: 1, hollow: 0.3 },
  long: { skull: 0.86, cheeks: 0.86, jaw: 0.92, chin: 1.1, long: 1.26, jut: 0.06, bone: 0.8, hollow: 0.7 },
  heart: { skull: 1.07, cheeks: 1, jaw: 0.78, chin: 0.62, long: 0.98, jut: 0.05, bone: 1.3, hollow: 0.4 },
  heavy: { skull: 0.86, cheeks: 1.16, jaw: 1.42, chin: 1.75, long: 1.04, jut: 0, bone: 0.2, hollow: -0.4, high: 0.92 },
  gaunt: { skull: 0.98, cheeks: 0.9, jaw: 0.78, chin: 0.95, long: 1.2, jut: 0.08, bone: 2, hollow: 2 },
  lantern: { skull: 0.84, cheeks: 0.9, jaw: 1.12, chin: 1.7, long: 1.24, jut: 0.14, bone: 0.9, hollow: 0.9 },
  small: { skull: 1.06, cheeks: 1.1, jaw: 1.02, chin: 0.9, long: 0.79, jut: -0.02, bone: 0.4, hollow: -0.6 },
  diamond: { skull: 0.9, cheeks: 1.06, jaw: 0.82, chin: 0.78, long: 1.08, jut: 0.06, bone: 1.8, hollow: 1 },
  fair: { skull: 0.97, cheeks: 0.98, jaw: 0.88, chin: 0.78, long: 1.05, jut: 0.05, bone: 1.3, hollow: 0.75 },
  noble: { skull: 0.94, cheeks: 0.96, jaw: 1.04, chin: 1.12, long: 1.12, jut: 0.08, bone: 1.4, hollow: 1 },
} satisfies Record<string, Shape>;
export type FaceShapeName = keyof typeof faceShapes;

/**
 * Every entry must give all six numbers, as none is optional. The nose names used in
 * characters.ts, potato and beak, are keys of this table.
 */
export const noseShapes = {
  straight: { root: 0.06, out: 0.3, hump: 0, tip: 0.4, wide: 0.15, wings: 0.15 },
  button: { root: -0.02, out: 0.2, hump: -0.03, tip: 0.32, wide: 0.16, wings: 0.13 },
  snub: { root: 0, out: 0.3, hump: -0.07, tip: 0.31, wide: 0.15, wings: 0.15 },
  hooked: { root: 0.15, out: 0.45, hump: 0.13, tip: 0.47, wide: 0.15, wings: 0.15 },
  broad: { root: 0.02, out: 0.28, hump: 0, tip: 0.4, wide: 0.22, wings: 0.24 },
  bulb: { root: 0.02, out: 0.47, hump: -0.05, tip: 0.42, wide: 0.22, wings: 0.2 },
  pointed: { root: 0.08, out: 0.46, hump: 0, tip: 0.41, wide: 0.12, wings: 0.12 },
  long: { root: 0.1, out: 0.42, hump: 0.03, tip: 0.52, wide: 0.14, wings: 0.14 },
  flat: { root: -0.01, out: 0.18, hump: 0, tip: 0.38, wide: 0.19, wings: 0.19 },
  potato: { root: 0.05, out: 0.56, hump: -0.03, tip: 0.36, wide: 0.26, wings: 0.24 },
  beak: { root: 0.14, out: 0.62, hump: 0.16, tip: 0.48, wide: 0.13, wings: 0.14 },
  fine: { root: 0.05, out: 0.25, hump: -0.01, tip: 0.37, wide: 0.13, wings: 0.12 },
  roman: { root: 0.11, out: 0.32, hump: 0.04, tip: 0.42, wide: 0.135, wings: 0.135 },
} satisfies Record<string, FaceProportions['nose']>;
/**
 * Follows the table, so a new nose becomes a valid name as soon as it is added there.
 */
export type NoseShapeName = keyof typeof noseShapes;
