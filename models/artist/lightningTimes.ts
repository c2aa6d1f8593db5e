/** Moments at which a picture of a video shows lightning, as shares of the time for which it is visible. */
export const LIGHTNING_START_TIMES = [0, 0.43, 0.72];
export const LIGHTNING_DURATION = 0.045;
