/** Credits, as they are shown. */
export const ASSISTANT_REWARD = 5;

const WEEK_MS = 7 * 24 * 3600_000;
/** Weeks turn over on Mondays; the first of January 1970 was a Thursday. */
export const week = (now = Date.now()) => `week ${Math.floor((now + WEEK_MS * (3 / 7)) / WEEK_MS)}`;
