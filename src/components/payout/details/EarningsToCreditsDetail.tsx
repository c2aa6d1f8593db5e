/*
 * Renders a conversion of earnings into credits: dollars on the left, the resulting credits on the
 * right, then the rate, the date and, if known, which commission the earnings came from. Both
 * amounts derive from the same dollar figure, so the credits are computed here and not read from
 * the entry.
 */
import transfer from '@assets/personaIcon.png';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { SITE } from '@/config/platform';
import { MANA_MULTIPLIER } from '@/constants/money';
import { palette } from '@/constants/palette';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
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
import { formatEntryDate, formatExactFourDecimals } from './entryFormat';

/** Earnings that were converted to paid credits. */
export function EarningsToCreditsDetail({ entry }: { entry: Transaction }) {
  const { t } = useTranslation();
  const dollars = getEntryDollars(entry);
  // Optional: without an earning type the whole source section is left out.
  const source = entry.earning?.type;
  // The credit amount is rounded to two decimals, while the dollars use the four-decimal format.
  // The rate row prints MANA_MULTIPLIER, whereas the credits come from baseUnitsToCredits, so the
  // two have to agree or the dialog would contradict itself.
  return (
    <>
      <EntrySummaryBox>
        <View style={styles.ways}>
          <EntryAmount unit={t('creation.usd')} value={formatExactFourDecimals(dollars)} />
          <View style={styles.sign}>
            <Picture source={transfer} contentFit="contain" style={styles.picture} />
          </View>
          <EntryAmount unit={t('creation.arcane')} value={String(roundTo(baseUnitsToCredits(dollars), 2))} />
        </View>
        <EntryBadge text={t('transferDetail.convertedToArcane')} />
      </EntrySummaryBox>
      <EntryDetailSection icon={['ion', 'swap-horizontal']} title={t('transferDetail.conversionDetails')}>
        <EntryDetailRow
          caption={t('transferDetail.conversionRate')}
          value={`1 USD = ${MANA_MULTIPLIER} ${SITE.currency.paid}`}
        />
        <EntryDetailRow caption={t('transferDetail.date')} value={formatEntryDate(entry.createdAt)} />
      </EntryDetailSection>
      {source && (
        <EntryDetailSection icon={['ion', 'analytics']} title={t('transferDetail.earningSource')}>
          <StyledText style={styles.source}>
            {source === 'referral'
              ? t('transferDetail.fromReferralCommission')
              : t('transferDetail.fromStorylineCommission')}
          </StyledText>
        </EntryDetailSection>
      )}
      <EntryInfoNote text={t('transferDetail.infoMessage')} />
    </>
  );
}

/**
 * The amounts may wrap, so long figures move onto a new line on narrow screens instead of being
 * squeezed.
 */
const styles = StyleSheet.create({
  ways: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 16 },
  sign: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[12],
  },
  picture: { width: 22, height: 22 },
  source: { paddingVertical: 12 },
});
