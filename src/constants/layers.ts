/**
 * Values of `zIndex` for everything above the screens. A dialog must be above the layer that opens it. Backdrops use
 * the number just below their layer.
 */
export const LAYER_Z_INDEXES = {
  playerBar: 90,
  player: 900,
  sheet: 999,
  banner: 1000,
  /** `raisedSheet` is for sheets opened from another sheet, `topSheet` for sheets opened from a raised one. */
  raisedSheet: 1100,
  topSheet: 1200,
  assistant: 2000,
  notice: 2050,
  selection: 2100,
  balance: 2200,
  confirmation: 2300,
  loading: 2400,
  auth: 2500,
  /** Bot check, age check and terms of use. */
  gate: 2600,
  alert: 2700,
  message: 2800,
  /** The biometric lock must cover everything else. */
  lock: 2900,
} as const;

export type LayerName = keyof typeof LAYER_Z_INDEXES;
