/*
 * Draws one price with its coins, an optional label in front and small explanatory lines below. It
 * only renders its props: the caller supplies both the current and the original price, and the
 * flags decide which of them appear and how.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  /**
   * Only undefined leaves the label out, which lets the price take the whole row.
   */
  label?: string;
  /**
   * The price to pay. It is ignored if isFree is set, because 0 is shown then.
   */
  value: number;
  /** Price without discounts; struck through if a discount applies. */
  originalValue: number;
  /**
   * Set by the caller; the two prices aren't compared here, so equal values with this flag would
   * still show one struck through.
   */
  hasDiscount?: boolean;
  isFree?: boolean;
  /** The model accepts only paid credits. */
  isPremium?: boolean;
  subtitle: string;
  /**
   * An empty string counts as absent. The value is turned into a boolean before it decides,
   * because React Native doesn't accept a bare string inside a View.
   */
  cacheInfo?: string;
}

/** Price per million tokens. */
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
  // Free models count as lowered too, so their original price stays visible: an originalValue of
  // 12 with isFree shows 12 struck through, followed by 0.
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
    ...TEXT_SIZES[13],
    overflow: 'hidden',
    minWidth: 72,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[12],
    color: palette.white,
    textAlign: 'center',
  },
  words: { flex: 1, gap: 1 },
  list: { color: palette.whiteAlpha[60], fontWeight: 'normal', textDecorationLine: 'line-through' },
  lowered: { color: palette.green[575] },
  currency: TEXT_SIZES[13],
  quiet: { color: palette.whiteAlpha[70] },
});
