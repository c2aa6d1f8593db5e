/*
 * Draws the placeholder of a card in the grid: two badges at the top, and bars for title,
 * description, tags and footer at the bottom. Width, height and margins follow those of
 * ContentCard, so the rows stay in place when real cards replace the placeholders.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { createPlaceholderGradient } from '@/components/kit/look/createPlaceholderGradient';
import { Skeleton } from '@/components/kit/Skeleton';
import { SKELETON_EXPLORE_CARD as BAR, CARD_CONSTANTS } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { computeCardHeight } from './ContentCard';

interface Props {
  width: number;
  at: number;
}

/**
 * Both props are numbers, so the default comparison of memo is enough to skip rendering when the
 * grid renders again with the same layout.
 */
export const SkeletonExploreCard = memo(function SkeletonExploreCard({ width, at }: Props) {
  return (
    <View style={[styles.card, createPlaceholderGradient(at), { width, height: computeCardHeight(width) }]}>
      <View style={styles.row}>
        <Skeleton width="40%" height={BAR.BADGE_HEIGHT} borderRadius={BAR.BADGE_RADIUS} />
        <Skeleton width="40%" height={BAR.BADGE_HEIGHT} borderRadius={BAR.BADGE_RADIUS} />
      </View>
      <View style={styles.texts}>
        <Skeleton width="100%" height={BAR.TITLE_HEIGHT} borderRadius={BAR.SMALL_RADIUS} />
        <Skeleton width="100%" height={BAR.DESCRIPTION_HEIGHT} borderRadius={BAR.SMALL_RADIUS} />
        <View style={styles.row}>
          <Skeleton width="49%" height={BAR.TAG_HEIGHT} borderRadius={BAR.TAG_RADIUS} />
          <Skeleton width="49%" height={BAR.TAG_HEIGHT} borderRadius={BAR.TAG_RADIUS} />
        </View>
        <Skeleton width="100%" height={BAR.FOOTER_HEIGHT} borderRadius={BAR.SMALL_RADIUS} />
      </View>
    </View>
  );
});

/**
 * Border and padding count towards the width: 180 leaves 180 - 2 * (2 + 10) = 156 for the bars.
 * Two tags of 49% then have a gap of about 3 pixels, made by `space-between`.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    marginHorizontal: CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS / 2,
    marginBottom: CARD_CONSTANTS.CARD_VERTICAL_MARGINS,
    padding: 10,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: palette.grayAlpha[20],
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  texts: { gap: 8 },
});
