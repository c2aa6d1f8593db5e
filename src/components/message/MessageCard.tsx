import { memo } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import type { Message } from '@/types/message';

export interface MessageCardProps {
  message: Message;
  /** Counted from the newest message, which is 0. */
  index: number;
}

/** One row of the chat. Only the newest one follows the reply that is being told. */
export const MessageCard = memo(function MessageCard({ message, index }: MessageCardProps) {
  const { togglePopover } = useChat();
  const live = useAppSelector(({ chat }) => (index === 0 && chat.streaming ? chat.streamingMessage : null));
  const shown = live ?? message;
  const choice = shown.choices[shown.choiceIndex ?? 0] ?? shown.choices[0];
  return (
    <Pressable
      accessibilityRole="button"
      onPress={event => togglePopover(event, shown)}
      style={[styles.row, message.role === 'user' && styles.own]}
    >
      <Text style={styles.text}>{choice?.content}</Text>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { padding: 16, backgroundColor: palette.blackAlpha[80] },
  own: { backgroundColor: palette.whiteAlpha[10] },
  text: { color: palette.white, fontSize: 18, lineHeight: 27 },
});
