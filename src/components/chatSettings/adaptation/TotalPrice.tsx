import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { palette } from '@/constants/palette';
import type { PriceRange } from '@/helpers/story/adaptationPrices';

export function TotalPrice({ low, high }: PriceRange) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{t('chatSettings.playMode.totalEstimatedPrice')}</Text>
      <CreditCoins coins={['free', 'paid']} size={20} />
      <Text style={styles.price}>
        ~{low === high ? low : `${low} - ${high}`} {t('chatSettings.main.manaArcaneLabel')}
      </Text>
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
    borderRadius: 14,
    backgroundColor: palette.whiteAlpha[4],
  },
  label: { flexGrow: 1, color: palette.whiteAlpha[70], fontSize: 14 },
  price: { color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 15 },
});
