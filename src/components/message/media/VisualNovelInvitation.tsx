/*
 * Invites the player to try a visual novel near the start of a chat. Whether the button appears
 * depends on the store (tutorial, message count, readiness of the storyline), on the messages in
 * the chat state and on the message itself. With a single message in the chat, a press starts the
 * visual novel at once; with two, it opens the visual novel popover.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type GestureResponderEvent, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useChat, useChatState } from '@/components/chat/ChatContext';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import type { Message, MessageChoice } from '@/types/message';
import { runWithPressPosition } from '../runWithPressPosition';

interface Props {
  message: Message;
  choice: MessageChoice | undefined;
  isRunning: boolean;
  style?: StyleProp<ViewStyle>;
}

export function VisualNovelInvitation({ message, choice, isRunning, style }: Props) {
  const { t } = useTranslation();
  const { playVisualNovel, togglePopover } = useChat();
  const button = useRef<View>(null);
  // Messages that are not loaded count as 0, which `isYoung` below rejects, so nothing is offered
  // before they arrive.
  const count = useChatState(state => state.messages?.length ?? 0);
  // A missing message count passes as 0, but a missing storyline snapshot does not pass. A count
  // of 3 is still accepted, 4 is not. As the selector returns a boolean, other changes in the
  // store do not render this again.
  const isOffered = useAppSelector(
    ({ chat: { chatInfo }, tutorial }) =>
      !tutorial.active && (chatInfo?.messageCount ?? 0) <= 3 && Boolean(chatInfo?.storylineSnapshot?.visualNovelReady),
  );
  const isYoung = count === 1 || count === 2;
  // A missing choice does not hide the button; a choice that already has a visual novel does.
  if (!isOffered || !isYoung || isRunning || message.role === 'user' || choice?.visualNovels?.length) return null;
  // The popover is opened with the event that `runWithPressPosition` hands back, not with the raw
  // press event, which is why the button needs a ref.
  const showWhere = (event: GestureResponderEvent) =>
    runWithPressPosition(event, button.current, placed => togglePopover(placed, message, 'visualNovel'));
  return (
    <PressableElement
      ref={button}
      onPress={event => (count === 1 ? playVisualNovel(message) : showWhere(event))}
      style={[styles.button, style]}
    >
      <MaterialCommunityIcons aria-hidden name="movie-open-outline" size={20} color={palette.pink[250]} />
      <Text style={styles.label}>{t('chat.tryVisualNovel')}</Text>
      <View style={styles.price}>
        <StyledText>~1</StyledText>
        <CreditCoins coins={['free', 'paid']} />
      </View>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'rgba(246,176,232,0.3)',
    backgroundColor: 'rgba(246,176,232,0.1)',
  },
  label: { ...TEXT_SIZES[15], flex: 1, color: palette.white, fontWeight: '600' },
  price: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
