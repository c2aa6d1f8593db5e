/*
 * Shows the beginning of a storyline's first scene as a page of prose, with a drop cap where the
 * text allows one. The scene passes through replaceUserPlainText and then createSceneExcerpt,
 * whose paragraphs are drawn in order above a small ornament.
 */
import { StyleSheet, Text, View } from 'react-native';
import { READING_FONT } from '@/components/kit/look/readingFont';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { getLocalisedField, languageOfRecord, replaceUserPlainText, textLanguageProps } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import { createSceneExcerpt } from '@/services/storyline/sceneExcerpt';
import type { Storyline } from '@/types/storyline';

export function StoryOpeningExcerpt({ storyline }: { storyline: Storyline }) {
  const user = useAppSelector(({ auth }) => auth.user);
  const [scene] = getLocalisedField<string[]>(storyline, 'firstMessages') ?? [];
  // characterSnapshots is read only if characters is missing or empty.
  const character = storyline.characters?.[0] ?? storyline.characterSnapshots?.[0];
  const paragraphs = createSceneExcerpt(replaceUserPlainText(scene, user, character, storyline.languageCode));
  // Also ensures that the first paragraph exists, which the assertion on the next line relies on.
  if (!paragraphs.length) return null;
  // The initial is drawn apart and cut from the first paragraph by its length, so the letter
  // doesn't appear twice. An empty initial cuts nothing.
  const initial = initialOf(paragraphs[0]!);
  return (
    <View {...textLanguageProps(languageOfRecord(storyline))} style={styles.page}>
      {paragraphs.map((words, i) => (
        <Text key={i} style={styles.words}>
          {i === 0 && initial !== '' && <Text style={styles.initial}>{initial}</Text>}
          {i === 0 ? words.slice(initial.length) : words}
        </Text>
      ))}
      <Text aria-hidden style={styles.ornament}>
        ✦
      </Text>
    </View>
  );
}

/** Shorter texts don't fill the two lines beside the drop cap. */
const MIN_DROP_CAP_TEXT_LENGTH = 120;

/** Only letters with an upper case can be drop caps. */
function initialOf(words: string) {
  // Destructuring takes a whole code point, so a letter stored as two UTF-16 units isn't split,
  // and its length of 2 cuts both from the paragraph. An opening quote or a digit is the same in
  // both cases and gives no drop cap.
  const [first = ''] = words;
  return words.length < MIN_DROP_CAP_TEXT_LENGTH || first.toLowerCase() === first.toUpperCase() ? '' : first;
}

const styles = StyleSheet.create({
  page: { gap: 12, marginBottom: 18, paddingHorizontal: 12 },
  words: {
    ...TEXT_SIZES[16],
    color: '#EFE6DA',
    fontFamily: READING_FONT,
    lineHeight: 27,
    ...webStyle({ hyphens: 'auto', textWrap: 'pretty', overflowWrap: 'anywhere' }),
  },
  /** The drop cap is two lines high, and the text flows around it. Only browsers support this. */
  initial: {
    color: palette.pink[250],
    ...webStyle({ float: 'left', marginTop: -1, marginRight: 4, fontSize: 58, lineHeight: '46px' }),
  },
  ornament: { ...TEXT_SIZES[12], color: palette.pink[250], textAlign: 'center' },
});
