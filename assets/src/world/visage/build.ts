/** How a face is built, and how it is turned. 1 is what most people have. */
export interface Build {
  skull: number;
  cheeks: number;
  jaw: number;
  chin: number;
  /** How far the chin is from the eyes. */
  long: number;
  /** How far brow and chin stand out. */
  brow: number;
  jut: number;
  nose: {
    /** Between the eyes, and at the tip; a hump lies between. */
    root: number;
    out: number;
    hump: number;
    /** How low the tip is, and how broad everything. */
    tip: number;
    wide: number;
    /** From wing to wing. */
    wings: number;
  };
  /** Degrees: 0 looks at you, 90 to the right. */
  turn: number;
  /** Degrees by which it looks down. */
  nod: number;
}

type Shape = Pick<Build, 'skull' | 'cheeks' | 'jaw' | 'chin' | 'long' | 'jut'>;

export const shapes = {
  oval: { skull: 1, cheeks: 1, jaw: 1, chin: 1, long: 1, jut: 0.03 },
  round: { skull: 1.02, cheeks: 1.1, jaw: 1.16, chin: 1.25, long: 0.9, jut: 0 },
  square: { skull: 1, cheeks: 1.02, jaw: 1.28, chin: 1.6, long: 0.98, jut: 0.05 },
  long: { skull: 0.9, cheeks: 0.9, jaw: 0.98, chin: 1.15, long: 1.2, jut: 0.05 },
  heart: { skull: 1.05, cheeks: 1.02, jaw: 0.84, chin: 0.7, long: 0.98, jut: 0.03 },
  heavy: { skull: 0.92, cheeks: 1.14, jaw: 1.42, chin: 1.72, long: 1.02, jut: 0 },
  gaunt: { skull: 0.98, cheeks: 0.9, jaw: 0.82, chin: 1, long: 1.16, jut: 0.06 },
  lantern: { skull: 0.9, cheeks: 0.94, jaw: 1.18, chin: 1.6, long: 1.18, jut: 0.1 },
  small: { skull: 1.05, cheeks: 1.08, jaw: 1.02, chin: 0.95, long: 0.8, jut: -0.02 },
  diamond: { skull: 0.9, cheeks: 1.08, jaw: 0.88, chin: 0.8, long: 1.04, jut: 0.04 },
} satisfies Record<string, Shape>;
export type ShapeName = keyof typeof shapes;

export const noses = {
  straight: { root: 0.06, out: 0.3, hump: 0, tip: 0.4, wide: 0.15, wings: 0.15 },
  button: { root: -0.02, out: 0.2, hump: -0.03, tip: 0.32, wide: 0.16, wings: 0.13 },
  snub: { root: 0, out: 0.3, hump: -0.07, tip: 0.31, wide: 0.15, wings: 0.15 },
  hooked: { root: 0.14, out: 0.38, hump: 0.12, tip: 0.46, wide: 0.15, wings: 0.15 },
  broad: { root: 0.02, out: 0.28, hump: 0, tip: 0.4, wide: 0.22, wings: 0.24 },
  bulb: { root: 0.02, out: 0.42, hump: -0.05, tip: 0.42, wide: 0.22, wings: 0.2 },
  pointed: { root: 0.08, out: 0.46, hump: 0, tip: 0.41, wide: 0.12, wings: 0.12 },
  long: { root: 0.1, out: 0.38, hump: 0.02, tip: 0.52, wide: 0.14, wings: 0.14 },
  flat: { root: -0.01, out: 0.18, hump: 0, tip: 0.38, wide: 0.19, wings: 0.19 },
  potato: { root: 0.05, out: 0.56, hump: -0.03, tip: 0.36, wide: 0.26, wings: 0.24 },
  beak: { root: 0.14, out: 0.62, hump: 0.16, tip: 0.48, wide: 0.13, wings: 0.14 },
} satisfies Record<string, Build['nose']>;
export type NoseName = keyof typeof noses;
