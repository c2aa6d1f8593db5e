/*
 * A sheet with a few ready-made messages, opened by a 'preset-messages' request. Tapping one
 * passes its text to the request's onClose. Dismissing the sheet goes another way, through the
 * shared closeModal, so the opener's handler isn't given a message then.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useOpenModalRequest } from '@/components/kit/modal/useOpenModalRequest';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { closeModal } from '@/services/dialogs';
import { pinkSheetStyleProps } from './pinkSheetStyleProps';

/**
 * Each text is both the message that is handed over and the React key of its card, so no two may
 * be equal. They don't go through the translation function, unlike the title and the hint.
 */
const MESSAGES = [
  'Hello! How are you doing today?',
  "What's on your mind right now?",
  "You're doing great! Keep it up!",
] as const;

/** The component that opened the dialog gets the chosen message, and closes the dialog. */
export function PresetMessagesModal() {
  const { t } = useTranslation();
  const modal = useOpenModalRequest('preset-messages');
  // The cards are rendered whether or not a request is open, hence the optional calls on modal:
  // without a request a tap does nothing. Since a tap only calls the opener's handler, that
  // handler also has to close the sheet.
  return (
    <ReusableModal
      {...pinkSheetStyleProps}
      visible={modal !== null}
      title={t('chatPreset.quickMessages')}
      onClose={closeModal}
    >
      <View style={styles.body}>
        <View style={styles.banner}>
          <Ionicons name="information-circle-outline" size={18} color={palette.pink[250]} />
          <Text style={styles.bannerText}>{t('chatPreset.tapToSend')}</Text>
        </View>
        {MESSAGES.map(message => (
          <PressableElement key={message} onPress={() => modal?.onClose?.(message)} style={styles.card}>
            <Text style={styles.text}>{message}</Text>
            <Ionicons aria-hidden name="send" size={18} color={palette.pink[250]} />
          </PressableElement>
        ))}
      </View>
    </ReusableModal>
  );
}

/**
 * The text takes the free width, which keeps the send icons in line at the right edge. The minimum
 * height keeps one-line cards easy to tap, and longer texts make their card grow.
 */
const styles = StyleSheet.create({
  body: { gap: 10, padding: 16, paddingTop: 4 },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bannerText: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80] },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  text: { ...TEXT_SIZES[15], flex: 1, color: palette.white },
});
