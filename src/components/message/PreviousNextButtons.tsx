/*
 * Places its children between two arrows that ask for a move by one; the parent keeps the index
 * and has to pass the new value back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';

interface Props {
  index: number;
  count: number;
  previousLabel: string;
  nextLabel: string;
  disabled?: boolean;
  onChange: (index: number) => void;
  children: ReactNode;
}

export function PreviousNextButtons({
  index,
  count,
  previousLabel,
  nextLabel,
  disabled = false,
  onChange,
  children,
}: Props) {
  const arrow = (label: string, to: number, name: 'chevron-back' | 'chevron-forward') => {
    // Nothing wraps around: with a count of 3, index 0 turns off the back arrow and index 2 the
    // forward one.
    const isOff = disabled || to < 0 || to >= count;
    return <IconButton icon={name} size={20} label={label} disabled={isOff} onPress={() => onChange(to)} />;
  };
  return (
    <View style={styles.row}>
      {arrow(previousLabel, index - 1, 'chevron-back')}
      {children}
      {arrow(nextLabel, index + 1, 'chevron-forward')}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
