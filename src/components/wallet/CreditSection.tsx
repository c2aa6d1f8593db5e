/*
 * Draws one balance panel of the wallet, for either free or paid credits, with an icon, a gradient
 * title and the amount. `credit` selects the look, the store tells whether the balance is known
 * yet, and the layout decides the sizes. A panel with a negative balance becomes a button with a
 * help icon; otherwise it is plain content.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { IS_VESK } from '@/config/platform';
import { CREDIT_CURRENCY_ICONS } from '@/constants/creditIcons';
import { BALANCE_DISPLAY_LENGTH_LONG } from '@/constants/money';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { veskGradients } from '@/constants/walletColours';
import { type NumberLike, parseAmount } from '@/helpers/text/decimal';
import { minimizeBalance } from '@/helpers/text/format';
import { isBalanceKnown } from '@/redux/authSlice';
import { useAppSelector } from '@/redux/store';

interface Props {
  credit: 'free' | 'paid';
  balance: NumberLike;
  /**
   * Called on a press, which is possible only while the balance is below zero.
   */
  onNegativePress: () => void;
}

/**
 * The keys must match the values of `credit`, which indexes this table directly. The edition's
 * gradients are picked once, when the module loads.
 */
const LOOKS = {
  free: {
    name: 'profile.manaCredits',
    panel: IS_VESK ? veskGradients.manaPanel : gradients.brandBlueAlphaFade,
    text: IS_VESK ? veskGradients.manaText : gradients.blueToBlueLight,
  },
  paid: {
    name: 'profile.arcaneCredits',
    panel: IS_VESK ? veskGradients.arcanePanel : gradients.deepIndigoToPurple,
    text: IS_VESK ? veskGradients.arcaneText : gradients.lilacBlueToBlueLight,
  },
} as const;

export function CreditSection({ credit, balance, onNegativePress }: Props) {
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  const { name, panel, text } = LOOKS[credit];
  const title = t(name);
  const isKnown = useAppSelector(isBalanceKnown);
  // A dash stands in for a balance that isn't known yet, so that it can't be mistaken for zero.
  const amount = isKnown ? minimizeBalance(balance, BALANCE_DISPLAY_LENGTH_LONG) : '–';
  // Tested on the raw balance, because `amount` is display text and may be just a dash.
  const isNegative = parseAmount(balance) < 0;
  const size = isDesktopLayout ? 50 : 72;
  // Built once and placed in either wrapper below, so both cases look the same apart from the help
  // icon. Outside the desktop layout, an amount of 7 characters keeps the large text and one of 8
  // switches to `small`.
  const content = (
    <>
      <Picture source={CREDIT_CURRENCY_ICONS[credit]} contentFit="contain" style={{ width: size, height: size }} />
      <LinearGradientText text={title} fontSize={15} colors={text} segments={10} direction="vertical" />
      <View style={styles.line}>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.amount, (isDesktopLayout || amount.length > 7) && styles.small]}
        >
          {amount}
        </Text>
        {isNegative && <Ionicons aria-hidden name="help-circle-outline" size={18} color={palette.whiteAlpha[80]} />}
      </View>
    </>
  );
  return (
    <LinearGradient colors={panel} start={{ x: 0, y: 1 }} end={{ x: 1, y: 0 }} style={styles.panel}>
      {isNegative ? (
        <PressableElement label={`${title} ${amount}`} onPress={onNegativePress} style={styles.content}>
          {content}
        </PressableElement>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
    </LinearGradient>
  );
}

/**
 * `flex: 1` gives panels in one row equal widths. The `maxWidth` and `flexShrink` limits keep a
 * long amount inside the panel, which gives `adjustsFontSizeToFit` a width to fit.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
  },
  content: { alignItems: 'center', gap: 4, maxWidth: '100%' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  amount: { ...TEXT_SIZES[28], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Bold', fontWeight: 'bold' },
  small: TEXT_SIZES[20],
});
