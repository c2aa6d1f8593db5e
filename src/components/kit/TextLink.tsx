/*
 * Shows a pressable label, optionally with a question in front of it. Both sit in a centred row
 * that wraps, so a long translation moves the link to the next line instead of squeezing it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  question?: string;
}

export function TextLink({ label, onPress, disabled = false, question }: Props) {
  return (
    <View style={styles.line}>
      {question && <Text style={styles.question}>{question}</Text>}
      <PressableElement disabled={disabled} onPress={onPress} style={[styles.link, disabled && styles.off]}>
        <Text style={styles.label}>{label}</Text>
      </PressableElement>
    </View>
  );
}

/**
 * `link` is at least 44 high, so that one line of small text is still easy to touch.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  question: { ...TEXT_SIZES[15], color: palette.blueGray[200] },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 6 },
  off: { opacity: 0.5 },
  label: { ...TEXT_SIZES[15], color: palette.blue[100], fontWeight: '600' },
});
