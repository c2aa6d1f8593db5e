const DAY_MS = 24 * 3600_000;
const REST_MS = 30 * DAY_MS;

/** For how many more days a user name stays as it is: it can be changed once in thirty. */
export function daysLocked(changedAt: string | null | undefined, now: number) {
  if (!changedAt) return 0;
  return Math.max(0, Math.ceil((Date.parse(changedAt) + REST_MS - now) / DAY_MS)) || 0;
}
