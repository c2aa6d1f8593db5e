/*
 * Shows the details of a conversion of earnings into credits: dollars on the left, credits on the
 * right and a picture between them, followed by the rate and the date. Both figures are derived
 * from the one amount of the entry, so the credits are calculated here and not read from the
 * transaction. The source of the earnings gets its own section only if the entry names one.
 */
import transfer from '@assets/personaIcon.png';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { SITE } from '@/config/platform';
import { MANA_MULTIPLIER } from '@/constants/money';
import { palette } from '@/constants/palette';
import { roundTo, toCredits } from '@/helpers/text/decimal';
import type { Transaction } from '@/types/wallet';
import { dollarsOf } from '../ledger/entries';
import { dateOf, inFull } from './figures';
import { Badge, Figure, Info, Row, Section, Summary } from './pieces';

/** Earnings that were converted to paid credits. */
export function TransferDetail({ entry }: { entry: Transaction }) {
  const { t } = useTranslation();
  // The dollars are shown with exactly four decimals, so 1.5 appears as 1.5000. The credits are
  // rounded to two decimals and turned into text by String, which adds no trailing zeros.
  const dollars = dollarsOf(entry);
  // The entry may have no earning record. The source is then undefined and its section is left
  // out.
  const source = entry.earning?.type;
  return (
    <>
      <Summary>
        <View style={styles.ways}>
          <Figure unit={t('creation.usd')} value={inFull(dollars)} />
          <View style={styles.sign}>
            <Picture source={transfer} contentFit="contain" style={styles.picture} />
          </View>
          <Figure unit={t('creation.arcane')} value={String(roundTo(toCredits(dollars), 2))} />
        </View>
        <Badge text={t('transferDetail.convertedToArcane')} />
      </Summary>
      <Section icon={['ion', 'swap-horizontal']} title={t('transferDetail.conversionDetails')}>
        <Row caption={t('transferDetail.conversionRate')} value={`1 USD = ${MANA_MULTIPLIER} ${SITE.currency.paid}`} />
        <Row caption={t('transferDetail.date')} value={dateOf(entry.createdAt)} />
      </Section>
      {source && (
        <Section icon={['ion', 'analytics']} title={t('transferDetail.earningSource')}>
          <StyledText style={styles.source}>
            {source === 'referral'
              ? t('transferDetail.fromReferralCommission')
              : t('transferDetail.fromStorylineCommission')}
          </StyledText>
        </Section>
      )}
      <Info text={t('transferDetail.infoMessage')} />
    </>
  );
}

/**
 * The two figures and the picture stand in a row that may wrap, so long amounts move to a new line
 * on a narrow screen instead of being squeezed.
 */
const styles = StyleSheet.create({
  ways: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 16 },
  sign: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: palette.whiteAlpha[12],
  },
  picture: { width: 22, height: 22 },
  source: { paddingVertical: 12 },
});
