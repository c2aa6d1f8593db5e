import { type ReactNode, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type View,
  type ViewStyle,
} from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { hasSelectedText } from '@/helpers/device/touch/selectedText';
import { languageProps } from '@/helpers/text/localised';
import { store, useAppSelector } from '@/redux/store';
import { selectedChoice } from '@/services/chat/messages/messages';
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
  const speaker = useSpeaker(message);
  const language = useAppSelector(({ chat }) => chat.chatInfo?.languageCode);
  const area = useRef<View>(null);
  const press = (event: GestureResponderEvent) => {
    if (onPress) return onPress();
    // While a reply is told, no menu comes up; and whoever has just marked a passage wants to copy it.
    if (store.getState().chat.streaming || hasSelectedText()) return;
    withPlace(event, area.current, placed => togglePopover(placed, message));
  };
  return (
    <Pressable
      ref={area}
      role={role}
      {...languageProps(language)}
      aria-label={IS_WEB && role === 'article' ? speaker : undefined}
      onPress={press}
      style={[styles.words, style]}
    >
      {!IS_WEB && role === 'article' && <Text style={styles.unseen}>{`${speaker}: `}</Text>}
      {children}
    </Pressable>
  );
}

/** Who speaks, for those who don't see the colours of the rows. */
function useSpeaker(message: Message) {
  const { t } = useTranslation();
  if (message.role === 'assistant') return t('chat.storyteller');
  return selectedChoice(message)?.characterName || t('chat.you');
}

const styles = StyleSheet.create({
  words: { cursor: 'auto' },
  // A phone reads the words inside one after the other, and a label would stand in their place.
  unseen: { position: 'absolute', width: 1, height: 1, color: palette.transparent },
});
