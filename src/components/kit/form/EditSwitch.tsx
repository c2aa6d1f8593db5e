/*
 * Puts a label and a switch in one row, where pressing the words flips the value just as the
 * switch does. The parent holds the value, and both ways report through `onValueChange`.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FieldLabel, type FieldLabelProps } from './FieldLabel';
import { Switch } from './Switch';

interface Props extends Omit<FieldLabelProps, 'title' | 'required'> {
  title: string;
  icon?: ReactNode;
  value: boolean | null | undefined;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function EditSwitch({
  icon,
  value: given,
  onValueChange,
  disabled = false,
  busy = false,
  style,
  ...words
}: Props) {
  // Null and undefined count as off, so the first press on an unset value reports true.
  const value = given === true;
  // The pressable words repeat the switch, so they are kept out of the accessibility tree and the
  // tab order; otherwise keyboard and screen reader users would meet the same control twice.
  return (
    <View style={[styles.row, disabled && styles.off, style]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={disabled || busy}
        onPress={() => onValueChange(!value)}
        style={styles.words}
      >
        {icon}
        <FieldLabel {...words} />
      </Pressable>
      <Switch label={words.title} value={value} onValueChange={onValueChange} disabled={disabled} busy={busy} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, cursor: 'auto' },
  off: { opacity: 0.5 },
});
