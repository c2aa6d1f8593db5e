/*
 * Displays one referred friend as a card that leads to their creator page, with join date,
 * activity and, on request, this month's earnings. Name and status are worked out once and used
 * both in the visible row and in the spoken label, so the two agree. The amount formatter is
 * exported for other referral views.
 */
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CardLink } from '@/components/feed/CardLink';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { formatReferralJoinDate } from '@/helpers/text/dates';
import type { Referral } from '@/types/referral';
import { ReferredFriendAvatar } from './ReferredFriendAvatar';

interface Props {
  friend: Referral;
  index: number;
  /** Shows what the friend has earned for the user this month. */
  withEarnings?: boolean;
}

/**
 * Four decimals keep very small earnings visible: 0.0012 becomes "USD 0.0012", where two decimals
 * would give 0.00. A missing amount gives "USD 0.0000".
 */
export const formatUsdAmount = (amount: number | undefined = 0) => `USD ${amount.toFixed(4)}`;

export function FriendRow({ friend, index, withEarnings = false }: Props) {
  const { t } = useTranslation();
  const { _id, username, cover, joinedAt, isActive, monthlyEarnings } = friend;
  // An empty username also falls back to the anonymous text, which ?? would let through. The
  // avatar receives the raw username instead.
  const name = username || t('referral.anonymous');
  const status = t(isActive ? 'referral.active' : 'referral.inactive');
  // Without earnings the middle part of the label is false and is filtered out, so no stray comma
  // is read: "name, status" rather than "name, USD 1.5000, status".
  return (
    <CardLink
      href={`/creator/${_id}`}
      accessibilityLabel={[name, withEarnings && formatUsdAmount(monthlyEarnings), status].filter(Boolean).join(', ')}
      onPress={() => router.push(`/creator/${_id}`)}
      style={styles.card}
    >
      <View style={styles.row}>
        <ReferredFriendAvatar name={username} cover={cover} index={index} size={44} />
        <View style={styles.words}>
          <StyledText size="label" numberOfLines={1}>
            {name}
          </StyledText>
          <StyledText size="small">{formatReferralJoinDate(joinedAt)}</StyledText>
        </View>
        <View style={styles.end}>
          {withEarnings && <StyledText size="label">{formatUsdAmount(monthlyEarnings)}</StyledText>}
          <StyledText size="note" style={isActive && styles.active}>
            {status}
          </StyledText>
        </View>
      </View>
    </CardLink>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 12 },
  row: { flex: 1, minHeight: 68, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 3 },
  end: { alignItems: 'flex-end', gap: 3 },
  active: { color: palette.green[475] },
});
