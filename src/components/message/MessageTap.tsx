import type { ReactNode } from 'react';
import { type GestureResponderEvent, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { hasSelectedText } from '@/helpers/selectedText';
import { store } from '@/redux/store';
import type { Message } from '@/types/message';

interface Props {
  message: Message;
  /** Instead of the menu. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The words of a message: pressed, they open its menu. Links and pictures in them answer for themselves. */
export function MessageTap({ message, onPress, style, children }: Props) {
  const { togglePopover } = useChat();
  const press = (event: GestureResponderEvent) => {
    if (onPress) return onPress();
    // While a reply is told, no menu comes up; and whoever has just marked a passage wants to copy it.
    if (store.getState().chat.streaming || hasSelectedText()) return;
    if (event.nativeEvent.pageX !== undefined) return togglePopover(event, message);
    // A key has no place on the screen; the words have.
    event.currentTarget.measureInWindow((x, y, width) => {
      const nativeEvent = { ...event.nativeEvent, pageX: x + width / 2, pageY: Math.max(y, 120) };
      togglePopover({ ...event, nativeEvent }, message);
    });
  };
  return (
    <Pressable role="article" onPress={press} style={[styles.words, style]}>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ words: { cursor: 'auto' } });
