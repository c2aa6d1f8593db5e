import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { useAppSelector } from '@/redux/store';
import type { NarrationReport } from '@/services/message/media/narrationTrack';
import type { Message } from '@/types/message';
import { MessageTap } from './MessageTap';

export interface TextProps {
  message: Message;
  /** The message's menu is open. */
  isSelected: boolean;
  /** The passage that is being read aloud. */
  narration: NarrationReport | null;
  /** While text is still appearing: a press shows it faster. */
  onPress?: () => void;
}

/** Story text in the reader's font size and colours. */
export function ReplyText({ text, ...tap }: TextProps & { text: string }) {
  if (!text.trim()) return null;
  return (
    <MessageTap message={tap.message} onPress={tap.onPress}>
      <StoryText {...tap} text={text} isWhole={!tap.onPress} />
    </MessageTap>
  );
}

interface StoryProps extends Omit<TextProps, 'message'> {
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
