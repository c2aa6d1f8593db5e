import { StyleSheet, Text } from 'react-native';
import { LANGUAGE_FLAGS } from '@/constants/languages';
import { palette } from '@/constants/palette';
import { hasFlags } from '@/helpers/look/hasFlags';

/** The flag of a language; on a device that has none, its letters. Nothing that is read out. */
export function Flag({ language, size }: { language: string; size: number }) {
  if (!hasFlags()) {
    return (
      <Text aria-hidden style={[styles.letters, { width: 1.4 * size, fontSize: 0.7 * size }]}>
        {language.slice(0, 2).toUpperCase()}
      </Text>
    );
  }
  return (
    <Text aria-hidden style={{ fontSize: size, lineHeight: 1.3 * size }}>
      {LANGUAGE_FLAGS[language] ?? '🌐'}
    </Text>
  );
}

const styles = StyleSheet.create({
  letters: { color: palette.white, fontFamily: 'Roboto-Bold', letterSpacing: 0.5, textAlign: 'center' },
});
