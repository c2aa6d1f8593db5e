/*
 * Maps each feeling to the eyelids, lips, brows and extras that show it. The table is the single
 * source: the names of feelings are derived from its keys, and the drawing code looks up a feeling
 * here and passes the parts on to the eyes, brows and mouth. Optional fields that an entry leaves
 * out mean that the extra is not drawn or that a default applies.
 */
import type { EyelidState } from './eyes';

export type LipShape =
  | 'smile'
  | 'grin'
  | 'laugh'
  | 'smirk'
  | 'line'
  | 'small'
  | 'round'
  | 'wave'
  | 'frown'
  | 'wail'
  | 'shout'
  | 'pout'
  | 'gum';

export interface FacialExpression {
  lids: EyelidState;
  /** Opening of the eyes; 1 is unchanged. */
  open?: number;
  lips: LipShape;
  /**
   * Positive tilt raises the end of the brow near the nose and lowers the outer end; lift moves
   * the whole brow up. Anger, with -34, puts the inner end 17 lower and the outer end 17 higher.
   */
  brow: readonly [tilt: number, lift: number];
  /** Direction of the gaze, from -1 to 1, across and down. */
  gaze?: readonly [number, number];
  tears?: boolean;
  sweat?: boolean;
  bags?: boolean;
  blush?: boolean;
}

/**
 * `satisfies` checks every entry but keeps the literal keys, which `Feeling` needs; a plain type
 * annotation would widen them to `string`.
 */
export const expressionByFeeling = {
  smile: { lids: 'open', lips: 'smile', brow: [0, 4] },
  laugh: { lids: 'glad', lips: 'laugh', brow: [4, 16], blush: true },
  smirk: { lids: 'half', lips: 'smirk', brow: [-12, 2] },
  calm: { lids: 'open', lips: 'line', brow: [0, 0] },
  thinking: { lids: 'open', lips: 'small', brow: [4, 12], gaze: [0.5, -0.8] },
  surprise: { lids: 'wide', lips: 'round', brow: [6, 40] },
  worry: { lids: 'open', lips: 'wave', brow: [30, 14], sweat: true },
  anger: { lids: 'slit', lips: 'frown', brow: [-34, -22] },
  sorrow: { lids: 'half', lips: 'frown', brow: [32, 6], gaze: [0, 0.7] },
  wink: { lids: 'wink', lips: 'grin', brow: [0, 10] },
  fear: { lids: 'wide', lips: 'wail', brow: [36, 32], sweat: true },
  crying: { lids: 'half', lips: 'wail', brow: [36, 8], tears: true },
  tired: { lids: 'half', lips: 'line', brow: [14, -2], bags: true, gaze: [0, 0.5] },
  tiredsmile: { lids: 'half', lips: 'smile', brow: [12, 0], bags: true, gaze: [0, 0.4] },
  bored: { lids: 'half', lips: 'pout', brow: [0, -6], gaze: [-0.7, 0.1] },
  proud: { lids: 'shut', lips: 'grin', brow: [-4, 20], blush: true },
  grin: { lids: 'open', lips: 'grin', brow: [0, 12], blush: true },
  asleep: { lids: 'shut', lips: 'small', brow: [4, 0] },
  shout: { lids: 'slit', lips: 'shout', brow: [-34, -18] },
  gum: { lids: 'open', lips: 'gum', brow: [0, 14] },
  sing: { lids: 'shut', lips: 'laugh', brow: [12, 16] },
} satisfies Record<string, FacialExpression>;

export type Feeling = keyof typeof expressionByFeeling;
