import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';

interface Props {
  label: string;
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** The line that opens and closes what is folded away in a message. */
export function FoldHeader({ label, isOpen, onPress, children }: Props) {
  const { closePopover } = useChat();
  const press = () => {
    closePopover();
    onPress();
  };
  return (
    <Press label={label} accessibilityState={{ expanded: isOpen }} onPress={press} style={styles.header}>
      {children}
      <Ionicons name={isOpen ? 'chevron-up' : 'chevron-down'} size={14} color={palette.whiteAlpha[60]} />
    </Press>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, alignSelf: 'flex-start' },
});
