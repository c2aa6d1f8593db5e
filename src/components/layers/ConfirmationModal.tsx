/*
 * Asks the user to confirm or cancel something and passes the answer to the request's own
 * `onClose`: true for the confirm button, false for the cancel button. The outer component reads
 * the request from the store and draws nothing when there is none; the inner one takes it as a
 * plain prop. The buttons don't clear the request themselves, so the question stays until the code
 * that asked it removes it from the store.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FramedCard } from '@/components/kit/look/FramedCard';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import type { ConfirmationRequest } from '@/types/requests';
import { AlertText } from './AlertText';
import { getReactKeyForRequest } from './getReactKeyForRequest';

export function ConfirmationModal() {
  const confirmation = useAppSelector(state => state.app.confirmation);
  return confirmation && <Confirmation key={getReactKeyForRequest(confirmation)} modal={confirmation} />;
}

export function Confirmation({ modal }: { modal: ConfirmationRequest }) {
  const { t } = useTranslation();
  const { message, infoText, onInfoPress, onClose } = modal;
  // An empty text gets the default too, because `||` replaces it where `??` would keep it.
  const confirmText = modal.confirmText || t('common.confirm', 'Confirm');
  // Without a style, or with one that sets no color, the label counts as white. The color also
  // picks the fill of the confirm button below: white leaves it undefined, while another color,
  // such as a red, gets two equal navy stops, which make a flat background.
  const { color = palette.white } = modal.confirmStyle ?? {};
  // The link needs both its text and its action, and pressing it leaves the question open.
  return (
    <AnimatedModal modal={modal} label={confirmText} style={styles.area}>
      <FramedCard frame={gradients.pinkNavyBlue} style={styles.card} contentStyle={styles.content}>
        <AlertText>
          <Text style={styles.message}>{message}</Text>
        </AlertText>
        {infoText && onInfoPress && (
          <PressableElement accessibilityRole="link" label={infoText} onPress={onInfoPress} style={styles.info}>
            <Ionicons name="information-circle-outline" size={16} color={palette.blue[100]} />
            <Text style={styles.infoText}>{infoText}</Text>
          </PressableElement>
        )}
        <View style={styles.buttons}>
          {!modal.hideCancelButton && (
            <PillButton
              quiet
              label={modal.cancelText || t('common.cancel', 'Cancel')}
              onPress={() => onClose?.(false)}
              style={styles.button}
              labelStyle={modal.cancelStyle}
            />
          )}
          <PillButton
            label={confirmText}
            rim={gradients.pinkFadeToBlue}
            rimLocations={gradients.pinkFadeToBlueLocations}
            fill={color === palette.white ? undefined : [palette.navy[950], palette.navy[950]]}
            onPress={() => onClose?.(true)}
            style={styles.button}
            labelStyle={modal.confirmStyle}
          />
        </View>
      </FramedCard>
    </AnimatedModal>
  );
}

/**
 * The card can't outgrow the area inside its padding, so a long message scrolls in `AlertText`
 * instead of pushing the buttons out. Buttons whose labels don't fit side by side wrap onto a
 * second row.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: { width: 320, minHeight: 180, maxHeight: '100%' },
  content: { justifyContent: 'space-between', gap: 16, padding: 20 },
  message: { ...TEXT_SIZES[16], color: palette.white, textAlign: 'center' },
  info: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, minHeight: 44 },
  infoText: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.blue[100], textDecorationLine: 'underline' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flexGrow: 1, flexShrink: 1 },
});
