/*
 * Shows how many gifts a record has received, as a pill that opens the dialog for sending one. The
 * press goes through the Redux store, so the dialog itself lives elsewhere and gets the context as
 * its payload.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { formatCompactNumber } from '@/helpers/text/format';
import { useAppDispatch } from '@/redux/store';
import { openTipModal } from '@/redux/tipsSlice';
import { showMessage } from '@/services/dialogs';
import type { TipContext } from '@/types/tip';

interface Props {
  context: TipContext;
  received?: number;
  /**
   * False dims the pill but leaves it pressable, so that a press can explain why gifts aren't
   * possible.
   */
  canReceive: boolean;
}

export function GiftButton({ context, received, canReceive }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The check happens at the time of the press: either the tip dialog opens or a warning appears,
  // never both.
  const open = () => {
    if (canReceive) dispatch(openTipModal(context));
    else showMessage(t('tips.onlyPublicMonetized'), 'warning');
  };
  // Formatted once, so the spoken label and the visible number agree.
  const count = formatCompactNumber(received);
  return (
    <PressableElement label={`${t('tips.sendGifts')}, ${count}`} onPress={open} style={styles.reach}>
      <View style={[styles.pill, canReceive ? styles.open : styles.closed]}>
        <MaterialCommunityIcons aria-hidden name="gift-outline" size={18} color={palette.white} />
        <Text style={styles.count}>{count}</Text>
      </View>
    </PressableElement>
  );
}

/**
 * The pill is 32 high, but the pressable area around it is at least 44 by 48 and centres it
 * vertically. The rest of that area reacts to touch without being drawn.
 */
const styles = StyleSheet.create({
  reach: { minWidth: 44, minHeight: 48, justifyContent: 'center' },
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 11,
    borderRadius: 99,
    borderWidth: 1,
  },
  open: {
    borderColor: palette.pink[250],
    ...gradientStyle('135deg', ...gradients.salmonToBlueSubtle),
  },
  closed: { borderColor: palette.whiteAlpha[20], opacity: 0.5 },
  count: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium', fontWeight: 'bold' },
});
