/*
 * Makes the words of a message pressable and tells screen readers who speaks. A press goes to the
 * caller's onPress if there is one; otherwise it toggles the message's menu at the pressed place.
 * The speaker is a label on the web and hidden text elsewhere, in both cases only for the article
 * role.
 */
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
import { textLanguageProps } from '@/helpers/text/localised';
import { store, useAppSelector } from '@/redux/store';
import { selectedChoice } from '@/services/chat/messages/messages';
import type { Message } from '@/types/message';
import { runWithPressPosition } from './runWithPressPosition';

interface Props {
  message: Message;
  /** Called on a press, instead of opening the message's menu. */
  onPress?: () => void;
  role?: 'article' | 'button';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function PressableMessageText({ message, onPress, role = 'article', style, children }: Props) {
  const { togglePopover } = useChat();
  const speaker = useSpeakerLabel(message);
  const language = useAppSelector(({ chat }) => chat.chatInfo?.languageCode);
  const area = useRef<View>(null);
  const press = (event: GestureResponderEvent) => {
    // Comes first, so that a caller's handler also works during streaming, when the menu is held
    // back. Skipping to the next line depends on this.
    if (onPress) return onPress();
    // Reads the store at press time, so the component needn't render again when streaming starts
    // or ends. Marking a passage doesn't bring up the menu either.
    if (store.getState().chat.streaming || hasSelectedText()) return;
    runWithPressPosition(event, area.current, placed => togglePopover(placed, message));
  };
  return (
    <Pressable
      ref={area}
      role={role}
      {...textLanguageProps(language)}
      aria-label={IS_WEB && role === 'article' ? speaker : undefined}
      onPress={press}
      style={[styles.words, style]}
    >
      {!IS_WEB && role === 'article' && <Text style={styles.unseen}>{`${speaker}: `}</Text>}
      {children}
    </Pressable>
  );
}

/**
 * An empty characterName is passed over like a missing one, and the label is then chat.you.
 */
function useSpeakerLabel(message: Message) {
  const { t } = useTranslation();
  if (message.role === 'assistant') return t('chat.storyteller');
  return selectedChoice(message)?.characterName || t('chat.you');
}

const styles = StyleSheet.create({
  words: { cursor: 'auto' },
  // Hidden text instead of a label, because on phones a label would replace the text of the message.
  unseen: { position: 'absolute', width: 1, height: 1, color: palette.transparent },
});
