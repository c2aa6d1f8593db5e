/*
 * Shows a creator's earnings: figures and a daily chart for a chosen period and type, the total
 * revenue and recent withdrawals. EarningsArea loads one record and hands it down as chart, where
 * undefined means not loaded and an empty object means zeros. Both Earnings and TotalRevenue read
 * this record, so a reload renews them together. Reloads come from refreshCount, a changed
 * balance, useOnReturnToScreen and a finished conversion. As long as nothing is expected or
 * earned, the area stays folded behind a header.
 */
import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { DailyValueChart } from '@/components/kit/charts/DailyValueChart';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { CollapsibleSectionHeader } from '@/components/kit/look/CollapsibleSectionHeader';
import { PillButton } from '@/components/kit/PillButton';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { ConvertEarningsModal } from '@/components/payout/ConvertEarningsModal';
import { RecentWithdrawals } from '@/components/payout/RecentWithdrawals';
import { truncateToCents } from '@/components/payout/truncateToCents';
import { PERIOD_OPTIONS, TYPE_FILTER_OPTIONS } from '@/constants/statistics';
import { api } from '@/helpers/net/api';
import { parseAmount } from '@/helpers/text/decimal';
import { selectAvailableEarnings } from '@/redux/authSlice';
import { useAppSelector } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { reportInterruptedConversion } from '@/services/wallet/earnings';
import type { EarningsChart } from '@/types/statistics';
import { CreatorStatTile } from '../CreatorStatTile';
import { GradientPanel } from '../GradientPanel';
import { type StatsPeriod, StatsPeriodPicker } from '../StatsPeriodPicker';

/**
 * Includes null, the value the filter starts with.
 */
type Road = (typeof TYPE_FILTER_OPTIONS)[number]['value'];

interface AreaProps {
  /** Shows earnings even if they are zero, because the user has published something. */
  isExpected: boolean;
  /** Increasing it reloads all figures. */
  refreshCount: number;
}

export function EarningsArea({ isExpected, refreshCount }: AreaProps) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // True only once sign-in has settled without a user. Before that a missing user may still
  // arrive, so the area keeps waiting.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  const balance = useAppSelector(selectAvailableEarnings);
  const [period, setPeriod] = useState<StatsPeriod>(7);
  const [path, setRoad] = useState<Road>(null);
  // The key names all that the figures depend on: user, period and type. Nothing is requested
  // until the user id is known.
  const { value, error, reload } = useServerRecord({
    key: `${userId} ${period} ${path}`,
    enabled: userId !== undefined,
    load: async signal => {
      // The filter value null is turned into undefined, so the request has no type then.
      const params = { period, type: path ?? undefined };
      // An answer without data becomes an empty object, which counts as loaded and shows zeros.
      // Undefined would look like loading.
      return (await api.get('earnings/user/chart', { params, signal })).data.data ?? {};
    },
  });
  useOnReturnToScreen(reload);
  useEffect(() => void reportInterruptedConversion(), []);
  // Loads the figures again when the balance has changed. The balance is also updated when a withdrawal was refused
  // because it is too low.
  useEffect(() => {
    // Without a value there is nothing to renew, and the first load is left to useServerRecord.
    // The value must stay out of the dependencies, because each arriving record would start the
    // next reload.
    if (value) void reload();
  }, [refreshCount, balance]);

  // Nothing is loaded for a signed-out visitor, so an empty chart stands in and gives zeros
  // instead of endless placeholders.
  const chart = isSignedOut ? {} : value;
  const [isOpen, setOpen] = useState(false);
  const [hasEarned, setEarned] = useState(false);
  // Set during rendering, which React allows because the condition stops it from repeating. It
  // never goes back to false, so the area does not fold up again when the balance drops to zero or
  // another period has no record yet.
  if (!hasEarned && (balance > 0 || totalOf(chart) > 0)) setEarned(true);
  // Either false or the header element, so it serves both as the condition below and as content.
  // Once open, the header stays above the panels to close them again.
  const fold = !isExpected && !hasEarned && (
    <CollapsibleSectionHeader
      label={t('earnings.revenue.title')}
      isOpen={isOpen}
      onPress={() => setOpen(!isOpen)}
      style={styles.fold}
    >
      <StyledText size="label">{t('earnings.revenue.title')}</StyledText>
    </CollapsibleSectionHeader>
  );
  if (fold && !isOpen) return fold;
  // A failed load shows the error with a retry. The figures are left out only if there is no chart
  // either; with a chart, both appear.
  return (
    <>
      {fold}
      <View style={isWideLayout ? styles.row : styles.column}>
        <GradientPanel style={isWideLayout && styles.half}>
          <StatsPeriodPicker
            kinds={TYPE_FILTER_OPTIONS}
            kind={path}
            onKind={setRoad}
            period={period}
            onPeriod={setPeriod}
          />
          {error ? <ListLoadError error={error} retry={reload} /> : null}
          {(chart || !error) && <Earnings chart={chart} period={period} onConverted={reload} />}
        </GradientPanel>
        <View style={[styles.column, isWideLayout && styles.half]}>
          <TotalRevenue chart={chart} />
          <RecentWithdrawals compact={isWideLayout} refreshCount={refreshCount} />
        </View>
      </View>
    </>
  );
}

function totalOf(chart: EarningsChart | undefined) {
  // Each default covers a missing field: overallRevenue falls back to totalRevenue, and that to 0.
  // With only a totalRevenue of 12.5 the result is 12.5, and an unloaded chart gives 0.
  const { totalRevenue = 0, overallRevenue = totalRevenue } = chart?.statistics ?? {};
  return overallRevenue;
}

/**
 * The amount goes through truncateToCents first because toFixed alone rounds: it would turn 12.349
 * into "12.35". A missing amount becomes "0.00".
 */
const dollars = (amount: number | undefined = 0) => truncateToCents(amount).toFixed(2);

interface Props {
  chart: EarningsChart | undefined;
  period: StatsPeriod;
  onConverted: () => unknown;
}

/**
 * Passes undefined to the tiles while there is no chart, so that "0.00" appears only for loaded
 * figures. Both buttons first ask requireFullAccount and do nothing more if it refuses.
 */
function Earnings({ chart, period, onConverted }: Props) {
  const { t } = useTranslation();
  const [isConverting, setConverting] = useState(false);
  const { currentPeriodTotal, todayEarnings, availableWithdrawal } = chart?.statistics ?? {};
  // The amount arrives as a nested decimal string. If a part is missing or cannot be read as a
  // number, 0 is used, which also becomes the limit handed to the conversion modal.
  const available = parseAmount(availableWithdrawal?.earningsBalance?.$numberDecimal) || 0;
  // Always found, because StatsPeriod consists of the values of these options.
  const { translationKey } = PERIOD_OPTIONS.find(({ value }) => value === period)!;
  return (
    <>
      <View style={styles.figures}>
        <CreatorStatTile
          value={chart && dollars(currentPeriodTotal)}
          today={chart && `${t('earnings.card.todayPrefix')}${dollars(todayEarnings)}`}
          caption={t(translationKey)}
        />
        <CreatorStatTile value={chart && dollars(available)} caption={t('earnings.card.availableWithdrawal')} />
      </View>
      <View style={styles.buttons}>
        <PillButton
          quiet
          label={t('earnings.card.convertButton')}
          onPress={() => requireFullAccount() && setConverting(true)}
          style={styles.button}
        />
        <PillButton
          label={t('earnings.card.withdrawalButton')}
          onPress={() => requireFullAccount() && router.push('/creation/payout-account?mode=withdrawal')}
          style={styles.button}
        />
      </View>
      <StyledText size="label">{t('earnings.card.chartTitle')}</StyledText>
      {chart ? (
        <DailyValueChart points={chart.chartData ?? []} format={dollars} empty={t('earnings.card.noData')} />
      ) : (
        <Skeleton width="100%" height={200} borderRadius={12} />
      )}
      <ConvertEarningsModal
        visible={isConverting}
        onClose={() => setConverting(false)}
        availableEarnings={available}
        onSuccess={() => void onConverted()}
      />
    </>
  );
}

/**
 * Shows the overall sum and not currentPeriodTotal, although it reads the same record as the
 * period figures.
 */
function TotalRevenue({ chart }: { chart: EarningsChart | undefined }) {
  const { t } = useTranslation();
  return (
    <GradientPanel title={t('earnings.revenue.title')}>
      <CreatorStatTile value={chart && dollars(totalOf(chart))} caption={t('earnings.revenue.subtitle')} />
    </GradientPanel>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 18 },
  column: { gap: 14 },
  fold: { alignSelf: 'center' },
  half: { flex: 1 },
  figures: { flexDirection: 'row', gap: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
