import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { useAppSelector } from '@/redux/store';
import type { NarrationReport } from '@/services/message/media/narrationTrack';
import type { Message } from '@/types/message';
import { MessageTap } from './MessageTap';

export interface TextProps {
  message: Message;
  /** Its menu is open. */
  isSelected: boolean;
  /** What is being read aloud of it. */
  narration: NarrationReport | null;
  /** While words still appear: the tap that hurries them. */
  onPress?: () => void;
}

/** Words of the story in the reader's size and colours. */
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
  /** No more words are to come. */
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
