/*
 * Sets the start of a story like a book page, with a large initial and an ornament below. The
 * first of the localised opening messages has its user and character placeholders filled in before
 * `openingWords` picks the words to show. If that leaves nothing, the component renders nothing.
 */
import { Platform, StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { l, replaceUserPlainText } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import { openingWords } from '@/services/storyline/openingWords';
import type { Storyline } from '@/types/storyline';

/** The first words of the story, as a book would set them. */
export function OpeningWords({ storyline }: { storyline: Storyline }) {
  const user = useAppSelector(({ auth }) => auth.user);
  const [scene] = l<string[]>(storyline, 'firstMessages') ?? [];
  const character = storyline.characters?.[0] ?? storyline.characterSnapshots?.[0];
  // Placeholders are replaced first, so the excerpt and its initial are taken from the final text:
  // one that begins with a name gets that name's first letter.
  const words = openingWords(replaceUserPlainText(scene, user, character, storyline.languageCode));
  if (!words) return null;
  const initial = initialOf(words);
  return (
    <View style={styles.page}>
      <Text style={[styles.words, initial !== '' && styles.room]}>
        {initial !== '' && <Text style={styles.initial}>{initial}</Text>}
        {words.slice(initial.length)}
      </Text>
      <Text aria-hidden style={styles.ornament}>
        ✦
      </Text>
    </View>
  );
}

/** Only letters that have a capital form make an initial. */
function initialOf(words: string) {
  // Destructuring takes a whole code point, even one stored as two UTF-16 units, and the caller's
  // `slice(initial.length)` removes exactly those units. "Once" splits into "O" and "nce", while a
  // leading quotation mark or digit gives `''` and the text stays in one piece.
  const [first = ''] = words;
  return first.toLowerCase() === first.toUpperCase() ? '' : first;
}

const BOOK_FACE = Platform.select({
  ios: 'Georgia',
  android: 'serif',
  default: 'Georgia, "Iowan Old Style", "Noto Serif", serif',
});

const styles = StyleSheet.create({
  page: { marginBottom: 18, paddingHorizontal: 20 },
  words: {
    color: '#EFE6DA',
    fontFamily: BOOK_FACE,
    fontSize: 16.5,
    lineHeight: 27,
    ...webStyle({ hyphens: 'auto', textWrap: 'pretty', overflowWrap: 'anywhere' }),
  },
  room: { paddingTop: 14 },
  initial: { color: palette.pink[250], fontSize: 46, letterSpacing: -2 },
  ornament: { marginTop: 10, color: palette.pink[250], fontSize: 12, textAlign: 'center' },
});
