import type { CheckInStatus } from '@/types/wallet';

export interface CheckInDay {
  /** Number of the day in the whole streak, which may be longer than this week. */
  day: number;
  reward: number;
  claimed: boolean;
  isToday: boolean;
}

const DAYS = 7;
const RESET_HOUR_UTC = 16;
const DAY_MS = 24 * 3600_000;

/** Daily reward in credits. */
export const checkInRewardOfDay = (day: number) => (day <= 4 ? 1 : 2);

export function listCheckInWeek({
  currentStreak = 0,
  hasCheckedInToday = false,
}: Partial<CheckInStatus>): CheckInDay[] {
  const newest = hasCheckedInToday ? currentStreak - 1 : currentStreak;
  const first = Math.floor(newest / DAYS) * DAYS + 1;
  return Array.from({ length: DAYS }, (_, i) => {
    const day = first + i;
    return {
      day,
      reward: checkInRewardOfDay(day),
      claimed: day <= currentStreak,
      isToday: !hasCheckedInToday && day === currentStreak + 1,
    };
  });
}

export function nextCheckInResetTime(now: number) {
  const today = new Date(now).setUTCHours(RESET_HOUR_UTC, 0, 0, 0);
  return today > now ? today : today + DAY_MS;
}

/** For example "5h 3m 9s", without leading zero units. */
export function formatCountdown(ms: number) {
  const all = Math.max(0, Math.floor(ms / 1000));
  const [hours, minutes, seconds] = [Math.floor(all / 3600), Math.floor((all % 3600) / 60), all % 60];
  return [hours > 0 && `${hours}h`, (hours > 0 || minutes > 0) && `${minutes}m`, `${seconds}s`]
    .filter(Boolean)
    .join(' ');
}
