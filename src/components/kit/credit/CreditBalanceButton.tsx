/*
 * Draws a pill with the user's balance of one credit type and a crystal at one end. The credit
 * type selects the balance, the icon, the spoken label and the action: free credits lead to the
 * earning page, paid ones to the store. The balance is read from the Redux state, so the parent
 * doesn't pass it.
 */
import blueCrystal from '@assets/vesk/blueCrystal.png';
import purpleCrystal from '@assets/vesk/purpleCrystal.png';
import { router } from 'expo-router';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SITE } from '@/config/platform';
import { BALANCE_DISPLAY_LENGTH } from '@/constants/money';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { minimizeBalance } from '@/helpers/text/format';
import { isBalanceKnown } from '@/redux/authSlice';
import { useAppSelector } from '@/redux/store';
import { Picture } from '../Picture';
import { PressableElement } from '../PressableElement';
import { useOpenCreditStore } from './useOpenCreditStore';

interface Props {
  credit: 'free' | 'paid';
  /** The end of the button at which the crystal icon is drawn. */
  crystal: 'left' | 'right';
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function CreditBalanceButton({ credit, crystal, disabled, style }: Props) {
  const free = credit === 'free';
  const isKnown = useAppSelector(isBalanceKnown);
  const amount = useAppSelector(({ auth: { user } }) =>
    free ? user?.availableFreeBalance : user?.availablePaidBalance,
  );
  // The dash avoids showing an amount before the balance is known. The same text is used in the
  // accessibility label.
  const value = isKnown ? minimizeBalance(amount, BALANCE_DISPLAY_LENGTH) : '–';
  // Called for free credits too, because hooks must run in the same order on each render.
  const openStore = useOpenCreditStore();
  const openEarn = () => {
    // Without SITE.earn, pressing the free balance does nothing.
    if (SITE.earn) router.navigate('/earn-mana');
  };
  return (
    <PressableElement
      label={`${SITE.currency[credit]}: ${value}`}
      disabled={disabled}
      onPress={free ? openEarn : openStore}
      style={[styles.touch, style]}
    >
      <View style={[styles.pill, styles[crystal]]}>
        <Picture source={free ? blueCrystal : purpleCrystal} style={[styles.crystal, { [crystal]: -2 }]} />
        <Text numberOfLines={1} style={styles.value}>
          {value}
        </Text>
      </View>
    </PressableElement>
  );
}

/**
 * The names left and right must match the values of the crystal prop, which looks them up. The
 * crystal is 18 wide and sticks out by 2, so it covers 16 of the 20 pixels of padding on its side.
 */
const styles = StyleSheet.create({
  touch: { height: 44, justifyContent: 'center', borderRadius: 99 },
  pill: {
    height: 26,
    minWidth: 54,
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.darkNavyAlpha[80],
  },
  left: { paddingLeft: 20, paddingRight: 10 },
  right: { paddingLeft: 10, paddingRight: 20 },
  crystal: { position: 'absolute', width: 18, height: 18 },
  value: { ...TEXT_SIZES[12], color: palette.whiteAlpha[90], fontWeight: '600', textAlign: 'center' },
});
