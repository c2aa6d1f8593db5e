/*
 * Shows the details of a balance change made by the platform: a summary with the amount, the
 * reason, the date and a closing note. One flag, taken from the purpose type, picks the wording,
 * the icon and the colour of the note together, so additions and deductions share the same layout.
 * The amount and the date come from the entry and pass through formatting helpers before they are
 * shown.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { inCapitals } from '@/helpers/text/letterCase';
import type { Transaction } from '@/types/wallet';
import { dollarsOf } from '../ledger/entries';
import { dateOf, inShort } from './figures';
import { Badge, Figure, Info, Row, Section, Summary } from './pieces';

/** Credits that the platform added or removed, with the reason. */
export function GrantDetail({ entry }: { entry: Transaction }) {
  const { t } = useTranslation();
  // The default covers only an undefined balance type. The badge looks up a translation for the
  // type and falls back to the raw value, so a type without a translation still gets a text.
  const { purposeType, balanceType = 'paid', adminReason, createdAt } = entry;
  // Purpose types other than deduct-balance, add-balance among them, get the wording of an
  // addition.
  const isDeduction = purposeType === 'deduct-balance';
  // No plus or minus is put before the amount below, so the caption and the icon have to tell the
  // direction of the change.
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
  return (
    <>
      <Summary>
        <View style={styles.sign}>
          <GlyphIcon
            glyph={['community', isDeduction ? 'credit-card-minus-outline' : 'credit-card-plus-outline']}
            size={26}
            color={palette.white}
          />
        </View>
        <StyledText size="small">{inCapitals(words.caption)}</StyledText>
        <Figure unit="" value={`${t('withdrawalHistory.currency')} ${inShort(dollarsOf(entry))}`} />
        <Badge text={t(`grantedBalanceDetail.balanceTypes.${balanceType}`, { defaultValue: balanceType })} />
      </Summary>
      <Section icon={['ion', 'document-text']} title={words.reason}>
        <StyledText style={styles.reason}>{adminReason || t('grantedBalanceDetail.noReason')}</StyledText>
      </Section>
      <Section icon={['ion', 'information-circle']} title={t('grantedBalanceDetail.transactionDetails')}>
        <Row caption={t('grantedBalanceDetail.date')} value={dateOf(createdAt)} />
      </Section>
      <Info text={words.info} color={isDeduction ? palette.red[275] : palette.purple[300]} />
    </>
  );
}

/**
 * The radius of 26 is half of the side of 52, which makes the frame of the icon a circle.
 */
const styles = StyleSheet.create({
  sign: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: palette.whiteAlpha[12],
  },
  reason: { paddingVertical: 12 },
});
