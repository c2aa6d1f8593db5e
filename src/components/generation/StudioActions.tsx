/*
 * Draws the row that ends a creation form: a wide main button and, if the form can be cleared, a
 * round reset button beside it. It keeps no state; the caller reports through `busy` that work is
 * under way, which changes the label, removes the price and blocks the reset together.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { getCreditUnitTextKey } from '@/components/kit/credit/creditTypes';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { gradients, palette } from '@/constants/palette';
import { TEXT_STYLES } from '@/constants/textSizes';

interface Props {
  label: string;
  busyLabel: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  /**
   * Passed on to the main button as well, and kept apart from `disabled` so that the button can
   * show work in progress.
   */
  busy: boolean;
  /**
   * Affects the main button only, so a form that can't be sent yet can still be cleared.
   */
  disabled?: boolean;
  onPress: () => void;
  /** Price in credits, and the kinds of credits that can pay it. */
  price?: { credits: number; coins: readonly ('free' | 'paid')[] };
  /** Clears the form; missing if the form is empty. */
  onReset?: () => void;
  /** Needed if a page has several reset buttons. */
  resetLabel?: string;
}

/**
 * The price is drawn as coins and a bare number, so the spoken text adds the unit: a label of
 * "Create" at 12 credits is read as "Create, 12" and the unit's name for those coins. While busy,
 * or without a price, no spoken text is passed and nothing is drawn at the button's end.
 */
export function StudioActions({ label, busyLabel, icon, busy, disabled, onPress, price, onReset, resetLabel }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <PillButton
        label={busy ? busyLabel : label}
        spoken={busy || !price ? undefined : `${label}, ${price.credits} ${t(getCreditUnitTextKey(price.coins))}`}
        end={
          !busy &&
          price && (
            <View style={styles.price}>
              <CreditCoins coins={price.coins} />
              {/* The space parts it from the label where the button is read as one text. */}
              <Text style={styles.credits}> {price.credits}</Text>
            </View>
          )
        }
        icon={<Ionicons aria-hidden name={icon} size={18} color={palette.white} />}
        fill={gradients.darkBlueToBrightBlue}
        busy={busy}
        disabled={disabled}
        onPress={onPress}
        style={styles.main}
      />
      {onReset && (
        <PressableElement
          label={resetLabel ?? t('common.reset')}
          disabled={busy}
          onPress={onReset}
          style={[styles.reset, busy && styles.off]}
        >
          <Ionicons aria-hidden name="refresh" size={20} color={palette.white} />
        </PressableElement>
      )}
    </View>
  );
}

/**
 * The main button takes all the width that the fixed 48 of the reset button and the gap of 10
 * leave over, and the whole row if there is no reset.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  main: { flex: 1 },
  reset: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: 1.5,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.navy[650],
  },
  price: { flexDirection: 'row', alignItems: 'center', gap: 2, marginRight: 18 },
  credits: { ...TEXT_STYLES.label, fontVariant: ['tabular-nums'] },
  off: { opacity: 0.5 },
});
