/*
 * Shows the extra figure that two of the leaderboards carry beside an entry: counted gifts on the
 * donation tab, a first purchase bonus on the referral tab. Other tabs get nothing. The bonus part
 * is exported by itself as well, for places that need no gifts.
 */
import { StyleSheet, View } from 'react-native';
import { GiftCounts } from '@/components/boards/GiftCounts';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { CREDIT_CURRENCY_ICONS } from '@/constants/creditIcons';
import { MANA_MULTIPLIER } from '@/constants/money';
import { formatLocalNumber } from '@/helpers/text/format';
import type { LeaderboardEntry, LeaderboardTab } from '@/types/leaderboard';

export function FirstPurchaseBonus({ bonus = 0 }: { bonus?: number }) {
  // Written as a negated comparison so that NaN is left out too; `bonus <= 0` would let it
  // through.
  if (!(bonus > 0)) return null;
  return (
    <View style={styles.bonus}>
      <Picture source={CREDIT_CURRENCY_ICONS.paid} contentFit="contain" style={styles.coin} />
      <StyledText size="small">{`+${formatLocalNumber(Math.round(bonus * MANA_MULTIPLIER))}`}</StyledText>
    </View>
  );
}

export function LeaderboardEntryGiftsOrBonus({
  entry,
  tab,
  size,
}: {
  entry: LeaderboardEntry;
  tab: LeaderboardTab;
  size: number;
}) {
  if (tab === 'referral') return <FirstPurchaseBonus bonus={entry.firstPurchaseBonus} />;
  if (tab !== 'donation') return null;
  // toSorted returns a new array, so the entry's own gifts keep their order. Gifts without a
  // displayOrder count as 0.
  const gifts = (entry.gifts ?? []).toSorted((a, b) => (a.displayOrder ?? 0) - (b.displayOrder ?? 0));
  return <GiftCounts gifts={gifts} size={size} />;
}

const styles = StyleSheet.create({
  bonus: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  coin: { width: 14, height: 14 },
});
