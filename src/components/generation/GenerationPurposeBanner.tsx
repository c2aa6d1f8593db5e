/*
 * Shows a strip that says for which character or storyline something is generated, and translates
 * the text itself. Without a purpose it renders nothing, so callers can place it unconditionally.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { GenerationPurpose } from './useGenerationPurpose';

interface Props {
  purpose: GenerationPurpose | null;
  /** A translation key. */
  text: string;
  /** Translation key for characters without a name; by default the key with "New" appended. */
  textNew?: string;
}

/**
 * The default builds on `text`: for "a.title" it is "a.titleNew". Both keys must exist in the
 * translations unless `textNew` is given.
 */
export function GenerationPurposeBanner({ purpose, text, textNew = `${text}New` }: Props) {
  const { t } = useTranslation();
  // Must stay below `useTranslation`, because hooks have to run in the same order on every render.
  if (!purpose) return null;
  // An empty name counts as missing and selects `textNew`. Both texts receive `name` and `type` to
  // fill in.
  const { type, name } = purpose;
  return (
    <View style={styles.banner}>
      <Ionicons
        aria-hidden
        name={type === 'character' ? 'person-outline' : 'book-outline'}
        size={17}
        color={palette.blue[100]}
      />
      <Text numberOfLines={1} style={styles.text}>
        {t(name ? text : textNew, { name, type })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 9,
    backgroundColor: palette.blueAlpha[20],
  },
  text: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.white },
});
