/** Moments at which a picture of a video shows lightning, as shares of the time for which it is visible. */
export const LIGHTNING_AT = [0, 0.43, 0.72];
export const LIGHTNING_LASTS = 0.045;
