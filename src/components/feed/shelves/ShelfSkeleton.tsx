import { StyleSheet, View } from 'react-native';
import { ShelfSkeletonCard } from '@/components/feed/ShelfSkeletonCard';
import { Skeleton } from '@/components/kit/Skeleton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { webStyle } from '@/helpers/look/webStyle';
import { useSectionLayout } from '../useSectionLayout';
import { ROW_PADDING } from './CardRow.types';

/** The placeholder has the exact height of a shelf, so that the content doesn't move. */
export function ShelfSkeleton({ isLoading = false }: { isLoading?: boolean }) {
  const { windowWidth } = useLayoutContext();
  const { columnWidth, rowHeight } = useSectionLayout();
  const count = Math.min(8, Math.ceil(windowWidth / columnWidth));
  return (
    <View
      style={[
        styles.shelf,
        { height: SHELF_PADDING_STYLE.paddingTop + HEADER + rowHeight + SHELF_PADDING_STYLE.paddingBottom },
      ]}
    >
      <View style={styles.header}>
        <Skeleton width="40%" height={25} />
        <Skeleton variant="circle" width={30} height={30} />
      </View>
      <View style={[styles.row, { height: rowHeight }]}>
        {Array.from({ length: count }, (_, i) => (
          <ShelfSkeletonCard key={i} at={i} isLoading={isLoading} />
        ))}
      </View>
    </View>
  );
}

/** A title is closer to its own cards than to those above. */
export const SHELF_PADDING_STYLE = { paddingTop: 12, paddingBottom: 8 };
const HEADER = 36;

const styles = StyleSheet.create({
  // Lets browsers skip loading animations outside the window.
  shelf: { ...SHELF_PADDING_STYLE, ...webStyle({ contentVisibility: 'auto' }) },
  header: {
    height: HEADER,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  row: { flexDirection: 'row', overflow: 'hidden', paddingLeft: ROW_PADDING },
});
