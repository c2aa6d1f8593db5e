import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/components/kit/Skeleton';
import { Spinner } from '@/components/kit/Spinner';
import { CARD_CONSTANTS } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { heightOfCard } from './ContentCard';
import { useSectionLayout } from './useSectionLayout';

/** Holds the place of one card of a shelf. */
export function ShelfSkeletonCard({ isLoading }: { isLoading: boolean }) {
  const { cardWidth } = useSectionLayout();
  return (
    <View style={styles.card}>
      <Skeleton width={cardWidth} height={heightOfCard(cardWidth)} borderRadius={16} />
      {/* Faint: a whole row of them turns side by side. */}
      {isLoading && <Spinner size="large" color={palette.whiteAlpha[12]} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS / 2,
    marginBottom: CARD_CONSTANTS.CARD_VERTICAL_MARGINS,
  },
});
