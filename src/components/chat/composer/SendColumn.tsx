/*
 * Fills the spot beside the message field with one round button, chosen by the composer's text.
 * Any text gives the send button, which calls the composer's `submit`. Without text, a button
 * opens the message options, and a picked option goes through `write`, so nothing is sent from
 * here without a press on send. If the setting hides that button too, the column renders nothing.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { besideField } from '@/components/kit/keyboard/writingHands';
import { type GradientColors, Rimmed } from '@/components/kit/look/Rimmed';
import { Press } from '@/components/kit/Press';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { gradients, palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { openModal } from '@/services/ask';
import type { ComposerModel } from './useComposer';

/** Sends what is written. With nothing written, it knows something to say. */
export function SendColumn({ composer: { text, submit, write } }: { composer: ComposerModel }) {
  const { t } = useTranslation();
  const { chatId } = useChat();
  const hasDestiny = useAppSelector(({ setting }) => !setting.chat.hideChooseDestiny);

  const askDestiny = () =>
    openModal({
      name: 'message-options',
      data: { chatId },
      header: { title: t('chatInput.chooseYourDestiny') },
      // The modal also closes without a choice, so the result is checked first: a non-empty string
      // is written, while undefined, another type or '' leaves the composer as it is.
      onClose(picked) {
        if (typeof picked === 'string' && picked) write(picked);
      },
    });

  // The test is for any characters, without trimming: a single space already brings up the send
  // button.
  if (text) {
    return (
      <TutorialTarget id="send" borderRadius={28}>
        <Round label={t('chatInput.sendMessage')} fill={gradients.pinkPurpleBlue} onPress={submit}>
          <Ionicons name="arrow-up" size={24} color={palette.white} />
        </Round>
      </TutorialTarget>
    );
  }
  if (!hasDestiny) return null;
  return (
    <TutorialTarget id="destiny" borderRadius={28}>
      <Round label={t('chatInput.openMessageOptions')} fill={gradients.darkBlueToIndigo} onPress={askDestiny}>
        <MaterialCommunityIcons name="cards-playing-outline" size={22} color={palette.white} />
      </Round>
      <View style={styles.badge}>
        <Text style={styles.count}>5</Text>
      </View>
    </TutorialTarget>
  );
}

interface RoundProps {
  label: string;
  fill: GradientColors;
  onPress: () => void;
  children: ReactNode;
}

/**
 * Gives both buttons the same rim and size, so they differ in fill, icon and action alone. The
 * corner radius of 23 is half of the 46 side, which makes a circle; change them together.
 */
function Round({ label, fill, onPress, children }: RoundProps) {
  return (
    <Press {...besideField} label={label} onPress={onPress} style={styles.round}>
      <Rimmed rim={{ colors: gradients.salmonToBlue }} fill={{ colors: fill }}>
        {children}
      </Rimmed>
    </Press>
  );
}

const styles = StyleSheet.create({
  round: { width: 46, height: 46, borderRadius: 23 },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: palette.pink[250],
    pointerEvents: 'none',
  },
  count: { color: palette.black, fontSize: 11, fontWeight: 'bold' },
});
