export const PRESET_DICE = ['d4', 'd6', 'd8', 'd10', 'd12'] as const;
export type PresetDie = (typeof PRESET_DICE)[number];

/** What stands on the sides of a die, the largest side first. The models are made by these tables. */
export interface FaceTable {
  /** The value that a side shows when it is turned to its reading position. */
  numbers: readonly number[];
  /** Degrees by which the number stands turned against the picture on the side, counter-clockwise. */
  rots: readonly number[];
  /** Read at the corner that points up: the side of a value is the one that lies below. */
  invert?: boolean;
}

export const FACE_TABLES: Readonly<Record<PresetDie, FaceTable>> = {
  d4: { numbers: [2, 3, 4, 1], rots: [-39, 30, -35, -36], invert: true },
  d6: { numbers: [5, 6, 2, 3, 1, 4], rots: [90, 0, 0, 0, 90, 270] },
  d8: { numbers: [1, 6, 4, 8, 3, 7, 2, 5], rots: [0, 0, 0, 0, 180, 180, 180, 180] },
  d10: { numbers: [1, 9, 2, 8, 6, 10, 7, 5, 3, 4], rots: [0, 0, 180, 180, 180, 180, 0, 0, 0, 180] },
  d12: {
    numbers: [11, 7, 6, 5, 8, 2, 12, 1, 9, 3, 10, 4],
    rots: [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 180],
  },
};
