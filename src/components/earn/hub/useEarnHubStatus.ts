/*
 * Loads what the earn hub shows: a status for each offered way, the daily check-in and the
 * leaderboards. Statuses are tied to the signed-in user and requested only when the site offers
 * the way, whereas leaderboards need no user. The profile is refreshed when the user becomes known
 * and on returning to the screen, which keeps the balance current. A possible reward change
 * reloads the statuses and the check-in.
 */
import { useEffect } from 'react';
import { useDailyCheckin } from '@/components/kit/credit/useDailyCheckin';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { SITE } from '@/config/platform';
import { api, globalApi } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { refreshProfile } from '@/services/profile/profile';
import { dailyCheckin } from '@/services/wallet/dailyCheckin';
import type { Leaderboard, LeaderboardPeriod } from '@/types/leaderboard';
import { useOnPossibleRewardChange } from '../useOnPossibleRewardChange';

export function useEarnHubStatus() {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Without an earn configuration each flag is undefined, so useStatus makes none of the requests.
  const { earn = {} } = SITE;
  const ads = useStatus(earn.ads, async signal => (await api.get('admob/status', { signal })).data);
  const surveys = useStatus(earn.surveys, async signal => (await api.get('cpx/surveys', { signal })).data);
  const assistant = useStatus(earn.renvi, async signal => (await api.get('renvi/claim-status', { signal })).data);
  const offers = useStatus(
    earn.offers,
    async signal => (await api.get('torox/offers', { params: { countOnly: true }, signal })).data,
  );
  const checkin = useDailyCheckin();
  // Depends on the id rather than the whole user object, so storing a refreshed profile of the
  // same user does not start another refresh.
  useEffect(() => {
    if (userId) void refreshProfile(globalApi);
  }, [userId]);
  // Only needed for returns from other screens: the application refreshes balances itself when it is reopened.
  useOnReturnToScreen(() => userId && void refreshProfile(globalApi));
  // The check-in comes from its own service and not from useStatus, so it is reloaded separately.
  // Reloading a way that is not offered does nothing, which is why the loop needs no checks.
  useOnPossibleRewardChange(() => {
    for (const { reload } of [ads, surveys, assistant, offers]) void reload();
    void dailyCheckin.load();
  });
  return { ads, surveys, assistant, offers, checkin };
}

/** `isWaiting` is true until the first response. A failed request leaves the status empty. */
function useStatus<T>(isOffered: boolean | undefined, load: (signal: AbortSignal) => Promise<T>) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Gates the request, the value, the waiting flag and the reload alike. After signing out the
  // value reads as undefined at once, whatever the record still holds.
  const isAsked = Boolean(isOffered && userId);
  // Keyed by user, so that one account's status is not shown to the next. The fallback key matters
  // only while the record is disabled.
  const { value, error, reload } = useServerRecord({ key: userId ?? '', load, enabled: isAsked });
  return {
    value: isAsked ? value : undefined,
    isWaiting: isAsked && value === undefined && !error,
    // Resolves to false without a request when the way is not offered or nobody is signed in.
    reload: async () => isAsked && reload(),
  };
}

/** Returns undefined while loading, and an empty list if the request fails. */
export function useTopEarners(segment: 'referral' | 'total', period: LeaderboardPeriod, enabled: boolean | undefined) {
  const { value, error } = useServerRecord({
    key: segment,
    enabled: Boolean(enabled),
    // A response without rankings becomes an empty list. That counts as loaded and hides the
    // board, where undefined would leave the placeholders standing.
    async load(signal) {
      const { data } = await globalApi.get<Leaderboard | undefined>(`leaderboard/${segment}/${period}`, { signal });
      return data?.rankings ?? [];
    },
  });
  // A loaded list takes precedence over an error.
  return value ?? (error ? [] : undefined);
}
