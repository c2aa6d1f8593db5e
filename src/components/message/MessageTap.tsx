import { type ReactNode, useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { hasSelectedText } from '@/helpers/device/touch/selectedText';
import { store } from '@/redux/store';
import type { Message } from '@/types/message';
import { withPlace } from './pressPlace';

interface Props {
  message: Message;
  /** Instead of the menu. */
  onPress?: () => void;
  role?: 'article' | 'button';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The words of a message: pressed, they open its menu. Links and pictures in them answer for themselves. */
export function MessageTap({ message, onPress, role = 'article', style, children }: Props) {
  const { togglePopover } = useChat();
  const area = useRef<View>(null);
  const press = (event: GestureResponderEvent) => {
    if (onPress) return onPress();
    // While a reply is told, no menu comes up; and whoever has just marked a passage wants to copy it.
    if (store.getState().chat.streaming || hasSelectedText()) return;
    withPlace(event, area.current, placed => togglePopover(placed, message));
  };
  return (
    <Pressable ref={area} role={role} onPress={press} style={[styles.words, style]}>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ words: { cursor: 'auto' } });
