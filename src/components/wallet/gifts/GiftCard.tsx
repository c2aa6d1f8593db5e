/*
 * Shows one gift with its picture, name and price, and a row to change the quantity once at least
 * one is picked. The card stores no quantity: presses go to the parent through onAdd and onRemove,
 * and the new number comes back as a prop.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { baseUnitsToCredits } from '@/helpers/text/decimal';
import { formatNumber } from '@/helpers/text/format';
import type { Tip } from '@/types/tip';

interface Props {
  gift: Tip;
  /**
   * At 0 the card has no highlight and no stepper, so pressing the card itself is the way to pick
   * the first one.
   */
  quantity: number;
  /** Receives the card, where the animation starts. */
  onAdd: (card: View | null) => void;
  /**
   * Can only fire while quantity is above 0, because the minus button isn't rendered otherwise.
   */
  onRemove: () => void;
}

export function GiftCard({ gift, quantity, onAdd, onRemove }: Props) {
  const { t } = useTranslation();
  const card = useRef<View>(null);
  // An empty name falls back to the translated text too, which ?? would not do. The same name
  // labels the minus and plus buttons for screen readers.
  const name = gift.name || t('tipSelection.unknown');
  // Rounded to whole credits for the label only: a price of 12.6 credits reads 13, while the gift
  // itself keeps its exact price.
  const price = formatNumber(Math.round(baseUnitsToCredits(gift.price)));
  // Reads the ref at the time of the press, since it is still null during the first render. The
  // plus button uses this function as well, so its animation also starts from the whole card.
  const add = () => onAdd(card.current);
  return (
    <View style={[styles.place, quantity > 0 && styles.picked]}>
      <PressableElement ref={card} onPress={add} style={styles.card}>
        <Picture source={gift.imageUrl} contentFit="contain" style={styles.picture} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <View style={styles.price}>
          <CreditCoins coins={['paid']} size={14} />
          <Text style={styles.number}>{price}</Text>
        </View>
      </PressableElement>
      {quantity > 0 && (
        <View style={styles.quantity}>
          <IconButton icon="remove" size={18} label={`${name} −1`} onPress={onRemove} style={styles.step} />
          <Text aria-live="polite" style={styles.number}>
            {quantity}
          </Text>
          <IconButton icon="add" size={18} label={`${name} +1`} onPress={add} style={styles.step} />
        </View>
      )}
    </View>
  );
}

/**
 * Three cards of 31% take 93% of a row, which leaves 7% for two gaps. With gaps of 8 in the list
 * around them, that fits from a width of about 229. The border is there in both states and only
 * changes color, so picking a gift doesn't shift the layout.
 */
const styles = StyleSheet.create({
  place: {
    width: '31%',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  picked: { borderColor: palette.pink[250] },
  card: { alignItems: 'center', gap: 5, paddingHorizontal: 6, paddingVertical: 10 },
  picture: { width: 48, height: 48 },
  name: { ...TEXT_SIZES[12], maxWidth: '100%', color: palette.white },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  number: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium', fontVariant: ['tabular-nums'] },
  quantity: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  step: { width: 40 },
});
