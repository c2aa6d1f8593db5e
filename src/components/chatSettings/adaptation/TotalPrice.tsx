/*
 * Shows an estimated price range in one row with a label and coin icons; the caller calculates the
 * range.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { PriceRange } from '@/helpers/story/adaptationPrices';

/**
 * Equal bounds collapse into one number: 12 and 12 give "~12", while 12 and 30 give "~12 - 30".
 * The values are printed as they come, so any rounding has to happen before.
 */
export function TotalPrice({ low, high }: PriceRange) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{t('chatSettings.playMode.totalEstimatedPrice')}</Text>
      <CreditCoins coins={['free', 'paid']} size={20} />
      <StyledText size="label">
        ~{low === high ? low : `${low} - ${high}`} {t('chatSettings.main.manaArcaneLabel')}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[4],
  },
  label: { ...TEXT_SIZES[14], flexGrow: 1, color: palette.whiteAlpha[70] },
});
