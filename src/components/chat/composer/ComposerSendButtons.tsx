/*
 * Puts a single round button beside the message field, chosen from the composer's text. With text
 * present it is the send button, which calls submit. With an empty field it is the destiny button,
 * which opens a dialog of suggestions and passes the picked one to write, unless the chat settings
 * hide it. Streaming of a reply dims and disables the destiny button but leaves the send button
 * alone.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { keepFieldFocusProps } from '@/components/kit/keyboard/textFieldKeyboard';
import { GradientBorderBackground } from '@/components/kit/look/GradientBorderBackground';
import { PressableElement } from '@/components/kit/PressableElement';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { openModal } from '@/services/dialogs';
import type { ComposerControls } from './useComposer';

export function ComposerSendButtons({ composer: { text, submit, write } }: { composer: ComposerControls }) {
  const { t } = useTranslation();
  const { chatId } = useChat();
  // The setting is stored as "hide", so a missing value counts as shown.
  const hasDestiny = useAppSelector(({ setting }) => !setting.chat.hideChooseDestiny);
  // Suggestions refer to the end of the reply, so they are disabled until its last words have appeared.
  const isEarly = useAppSelector(({ chat }) => chat.localStreaming);

  // Gives the dialog just the chat's id; the answer comes back through onClose rather than as a
  // return value.
  const askDestiny = () =>
    openModal({
      name: 'message-options',
      data: { chatId },
      header: { title: t('chatInput.chooseYourDestiny') },
      // Closing may deliver something other than a suggestion, so both the type and non-emptiness
      // are checked before the composer's text is touched. The pick goes to write, not submit, so
      // the player still has to press send.
      onClose(picked) {
        if (typeof picked === 'string' && picked) write(picked);
      },
    });

  // Checked before hasDestiny, so hiding the destiny button does not take away sending. The text
  // is not trimmed here: a single space is enough to show the send button.
  if (text) {
    return (
      <TutorialTarget id="send" borderRadius={28}>
        <PressableElement
          {...keepFieldFocusProps}
          label={t('chatInput.sendMessage')}
          onPress={submit}
          style={styles.round}
        >
          <GradientBorderBackground
            rim={{ colors: gradients.salmonToBlue }}
            fill={{ colors: gradients.pinkPurpleBlue }}
          >
            <Ionicons name="arrow-up" size={24} color={palette.white} />
          </GradientBorderBackground>
        </PressableElement>
      </TutorialTarget>
    );
  }
  if (!hasDestiny) return null;
  return (
    <TutorialTarget id="destiny" borderRadius={28}>
      <PressableElement
        {...keepFieldFocusProps}
        label={t('chatInput.openMessageOptions')}
        disabled={isEarly}
        onPress={askDestiny}
        style={[styles.round, isEarly && styles.early]}
      >
        <View style={styles.quiet}>
          <MaterialCommunityIcons name="cards-playing-outline" size={22} color={palette.whiteAlpha[80]} />
        </View>
      </PressableElement>
      <View style={[styles.badge, isEarly && styles.early]}>
        <Text style={styles.count}>5</Text>
      </View>
    </TutorialTarget>
  );
}

/**
 * The badge overhangs the button's corner by 4 and ignores pointer events, so a tap on it can
 * still reach the button below.
 */
const styles = StyleSheet.create({
  round: { width: 46, height: 46, borderRadius: 99 },
  quiet: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.whiteAlpha[6],
  },
  early: { opacity: 0.4 },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.gray[550],
    pointerEvents: 'none',
  },
  count: { ...TEXT_SIZES[11], color: palette.white, fontWeight: 'bold' },
});
