/*
 * Wraps the plain fold header so that a press first closes the chat's open popover and then folds
 * or unfolds.
 */
import { useChat } from '@/components/chat/ChatContext';
import { type FoldHeaderProps, FoldHeader as PlainFoldHeader } from '@/components/kit/look/FoldHeader';

export function FoldHeader({ onPress, ...rest }: FoldHeaderProps) {
  const { closePopover } = useChat();
  const press = () => {
    closePopover();
    onPress();
  };
  return <PlainFoldHeader {...rest} onPress={press} />;
}
