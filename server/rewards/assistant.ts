/** In credits as the user sees them. */
export const ASSISTANT_REWARD_CREDITS = 5;

const WEEK_MS = 7 * 24 * 3600_000;
/** Weeks start on Mondays, but day 0 of Unix time was a Thursday. */
export const getWeekKey = (now = Date.now()) => `week ${Math.floor((now + WEEK_MS * (3 / 7)) / WEEK_MS)}`;
