/*
 * Shows a story's title and, unless `isShort` is set, the text that `roleIn` gets from the story.
 * Both sit in one container that carries the language props of the story, and nothing is rendered
 * while there is no story.
 */
import { StyleSheet, Text, View } from 'react-native';
import { READING_FACE } from '@/components/kit/look/readingFace';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { l, languageOf, spokenIn } from '@/helpers/text/localised';
import type { Storyline } from '@/types/storyline';
import { roleIn } from './personaRules';

interface Props {
  story: Storyline | undefined;
  /** There is only room for its name, beside somebody who is introduced. */
  isShort: boolean;
  isLarge: boolean;
}

/** Which story begins here, and what it wants of whoever comes in. */
export function StoryAhead({ story, isShort, isLarge }: Props) {
  if (!story) return null;
  // An empty string means "no role", so the short form and a story without such text leave out the
  // second text through the same check.
  const role = isShort ? '' : roleIn(story);
  return (
    <View {...spokenIn(languageOf(story))} style={styles.words}>
      <Text numberOfLines={3} style={[styles.title, isLarge && styles.titleLarge]}>
        {l(story, 'title')}
      </Text>
      {role !== '' && (
        <Text numberOfLines={isLarge ? 8 : 5} style={[styles.role, isLarge && styles.roleLarge]}>
          {role}
        </Text>
      )}
    </View>
  );
}

/**
 * The line limits bound the role's height: 5 × 26 = 130 normally and 8 × 32 = 256 when large.
 * Change a line height together with its limit.
 */
const styles = StyleSheet.create({
  words: { gap: 8 },
  title: {
    color: palette.white,
    fontFamily: 'Poppins-Bold',
    fontSize: 28,
    lineHeight: 34,
    ...webStyle({ textWrap: 'balance', textShadow: '0 2px 16px rgba(0,0,0,0.6)' }),
  },
  titleLarge: { fontSize: 42, lineHeight: 50 },
  role: {
    color: '#EFE6DA',
    fontFamily: READING_FACE,
    fontSize: 17,
    lineHeight: 26,
    ...webStyle({ textWrap: 'pretty' }),
  },
  roleLarge: { fontSize: 20, lineHeight: 32 },
});
