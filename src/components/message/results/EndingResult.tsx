/*
 * Draws the closing card of a story: a heading between flags and thin lines, then the title, the
 * type of ending and the epilogue. One call to `endingTypeColors` supplies the accent, background
 * and border, so these match each other. An empty title or epilogue is left out.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { READING_FONT } from '@/components/kit/look/readingFont';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { endingTypeColors } from '@/helpers/story/storyEnding';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import type { EndingCard } from '@/services/message/results/resultCards';

export function EndingResult({ card: { title, endingType, epilogue } }: { card: EndingCard }) {
  const { t } = useTranslation();
  const [colour, backgroundColor, borderColor] = endingTypeColors(endingType);
  // `rule` and `flag` are made once and placed twice each, which keeps both sides of the heading
  // alike.
  const rule = <View style={[styles.rule, { backgroundColor: borderColor }]} />;
  const flag = <MaterialCommunityIcons name="flag-checkered" size={18} color={colour} />;
  // The second argument of `t` is the default value, so an ending type without a translation
  // appears as its own name in capitals.
  return (
    <View style={[styles.card, { backgroundColor, borderColor }]}>
      <View style={styles.head}>
        {rule}
        {flag}
        <Text style={[styles.end, { color: colour }]}>{t('chat.storyEndedTitle')}</Text>
        {flag}
        {rule}
      </View>
      {Boolean(title) && <Text style={styles.title}>{title}</Text>}
      <Text style={[styles.type, { color: colour, borderColor }]}>
        {toLocalUpperCase(t(`chat.endingType.${endingType}`, endingType))}
      </Text>
      {Boolean(epilogue) && <Text style={styles.epilogue}>{epilogue}</Text>}
    </View>
  );
}

/**
 * Both rules have `flex: 1` and so share the width that the heading leaves over. This needs
 * `alignSelf: 'stretch'` on `head`, since the card centres its children and would otherwise shrink
 * the row to its content.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 14, paddingVertical: 28, paddingHorizontal: 20, borderRadius: 16, borderWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, alignSelf: 'stretch' },
  rule: { flex: 1, height: 1 },
  end: { ...TEXT_SIZES[14], fontWeight: 'bold', letterSpacing: 4 },
  title: { ...TEXT_SIZES[24], color: palette.white, fontWeight: 'bold', textAlign: 'center' },
  type: {
    ...TEXT_SIZES[11],
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 99,
    borderWidth: 1,
    fontWeight: 'bold',
    letterSpacing: 1.2,
  },
  epilogue: {
    ...TEXT_SIZES[16],
    maxWidth: 520,
    color: palette.whiteAlpha[85],
    fontFamily: READING_FONT,
    fontStyle: 'italic',
    textAlign: 'center',
  },
});
