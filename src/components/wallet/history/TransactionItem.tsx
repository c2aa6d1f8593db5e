/*
 * Draws one transaction as a row with its coin, purpose, place, time, change and resulting
 * balance. When the transaction has usage details the same row becomes a button that opens a
 * breakdown below it. Amounts and signs are worked out by `formatTransactionAmounts`, so this
 * component only picks the colour for a gain or a loss.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { CREDIT_CURRENCY_ICONS } from '@/constants/creditIcons';
import { palette } from '@/constants/palette';
import { formatDate } from '@/helpers/text/dates';
import { getLocalisedField } from '@/helpers/text/localised';

import type { Transaction } from '@/types/wallet';
import { formatTransactionAmounts } from './formatTransactionAmounts';
import { getCreditPurposeName } from './getCreditPurposeName';
import { rowStyles } from './rowStyles';
import { UsageBreakdown } from './UsageBreakdown';

export function TransactionItem({ transaction }: { transaction: Transaction }) {
  const { t } = useTranslation();
  // Each row keeps its own state, so several breakdowns can be open at once.
  const [isOpen, setOpen] = useState(false);
  const { _id, balanceType, purposeType, storyline, chatName, createdAt, hasUsageDetails } = transaction;
  const { isGain, change, after } = formatTransactionAmounts(transaction);
  const purpose = getCreditPurposeName(purposeType);
  const balance = t(`transaction.balanceTypes.${balanceType}`);
  // Either part may be missing; the filter then drops it together with the separator, and an empty
  // result hides the line.
  const place = [getLocalisedField(storyline, 'title'), chatName].filter(Boolean).join(' - ');
  const time = formatDate(createdAt, 'h:mm A, DD MMM YYYY');
  // Built once and used by both returns below, so that plain and expandable rows look alike.
  // Earnings get a drawn cash icon instead of a picture from the currency icon table. The chevron
  // appears only where there is something to open.
  const row = (
    <>
      {balanceType === 'earnings' ? (
        <View style={styles.earnings}>
          <Ionicons aria-hidden name="cash-outline" size={22} color={palette.white} />
        </View>
      ) : (
        <Picture source={CREDIT_CURRENCY_ICONS[balanceType]} style={styles.coin} />
      )}
      <View style={rowStyles.words}>
        <Text numberOfLines={2} style={rowStyles.title}>
          {purpose}
        </Text>
        {Boolean(place) && (
          <Text numberOfLines={1} style={rowStyles.quiet}>
            {place}
          </Text>
        )}
        <Text numberOfLines={1} style={rowStyles.quiet}>
          {time}
        </Text>
      </View>
      <View style={rowStyles.amounts}>
        <Text style={[rowStyles.amount, { color: isGain ? palette.limeAlpha[100] : palette.red[355] }]}>{change}</Text>
        <View style={styles.after}>
          <Text style={rowStyles.quiet}>{`${after} ${balance}`}</Text>
          {hasUsageDetails && (
            <Ionicons
              aria-hidden
              name={isOpen ? 'chevron-up' : 'chevron-down'}
              size={14}
              color={palette.blueGray[200]}
            />
          )}
        </View>
      </View>
    </>
  );
  // Without details the row is a plain View, so it is not offered as something to press.
  if (!hasUsageDetails) return <View style={rowStyles.row}>{row}</View>;
  // The breakdown is mounted only while the row is open, so the usages of closed rows are not
  // requested. Closing the row unmounts it.
  return (
    <>
      <PressableElement
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
        style={rowStyles.row}
      >
        {row}
      </PressableElement>
      {isOpen && <UsageBreakdown transactionId={_id} />}
    </>
  );
}

/**
 * The coin and the earnings circle are both 42 wide, which keeps the texts of all rows aligned.
 * `UsageBreakdown` counts on this width for its indent.
 */
const styles = StyleSheet.create({
  coin: { width: 42, height: 42 },
  earnings: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blue[675],
  },
  after: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
