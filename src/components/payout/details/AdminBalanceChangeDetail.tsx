/*
 * Renders the details of a balance change made by an administrator, either a grant or a deduction.
 * The entry's purposeType decides the direction once, and that choice then sets the wording, the
 * icon and the colour of the closing note. The amount, balance type, reason and date come straight
 * from the entry.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import type { Transaction } from '@/types/wallet';
import { getEntryDollars } from '../ledger/earningsEntries';
import {
  EntryAmount,
  EntryBadge,
  EntryDetailRow,
  EntryDetailSection,
  EntryInfoNote,
  EntrySummaryBox,
} from './entryDetailParts';
import { formatEntryDate, formatUpToFourDecimals } from './entryFormat';

export function AdminBalanceChangeDetail({ entry }: { entry: Transaction }) {
  const { t } = useTranslation();
  // An entry without a balanceType is labelled as 'paid'.
  const { purposeType, balanceType = 'paid', adminReason, createdAt } = entry;
  // Only 'deduct-balance' counts as a deduction; any other purpose is worded as a grant.
  const isDeduction = purposeType === 'deduct-balance';
  const words = isDeduction
    ? {
        caption: t('deductedBalanceDetail.amountDeducted'),
        reason: t('deductedBalanceDetail.reason'),
        info: t('deductedBalanceDetail.infoMessage'),
      }
    : {
        caption: t('grantedBalanceDetail.amountGranted'),
        reason: t('grantedBalanceDetail.reason'),
        info: t('grantedBalanceDetail.infoMessage'),
      };
  // The amount's unit is left empty because the currency is already part of the value text. A
  // balance type that has no translation shows its raw name through defaultValue. An empty reason,
  // like a missing one, falls back to the "no reason" text. The headings for the date section and
  // the balance types are shared by grants and deductions.
  return (
    <>
      <EntrySummaryBox>
        <View style={styles.sign}>
          <GlyphIcon
            glyph={['community', isDeduction ? 'credit-card-minus-outline' : 'credit-card-plus-outline']}
            size={26}
            color={palette.white}
          />
        </View>
        <StyledText size="small">{toLocalUpperCase(words.caption)}</StyledText>
        <EntryAmount
          unit=""
          value={`${t('withdrawalHistory.currency')} ${formatUpToFourDecimals(getEntryDollars(entry))}`}
        />
        <EntryBadge text={t(`grantedBalanceDetail.balanceTypes.${balanceType}`, { defaultValue: balanceType })} />
      </EntrySummaryBox>
      <EntryDetailSection icon={['ion', 'document-text']} title={words.reason}>
        <StyledText style={styles.reason}>{adminReason || t('grantedBalanceDetail.noReason')}</StyledText>
      </EntryDetailSection>
      <EntryDetailSection icon={['ion', 'information-circle']} title={t('grantedBalanceDetail.transactionDetails')}>
        <EntryDetailRow caption={t('grantedBalanceDetail.date')} value={formatEntryDate(createdAt)} />
      </EntryDetailSection>
      <EntryInfoNote text={words.info} color={isDeduction ? palette.red[275] : palette.purple[300]} />
    </>
  );
}

const styles = StyleSheet.create({
  sign: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[12],
  },
  reason: { paddingVertical: 12 },
});
