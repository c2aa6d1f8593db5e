/*
 * Shows what referrals have brought in: a panel with period totals and a daily chart, an overview
 * with all-time revenue and the month's best three friends, and a list of recent friends. The
 * first two read the same kind of server record, where an error replaces the content, a missing
 * value means loading, and a present value is shown even if its parts are absent. The period is
 * owned by the parent; choosing another one calls back and waits for a new record. Nothing is
 * fetched here.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DailyValueChart } from '@/components/kit/charts/DailyValueChart';
import { IconButton } from '@/components/kit/IconButton';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { DropdownButton } from '@/components/kit/menu/DropdownButton';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import type { useServerRecord } from '@/components/kit/useServerRecord';
import { gradients } from '@/constants/palette';
import { PERIOD_OPTIONS } from '@/constants/statistics';
import { formatNumber } from '@/helpers/text/format';
import type { Referral } from '@/types/referral';
import type { EarningsChart } from '@/types/statistics';
import { CreatorStatTile } from '../CreatorStatTile';
import { GradientPanel } from '../GradientPanel';
import type { StatsPeriod } from '../StatsPeriodPicker';
import { FriendRow, formatUsdAmount } from './FriendRow';
import { ReferredFriendAvatar } from './ReferredFriendAvatar';

/**
 * Only the parts of the record that are used, so a caller can pass the hook's result as it is.
 */
interface Props {
  record: Pick<ReturnType<typeof useServerRecord<EarningsChart>>, 'value' | 'error' | 'reload'>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Serves as the chart area's minimum height and as its assumed height before the first layout, so
 * the first chart is 226 - 26 = 200 high.
 */
const LOWEST = 226;
/**
 * Taken off the measured height to leave space below the chart for its day labels.
 */
const DAY_LABELS_HEIGHT_PX = 26;

/**
 * Plain four-decimal amount without a currency: 1.5 becomes "1.5000" and a missing amount
 * "0.0000". It also formats the chart's values.
 */
const fine = (amount: number | undefined = 0) => amount.toFixed(4);

export function ReferralEarnings({
  record: { value, error, reload },
  period,
  onPeriod,
  style,
}: Props & { period: StatsPeriod; onPeriod: (period: StatsPeriod) => void }) {
  const { t } = useTranslation();
  // Height of the chart area as last measured. A layout of 300 gives the chart 300 - 26 = 274.
  const [room, setRoom] = useState(LOWEST);
  // Statistics may be missing while loading or in an empty answer. The empty object keeps the
  // destructuring from throwing, and the formatters then turn the undefined sums into zeros.
  const { currentPeriodTotal, todayEarnings, activeDownline = 0 } = value?.statistics ?? {};
  // The assertion relies on each period the parent can pass being listed in PERIOD_OPTIONS; one
  // that is not would throw here.
  const { translationKey } = PERIOD_OPTIONS.find(option => option.value === period)!;
  // Tiles receive undefined until the record arrives, so they can tell loading from a real zero.
  // The chart lies in an absolutely filled layer: its own height cannot enlarge the box being
  // measured, which would otherwise feed back into the next measurement.
  return (
    <GradientPanel
      title={t('referral.referralEarnings')}
      action={
        <DropdownButton
          label={t('earnings.period.label')}
          options={PERIOD_OPTIONS}
          value={period}
          onSelect={onPeriod}
        />
      }
      style={style}
    >
      {error ? (
        <ListLoadError error={error} retry={reload} />
      ) : (
        <>
          <View style={styles.figures}>
            <CreatorStatTile
              value={value && fine(currentPeriodTotal)}
              today={value && `${t('referral.today')} ${fine(todayEarnings)}`}
              caption={t(translationKey)}
            />
            <CreatorStatTile value={value && formatNumber(activeDownline)} caption={t('referral.activeDownline')} />
          </View>
          <StyledText size="label">{t('referral.earningStatistics')}</StyledText>
          <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)} style={styles.room}>
            {/* It takes what room there is, and makes none: the card is as high as what stands beside it. */}
            <View style={StyleSheet.absoluteFill}>
              {value ? (
                <DailyValueChart
                  points={value.chartData ?? []}
                  format={fine}
                  empty={t('earnings.card.noData')}
                  height={room - DAY_LABELS_HEIGHT_PX}
                />
              ) : (
                <Skeleton width="100%" height="100%" borderRadius={12} />
              )}
            </View>
          </View>
        </>
      )}
    </GradientPanel>
  );
}

/**
 * The friend count comes from a different request than the record, so it is shown even while the
 * revenue is loading; undefined counts as 0.
 */
export function ReferralOverview({
  record: { value, error, reload },
  friendCount = 0,
}: Props & { friendCount: number | undefined }) {
  const { t } = useTranslation();
  // Empty both while loading and when nobody has earned anything. The value check further down
  // separates the two: a skeleton in the first case, the no-contributors text in the second.
  const best = value?.monthlyTop3Downline ?? [];
  // Ranks follow the order of the received list, which is not sorted here: index 0 becomes "#1".
  return (
    <GradientPanel title={t('referral.overview')}>
      {error ? (
        <ListLoadError error={error} retry={reload} />
      ) : (
        <>
          <View style={styles.figures}>
            <CreatorStatTile
              value={value && fine(value.statistics?.totalRevenue)}
              caption={t('referral.totalRevenue')}
            />
            <CreatorStatTile value={formatNumber(friendCount)} caption={t('referral.totalDownline')} />
          </View>
          <StyledText size="label" style={styles.centred}>
            {t('referral.monthlyTop3Downline')}
          </StyledText>
          {best.map(({ userId, username, cover, totalEarnings }, i) => (
            <View key={userId} style={styles.friend}>
              <ReferredFriendAvatar name={username} cover={cover} index={i} size={56} />
              <LinearGradientText text={`#${i + 1}`} fontSize={15} colors={gradients.goldToAmber} />
              <StyledText size="label" numberOfLines={1} style={styles.name}>
                {username}
              </StyledText>
              <LinearGradientText
                text={`+${formatUsdAmount(totalEarnings)}`}
                fontSize={13}
                colors={gradients.goldToAmber}
              />
            </View>
          ))}
          {value && !best.length && <StyledText style={styles.centred}>{t('referral.noContributors')}</StyledText>}
          {!value && <Skeleton width="100%" height={56} borderRadius={12} />}
        </>
      )}
    </GradientPanel>
  );
}

/**
 * Shows the friends it is given without cutting or sorting them, and without earnings. The button
 * leads to the full list; with no friends a short text fills the panel.
 */
export function RecentlyReferredFriends({ friends }: { friends: readonly Referral[] }) {
  const { t } = useTranslation();
  return (
    <GradientPanel
      title={t('referral.recentReferrals')}
      action={
        <IconButton
          icon="caret-forward"
          label={t('referral.myReferenceList')}
          onPress={() => router.push('/referral/list')}
        />
      }
    >
      {friends.map((friend, i) => (
        <FriendRow key={friend._id} friend={friend} index={i} />
      ))}
      {!friends.length && <StyledText>{t('referral.noReferralsYet')}</StyledText>}
    </GradientPanel>
  );
}

/**
 * The chart area grows into free height but never falls below the minimum, so the chart stays
 * readable when the panel stands alone.
 */
const styles = StyleSheet.create({
  room: { flexGrow: 1, minHeight: LOWEST },
  figures: { flexDirection: 'row', gap: 12 },
  centred: { textAlign: 'center' },
  friend: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
