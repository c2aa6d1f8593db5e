/*
 * Tracks the daily check-in of the current user and claims its reward. The server's status is the
 * source for the week, the streak and the countdown, so it is loaded at the start, after each
 * claim and when the day resets. A press on a day passes several checks before it leads to a
 * claim, and a claim ends with a profile refresh.
 */
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { checkInWeek, nextReset, rewardOfDay } from '@/helpers/wallet/checkInWeek';
import { useAppSelector } from '@/redux/store';
import { askConfirmation, say } from '@/services/ask';
import { askToSignIn } from '@/services/auth/fullAccount';
import { refreshProfile } from '@/services/profile/profile';
import type { CheckInStatus } from '@/types/wallet';

/**
 * Gives people who aren't signed in a week to look at. Pressing a day then asks them to sign in.
 */
const nobody: CheckInStatus = { hasCheckedInToday: false, currentStreak: 0 };

/** The days somebody has come in a row, and today's reward. */
export function useDailyCheckin() {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isNobody = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  // The status is stored with its owner's ID, so that after a change of account the previous
  // user's week isn't shown while the new one loads.
  const [known, setKnown] = useState<{ userId?: string; status: CheckInStatus } | null>(null);
  const [isClaiming, setClaiming] = useState(false);
  const [now, setNow] = useState(Date.now);

  /** Without an answer the last known week stays. */
  const load = useCallback(async () => {
    if (!userId) return null;
    const answer = await api.get<CheckInStatus>('dailyCheckin').catch(() => null);
    if (answer) setKnown({ userId, status: answer.data });
    return answer?.data ?? null;
  }, [userId]);
  useEffect(() => void load(), [load]);

  const status = isNobody ? nobody : userId && known?.userId === userId ? known.status : null;
  const isClaimed = Boolean(status?.hasCheckedInToday);
  // The clock runs only while today's reward is claimed. Each second it updates the countdown, and
  // once the reset time is reached it stops and loads the new day's status.
  useEffect(() => {
    if (!isClaimed) return;
    const target = nextReset(Date.now());
    const timer = setInterval(() => {
      setNow(Date.now());
      if (Date.now() < target) return;
      clearInterval(timer);
      void load();
    }, 1000);
    return () => clearInterval(timer);
  }, [isClaimed, load]);

  async function claim(acceptNoReward: boolean) {
    setClaiming(true);
    try {
      const { data } = await api.put<{ rewardForfeited: boolean; checkIn: { streak: number } }>('dailyCheckin', {
        acceptNoReward,
      });
      if (data.rewardForfeited) say(t('profile.checkInNoReward'), 'info');
      else say(t('profile.checkInSuccess', { amount: rewardOfDay(data.checkIn.streak) }));
      await load();
    } catch (error) {
      // The answer may have been lost on its way, and the reward not; or another tab was first.
      const after = await load();
      // Success is reported only if the request failed without an HTTP status and the reloaded
      // status contains today's check-in. An error that the server answered with is shown as an
      // error, even if the day is claimed by now.
      if (after?.todayCheckIn && !asApiError(error).status)
        say(t('profile.checkInSuccess', { amount: rewardOfDay(after.todayCheckIn.streak) }));
      else say(t('profile.checkInError', { error: asApiError(error).message }), 'error');
    }
    setClaiming(false);
    void refreshProfile(api);
  }

  async function press(day: number) {
    if (!userId) return askToSignIn();
    if (!status) return;
    if (isClaimed) return say(t('profile.alreadyCheckIn'), 'info');
    // The day to claim follows the streak: after 3 days in a row only day 4 can be pressed, and
    // day 5 gives a warning that names day 4.
    const today = status.currentStreak + 1;
    if (day !== today) return say(t('profile.onlyCheckIn', { day: today }), 'warning');
    // At the limit of the free balance people have to confirm first, because the claim is then
    // sent with `acceptNoReward`.
    if (!status.freeBalanceLimitReached) return claim(false);
    const message = t('profile.atManaLimitCheckin', { limit: status.freeBalanceLimit });
    if (await askConfirmation({ message })) await claim(true);
  }

  return {
    week: status && checkInWeek(status),
    streak: status?.currentStreak,
    isClaiming,
    leftMs: isClaimed ? nextReset(now) - now : 0,
    press,
  };
}
