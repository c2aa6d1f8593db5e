/*
 * Draws a reply's text as markdown inside a pressable wrapper. ReplyText guards against blank text
 * and passes the rest to StoryText, which takes its font size from the settings in the store and
 * can also be rendered without the wrapper.
 */
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { useAppSelector } from '@/redux/store';
import type { NarrationPosition } from '@/services/message/media/narrationTrack';
import type { Message } from '@/types/message';
import { PressableMessageText } from './PressableMessageText';

export interface ReplyTextProps {
  message: Message;
  /** The message's menu is open. */
  isSelected: boolean;
  narration: NarrationPosition | null;
  /** While text is still appearing: a press shows it faster. */
  onPress?: () => void;
}

/**
 * Text of whitespace only, such as a space and a line break, trims to nothing and gives no
 * element. The presence of onPress also marks text that is still appearing, so isWhole is true
 * only without it.
 */
export function ReplyText({ text, ...tap }: ReplyTextProps & { text: string }) {
  if (!text.trim()) return null;
  return (
    <PressableMessageText message={tap.message} onPress={tap.onPress}>
      <StoryText {...tap} text={text} isWhole={!tap.onPress} />
    </PressableMessageText>
  );
}

interface StoryProps extends Omit<ReplyTextProps, 'message'> {
  text: string;
  /** The text is complete. */
  isWhole?: boolean;
}

export function StoryText({ isSelected, narration, text, isWhole }: StoryProps) {
  const fontSize = useAppSelector(({ setting }) => setting.chat.fontSize);
  return (
    <CustomMarkdown
      selected={isSelected}
      autoWrapDialogue
      neverBlank={isWhole}
      applyTextColors
      fontSize={fontSize}
      trackPlayerState={narration}
    >
      {text}
    </CustomMarkdown>
  );
}
