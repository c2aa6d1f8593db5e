/*
 * Puts the referral page together from two server records: one with the user's referral status and
 * newest friends, one with earnings for the chosen period. They are kept apart so that a new
 * period reloads only the earnings panels, while code, tips and friends stay. Both wait for a user
 * id and are reloaded on return to the screen. Wide layouts place the panels in pairs, narrow ones
 * stack them.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { Skeleton } from '@/components/kit/Skeleton';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { StatsPeriod } from '../StatsPeriodPicker';
import { OwnReferralCode, ReferralBenefits } from './OwnReferralCode';
import { RecentlyReferredFriends, ReferralEarnings, ReferralOverview } from './ReferralEarnings';
import { ReferralSharingTips } from './ReferralSharingTips';
import { UsedReferralCode } from './UsedReferralCode';

/**
 * Asks for the five friends who joined last; the limit is used again to cut the answer.
 */
const NEWEST = { page: 1, limit: 5, sortBy: 'createdAt', order: 'desc' };

export function ReferralScreen() {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // True only after sign-in has settled, so the prompt does not flash up while the user is still
  // being determined.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  const [period, setPeriod] = useState<StatsPeriod>(7);
  // Common to both records: nothing is requested before the user id is known, and a different user
  // means a different key.
  const about = { key: userId ?? '', enabled: userId !== undefined };
  const { value, error, reload } = useServerRecord({
    ...about,
    load: async signal => {
      // Both requests run at once and share the signal. If either fails the whole record fails, so
      // status and friends appear together or not at all.
      const [status, list] = await Promise.all([
        api.get('users/referral/status', { signal }),
        api.get('users/referral/list', { params: NEWEST, signal }),
      ]);
      // A missing list becomes empty, and a longer one than asked for is cut to five.
      return { status: status.data, friends: (list.data?.referrals ?? []).slice(0, NEWEST.limit) };
    },
  });
  // This key replaces the one spread in before it, so it must come after. With period 7 it reads
  // "<user id> 7", and another period makes another record.
  const earnings = useServerRecord({
    ...about,
    key: `${userId} ${period}`,
    // The response body wraps the result in its own data field. If that is absent, the empty
    // object still counts as loaded, so the panels show zeros instead of endless skeletons.
    load: async signal =>
      (await api.get('earnings/user/chart', { params: { period, type: 'referral' }, signal })).data.data ?? {},
  });
  useOnReturnToScreen(() => {
    void reload();
    void earnings.reload();
  });
  // Has to stay below the hooks, as React needs the same hooks in the same order on each render.
  if (isSignedOut) return <SignInPrompt text={t('referral.messages.loginRequired')} />;

  const row = isWideLayout ? styles.row : styles.column;
  // False in the narrow layout, which style arrays ignore; the panels then keep their natural
  // height.
  const half = isWideLayout && styles.half;
  // A load error takes over the page only when there is no value to show; after a failed reload,
  // content still held remains. Earnings errors are left to their own panels.
  return (
    <BodyContainer>
      <ScrollView
        contentContainerStyle={[styles.page, isWideLayout && styles.wide]}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {error && !value ? (
          <LoadErrorMessage error={error} retry={reload} />
        ) : value ? (
          <>
            <View style={row}>
              <OwnReferralCode code={value.status.referralCode} style={half} />
              <ReferralBenefits style={half} />
            </View>
            <ReferralSharingTips />
            <UsedReferralCode status={value.status} onAdded={reload} />
            <View style={row}>
              <ReferralEarnings record={earnings} period={period} onPeriod={setPeriod} style={half} />
              <View style={[styles.column, half]}>
                <ReferralOverview record={earnings} friendCount={value.status.totalReferred} />
                <RecentlyReferredFriends friends={value.friends} />
              </View>
            </View>
          </>
        ) : (
          [150, 170, 60, 380].map(height => <Skeleton key={height} width="100%" height={height} borderRadius={20} />)
        )}
      </ScrollView>
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16, paddingBottom: 40 },
  wide: { width: '100%', maxWidth: DETAIL_DESKTOP_MAX_WIDTH, alignSelf: 'center', paddingHorizontal: 24 },
  row: { flexDirection: 'row', gap: 16 },
  column: { gap: 16 },
  half: { flex: 1 },
});
