/*
 * Draws one credit pack of the store as a pressable card with picture, amount, price and, where
 * there is an offer, its bonus. Amounts are converted from base units to credits for display,
 * while the picture is chosen by the unconverted balance. The offer's percentage steers everything
 * about the bonus: the struck-out amount, the badge and the last part of the spoken label.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { TFunction } from 'i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { IS_VESK } from '@/config/platform';
import { gradients, palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { TEXT_SIZES } from '@/constants/textSizes';
import { veskGradients, veskShopSpotlight } from '@/constants/walletColours';
import { baseUnitsToCredits, parseAmount } from '@/helpers/text/decimal';
import { formatRevenueMonsterUsdPrice, getTotalCreditOfProduct } from '@/helpers/wallet/topup';
import type { Product } from '@/types/wallet';
import { getCreditPackPicture } from './storePictures';

interface Props {
  item: Product;
  t: TFunction;
  onPress: () => void;
}

export function ArcaneCard({ item, t, onPress }: Props) {
  const balance = parseAmount(item.balance);
  const credits = baseUnitsToCredits(balance);
  // The total is what the card shows in full; `credits` is the pack's own balance and appears only
  // struck out before it.
  const total = baseUnitsToCredits(getTotalCreditOfProduct(item));
  // Without an offer this stays falsy, and that hides each bonus element below. An offer of 20
  // gives "20%".
  const percentage = item.offer && `${parseAmount(item.offer.percentage) || 0}%`;
  const price = formatRevenueMonsterUsdPrice(item);
  const picture = getCreditPackPicture(balance);
  // Takes only the wording from a translation that has a place for an amount: the amount is filled
  // with nothing, a literal "{amount}" left in the text is removed, and the spaces around it are
  // trimmed.
  const bonus = t('store.bonus', { amount: '' }).replace('{amount}', '').trim();
  // One sentence for the whole card, so that a screen reader need not piece it together. With a
  // total of 120 and an offer of 20 it reads as 120, the credit name, the word for "for", the
  // price, then ", 20%" and the bonus wording.
  const spoken = `${total} ${t('store.arcaneCredits')} ${t('store.for')} ${price}${percentage ? `, ${percentage} ${bonus}` : ''}`;
  // The spoken label is passed only off the web. The struck-out amount and the ∞ are hidden from
  // screen readers, as they would be confusing when read aloud. The ∞ marks products that are not
  // one-time offers. The price shrinks to as little as 70% of its size to stay on one line.
  return (
    <PressableElement
      label={IS_WEB ? undefined : spoken}
      accessibilityHint={t('store.purchaseHint')}
      onPress={onPress}
      style={styles.touch}
    >
      <LinearGradient colors={IS_VESK ? veskGradients.shopCubby : gradients.deepVioletFadeStrong} style={styles.card}>
        <View style={[styles.light, IS_VESK && (veskShopSpotlight as object)]}>
          {picture && <Picture source={picture} contentFit="contain" style={IS_VESK ? styles.large : styles.small} />}
        </View>
        <Text style={styles.amount}>
          {percentage && (
            <Text aria-hidden style={styles.before}>
              {credits}
            </Text>
          )}
          {percentage && '  '}
          {total}
        </Text>
        <Text style={styles.unit}>{t('store.arcaneCredits')}</Text>
        <View style={styles.tag}>
          <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7} style={styles.price}>
            {price}
          </Text>
        </View>
        {!item.oneTimeOffer && (
          <Text aria-hidden style={styles.always}>
            ∞
          </Text>
        )}
      </LinearGradient>
      {percentage && <Text style={styles.bonus}>+{percentage}</Text>}
    </PressableElement>
  );
}

/**
 * The bonus badge sits 8 above the card's top edge. It is therefore a sibling of the gradient card
 * and positioned against the pressable around it. `touch` lets cards share a row equally, up to
 * 320 each.
 */
const styles = StyleSheet.create({
  touch: { flex: 1, maxWidth: 320 },
  card: {
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingBottom: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    boxShadow: `inset 0 10px 24px ${palette.blackAlpha[50]}`,
  },
  light: { width: '100%', height: 132, alignItems: 'center', justifyContent: 'center' },
  large: { width: 132, height: 132 },
  small: { width: 88, height: 88 },
  amount: { ...TEXT_SIZES[20], color: palette.white, fontFamily: 'Roboto-Bold', fontWeight: 'bold' },
  before: {
    ...TEXT_SIZES[15],
    color: palette.whiteAlpha[60],
    fontWeight: 'normal',
    textDecorationLine: 'line-through',
  },
  unit: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80] },
  tag: {
    minWidth: 96,
    maxWidth: '100%',
    marginTop: 10,
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 16,
    backgroundColor: palette.blue[475],
  },
  price: {
    ...TEXT_SIZES[16],
    color: palette.white,
    fontFamily: 'Roboto-Bold',
    fontWeight: 'bold',
    textAlign: 'center',
  },
  always: { ...TEXT_SIZES[16], position: 'absolute', top: 8, right: 12, color: palette.whiteAlpha[60] },
  bonus: {
    ...TEXT_SIZES[13],
    position: 'absolute',
    top: -8,
    alignSelf: 'center',
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: palette.gold[400],
    color: palette.navy[950],
    fontFamily: 'Roboto-Bold',
    fontWeight: 'bold',
  },
});
