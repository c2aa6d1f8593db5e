/*
 * Gives users a daily reward that depends on how many days in a row they have checked in. Both
 * routes rely on `statusOf`, which derives the streak from the newest check-in alone. The PUT then
 * stores a row for today, and that row makes a second claim fail.
 */
import { MANA_MULTIPLIER } from '@/constants/money';
import { checkInRewardOfDay } from '@/helpers/wallet/checkInWeek';
import type { CheckInStatus } from '@/types/wallet';
import { defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { flag } from '../../kit/shape';
import type { Store } from '../collections';
import { subtractReservedCredit } from '../users/balance';
import { credit } from '../users/ledger';
import type { User } from '../users/types';

/** In credits as the user sees them. Users with more free credit than this get no daily reward. */
const FREE_BALANCE_LIMIT = 5000;
const DAY_MS = 24 * 3600_000;
/** Days start at 16:00 UTC. */
const today = () => Math.floor((Date.now() + 8 * 3600_000) / DAY_MS);

export const dailyCheckin = defineApiArea(({ get, put }) => {
  get('dailyCheckin', ({ user, store }) => statusOf(store, user));

  put('dailyCheckin', { body: { acceptNoReward: flag } }, ({ body, user, store }) => {
    const { hasCheckedInToday, actualNextDay: streak = 1, freeBalanceLimitReached } = statusOf(store, user);
    if (hasCheckedInToday) throw badRequest('You have already claimed today’s reward.');
    const rewardForfeited = Boolean(freeBalanceLimitReached);
    // The client has to agree explicitly to a check-in without a reward.
    if (rewardForfeited && !body.acceptNoReward) throw badRequest('Your balance is full, so you get no reward today.');
    const reward = rewardForfeited ? 0 : checkInRewardOfDay(streak);
    // Also stored when there is no reward, so that the streak goes on.
    store.checkIns.add({ _userId: user._id, day: today(), streak });
    // The reward is in credits as shown, while the ledger uses the smaller unit that `statusOf`
    // multiplies for its comparison.
    if (reward) credit(store, user._id, 'free', reward / MANA_MULTIPLIER, 'checkin');
    return { rewardForfeited, checkIn: { streak } };
  });
});

function statusOf(store: Store, user: User): CheckInStatus {
  const [last] = store.checkIns.where({ _userId: user._id }, { newest: true, limit: 1 });
  const isToday = last?.day === today();
  // A streak lives on if the last check-in was today or yesterday. After day 100 with a streak of
  // 4, day 101 continues with 5, but on day 102 it starts again at 1.
  const currentStreak = last && last.day >= today() - 1 ? last.streak : 0;
  return {
    hasCheckedInToday: isToday,
    currentStreak,
    freeBalanceLimitReached: subtractReservedCredit(user, 'free') * MANA_MULTIPLIER >= FREE_BALANCE_LIMIT,
    freeBalanceLimit: FREE_BALANCE_LIMIT,
    ...(isToday && { todayCheckIn: { streak: currentStreak } }),
    actualNextDay: currentStreak + 1,
  };
}
