/**
 * The order of everything that floats above the screens, lowest first. What is asked from a layer lies above it: a
 * confirmation above the sheet that wants it, a step-up above the loading layer that covers the refused request.
 * A backdrop takes the number just below its layer's.
 */
export const LAYERS = {
  playerBar: 90,
  /** The now-playing screen. */
  player: 900,
  sheet: 999,
  /** The notification that slides in at the top. */
  banner: 1000,
  /** A sheet opened from a sheet, and one opened from that. */
  raisedSheet: 1100,
  topSheet: 1200,
  assistant: 2000,
  /** What somebody is told once, after they have come in. */
  notice: 2050,
  selection: 2100,
  balance: 2200,
  confirmation: 2300,
  loading: 2400,
  /** Sign-in, the second factor and other step-ups. */
  auth: 2500,
  /** The human check, the age check, the terms. */
  gate: 2600,
  alert: 2700,
  /** Snackbar and toast. */
  message: 2800,
  /** The biometric lock hides all of the above. */
  lock: 2900,
} as const;

export type Layer = keyof typeof LAYERS;
