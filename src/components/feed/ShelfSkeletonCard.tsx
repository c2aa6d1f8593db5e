/*
 * Draws the placeholder of a card in a shelf, with bars where the texts will be. Its width comes
 * from the section layout and its height from the same function as real cards, so the shelf keeps
 * its height when they arrive.
 */
import { StyleSheet, View } from 'react-native';
import { createPlaceholderGradient } from '@/components/kit/look/createPlaceholderGradient';
import { Skeleton } from '@/components/kit/Skeleton';
import { Spinner } from '@/components/kit/Spinner';
import { CARD_CONSTANTS } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { computeCardHeight } from './ContentCard';
import { useSectionLayout } from './useSectionLayout';

interface Props {
  at: number;
  /**
   * Controls the spinner only; without it the placeholder stays as a still shape.
   */
  isLoading: boolean;
}

export function ShelfSkeletonCard({ at, isLoading }: Props) {
  const { cardWidth } = useSectionLayout();
  return (
    <View style={styles.card}>
      <Skeleton
        width={cardWidth}
        height={computeCardHeight(cardWidth)}
        borderRadius={16}
        style={createPlaceholderGradient(at)}
      />
      <View style={styles.words}>
        <Skeleton width="80%" height={14} />
        <Skeleton width="95%" height={10} />
        <Skeleton width="60%" height={10} />
      </View>
      {/* Faint: a whole row of them turns side by side. */}
      {isLoading && <Spinner size="large" color={palette.whiteAlpha[12]} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

/**
 * The margins repeat those of ContentCard and have to change with them. The bars' percentages
 * refer to the `words` box, which is inset by 12 on both sides.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS / 2,
    marginBottom: CARD_CONSTANTS.CARD_VERTICAL_MARGINS,
  },
  words: { position: 'absolute', right: 12, bottom: 34, left: 12, gap: 7 },
});
