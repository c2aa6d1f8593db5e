/*
 * Shows the signed-in user's five newest earnings transactions under a header that links to the
 * full history. useServerRecord loads the list per user, and reload refreshes it on return to the
 * screen, when available earnings change or when the parent changes refreshCount. Pressing a row
 * puts its entry in shown, which opens the detail dialog. The same content is rendered bare or,
 * with compact, inside a gradient frame.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { gradients, palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { selectAvailableEarnings } from '@/redux/authSlice';
import { useAppSelector } from '@/redux/store';
import type { Transaction } from '@/types/wallet';
import { EarningsEntryDialog } from './details/EarningsEntryDialog';
import { EarningsEntryRow } from './ledger/EarningsEntryRow';

const NEWEST = { page: 1, pageSize: 5, sort: 'desc', balanceTypes: ['earnings'] };

interface Props {
  /** Adds a frame and fills the height of its container. */
  compact?: boolean;
  /** The list reloads when this number changes. */
  refreshCount?: number;
}

export function RecentWithdrawals({ compact = false, refreshCount = 0 }: Props) {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const earnings = useAppSelector(selectAvailableEarnings);
  const { value, isLoading, error, reload } = useServerRecord({
    key: userId ?? '',
    enabled: userId !== undefined,
    // A response without transactions counts as an empty list, so the empty message can appear
    // instead of rows staying undefined.
    load: async signal => (await api.get('userTransactions', { params: NEWEST, signal })).data?.transactions ?? [],
  });
  useOnReturnToScreen(() => void reload());
  // Skips the reload while nothing is loaded yet, because the first load belongs to
  // useServerRecord. value is not a dependency: a finished reload can set a new value, which would
  // then start the next reload.
  useEffect(() => {
    if (value) void reload();
  }, [earnings, refreshCount]);
  // Holds the entry itself and not its index, so the dialog keeps its content when a reload
  // reorders or drops rows.
  const [shown, setShown] = useState<Transaction | null>(null);

  // Without a user nothing is loaded, so an empty list stands in and leads to the empty message.
  // With a user, undefined means there is no list yet. An error suppresses the empty message and
  // puts the retry below whatever rows there are.
  const rows = userId ? value : [];
  const content = (
    <>
      <View style={styles.head}>
        <StyledText size="title" accessibilityRole="header" style={styles.title}>
          {t('withdrawal.recentTransactions')}
        </StyledText>
        <IconButton
          icon="chevron-forward"
          label={t('withdrawal.viewAll')}
          onPress={() => router.push('/creation/withdrawal-history')}
        />
      </View>
      {rows?.map((entry, i) => (
        <View key={entry._id} style={i > 0 && styles.divided}>
          <EarningsEntryRow entry={entry} place="card" onPress={setShown} />
        </View>
      ))}
      {rows?.length === 0 && !error && (
        <StyledText role="status" style={styles.empty}>
          {t('withdrawal.noRecentTransactions')}
        </StyledText>
      )}
      {error ? <ListLoadError error={error} retry={() => void reload()} /> : !rows && isLoading && <Waiting />}
      <EarningsEntryDialog entry={shown} onClose={() => setShown(null)} />
    </>
  );
  if (!compact) return <View style={styles.plain}>{content}</View>;
  return (
    <LinearGradient colors={gradients.brandBlueGlowEdge} style={styles.frame}>
      <LinearGradient colors={gradients.deepPurpleToDarkPurple} style={styles.card}>
        {content}
      </LinearGradient>
    </LinearGradient>
  );
}

/**
 * Stands in for the list only while there are neither rows nor an error, so a reload with rows on
 * screen does not replace them.
 */
function Waiting() {
  const { t } = useTranslation();
  return (
    <View role="status" aria-label={t('loadingModal.loading')}>
      {[1, 2, 3, 4].map(row => (
        <View key={row} style={styles.waiting}>
          <Skeleton variant="circle" width={36} />
          <View style={styles.bars}>
            <Skeleton width={120} height={14} />
            <Skeleton width={90} height={11} />
          </View>
          <Skeleton width={70} height={14} />
        </View>
      ))}
    </View>
  );
}

/**
 * The frame is a gradient behind 1 unit of padding, which leaves a thin border visible. The card's
 * radius is 20 - 1 = 19 so that its corners run parallel to the frame's.
 */
const styles = StyleSheet.create({
  plain: { marginHorizontal: 4, marginVertical: 8 },
  frame: { flexGrow: 1, padding: 1, borderRadius: 20 },
  card: { flexGrow: 1, paddingHorizontal: 18, paddingVertical: 12, borderRadius: 20 - 1 },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: palette.whiteAlpha[12] },
  empty: { paddingVertical: 28, textAlign: 'center' },
  waiting: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12 },
  bars: { flex: 1, gap: 8 },
});
