import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';

interface Props {
  /** The word before the price, such as "Input". */
  label?: string;
  value: number;
  /** The price before discounts, struck through where it does not hold. */
  originalValue: number;
  hasDiscount?: boolean;
  isFree?: boolean;
  /** Paid with the paid credit only. */
  isPremium?: boolean;
  subtitle: string;
  /** Lines about the cache. */
  cacheInfo?: string;
}

/** What a million tokens cost: one line of a model's prices. */
export function ManaLabel({
  label,
  value,
  originalValue,
  hasDiscount = false,
  isFree = false,
  isPremium = false,
  subtitle,
  cacheInfo,
}: Props) {
  const { t } = useTranslation();
  const isLowered = isFree || hasDiscount;
  return (
    <View style={styles.row}>
      {label !== undefined && <Text style={styles.label}>{label}</Text>}
      <CreditCoins coins={isPremium ? ['paid'] : ['free', 'paid']} size={24} />
      <View style={styles.words}>
        <StyledText size="label">
          {isLowered && <Text style={styles.list}>{originalValue}</Text>}
          {isLowered && ' '}
          <Text style={isLowered && styles.lowered}>{isFree ? 0 : value}</Text>{' '}
          <Text style={styles.currency}>{t(`chatSettings.main.${isPremium ? 'arcaneLabel' : 'manaArcaneLabel'}`)}</Text>
        </StyledText>
        {Boolean(cacheInfo) && (
          <StyledText size="small" style={styles.quiet}>
            {cacheInfo}
          </StyledText>
        )}
        <StyledText size="small" style={styles.quiet}>
          {subtitle}
        </StyledText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: {
    overflow: 'hidden',
    minWidth: 72,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[12],
    color: palette.white,
    fontSize: 13,
    textAlign: 'center',
  },
  words: { flex: 1, gap: 1 },
  list: { color: palette.whiteAlpha[60], fontWeight: 'normal', textDecorationLine: 'line-through' },
  lowered: { color: palette.green[575] },
  currency: { fontSize: 13 },
  quiet: { color: palette.whiteAlpha[70] },
});
