/*
 * Gives components the daily check-in status, its week and the time left until the next one. The
 * status lives in the shared dailyCheckin store, while the clock and the timers belong to each
 * component that uses the hook. A load starts when a user id appears, repeatedly while the status
 * is missing, and when the reset time has passed.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { onBackOnline } from '@/helpers/device/window/watchOnline';
import { listCheckInWeek, nextCheckInResetTime } from '@/helpers/wallet/checkInWeek';
import { useAppSelector } from '@/redux/store';
import { dailyCheckin } from '@/services/wallet/dailyCheckin';
import type { CheckInStatus } from '@/types/wallet';

/** Phones don't report when the network is back, so the request is repeated at this interval. */
const RETRY_MS = 15_000;
const VISITOR: CheckInStatus = { hasCheckedInToday: false, currentStreak: 0 };

export function useDailyCheckin() {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Before sign-in has settled, a missing user doesn't yet mean a visitor.
  const isVisitor = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  const known = useSyncExternalStore(dailyCheckin.subscribe, dailyCheckin.get, dailyCheckin.get);
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (userId) void dailyCheckin.load();
  }, [userId]);

  const { isMissing } = known;
  useEffect(() => {
    if (!isMissing) return;
    const again = () => void dailyCheckin.load();
    const stopWatching = onBackOnline(again);
    const timer = setInterval(again, RETRY_MS);
    return () => {
      stopWatching();
      clearInterval(timer);
    };
  }, [isMissing]);

  // After a change of account, the store may still hold the previous user's status; it is withheld
  // until the ids match.
  const status = isVisitor ? VISITOR : userId && known.userId === userId ? known.status : null;
  const isClaimed = Boolean(status?.hasCheckedInToday);
  useEffect(() => {
    if (!isClaimed) return;
    // The target is fixed once. Computed anew on each tick, the next reset would always lie ahead
    // and the reload would never start.
    const target = nextCheckInResetTime(Date.now());
    const timer = setInterval(() => {
      setNow(Date.now());
      if (Date.now() < target) return;
      clearInterval(timer);
      void dailyCheckin.load();
    }, 1000);
    return () => clearInterval(timer);
  }, [isClaimed]);

  return {
    status,
    week: status && listCheckInWeek(status),
    streak: status?.currentStreak,
    isClaiming: known.isClaiming,
    isMissing: !status && Boolean(isMissing),
    leftMs: isClaimed ? nextCheckInResetTime(now) - now : 0,
    claim: () => dailyCheckin.claim(),
    press: (day: number) => dailyCheckin.press(day),
  };
}
