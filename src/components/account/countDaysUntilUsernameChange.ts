/**
 * Counts the days, rounded up, until thirty have passed since a username change.
 */
const DAY_MS = 24 * 3600_000;
const REST_MS = 30 * DAY_MS;

export function countDaysUntilUsernameChange(changedAt: string | null | undefined, now: number) {
  if (!changedAt) return 0;
  // A change 29.5 days ago leaves half a day, which rounds up to 1; after thirty days the result
  // stays at 0. An unreadable date gives NaN, which `|| 0` turns into no wait.
  return Math.max(0, Math.ceil((Date.parse(changedAt) + REST_MS - now) / DAY_MS)) || 0;
}
