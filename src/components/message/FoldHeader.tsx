import { useChat } from '@/components/chat/ChatContext';
import { type FoldHeaderProps, FoldHeader as PlainFoldHeader } from '@/components/kit/look/FoldHeader';

/** The line that opens and closes what is folded away in a message. */
export function FoldHeader({ onPress, ...rest }: FoldHeaderProps) {
  const { closePopover } = useChat();
  const press = () => {
    closePopover();
    onPress();
  };
  return <PlainFoldHeader {...rest} onPress={press} />;
}
