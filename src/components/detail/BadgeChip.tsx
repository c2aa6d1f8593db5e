/*
 * Draws a storyline badge as a small pressable chip with a glyph, translated words or both. The
 * badge supplies its look, and the caller decides what a press does.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import type { StorylineBadge } from '@/services/storyline/storylineBadges';

export function BadgeChip({ badge, onPress }: { badge: StorylineBadge; onPress: () => void }) {
  const { t } = useTranslation();
  const { glyph, glyphColor = palette.white, text, color } = badge;
  // Stays undefined for a badge without text, which then gets the `sign` style and no text
  // element.
  const words = text && t(text);
  // The visibility badge adds its words to the spoken label, because the label alone wouldn't tell
  // its current value. The hit slop extends the 26 high chip by 9 above and below, to a touch
  // height of 44.
  return (
    <PressableElement
      label={badge.key === 'visibility' ? `${t(badge.label)}: ${words}` : t(badge.label)}
      hitSlop={{ top: 9, bottom: 9, left: 3, right: 3 }}
      onPress={onPress}
      style={[styles.chip, !words && styles.sign, { backgroundColor: color }]}
    >
      {glyph && <GlyphIcon glyph={glyph} size={14} color={glyphColor} />}
      {words && <Text style={styles.text}>{words}</Text>}
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  chip: {
    minWidth: 26,
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: 99,
  },
  sign: gradientStyle('to bottom', palette.blackAlpha[30], palette.blackAlpha[40]),
  text: { ...TEXT_SIZES[12], color: palette.white, fontFamily: 'Roboto-Medium' },
});
