/*
 * Draws a one-line copy of the message field that covers the composer while that is mostly below
 * the window. It shows the typed text or, without any, the placeholder. A tap scrolls to the end
 * and focuses the real field.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, Text, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { useOpaqueChatColour } from '@/components/chat/colours';
import { PressableElement } from '@/components/kit/PressableElement';
import { STORY_COLUMN_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useComposerPlaceholder } from './InputRow';
import type { ComposerControls } from './useComposer';

interface Props {
  composer: ComposerControls;
  /**
   * Height of the strip that stays visible, not of the whole composer.
   */
  height: number;
}

/** Keyboards and screen readers skip this copy, because a tap on it goes to the real field. */
export function CompactComposerPreview({ composer: { text, cursor }, height }: Props) {
  const { scrollToBottom } = useChat();
  const backgroundColor = useOpaqueChatColour();
  const invitation = useComposerPlaceholder();
  // The focus is set within the press itself, because browsers may refuse to open the on-screen
  // keyboard later.
  const write = () => {
    scrollToBottom();
    cursor.field.current?.focus();
  };
  // Centres the line in the visible strip: with a height of 60 the padding is (60 - 44) / 2 = 8.
  // The opaque background hides the real composer underneath.
  return (
    <View aria-hidden style={[styles.place, { paddingTop: (height - LINE) / 2, backgroundColor }]}>
      <PressableElement onPress={write} tabIndex={-1} style={styles.line}>
        <MaterialCommunityIcons name="pencil" size={17} color={palette.whiteAlpha[70]} />
        <Text numberOfLines={1} style={[styles.text, text !== '' && styles.typed]}>
          {text || invitation}
        </Text>
      </PressableElement>
    </View>
  );
}

const LINE = 44;

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, paddingHorizontal: 15 },
  line: {
    width: '100%',
    maxWidth: STORY_COLUMN_WIDTH - 30,
    height: LINE,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.whiteAlpha[6],
  },
  text: { ...TEXT_SIZES[18], flex: 1, color: palette.whiteAlpha[60] },
  typed: { color: palette.white },
});
