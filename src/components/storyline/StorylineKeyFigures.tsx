/*
 * Shows a storyline's engagement counts as a row of glyphs and compact numbers, with a second row
 * for the number of chapters when there are chapters. The figures start from the record's own
 * engagement data, and the reactions hook supplies the like and collect counts that replace the
 * stored ones before formatting.
 */
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { useReactions } from '@/components/kit/useReactions';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatCompactNumber } from '@/helpers/text/format';
import type { Glyph } from '@/types/glyph';
import type { Storyline } from '@/types/storyline';

/**
 * Each entry ties an engagement field to the last part of a `storylineStart` translation key and
 * to a glyph, in display order. `as const` keeps the field names literal, which lets
 * `engagement[name]` type-check, while `satisfies` checks the shape without widening it.
 */
const COUNTS = [
  ['messageCount', 'messages', ['ion', 'chatbubble-ellipses-outline']],
  ['chatCount', 'chats', ['ion', 'chatbubbles-outline']],
  ['likeCount', 'likes', ['ion', 'heart-outline']],
  ['collectCount', 'collects', ['ion', 'bookmark-outline']],
  ['commentCount', 'comments', ['community', 'comment-processing-outline']],
] as const satisfies (readonly [string, string, Glyph])[];

export function StorylineKeyFigures({ storyline }: { storyline: Storyline }) {
  const { t } = useTranslation();
  const { likeCount, collectCount } = useReactions('storyline', storyline);
  // The hook's counts must come after the spread, or the stored ones would overwrite them.
  const engagement = { ...storyline.engagement, likeCount, collectCount };
  const { chapters = [] } = storyline;
  const counts = COUNTS.map(([name, word, glyph]) => ({
    word: t(`storylineStart.${word}`),
    glyph,
    count: formatCompactNumber(engagement[name]),
  }));
  // The visible row holds only glyphs and numbers, so the label spells them out for screen readers
  // as count and word pairs joined by commas.
  return (
    <>
      <View role="img" aria-label={counts.map(({ count, word }) => `${count} ${word}`).join(', ')} style={styles.row}>
        {counts.map(({ word, glyph, count }, i) => (
          <Fragment key={word}>
            {i > 0 && <View style={styles.line} />}
            <GlyphIcon glyph={glyph} size={16} color={palette.whiteAlpha[80]} />
            <Text style={styles.count}>{count}</Text>
          </Fragment>
        ))}
      </View>
      {chapters.length > 0 && (
        <View style={styles.row}>
          <GlyphIcon glyph={['ion', 'book-outline']} size={16} color={palette.whiteAlpha[80]} />
          <Text style={styles.count}>
            {chapters.length} {t(chapters.length === 1 ? 'storylineStart.chapter' : 'storylineStart.chapters')}
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { width: 1, height: 14, marginHorizontal: 6, backgroundColor: palette.whiteAlpha[25] },
  count: { ...TEXT_SIZES[13], color: palette.whiteAlpha[90], fontFamily: 'Roboto-Medium' },
});
