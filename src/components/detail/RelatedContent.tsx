/*
 * Shows the items related to a detail page inside an accordion, as a horizontal row or a wrapping
 * grid. The props carry the result of the related content hook, so nothing is fetched here. The
 * outer component supplies the title and hands the rest to an inner one, which picks one of five
 * outcomes: spinner, error, empty note, row or grid. In the grid, the column width decides how
 * wide the cards are.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ContentCard } from '@/components/feed/ContentCard';
import { CardRow } from '@/components/feed/shelves/CardRow';
import { ROW_PADDING } from '@/components/feed/shelves/CardRow.types';
import { Spinner } from '@/components/kit/Spinner';
import { CARD_CONSTANTS } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { DetailKind } from '@/types/detailPage';
import type { FeedItem } from '@/types/feed';
import { CustomAccordion } from './CustomAccordion';
import type { useRelatedContent } from './useRelatedContent';

interface Props extends ReturnType<typeof useRelatedContent> {
  /**
   * Becomes part of the translation keys with an "s" added: "storyline" reads
   * "storylines.relatedContent". A new kind needs texts under its plural.
   */
  kind: DetailKind;
  /** Width in pixels of the column that the cards fill; missing if they form a single row. */
  columnWidth?: number;
  onPress: (item: FeedItem) => void;
}

export function RelatedContent({ kind, ...props }: Props) {
  const { t } = useTranslation();
  return (
    <CustomAccordion title={t(`${kind}s.relatedContent`)}>
      <Content kind={kind} {...props} />
    </CustomAccordion>
  );
}

function Content({ kind, relatedItems, isLoadingRelated, relatedError, columnWidth, onPress }: Props) {
  const { t } = useTranslation();
  // The order matters: loading hides an earlier error, and an error hides the empty note, so a
  // failed request isn't presented as "nothing related".
  if (isLoadingRelated) return <Spinner alone size="large" style={styles.loading} />;
  if (relatedError) return <Text style={[styles.note, styles.error]}>{relatedError}</Text>;
  if (!relatedItems.length) return <Text style={styles.note}>{t(`${kind}s.noRelatedContent`)}</Text>;
  // Compares with undefined rather than testing for falsy, because a width of 0 still means the
  // grid.
  if (columnWidth === undefined) {
    // The row shows one complete list, so it never reports loading more and reaching its end does
    // nothing.
    return (
      <View style={styles.row}>
        <CardRow
          items={relatedItems}
          source="related"
          reportsSeen
          isLoadingMore={false}
          onPress={onPress}
          onEndReached={() => {}}
        />
      </View>
    );
  }
  return (
    <View style={styles.grid}>
      {relatedItems.map(item => (
        <ContentCard
          key={item._id}
          item={item}
          type={kind}
          width={relatedCardWidth(columnWidth)}
          descriptionLines={2}
          hideChatCount
          impressionSource="related"
          onPress={onPress}
        />
      ))}
    </View>
  );
}

const NARROWEST = 130;
const GAP = 4;
const SIDE = 8;

/** Width of a card. A row contains as many cards as possible, but each must be wide enough for a title on two lines. */
function relatedCardWidth(columnWidth: number) {
  // With a width of 0 the formula below would give a negative number.
  if (!columnWidth) return NARROWEST;
  // At least two cards share a row, even if that makes them narrower than NARROWEST. A column of
  // 300 gives floor(240 / 130) = 1, which is raised to 2.
  const count = Math.max(2, Math.floor((columnWidth - 60) / NARROWEST));
  // n cards have n - 1 gaps, so one GAP is added before dividing and taken off each card
  // afterwards. For 600 and 4 cards: floor(588 / 4) - 4 = 143, less the card's margins. Four times
  // 143 plus three gaps is 584, exactly the column without its two SIDE paddings. Rounding down
  // keeps the last card from wrapping.
  return Math.floor((columnWidth + GAP - 2 * SIDE) / count) - GAP - CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS;
}

const styles = StyleSheet.create({
  loading: { marginVertical: 20 },
  note: { ...TEXT_SIZES[14], paddingVertical: 20, color: palette.whiteAlpha[70], textAlign: 'center' },
  error: { color: palette.red[275] },
  row: { marginLeft: 12 - ROW_PADDING - CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS / 2 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: SIDE },
});
