export const PRESET_DIE_TYPES = ['d4', 'd6', 'd8', 'd10', 'd12'] as const;
export type PresetDieType = (typeof PRESET_DIE_TYPES)[number];

/** The numbers on the sides of a die, largest side first. The tables must match the 3D models. */
export interface DieFaceNumbering {
  /** The value that is rolled when this side is turned to the camera. */
  numbers: readonly number[];
  /** Rotation of each number relative to the side's texture, in degrees counter-clockwise. */
  rots: readonly number[];
  /** The value is read at the top corner (d4), so its side is at the bottom. */
  invert?: boolean;
}

export const DIE_FACE_NUMBERINGS: Readonly<Record<PresetDieType, DieFaceNumbering>> = {
  d4: { numbers: [2, 3, 4, 1], rots: [-39, 30, -35, -36], invert: true },
  d6: { numbers: [5, 6, 2, 3, 1, 4], rots: [90, 0, 0, 0, 90, 270] },
  d8: { numbers: [1, 6, 4, 8, 3, 7, 2, 5], rots: [0, 0, 0, 0, 180, 180, 180, 180] },
  d10: { numbers: [1, 9, 2, 8, 6, 10, 7, 5, 3, 4], rots: [0, 0, 180, 180, 180, 180, 0, 0, 0, 180] },
  d12: {
    numbers: [11, 7, 6, 5, 8, 2, 12, 1, 9, 3, 10, 4],
    rots: [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 180],
  },
};
