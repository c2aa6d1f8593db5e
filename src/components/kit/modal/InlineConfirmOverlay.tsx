/*
 * Asks a yes-or-no question on top of the content it is rendered in, without opening a separate
 * window. Every way out ends in `onAnswer`: the confirm button gives true, while the cancel
 * button, the backdrop and the system's back button give false. It keeps no state and doesn't hide
 * itself, so the parent has to stop rendering it after an answer.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { FramedCard } from '../look/FramedCard';
import { PillButton } from '../PillButton';
import { Backdrop } from './Backdrop';
import { ModalFocusTrap } from './ModalFocusTrap';
import { useAndroidHardwareBack } from './useAndroidHardwareBack';

/**
 * The button texts fall back to translated defaults, also when they are empty. A missing message
 * leaves the text blank, and the dialog is then named by the word for confirming.
 */
export interface InlineConfirmOptions {
  message?: string;
  confirmText?: string;
  cancelText?: string;
}

export function InlineConfirmOverlay({
  message,
  confirmText,
  cancelText,
  onAnswer,
}: InlineConfirmOptions & { onAnswer: (isConfirmed: boolean) => void }) {
  const { t } = useTranslation();
  // The handler is active as long as the component is mounted, since there is no `visible` flag.
  useAndroidHardwareBack(true, () => onAnswer(false));
  return (
    <>
      <Backdrop onPress={() => onAnswer(false)} style={styles.shade} />
      <ModalFocusTrap label={message || t('common.confirm', 'Confirm')} style={styles.area}>
        <FramedCard frame={gradients.pinkToBlueSubtle} style={styles.card} contentStyle={styles.content}>
          <Text style={styles.message}>{message}</Text>
          <View style={styles.buttons}>
            <PillButton
              quiet
              height={44}
              label={cancelText || t('common.cancel', 'Cancel')}
              onPress={() => onAnswer(false)}
              style={styles.button}
            />
            <PillButton
              height={44}
              label={confirmText || t('common.confirm', 'Confirm')}
              rim={gradients.pinkFadeToBlue}
              rimLocations={gradients.pinkFadeToBlueLocations}
              onPress={() => onAnswer(true)}
              style={styles.button}
            />
          </View>
        </FramedCard>
      </ModalFocusTrap>
    </>
  );
}

/**
 * The shade and the area fill the parent, not necessarily the window. The area's higher `zIndex`,
 * 11 against 10, keeps the card above the shade.
 */
const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    borderRadius: 16,
    backgroundColor: palette.blackAlpha[40],
    cursor: 'auto',
  },
  area: { ...StyleSheet.absoluteFill, zIndex: 11, alignItems: 'center', justifyContent: 'center' },
  card: { width: '90%', maxWidth: 360 },
  content: { gap: 16, padding: 16, backgroundColor: palette.darkSlateAlpha[98] },
  message: { ...TEXT_SIZES[15], color: palette.white, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
