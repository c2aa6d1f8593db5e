import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/components/kit/Skeleton';
import { Spinner } from '@/components/kit/Spinner';
import { CARD_CONSTANTS } from '@/constants/layout';
import { heightOfCard } from './ContentCard';
import { useSectionLayout } from './useSectionLayout';

/** Holds the place of one card of a shelf. */
export function ShelfSkeletonCard() {
  const { cardWidth } = useSectionLayout();
  return (
    <View style={styles.card}>
      <Skeleton width={cardWidth} height={heightOfCard(cardWidth)} borderRadius={16} />
      <Spinner size="large" style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS / 2,
    marginBottom: CARD_CONSTANTS.CARD_VERTICAL_MARGINS,
  },
});
