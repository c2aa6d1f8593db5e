/*
 * Introduces a story by its title and, if there is room, the paragraph of its plot that
 * `findPlayerRoleText` selects. The whole block fades in while rising by 14 units over 700 ms.
 * `size` picks the title's text size from a table, while the role text differs only for "large".
 * Without a story nothing is rendered.
 */
import { StyleSheet, Text } from 'react-native';
import { READING_FONT } from '@/components/kit/look/readingFont';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { getLocalisedField, languageOfRecord, textLanguageProps } from '@/helpers/text/localised';
import type { Storyline } from '@/types/storyline';
import { findPlayerRoleText } from './personaRules';

interface Props {
  story: Storyline | undefined;
  /** Shows only the story's title, because the persona's description needs the space. */
  isShort: boolean;
  /** "aside" is a small title that doesn't cover the persona's face. */
  size: 'aside' | 'small' | 'usual' | 'large';
}

export function StoryRoleIntroduction({ story, isShort, size }: Props) {
  if (!story) return null;
  const isLarge = size === 'large';
  // In the short form the plot isn't searched at all; the empty string then hides the role text,
  // as it does for a story without a plot.
  const role = isShort ? '' : findPlayerRoleText(story);
  return (
    <TransitionView {...textLanguageProps(languageOfRecord(story))} style={[styles.words, RISING]}>
      <Text numberOfLines={3} style={[styles.title, TITLE_SIZES[size]]}>
        {getLocalisedField(story, 'title')}
      </Text>
      {role !== '' && (
        <Text numberOfLines={isLarge ? 8 : 5} style={[styles.role, isLarge && styles.roleLarge]}>
          {role}
        </Text>
      )}
    </TransitionView>
  );
}

/**
 * Built once at module level, so re-renders pass the same style object. It may stand below the
 * component because it is read only during rendering, after the module has been evaluated.
 */
const RISING = createKeyframeAnimationStyle({
  frames: { from: { opacity: 0, transform: [{ translateY: 14 }] }, to: { opacity: 1, transform: [{ translateY: 0 }] } },
  duration: 700,
});

/**
 * Needs an entry for each value of the `size` prop, which is used directly as the key.
 */
const TITLE_SIZES = {
  aside: TEXT_SIZES[15],
  small: TEXT_SIZES[22],
  usual: TEXT_SIZES[28],
  large: TEXT_SIZES[40],
};

/**
 * In `role`, `lineHeight` follows the spread so that 26 wins over a line height from the text
 * size.
 */
const styles = StyleSheet.create({
  words: { gap: 8, ...webStyle({ filter: 'drop-shadow(0 1px 8px rgba(0,0,0,0.55))' }) },
  title: {
    color: palette.white,
    fontFamily: 'Poppins-Bold',
    ...webStyle({ textWrap: 'balance' }),
  },
  role: {
    ...TEXT_SIZES[18],
    color: '#EFE6DA',
    fontFamily: READING_FONT,
    lineHeight: 26,
    ...webStyle({ textWrap: 'pretty' }),
  },
  roleLarge: TEXT_SIZES[20],
});
