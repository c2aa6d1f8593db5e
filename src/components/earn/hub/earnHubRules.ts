/*
 * Turns raw earn statuses and leaderboard entries into the texts and numbers shown on the hub. The
 * functions are pure and accept incomplete input, because the screen calls them while data is
 * still loading or after a request has failed. Translation is passed in as a function, so nothing
 * here depends on React.
 */
import { MAX_BADGE_COUNT } from '@/constants/lists';
import { parseAmount } from '@/helpers/text/decimal';
import { checkInRewardOfDay } from '@/helpers/wallet/checkInWeek';
import type { AdWatchStatus } from '@/types/earn';
import type { LeaderboardEntry } from '@/types/leaderboard';
import type { CheckInStatus } from '@/types/wallet';

/**
 * Returns undefined for zero, negative and missing counts, which leaves the card without a badge.
 * With a maximum of 99, a count of 99 gives "99" and 150 gives "99+".
 */
export const formatBadgeCount = (count = 0) =>
  count > MAX_BADGE_COUNT ? `${MAX_BADGE_COUNT}+` : count > 0 ? String(count) : undefined;

/** Waiting time such as "2h 5m", rounded up to whole minutes. */
export function formatWaitingTime(seconds = 0) {
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.max(1, Math.floor((seconds % 3600) / 60));
  return hours > 0 ? `${hours}h ${minutes}m` : `${minutes}m`;
}

type Translate = (key: string, values?: Record<string, unknown>) => string;

/**
 * The cooldown text needs an explicit false: an unknown canWatchAd, as in the empty status of a
 * visitor, falls through to the later cases. A missing or zero limit gives the general subtitle,
 * while a limit of 5 with 3 remaining fills both numbers into the text.
 */
export function formatAdStatus({ canWatchAd, secondsUntilNextAd, limit, remainingAds }: AdWatchStatus, t: Translate) {
  if (canWatchAd === false) return t('earnHub.adsCooldown', { time: formatWaitingTime(secondsUntilNextAd) });
  return limit ? t('earnHub.adsRemaining', { remaining: remainingAds, limit }) : t('earnHub.adsSubtitle');
}

/**
 * After today's check-in the day is the current streak, before it the day that comes next. A
 * missing or zero day becomes 1, so an empty status shows the first day's reward.
 */
export const getCheckInReward = ({ hasCheckedInToday, todayCheckIn, actualNextDay }: Partial<CheckInStatus>) =>
  checkInRewardOfDay((hasCheckedInToday ? todayCheckIn?.streak : actualNextDay) || 1);

/**
 * Turns an amount that cannot be parsed into 0, so one bad entry does not spoil the sum it is
 * added to.
 */
const amountOf = (value: Parameters<typeof parseAmount>[0]) => parseAmount(value) || 0;

/** Top three with their earnings in dollars. Referral boards include bonuses for friends' first purchases. */
export const listTopThreeEarners = (rankings: readonly LeaderboardEntry[], isOfReferrers: boolean) =>
  rankings.slice(0, 3).map(({ user, amount, firstPurchaseBonus }) => ({
    id: user?._id,
    username: user?.username,
    cover: user?.cover,
    value: amountOf(amount) + (isOfReferrers ? amountOf(firstPurchaseBonus) : 0),
  }));
/**
 * Derived from the function's result, so the entries expected by FeaturedCard follow any change
 * made there.
 */
export type TopEarner = ReturnType<typeof listTopThreeEarners>[number];
