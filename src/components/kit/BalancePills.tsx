/*
 * Shows the user's free and paid balances as two pills. Both amounts come from the signed-in user
 * in the Redux store, so they follow changes there, and Pill formats and draws them. A press on
 * the free one opens the earning page if SITE.earn allows it; a press on the paid one opens the
 * store, or the sign-in dialog for a guest.
 */
import blueCrystal from '@assets/vesk/blueCrystal.png';
import purpleCrystal from '@assets/vesk/purpleCrystal.png';
import { Image } from 'expo-image';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { minimizeBalance } from '@/helpers/format';
import { showAuthModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { Press } from './Press';

/**
 * The margins are separate because the pills are returned in a fragment, without a container of
 * their own that could space them.
 */
type Props = { freeMarginRight?: number; paidMarginRight?: number; disabled?: boolean };

/** The two balances, each leading to where that credit is gained. The caller's row lays them out. */
export function BalancePills({ freeMarginRight = 16, paidMarginRight = 8, disabled = false }: Props) {
  // Missing for a guest. Both values are then undefined, and the pills are still shown.
  const user = useAppSelector(state => state.auth.user);
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  return (
    <>
      <Pill
        crystal={blueCrystal}
        name={t('balanceInfo.mana')}
        value={user?.availableFreeBalance}
        marginRight={freeMarginRight}
        disabled={disabled}
        onPress={() => SITE.earn && router.push('/earn-mana')}
      />
      <Pill
        crystal={purpleCrystal}
        name={t('balanceInfo.arcane')}
        value={user?.availablePaidBalance}
        marginRight={paidMarginRight}
        disabled={disabled}
        onPress={() => (user ? router.push('/store') : dispatch(showAuthModal(true)))}
      />
    </>
  );
}

type PillProps = {
  /**
   * React Native's bundler turns an imported image into a numeric asset id.
   */
  crystal: number;
  name: string;
  value: UserProfile['availableFreeBalance'];
  marginRight: number;
  disabled: boolean;
  onPress: () => void;
};

/**
 * The same shortened amount is shown and spoken, together with the name, which is not visible. The
 * crystal has an empty label because it adds nothing to that.
 */
function Pill({ crystal, name, value, marginRight, disabled, onPress }: PillProps) {
  const amount = minimizeBalance(value, 6);
  return (
    <Press label={`${name}: ${amount}`} disabled={disabled} onPress={onPress} style={[styles.pill, { marginRight }]}>
      <View style={styles.body}>
        <Text style={styles.amount}>{amount}</Text>
      </View>
      <Image source={crystal} accessibilityLabel="" contentFit="contain" style={styles.crystal} />
    </Press>
  );
}

/**
 * The crystal is drawn over the open right end of the body: its margin of -16 moves it into the
 * right padding of 21, which leaves 5 pixels between the number and the crystal. Change these
 * values together.
 */
const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  body: {
    height: 25,
    justifyContent: 'center',
    paddingLeft: 12,
    paddingRight: 21,
    borderTopLeftRadius: 13,
    borderBottomLeftRadius: 13,
    borderWidth: 1,
    borderRightWidth: 0,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.blackAlpha[40],
  },
  amount: { color: palette.white, fontSize: 13, fontWeight: 'bold' },
  crystal: { width: 25, height: 25, marginLeft: -16 },
});
