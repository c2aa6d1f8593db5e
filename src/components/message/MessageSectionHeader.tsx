/*
 * Wraps the plain fold header so that a press first closes the message popover and then runs the
 * caller's own handler.
 */
import { useChat } from '@/components/chat/ChatContext';
import {
  type CollapsibleSectionHeaderProps,
  CollapsibleSectionHeader as PlainFoldHeader,
} from '@/components/kit/look/CollapsibleSectionHeader';

export function MessageSectionHeader({ onPress, ...rest }: CollapsibleSectionHeaderProps) {
  const { closePopover } = useChat();
  const press = () => {
    closePopover();
    onPress();
  };
  return <PlainFoldHeader {...rest} onPress={press} />;
}
