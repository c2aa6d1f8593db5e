/*
 * Shows the flag of a language as an emoji, or a globe icon where there is none; both are hidden
 * from screen readers.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Text } from 'react-native';
import { LANGUAGE_FLAGS } from '@/constants/languages';
import { palette } from '@/constants/palette';
import { hasFlagEmoji } from '@/helpers/look/hasFlags';

export function Flag({ language, size }: { language: string; size: number }) {
  // Undefined if flag emojis can't be shown or the language has no entry.
  const flag = hasFlagEmoji() ? LANGUAGE_FLAGS[language] : undefined;
  if (!flag) return <Ionicons aria-hidden name="globe-outline" size={size} color={palette.white} />;
  return (
    <Text aria-hidden style={{ fontSize: size, lineHeight: 1.3 * size }}>
      {flag}
    </Text>
  );
}
